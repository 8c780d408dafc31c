namespace LanternStreet.Engine.Interface;

/// <summary>What a button costs, on the button itself.</summary>
sealed class PriceTag : Row
{
    public PriceTag(string price, bool gems, bool small) : base(Gap.Hair)
    {
        var size = small ? TextStyle.Note : TextStyle.Body;
        Padding = (Gap.Inner, 0);
        MinHeight = small ? 28 : 38;
        GivesWay = false;
        Surface = (canvas, on) => canvas.Box(0, 0, on.Width, on.Height, Colors.Rgb(0x3a1030, .2f), on.Height / 2);
        Add(new Icon(gems ? "gem" : "coin", size.Size + 1, gems ? Colors.Rgb(0xdfe5ff) : Colors.Rgb(0xffe08a)));
        Add(new Label(price, size.Strong, SKColors.White));
    }
}
