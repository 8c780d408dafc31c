namespace LanternStreet.Engine.Effects;

/// <summary>A picture that repeats horizontally and scrolls endlessly, such as clouds or the ground.</summary>
public sealed class Ribbon : Node
{
    readonly Artwork artwork;
    double scrolled;

    /// <summary>The scroll speed to the left, in units per second.</summary>
    public float Pace { get; set; } = 60;

    /// <summary>The space between two repetitions.</summary>
    public float Gap { get; init; }

    public Ribbon(string picture, Light light = Light.Noon)
    {
        artwork = Art.Get(picture, light);
        Clips = true;
    }

    protected override void Update(float seconds)
    {
        scrolled += Pace * seconds;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var scale = Height / artwork.Box.Height;
        var period = artwork.Box.Width * scale + Gap;
        var firstX = -(float)(scrolled % period);
        if (firstX > 0) firstX -= period;
        for (var x = firstX; x < Width; x += period)
        {
            canvas.Save();
            canvas.Translate(x, 0);
            canvas.Scale(scale);
            canvas.Translate(-artwork.Box.Left, -artwork.Box.Top);
            canvas.DrawPicture(artwork.Picture);
            canvas.Restore();
        }
    }
}
