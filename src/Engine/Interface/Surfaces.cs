namespace LanternStreet.Engine.Interface;

/// <summary>The standard backgrounds, for <see cref="LayoutGroup.Surface"/>.</summary>
public static class Surfaces
{
    /// <summary>A white card on a panel.</summary>
    public static readonly Surface Card = CardOf(Theme.Card);

    /// <summary>A card with a shadow, for a popup menu.</summary>
    public static readonly Surface Menu = (canvas, element) =>
    {
        canvas.Shadow(0, 0, element.Width, element.Height, Corner.Card, 12, .3f, 8);
        Card(canvas, element);
    };

    /// <summary>The background of a whole panel.</summary>
    public static readonly Surface Sheet = (canvas, element) =>
    {
        canvas.Shadow(0, 0, element.Width, element.Height, Corner.Panel, 26, .42f, 18);
        canvas.Box(0, 0, element.Width, element.Height, Theme.Paper, Corner.Panel);
    };

    /// <summary>A peach card for a hint or a notice.</summary>
    public static readonly Surface Warm = (canvas, element) =>
        canvas.GradientBox(0, 0, element.Width, element.Height, Colors.Rgb(0xfff3e8), Colors.Rgb(0xffe6d6), Corner.Card);

    /// <summary>The recessed background of an input control.</summary>
    public static readonly Surface Well = (canvas, element) =>
    {
        canvas.Box(0, 0, element.Width, element.Height, Theme.Well, 18);
        canvas.Frame(1, 1, element.Width - 2, element.Height - 2, Theme.Line, 17, 2);
    };

    /// <summary>A dark pill with a shadow, for toasts and tooltips.</summary>
    public static readonly Surface Dark = (canvas, element) =>
    {
        var radius = Math.Min(element.Height / 2, 29);
        canvas.Shadow(0, 0, element.Width, element.Height, radius, 10, .35f, 6);
        canvas.GradientBox(0, 0, element.Width, element.Height, Theme.DarkHighlight, Theme.Dark, radius);
        canvas.Frame(1, 1, element.Width - 2, element.Height - 2, SKColors.White.Fade(.16f), radius - 1, 1.5f);
    };

    public static Surface CardOf(SKColor color) => (canvas, element) =>
    {
        canvas.Box(0, 2, element.Width, element.Height, Colors.Rgb(0xe0d7ec), Corner.Card);
        canvas.Box(0, 0, element.Width, element.Height, color, Corner.Card);
        canvas.Frame(.8f, .8f, element.Width - 1.6f, element.Height - 1.6f, Theme.Line, Corner.Card - 1, 1.5f);
    };

    /// <summary>The coloured header of a panel, with rounded top corners. It takes a large white title.</summary>
    public static Surface Header(SKColor accent) => (canvas, element) =>
    {
        var color = accent.ForLargeText();
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, element.Width, element.Height));
        // Drawn taller than the header and clipped, so that only the top corners are rounded.
        var height = element.Height + Corner.Panel;
        canvas.GradientBox(0, 0, element.Width, height, color.Lighten(.08f), color.Darken(.1f), Corner.Panel);
        for (var i = 0; i < 7; i++) canvas.Dot(element.Width * .36f + i * 96, 110 - i % 2 * 18, 64, SKColors.White.Fade(.045f));
        canvas.Restore();
        canvas.Box(0, element.Height - 4, element.Width, 4, Theme.Shadow.Fade(.12f));
    };

    public static Surface Pill(SKColor color) => (canvas, element) =>
        canvas.Box(0, 0, element.Width, element.Height, color, element.Height / 2);
}
