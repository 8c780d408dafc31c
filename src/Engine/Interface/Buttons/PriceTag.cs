namespace LanternStreet.Engine.Interface;

/// <summary>The price that is shown inside a <see cref="Button"/>.</summary>
sealed class PriceTag : Row
{
    public PriceTag(string price, ButtonKind kind, bool small) : base(Gap.Tiny)
    {
        var gems = kind == ButtonKind.Gem;
        var isOnLightFace = kind is ButtonKind.Secondary or ButtonKind.Locked;
        var coinColor = isOnLightFace ? Theme.Gold : Colors.Rgb(0xffe08a);
        var style = small ? TextStyle.Note : TextStyle.Body;
        Padding = (Gap.Inner, 0);
        MinHeight = small ? 34 : 42;
        CanShrink = false;
        Surface = Surfaces.Pill(Colors.Rgb(0x3a1030, isOnLightFace ? .07f : .2f));
        Add(new Icon(gems ? "gem" : "coin", style.Size + 1, gems ? Colors.Rgb(0xdfe5ff) : coinColor));
        Add(new Label(price, style.Strong, isOnLightFace ? Theme.Text : SKColors.White));
    }
}
