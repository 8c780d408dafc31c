namespace LanternStreet.Engine.Interface;

/// <summary>What things lie on.</summary>
public static class Surfaces
{
    /// <summary>A white card on a panel.</summary>
    public static readonly Surface Card = CardOf(Role.Card);

    /// <summary>A list that opens above everything for a moment.</summary>
    public static readonly Surface Menu = (canvas, on) =>
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Corner.Card, 12, .3f, 8);
        Card(canvas, on);
    };

    /// <summary>The sheet that a whole panel is made of.</summary>
    public static readonly Surface Sheet = (canvas, on) =>
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Corner.Panel, 26, .42f, 18);
        canvas.Box(0, 0, on.Width, on.Height, Role.Paper, Corner.Panel);
    };

    /// <summary>A warm card for what the game wants to tell.</summary>
    public static readonly Surface Warm = (canvas, on) =>
        canvas.Grad(0, 0, on.Width, on.Height, Colors.Rgb(0xfff3e8), Colors.Rgb(0xffe6d6), Corner.Card);

    /// <summary>A sunk place that holds choices.</summary>
    public static readonly Surface Well = (canvas, on) =>
    {
        canvas.Box(0, 0, on.Width, on.Height, Role.Well, 18);
        canvas.Frame(1, 1, on.Width - 2, on.Height - 2, Role.Line, 17, 2);
    };

    /// <summary>A dark pill that floats above everything.</summary>
    public static readonly Surface Night = (canvas, on) =>
    {
        var radius = Math.Min(on.Height / 2, 29);
        canvas.Shadow(0, 0, on.Width, on.Height, radius, 10, .35f, 6);
        canvas.Grad(0, 0, on.Width, on.Height, Role.NightLight, Role.Night, radius);
        canvas.Frame(1, 1, on.Width - 2, on.Height - 2, SKColors.White.Fade(.16f), radius - 1, 1.5f);
    };

    public static Surface CardOf(SKColor color) => (canvas, on) =>
    {
        canvas.Box(0, 2, on.Width, on.Height, Colors.Rgb(0xe0d7ec), Corner.Card);
        canvas.Box(0, 0, on.Width, on.Height, color, Corner.Card);
        canvas.Frame(.8f, .8f, on.Width - 1.6f, on.Height - 1.6f, Role.Line, Corner.Card - 1, 1.5f);
    };

    /// <summary>The coloured head of a panel, with round upper corners.</summary>
    public static Surface Head(SKColor color) => (canvas, on) =>
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, on.Width, on.Height));
        // Higher than the head, so that only its upper corners are round.
        canvas.Grad(0, 0, on.Width, on.Height + Corner.Panel, color.Light(.22f), color.Dark(.06f), Corner.Panel);
        for (var i = 0; i < 7; i++) canvas.Dot(on.Width * .36f + i * 96, 110 - i % 2 * 18, 64, SKColors.White.Fade(.045f));
        canvas.Restore();
        canvas.Box(0, on.Height - 4, on.Width, 4, Role.Shade.Fade(.12f));
    };

    public static Surface Pill(SKColor color) => (canvas, on) => canvas.Box(0, 0, on.Width, on.Height, color, on.Height / 2);
}
