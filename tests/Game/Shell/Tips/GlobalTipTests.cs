using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Tests.Shell.Tips;

public class GlobalTipTests
{
    readonly GameStage game = TestGame.Create();
    int answers;

    [Fact]
    public void A_notice_that_has_had_its_time_closes_nothing_that_was_said_after_it()
    {
        game.GlobalTip.showTips("soup", 1);
        game.Advance(.8);
        game.GlobalTip.showTips("bread", 3);
        game.GlobalTip.ShowTipsAddEvent("more?", () => answers++);
        game.Advance(2);
        Assert.Equal(["bread"], game.Toasts());
        game.PressButton(18004, thenWait: 0);
        Assert.Equal((1, null), (answers, game.Popups.Top));
    }

    [Fact]
    public void What_is_said_again_and_again_is_read_once()
    {
        foreach (var words in new[] { "no", "no", "one", "two", "three", "no", "no" }) game.GlobalTip.showTips(words, 9);
        Assert.Equal(["two", "three", "no"], game.Toasts());
        game.GlobalTip.hideTips();
        Assert.Empty(game.Toasts());
    }

    public static TheoryData<string, Action<GlobalTip, Action>, int, int, int> Questions => new()
    {
        { "no", (tip, yes) => tip.ShowTipsAddEvent("?", yes), 14200, 0, 2 },
        { "yes", (tip, yes) => tip.ShowTipsAddEvent("?", yes), 18004, 1, 2 },
        { "only yes", (tip, yes) => tip.ShowTipsAddEventGuide("?", yes), 18004, 1, 1 },
        { "wait", (tip, wait) => tip.ShowWaitTips("?", wait), 11160, 1, 2 },
        { "go on", (tip, wait) => tip.ShowBuildingTip("家", "9:00", "?", wait), 19195, 0, 2 },
        { "closed", (tip, _) => tip.ShowBuildingTip2("?", "9:00", "?"), 18004, 0, 1 },
    };

    [Theory, MemberData(nameof(Questions))]
    public void An_answer_closes_the_question_and_does_what_it_says(
        string _, Action<GlobalTip, Action> ask, int answer, int expected, int buttons)
    {
        ask(game.GlobalTip, () => answers++);
        Assert.Equal(buttons, game.Popups.Top!.Subtree().OfType<Button>().Count());
        game.PressButton(answer, thenWait: 0);
        Assert.Equal((expected, null), (answers, game.Popups.Top));
    }

    [Fact]
    public void A_thing_that_was_given_is_looked_at_and_then_explained()
    {
        new GetRewardPanel(game).ShowItem(showTip: true, "It keeps the rain off.", "umbrella");
        game.Advance(1);
        game.Click(game.Screen);
        Assert.Null(game.Popups.Top);
        Assert.Equal(["It keeps the rain off."], game.Toasts());
    }
}
