/*
 * Cycles a label through the step numbers collected for one dot. Each number added is shown at
 * once, and a tick that starts on entering the stage then moves on to the next, wrapping at the
 * end of the list.
 */
namespace LanternStreet.Game.MiniGames.Puzzle.OneLine;

/// <summary>The number of a solution's step, beside its dot. A dot with several steps shows their numbers in turn.</summary>
sealed class TextM : Node
{
    const float duration = .8f;
    const float Radius = 24;

    readonly List<int> texts = [];
    readonly Label label = new("", TextStyle.Lead.Strong, Theme.Text) { TextAlign = Align.Center };
    int index;

    public TextM(SKPoint center)
    {
        Width = 2 * Radius;
        Height = 2 * Radius;
        X = center.X - Radius;
        Y = center.Y - Radius;
        Add(new Column { Justify = Alignment.Center }.WithChildren([label]).FixedWidth(Width).FixedHeight(Height));
    }

    public void addString(int step)
    {
        texts.Add(step);
        // One before the newest entry, because changeText advances before it reads. With three
        // numbers, index becomes 1 and then 2. With the first number it is -1 and then 0, so the
        // index must not be read in between.
        index = texts.Count - 2;
        changeText();
    }

    protected override void OnEnterStage() => Tick(1 / duration, changeText);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Dot(Radius, Radius + 2, Radius, Theme.Shadow.Fade(.4f));
        canvas.Dot(Radius, Radius, Radius, SKColors.White);
        canvas.Frame(2, 2, Width - 4, Height - 4, Theme.Gold, Radius - 2, 4);
    }

    void changeText()
    {
        if (texts.Count == 0) return;
        index = (index + 1) % texts.Count;
        label.Text = $"{texts[index]}";
    }
}
