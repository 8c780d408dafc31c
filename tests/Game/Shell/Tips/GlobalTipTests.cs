using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Tests.Shell.Tips;

public class GlobalTipTests
{
    readonly GameStage game = TestGame.Create();
    int actionCalls;

    [Fact]
    public void A_toast_that_expires_leaves_later_toasts_and_dialogs_open()
    {
        game.GlobalTip.showTips("soup", 1);
        game.Advance(.8);
        game.GlobalTip.showTips("bread", 3);
        game.GlobalTip.ShowTipsAddEvent("more?", () => actionCalls++);
        game.Advance(2);
        Assert.Equal(["bread"], game.Toasts());
        game.PressButton(GlobalTip.Txt.Ok, thenWait: 0);
        Assert.Equal((1, null), (actionCalls, game.Popups.Top));
    }

    [Fact]
    public void A_repeated_toast_is_shown_once_and_only_the_newest_three_stay()
    {
        foreach (var text in new[] { "no", "no", "one", "two", "three", "no", "no" }) game.GlobalTip.showTips(text, 9);
        Assert.Equal(["two", "three", "no"], game.Toasts());
        game.GlobalTip.hideTips();
        Assert.Empty(game.Toasts());
    }

    public static TheoryData<string, Action<GlobalTip, Action>, int, int, int> Dialogs => new()
    {
        { "no", (tip, yes) => tip.ShowTipsAddEvent("?", yes), SharedTxt.NotNow, 0, 2 },
        { "yes", (tip, yes) => tip.ShowTipsAddEvent("?", yes), GlobalTip.Txt.Ok, 1, 2 },
        { "only yes", (tip, yes) => tip.ShowTipsAddEventGuide("?", yes), GlobalTip.Txt.Ok, 1, 1 },
        { "wait", (tip, wait) => tip.ShowBuildingTip("家", "9:00", "?", new Column(), wait), GlobalTip.Txt.Wait, 1, 2 },
        { "do not wait", (tip, wait) => tip.ShowBuildingTip("家", "9:00", "?", new Column(), wait), GlobalTip.Txt.DoNotWait, 0, 2 },
        { "closed", (tip, _) => tip.ShowBuildingTip2("?", "9:00", "?"), GlobalTip.Txt.Ok, 0, 1 },
    };

    [Theory, MemberData(nameof(Dialogs))]
    public void A_button_closes_the_dialog_and_only_the_confirming_one_runs_the_action(
        string _, Action<GlobalTip, Action> showDialog, int buttonTextId, int expectedCalls, int buttonCount)
    {
        showDialog(game.GlobalTip, () => actionCalls++);
        Assert.Equal(buttonCount, game.Popups.Top!.Subtree().OfType<Button>().Count());
        game.PressButton(buttonTextId, thenWait: 0);
        Assert.Equal((expectedCalls, null), (actionCalls, game.Popups.Top));
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void Missing_diamonds_offer_a_clip_only_if_one_is_left(bool isClipLeft, int buttonCount)
    {
        (game.PlayerData.Diamonds, game.PlayerData.money, game.PlayerData.weeks) = (1, 500, 1);
        if (!isClipLeft) game.DataManager.SponsorClips.Watch("bank", ClipReward.Diamonds);
        game.GlobalTip.OfferDiamondClip();

        var buttons = game.Popups.Top!.Subtree().OfType<Button>().ToList();
        Assert.Equal(buttonCount, buttons.Count);
        Assert.DoesNotContain(buttons, button => button.Kind == ButtonKind.Locked);
    }

    [Fact]
    public void The_reward_popup_closes_on_a_click_and_then_shows_its_tip()
    {
        new GetRewardPanel(game).ShowItem(showTip: true, "It keeps the rain off.", "umbrella");
        game.Advance(1);
        game.Click(game.Screen);
        Assert.Null(game.Popups.Top);
        Assert.Equal(["It keeps the rain off."], game.Toasts());
    }
}
