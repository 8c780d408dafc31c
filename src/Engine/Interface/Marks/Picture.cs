namespace LanternStreet.Engine.Interface;

/// <summary>An image from the art folder, with rounded corners.</summary>
public sealed class Picture : Element
{
    readonly string path;
    readonly SKSize size;

    public Light Light { get; set => SetAndRedraw(ref field, value); } = Light.Dusk;
    public Season Season { get; set => SetAndRedraw(ref field, value); } = Season.Summer;

    /// <summary>Overrides for the picture's named colours and optional objects.</summary>
    public string Colors { get; set => SetAndRedraw(ref field, value); } = "";

    public float Radius { get; set => SetAndRedraw(ref field, value); } = Corner.Picture;

    /// <summary>True crops the image to fill the bounds. False shows all of it.</summary>
    public bool CropsToFill { get; set => SetAndRedraw(ref field, value); } = true;

    public Picture(string path, float width, float height)
    {
        this.path = path;
        size = new SKSize(width, height);
        CanShrink = false;
        // Cached as a bitmap, because it rarely changes and can be as complex as a whole room.
        BitmapCacheMargin = 0;
    }

    protected override SKSize Measure(float width) => size;

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        if (Radius > 0) canvas.ClipRoundRect(new SKRoundRect(Bounds, Radius), antialias: true);
        canvas.DrawArt(path, Bounds, CropsToFill, Light, Season, Colors);
        canvas.Restore();
    }
}
