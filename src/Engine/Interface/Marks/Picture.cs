namespace LanternStreet.Engine.Interface;

/// <summary>A picture from the art folder with round corners: whole, or filling its place.</summary>
public sealed class Picture : Element
{
    readonly string path;
    readonly SKSize size;

    public Light Light { get; set => Set(ref field, value); } = Light.Dusk;
    public Season Season { get; set => Set(ref field, value); } = Season.Summer;
    public float Radius { get; set => Set(ref field, value); } = Corner.Picture;
    public bool Fills { get; set => Set(ref field, value); } = true;

    public Picture(string path, float width, float height)
    {
        this.path = path;
        size = new SKSize(width, height);
        GivesWay = false;
        // Seldom changes, and may hold a whole room.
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
