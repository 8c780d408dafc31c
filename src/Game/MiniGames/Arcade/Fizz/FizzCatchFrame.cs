namespace LanternStreet.Game.MiniGames.Arcade.Fizz;

/// <summary>The frame around the part of the counter in which a bottle can be caught.</summary>
sealed class FizzCatchFrame : Node
{
    const float Inset = 6;

    /// <summary>Whether a bottle is inside.</summary>
    public bool IsLit { get; set => SetAndRedraw(ref field, value); }

    public FizzCatchFrame(SKRect bounds)
    {
        X = bounds.Left - Inset;
        Y = bounds.Top - Inset;
        Width = bounds.Width + 2 * Inset;
        Height = bounds.Height + 2 * Inset;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var color = IsLit ? Colors.Rgb(0xffd94d) : SKColors.White.Fade(.6f);
        var width = Width - 2 * Inset;
        var height = Height - 2 * Inset;
        canvas.Box(Inset, Inset, width, height, color.Fade(IsLit ? .3f : .12f), Corner.Card);
        canvas.Frame(Inset, Inset, width, height, color, Corner.Card, IsLit ? 10 : 4);
    }
}
