namespace LanternStreet.Engine.Interface;

/// <summary>A small tinted label for the effect of an action, such as "+5 IQ".</summary>
public sealed class Chip : Row
{
    public Chip(string text, SKColor color, string? icon = null) : base(6)
    {
        Padding = (11, 0);
        MinHeight = 30;
        CanShrink = false;
        var tint = Colors.Mix(color, SKColors.White, .86f);
        Surface = (canvas, element) => canvas.Box(0, 0, element.Width, element.Height, tint, Corner.Chip);
        if (icon != null) Add(new Icon(icon, 17, color));
        Add(new Label(text, TextStyle.Note.Strong, color.Darken(.12f)));
    }
}

/// <summary>A small pill for a status or a count, such as "new" or "Lv. 7". For effects use <see cref="Chip"/>.</summary>
public sealed class Badge : Row
{
    public Badge(string text, SKColor color)
    {
        Padding = (10, 0);
        MinWidth = 26;
        MinHeight = 26;
        Justify = Alignment.Center;
        CanShrink = false;
        Surface = Surfaces.Pill(color);
        Add(new Label(text, TextStyle.Tiny.Strong, SKColors.White));
    }
}

/// <summary>Shows the player's coins or diamonds in the header of a panel.</summary>
public sealed class Purse : Row
{
    readonly Label amount;

    public string Amount
    {
        get => amount.Text;
        set => amount.Text = value;
    }

    public Purse(string text, bool gems = false) : base(Gap.Tight)
    {
        Padding = (Gap.Block, 0);
        MinHeight = 44;
        CanShrink = false;
        Surface = Surfaces.Pill(Theme.Shadow.Fade(.28f));
        Add(new Icon(gems ? "gem" : "coin", 26, gems ? Colors.Rgb(0x9fb0ff) : Colors.Rgb(0xffc94d)));
        amount = AddChild(new Label(text, TextStyle.Lead, SKColors.White));
    }
}
