namespace LanternStreet.Engine.Interface;

/// <summary>The price that is shown inside a <see cref="Button"/>. One with a minus sign has the colour of costs.</summary>
sealed class PriceTag : Row
{
    public PriceTag(string price, ButtonKind kind, bool small) : base(Gap.Tiny)
    {
        var gems = kind == ButtonKind.Gem;
        var isOnLightFace = kind is ButtonKind.Secondary or ButtonKind.Locked;
        var coinColor = isOnLightFace ? Theme.Gold : Colors.Rgb(0xffe08a);
        var textColor = price.StartsWith('−') ? Theme.Price.Darken(.08f) : Theme.Text;
        var style = small ? TextStyle.Note : TextStyle.Body;
        Padding = (Gap.Inner, 0);
        MinHeight = small ? 34 : 42;
        CanShrink = false;
        Surface = Surfaces.Pill(Colors.Rgb(0x3a1030, isOnLightFace ? .07f : .2f));
        Add(gems ? new Icon("gem", style.Size + 1, Colors.Rgb(0xdfe5ff)) : new PurseIcon(style.Size + 1, coinColor));
        Add(new Label(price, style.Strong, isOnLightFace ? textColor : SKColors.White));
    }

    /// <summary>The <see cref="Stage.PurseIcon"/> of the current scene.</summary>
    sealed class PurseIcon(float size, SKColor color) : Element
    {
        protected override SKSize Measure(float width) => new(size, size);

        protected override void Draw(SKCanvas canvas) => canvas.Icon(Stage.PurseIcon, Width / 2, Height / 2, size, color);
    }
}
