using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Companies;

public class FoundingScreenTests
{
    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    public FoundingScreenTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.leader = Player.social = Player.foresight = Player.passion = Player.iq = 3000;
        (Player.money, Player.Diamonds) = (3_000_000, 40);
        game.DataManager.GetCerById(CertificateId.GameCompanyLicence);
        game.DataManager.GetCerById(CertificateId.OnlineShopLicence);
        new AgentPanel(game).Open();
        game.Advance(2);
    }

    [Fact]
    public void A_first_game_company_gets_a_licence_its_keys_and_an_opening()
    {
        game.Press("agent.found");
        Assert.Equal("", ((TextField)game.Get("founding.name")).Text);
        game.Press("founding.register");
        Assert.Equal(CompanyType.None, Player.myCompanyType); // it has no name yet

        ((TextField)game.Get("founding.name")).Text = "Ducks";
        game.Press("founding.register");
        Assert.Equal(CompanyType.None, Player.myCompanyType); // it asks first
        game.Press("founding.confirm");
        Assert.Equal((CompanyType.GameCompany, 880_000, "Ducks"), (Player.myCompanyType, Player.gameCompanyBase.funds, Player.myCompanyName));

        game.Press("licence.hang");
        for (var i = 0; i < 10 && game.Root.Find("opening.cut") == null; i++) game.PressKey(Key.Enter);
        game.Press("opening.cut", thenWait: 3);
        for (var i = 0; i < 30 && game.Popups.Top != null; i++) game.PressKey(Key.Enter);
        Assert.IsType<MapScene>(game.Screen.Children.Single());
        Assert.Equal((2_000_000, 30), (Player.money, Player.Diamonds));
    }

    [Fact]
    public void The_form_opens_without_the_capital_too_and_the_agent_encourages_to_save()
    {
        Player.money = 3000;
        game.Press("agent.found");
        Assert.Equal(ButtonKind.Locked, ((Button)game.Get("founding.register")).Kind);

        game.PressKey(Key.Escape);
        game.Advance(1);
        Assert.Contains(game.Text(FoundingRules.Txt.NotEnoughCapital), game.Front().Texts());
    }

    [Fact]
    public void An_online_shop_is_founded_at_the_same_desk_and_closed_again()
    {
        Player.myCompanyName = "Ducks";
        game.Press("agent.found");
        game.Press($"founding.{CompanyType.OnlineShop}");
        game.Press("founding.register");
        game.Press("founding.confirm");
        Assert.Equal((CompanyType.OnlineShop, 1_780_000), (Player.myCompanyType, Player.businessCompanyBase.funds));

        game.Press("licence.hang");
        for (var i = 0; i < 20 && game.Front() is not AgentPanel; i++) game.PressKey(Key.Enter);
        game.Press("agent.close");
        Assert.Contains(game.Front().Texts(), text => text.Contains("1,780,000"));
        game.Press("agent.close.confirm");

        Assert.Equal((CompanyType.None, 0), (Player.myCompanyType, Player.businessCompanyBase.funds));
        Assert.NotNull(game.Root.Find("agent.found"));
    }
}
