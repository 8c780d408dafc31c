using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Social;

namespace LanternStreet.Tests.Social;

public class FriendActionTests
{
    const int Hearts = 4;
    const int Money = 5000;

    readonly GameStage game = TestGame.Create();

    [Theory]
    [InlineData(true, 12)]
    [InlineData(false, 2)]
    public void A_chat_is_played_from_the_topic_to_the_hearts(bool picksLiked, int closeness)
    {
        var npc = Choose(ContactId.Librarian, ActionName.Chat);
        var liked = game.DataManager.GetContactById(npc.id)!.likeId.Select(topic => $"chat.topic.{topic}").ToArray();

        game.Press<Button>(button => button.Name?.StartsWith("chat.topic") == true && liked.Contains(button.Name) == picksLiked);
        ClickThroughScene();

        Assert.Equal(closeness, npc.close);
        Assert.Null(game.Root.Find("host.Chat"));
    }

    [Theory]
    [InlineData(ActionName.Chat, "chat.back")]
    [InlineData(ActionName.Game, "host.back")]
    [InlineData(ActionName.Game, null)]
    [InlineData(ActionName.Fundraising, "host.back")]
    [InlineData(ActionName.Date, "prompt.no")]
    [InlineData(ActionName.Date, null)]
    [InlineData(ActionName.GiveGift, null)]
    public void Looking_at_an_action_does_not_use_up_the_day(ActionName action, string? backButton)
    {
        game.PlayerData.propList = [new Prop { propId = GoodsId.Jasmine, propHeld = 1 }];
        var npc = Choose(ContactId.Librarian, action);
        game.Advance(1);

        if (backButton == null) game.PressKey(Key.Escape);
        else game.Press(backButton);
        game.Advance(1);

        Assert.False(npc.Interacted);
        game.Press("host.Hello");
        Assert.True(npc.Interacted);
    }

    [Fact]
    public void A_treat_survives_closing_the_choice_and_is_paid_once()
    {
        var npc = Choose(ContactId.Barkeeper, ActionName.Treat);
        game.PressKey(Key.Escape);
        game.Advance(1);
        game.Press("host.Treat");

        var button = game.Get("outing.0");
        game.Click(button);
        game.Click(button);
        game.Advance(1);
        ClickThroughScene();

        Assert.Equal((1, Money - game.DataManager.Outings.TermsOf(0).Price), (npc.treatNum, game.PlayerData.money));
    }

    [Fact]
    public void A_treat_that_uses_up_the_energy_is_seen_before_the_player_collapses()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.seasonTip = int.MaxValue;
        game.LoadScene(SceneName.Map);
        Choose(ContactId.Barkeeper, ActionName.Treat);
        game.PlayerData.energy = 1;
        game.Press("outing.0");
        game.Advance(3);
        Assert.IsAssignableFrom<MeetingScene>(game.Popups.Top);

        for (var clicks = 0; clicks < 60 && game.Popups.Top is MeetingScene; clicks++) game.PressKey(Key.Space, thenWait: .5);
        game.WaitUntil(() => game.DarkPanel.isShow && game.Popups.Top is not (MeetingScene or VenuePanel));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(GoodsId.Jasmine, true)]
    public void A_first_date_needs_what_the_question_asks_about(int flowerpot, bool offersKinds)
    {
        game.PlayerData.flowerpot1_id = flowerpot;
        Choose(ContactId.CafeOwner, ActionName.Date);

        game.Press("prompt.yes", thenWait: 3);

        Assert.Equal(offersKinds, game.Popups.Top is HeaderSheet);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_match_is_settled_once_whether_it_is_finished_or_left(bool leaves)
    {
        var npc = Choose(ContactId.Coach, ActionName.Game);
        game.Press("game.accept");
        game.Press("rules.close");

        if (leaves)
        {
            game.Press("game.leave");
            game.Press("game.leave.confirm");
        }
        else
        {
            while (game.Root.Find("rps.close") == null) game.Press("rps.Rock", thenWait: 3);
            game.Press("rps.close");
        }

        var outcome = npc.close > 0 ? FriendGameRules.Prize : -FriendGameRules.Forfeit;
        Assert.Equal(Money - game.DataManager.FriendGames.StakeOf(npc) + outcome, game.PlayerData.money);
        Assert.IsAssignableFrom<VenuePanel>(game.Popups.Top);
    }

    [Theory]
    [InlineData(7, PledgeState.Declined)]
    [InlineData(8, PledgeState.Invests)]
    public void Eight_sums_in_a_row_win_a_pledge(int rightAnswers, int pledge)
    {
        var npc = Choose(ContactId.Coach, ActionName.Fundraising);
        game.Press("funds.start");
        game.Press("rules.close");

        var sums = game.Root.All<QuickSumsView>().Single();
        for (var i = 0; i < rightAnswers; i++) sums.check(sums.sum.IsTrue);
        game.Advance(4);
        game.Press("sums.leave");
        if (pledge == PledgeState.Declined) game.Press("game.leave.confirm");

        Assert.Equal(pledge, npc.toRaise);
    }

    /// <summary>Visits a close friend and presses an action's card.</summary>
    Npc Choose(int contactId, ActionName action)
    {
        game.PlayerData.money = Money;
        var npc = game.DataManager.GetNpcById(contactId)!;
        npc.sayHello = true;
        npc.Level = Hearts;
        // The proposals of three and four hearts are over.
        npc.invest1 = true;
        npc.invest2 = true;
        new EmptyVenuePanel(game, contactId).Open();
        game.Press($"host.{action}");
        return npc;
    }

    void ClickThroughScene()
    {
        for (var clicks = 0; clicks < 60 && game.Popups.Top is MeetingScene; clicks++) game.PressKey(Key.Space, thenWait: .5);
        Assert.IsAssignableFrom<VenuePanel>(game.Popups.Top);
    }

    sealed class EmptyVenuePanel(GameStage game, int contactId) : VenuePanel(game, PlaceId.Library, contactId)
    {
        protected override IEnumerable<Element?> Fill() => [];
    }
}
