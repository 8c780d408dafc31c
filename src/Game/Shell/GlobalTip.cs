using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;

namespace LanternStreet.Game.Shell;

/// <summary>The one voice in which the game says that something can't be done, was done, or has to be decided.</summary>
public sealed class GlobalTip(GameStage game)
{
    const int Yes = 18004, No = 14200, GoOn = 19195, WaitForIt = 11160;

    Node? shown;

    /// <summary>A notice that goes by itself.</summary>
    public void showTips(string text, double seconds)
    {
        var notice = new Toast("info", Role.Info, text) { Seconds = (float)seconds };
        hideTips();
        notice.Show(game);
        shown = notice;
    }

    /// <summary>A message that waits until it was read.</summary>
    public void ShowTipsNoClose(string text) => Ask(text, Answer(Yes));

    /// <summary>A question.</summary>
    public void ShowTipsAddEvent(string text, Action yes) => Ask(text, Answer(No), Answer(Yes, yes));

    /// <summary>An offer to pass the time.</summary>
    public void ShowWaitTips(string text, Action wait) => Ask(text, Answer(GoOn), Answer(WaitForIt, wait));

    public void hideTips()
    {
        switch (shown)
        {
            case Sheet { OnStage: true } sheet: sheet.Close(); break;
            case { OnStage: true } notice: notice.Remove(); break;
        }
        shown = null;
    }

    void Ask(string text, params Button[] answers)
    {
        hideTips();
        var question = new Ask("info", Role.Info, text, "", answers);
        question.Open(game);
        shown = question;
    }

    Button Answer(int text, Action? action = null) =>
        new(game.Text(text)) { Kind = action == null && text is No or GoOn ? ButtonKind.Quiet : ButtonKind.Main, Pressed = action };
}
