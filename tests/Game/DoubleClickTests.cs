using LanternStreet.Game.DevTools;
using LanternStreet.Game.Social;

namespace LanternStreet.Tests;

public class DoubleClickTests
{
    [Theory]
    [InlineData("bank", "bank.save", true)]
    [InlineData("bank-loan", "bank.repay", true)]
    [InlineData("shop", "shop.buy", false)]
    public void A_double_click_costs_what_one_click_costs_except_for_buying_one_more(string page, string button, bool countsOnce)
    {
        var once = Open(page);
        once.Click(once.Get(button));
        var twice = Open(page);
        twice.DoubleClick(twice.Get(button).StageCenter);

        Assert.NotEqual(Outcome(Open(page)), Outcome(once));
        Assert.Equal(countsOnce, Outcome(once) == Outcome(twice));
    }

    [Fact]
    public void An_order_can_be_paid_at_once_after_its_last_change()
    {
        var game = Open("shop-stall");
        game.Click(game.Root.All<Stepper>().First().All<IconButton>().Last());
        game.Advance(.1);
        var buyButton = game.Get("stall.buy").StageCenter;
        game.PointerPressed(buyButton);
        game.PointerReleased(buyButton);
        Assert.Equal(1, game.DataManager.getInventoryNums());
    }

    [Theory]
    [InlineData("library", "reading.read", 9)]
    [InlineData("library", "reading.read", 15)]
    [InlineData("shop", "shop.buy", 9)]
    [InlineData("shop", "shop.buy", 15)]
    public void Whoever_clicks_on_after_a_talk_pays_for_nothing_behind_it(string page, string button, int framesBetweenClicks)
    {
        const int ClicksTooMany = 2;
        var game = Open(page);
        var place = game.Get(button).StageCenter;
        var talk = new MeetingScene(game, "library", ContactId.Librarian);
        talk.Open();
        talk.ShowSummary("You have talked.", change: null, []);
        game.Advance(2);
        var before = State();

        while (talk.OnStage) ClickOn();
        for (var i = 0; i < ClicksTooMany; i++) ClickOn();
        Assert.Equal(before, State());

        game.Advance(1);
        ClickOn();
        Assert.NotEqual(before, State());

        void ClickOn()
        {
            game.PointerPressed(place);
            game.PointerReleased(place);
            for (var frame = 0; frame < framesBetweenClicks; frame++) game.Advance(.05);
        }

        (long, int, double) State() => (game.PlayerData.money, game.PlayerData.hour, game.PlayerData.energy);
    }

    [Theory]
    [InlineData("library")]
    [InlineData("news-selling")]
    [InlineData("sale-offer")]
    [InlineData("reminders")]
    [InlineData("hud-owner-ill")]
    [InlineData("romance-terms")]
    [InlineData("payslip-card-dear")]
    [InlineData("workplace-8")]
    [InlineData("team-low-funds")]
    [InlineData("radar-first")]
    [InlineData("market-points")]
    [InlineData("exam-hand-in")]
    [InlineData("university")]
    [InlineData("look")]
    [InlineData("travel-card-dealt")]
    [InlineData("writing-commission")]
    [InlineData("release-review-fair")]
    public void Whoever_presses_Enter_again_and_again_pays_for_nothing_and_decides_nothing(string page)
    {
        var game = Open(page);
        var before = State();

        for (var i = 0; i < 4; i++) game.PressKey(Key.Enter);

        Assert.Equal(before, State());

        object State()
        {
            var player = game.PlayerData;
            var costs = (player.money, player.energy, player.hour, player.minute, game.DataManager.getInventoryNums());
            var choices = (player.examProgress.Count, player.universityBranch, player.dressData.Count, player.WritingType, player.myCompanyType);
            return (costs, player.Attributes, choices, player.gameCompanyBase.myGameProject.id);
        }
    }

    [Fact]
    public void Enter_first_focuses_the_goodbye_after_a_refusal()
    {
        var game = Open("library");
        var host = game.Root.All<NPCActive>().Single();
        host.npc.Interacted = true;
        host.ShowRefusal("Not today.");

        game.PressKey(Key.Enter);

        Assert.Equal("host.back", game.Focus?.Name);
    }

    static GameStage Open(string page)
    {
        var game = TestGame.Create();
        GalleryPage.All.Single(candidate => candidate.Name == page).Show(game, game.Screen);
        game.Advance(1);
        return game;
    }

    static (long Money, int Hour, int Minute) Outcome(GameStage game)
    {
        game.Advance(3);
        return (game.PlayerData.money, game.PlayerData.hour, game.PlayerData.minute);
    }
}
