namespace LanternStreet.Engine.Interface;

/// <summary>An image from the art folder, with rounded corners.</summary>
public sealed class Picture : Element
{
    readonly string path;
    readonly SKSize size;

    public Light Light { get; set => Set(ref field, value); } = Light.Dusk;
    public Season Season { get; set => Set(ref field, value); } = Season.Summer;
    public float Radius { get; set => Set(ref field, value); } = Corner.Picture;

    /// <summary>True crops the image to fill the bounds. False shows all of it.</summary>
    public bool Fills { get; set => Set(ref field, value); } = true;

    public Picture(string path, float width, float height)
    {
        this.path = path;
        size = new SKSize(width, height);
        GivesWay = false;
        // Cached as a bitmap, because it rarely changes and can be as complex as a whole room.
        Frozen = 0;
    }

    protected override SKSize Measure(float width) => size;

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        if (Radius > 0) canvas.ClipRoundRect(new SKRoundRect(Bounds, Radius), antialias: true);
        canvas.Show(path, Bounds, Fills, Light, Season);
        canvas.Restore();
    }
}
