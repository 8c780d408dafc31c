namespace LanternStreet.Engine.Effects;

/// <summary>A picture that repeats horizontally and scrolls endlessly, such as clouds or the ground.</summary>
public sealed class ScrollingPicture : Node
{
    readonly Artwork artwork;
    double scrolled;

    /// <summary>The scroll speed to the left, in units per second.</summary>
    public float ScrollSpeed { get; set; } = 60;

    /// <summary>The space between two repetitions.</summary>
    public float Gap { get; init; }

    public ScrollingPicture(string picture, Light light = Light.Noon)
    {
        artwork = Art.Get(picture, light);
        ClipsChildren = true;
    }

    protected override void Update(float seconds)
    {
        scrolled += ScrollSpeed * seconds;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var scale = Height / artwork.ViewBox.Height;
        var period = artwork.ViewBox.Width * scale + Gap;
        var firstX = -(float)(scrolled % period);
        if (firstX > 0) firstX -= period;
        for (var x = firstX; x < Width; x += period)
        {
            canvas.Save();
            canvas.Translate(x, 0);
            canvas.Scale(scale);
            canvas.Translate(-artwork.ViewBox.Left, -artwork.ViewBox.Top);
            canvas.DrawPicture(artwork.Picture);
            canvas.Restore();
        }
    }
}
