using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>What lies on the desk below the sheet: the scratch pad and the tray for finished papers, or the answer that was just given.</summary>
sealed class Desk : Column
{
    readonly Row tools;
    AnswerTip? tip;

    public Action? HandIn { get; init; }
    public Action? Scribble { get; init; }

    public Desk(GameStage game)
    {
        Dock = (Place.Start, Place.End);
        Margin = new Padding(QuestionSheet.Left, 0, 0, Gap.Edge);
        FixedWidth = 1320;
        tools = new Row(Gap.Block)
        {
            new Button(game.Text(67651)) { Kind = ButtonKind.Quiet, Icon = "pen", Pressed = () => Scribble?.Invoke() },
            new Space(),
            new Button(game.Text(11055)) { Kind = ButtonKind.Quiet, Icon = "flag", Pressed = () => HandIn?.Invoke() },
        };
        Add(tools);
    }

    public void ShowTip(AnswerTip next)
    {
        Clear();
        tip = Put(next);
    }

    public void Clean()
    {
        Clear();
        tip = null;
        Add(tools);
    }

    /// <summary>Enter and Space turn the page.</summary>
    public bool Shortcut(KeyPress key)
    {
        if (tip == null || key.Key is not (Key.Enter or Key.Space)) return false;
        if (!key.Repeated) tip.Next?.Invoke();
        return true;
    }
}
