using LanternStreet.Core.DevTools;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Social;

public class RomanceSceneTests
{
    readonly GameStage game = TestGame.Create();
    readonly Npc npc;

    public RomanceSceneTests()
    {
        npc = game.DataManager.GetNpcById(ContactId.CafeOwner)!;
        npc.sayHello = true;
        npc.Level = 5;
    }

    [Fact]
    public void A_condition_is_asked_once_and_then_costs_no_more_days()
    {
        Choose(ActionName.Flirt);
        Assert.Contains(game.DataManager.RomanceConditions.NameOf(RomanceCondition.Phone), game.Root.Texts());
        game.Press("prompt.yes");

        Choose(ActionName.Flirt);

        Assert.False(npc.Interacted);
        Assert.Contains(game.DataManager.RomanceConditions.DescribeMissing(npc, ActionName.Flirt), game.Toasts());
    }

    [Fact]
    public void A_card_without_enough_hearts_names_what_else_a_confession_needs()
    {
        npc.Level = 3;
        new EmptyVenuePanel(game, npc.id).Open();
        game.Advance(1);

        var tooltip = game.Get("host.Love").TooltipText!;
        game.Press("host.likes");

        var names = RomanceConditionRules.AllOf(npc, ActionName.Love).Select(game.DataManager.RomanceConditions.NameOf);
        Assert.All(names, name => Assert.Contains(name, tooltip));
        Assert.All(names, name => Assert.Contains(name, game.Popups.Top!.Texts()));
    }

    [Fact]
    public void A_courtship_is_played_to_the_wedding_and_can_be_left_at_each_question()
    {
        var cheats = new CheatRules(game.DataManager);
        cheats.getPhone();
        cheats.ListGameCompany();
        cheats.addPropById(GoodsId.LanternForTwo);
        game.PlayerData.hasHome = true;
        game.PlayerData.myHouse.id = HouseId.Lighthouse;

        Choose(ActionName.Flirt);
        game.ReadMeeting();
        Assert.Equal(game.DataManager.Romance.GainOfFlirt(npc), npc.close);

        Choose(ActionName.Love);
        Assert.False(npc.Interacted);
        for (var days = 0; days < 10 && npc.gfState == RomanceState.None; days++)
        {
            Choose(ActionName.Love);
            game.Press("prompt.yes", thenWait: 3);
        }
        Assert.Equal(RomanceState.Together, npc.gfState);
        game.ReadMeeting();

        Choose(ActionName.Marry);
        game.Press("host.back", thenWait: 1);
        game.Press("host.Marry");
        game.PlayerData.gameStatus = FirstDayStep.Over;
        var hour = game.PlayerData.hour;
        game.Press("wedding.yes");
        Assert.Equal(RomanceState.Married, npc.gfState);
        game.ReadMeeting();
        game.Advance(5);
        Assert.True(game.Root.Find("home.spouse")!.Visible);
        Assert.Equal((true, hour), (game.DataManager.Events.IsPlaying, game.PlayerData.hour));
    }

    [Theory]
    [InlineData(ContactId.CafeOwner, 7, true)]
    [InlineData(ContactId.CafeOwner, 12, false)]
    [InlineData(ContactId.CafeOwner, 19, false)]   // behind the counter of the café
    [InlineData(ContactId.CafeOwner, 0, true)]
    [InlineData(ContactId.Banker, 19, true)]
    [InlineData(ContactId.GameStudioBoss, 19, false)]   // on a floor of the office tower
    [InlineData(ContactId.GameStudioBoss, 22, true)]
    public void A_spouse_is_at_home_while_their_workplace_is_closed(int contactId, int hour, bool isAtHome)
    {
        game.DataManager.GetNpcById(contactId)!.gfState = RomanceState.Married;
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.hasHome = true;
        game.PlayerData.myHouse.id = HouseId.Lighthouse;
        game.PlayerData.hour = hour;

        game.LoadScene(SceneName.Home);
        game.Advance(1);

        Assert.Equal(isAtHome, game.Root.Find("home.spouse")!.Visible);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void A_spouse_is_not_behind_the_counter_on_the_wedding_day(int daysSince, bool isThere)
    {
        new CheatRules(game.DataManager).ListGameCompany();
        game.PlayerData.hasHome = true;
        npc.gfState = RomanceState.Together;
        Assert.NotNull(game.DataManager.Romance.HoldWedding(npc));
        game.DataManager.ChangeDate(0, 0, daysSince, 0, 0);
        var venue = new EmptyVenuePanel(game, npc.id);
        venue.Open();
        game.Advance(2);

        Assert.Equal(isThere, venue.Subtree().OfType<PersonView>().Single().Visible);
        Assert.Equal(isThere, venue.Subtree().OfType<HostOverlay>().Single().Visible);
    }

    /// <summary>Leaves whatever is open, comes back on another day and presses an action's card.</summary>
    void Choose(ActionName action)
    {
        game.Popups.CloseAll();
        npc.Interacted = false;
        new EmptyVenuePanel(game, npc.id).Open();
        game.Press($"host.{action}");
    }

    sealed class EmptyVenuePanel(GameStage game, int contactId) : VenuePanel(game, PlaceId.Library, contactId)
    {
        protected override IEnumerable<Element?> Fill() => [];
    }
}
