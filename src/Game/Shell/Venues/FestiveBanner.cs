namespace LanternStreet.Game.Shell.Venues;

/// <summary>Names on a red banner with a golden frame, for a celebration.</summary>
sealed class FestiveBanner : Row
{
    const float IconSize = 40;

    static readonly SKColor Red = Colors.Rgb(0xa81f3c);
    static readonly SKColor Gold = Colors.Rgb(0xffc94d);
    static readonly SKColor Lettering = Colors.Rgb(0xffe9b0);

    public FestiveBanner(string names, string icon) : base(Gap.Block)
    {
        this.WithSurface(DrawBanner, (Gap.Wide, Gap.Block));
        BitmapCacheMargin = Gap.Edge;
        Add(new Icon(icon, IconSize, Gold));
        Add(new Label(names, TextStyle.Title, Lettering));
        Add(new Icon(icon, IconSize, Gold));
    }

    static void DrawBanner(SKCanvas canvas, Element banner)
    {
        canvas.Shadow(0, 0, banner.Width, banner.Height, Corner.Card, 10, .35f, 6);
        canvas.Box(0, 0, banner.Width, banner.Height, Red, Corner.Card);
        canvas.Frame(6, 6, banner.Width - 12, banner.Height - 12, Gold, Corner.Card - 6, 3);
    }
}
