namespace LanternStreet.Engine.Interface;

/// <summary>A small tinted label for the effect of an action, such as "+5 IQ".</summary>
public sealed class Chip : Row
{
    public Chip(string text, SKColor color, string? icon = null) : base(6)
    {
        Padding = (11, 0);
        MinHeight = 36;
        CanShrink = false;
        var tint = Colors.Mix(color, SKColors.White, .88f);
        Surface = (canvas, element) => canvas.Box(0, 0, element.Width, element.Height, tint, Corner.Chip);
        if (icon != null) Add(new Icon(icon, 22, color.ForText()));
        Add(new Label(text, TextStyle.Note.Strong, color.ForText()));
    }
}

/// <summary>A small pill for a status or a count, such as "new" or "Lv. 7". For effects use <see cref="Chip"/>.</summary>
public sealed class Badge : Row
{
    public Badge(string text, SKColor color)
    {
        Padding = (10, 0);
        MinWidth = 32;
        MinHeight = 32;
        Justify = Alignment.Center;
        CanShrink = false;
        // A light colour such as gold takes dark text. Any other is darkened for white text.
        var isLight = Contrast.Ratio(color, Theme.Text) >= Contrast.Minimum;
        Surface = Surfaces.Pill(isLight ? color : color.ForText());
        Add(new Label(text, TextStyle.Tiny.Strong, isLight ? Theme.Text : SKColors.White));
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

    public Purse(string text, bool gems = false, string icon = Stage.OwnPurseIcon) : base(Gap.Tight)
    {
        Padding = (Gap.Block, 0);
        MinHeight = 52;
        CanShrink = false;
        Surface = Surfaces.Pill(Theme.Shadow.Fade(.28f));
        Add(new Icon(gems ? "gem" : icon, 30, gems ? Colors.Rgb(0x9fb0ff) : Colors.Rgb(0xffc94d)));
        amount = AddChild(new Label(text, TextStyle.Lead, SKColors.White));
    }
}
