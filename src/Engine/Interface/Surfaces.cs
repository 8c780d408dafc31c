namespace LanternStreet.Engine.Interface;

/// <summary>The standard backgrounds, for <see cref="Group.Surface"/>.</summary>
public static class Surfaces
{
    /// <summary>A white card on a panel.</summary>
    public static readonly Surface Card = CardOf(Role.Card);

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
        canvas.Box(0, 0, element.Width, element.Height, Role.Paper, Corner.Panel);
    };

    /// <summary>A peach card for a hint or a notice.</summary>
    public static readonly Surface Warm = (canvas, element) =>
        canvas.Grad(0, 0, element.Width, element.Height, Colors.Rgb(0xfff3e8), Colors.Rgb(0xffe6d6), Corner.Card);

    /// <summary>The recessed background of an input control.</summary>
    public static readonly Surface Well = (canvas, element) =>
    {
        canvas.Box(0, 0, element.Width, element.Height, Role.Well, 18);
        canvas.Frame(1, 1, element.Width - 2, element.Height - 2, Role.Line, 17, 2);
    };

    /// <summary>A dark pill with a shadow, for toasts and tooltips.</summary>
    public static readonly Surface Night = (canvas, element) =>
    {
        var radius = Math.Min(element.Height / 2, 29);
        canvas.Shadow(0, 0, element.Width, element.Height, radius, 10, .35f, 6);
        canvas.Grad(0, 0, element.Width, element.Height, Role.NightLight, Role.Night, radius);
        canvas.Frame(1, 1, element.Width - 2, element.Height - 2, SKColors.White.Fade(.16f), radius - 1, 1.5f);
    };

    public static Surface CardOf(SKColor color) => (canvas, element) =>
    {
        canvas.Box(0, 2, element.Width, element.Height, Colors.Rgb(0xe0d7ec), Corner.Card);
        canvas.Box(0, 0, element.Width, element.Height, color, Corner.Card);
        canvas.Frame(.8f, .8f, element.Width - 1.6f, element.Height - 1.6f, Role.Line, Corner.Card - 1, 1.5f);
    };

    /// <summary>The coloured header of a panel, with rounded top corners.</summary>
    public static Surface Head(SKColor color) => (canvas, element) =>
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, element.Width, element.Height));
        // Drawn taller than the header and clipped, so that only the top corners are rounded.
        canvas.Grad(0, 0, element.Width, element.Height + Corner.Panel, color.Light(.22f), color.Dark(.06f), Corner.Panel);
        for (var i = 0; i < 7; i++) canvas.Dot(element.Width * .36f + i * 96, 110 - i % 2 * 18, 64, SKColors.White.Fade(.045f));
        canvas.Restore();
        canvas.Box(0, element.Height - 4, element.Width, 4, Role.Shade.Fade(.12f));
    };

    public static Surface Pill(SKColor color) => (canvas, element) =>
        canvas.Box(0, 0, element.Width, element.Height, color, element.Height / 2);
}
