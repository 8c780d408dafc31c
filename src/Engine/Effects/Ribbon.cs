namespace LanternStreet.Engine.Effects;

/// <summary>A picture that follows upon itself without end and runs past: clouds, the ground below a runner.</summary>
public sealed class Ribbon : Node
{
    readonly Artwork artwork;
    double way;

    /// <summary>Units a second, to the left.</summary>
    public float Pace { get; set; } = 60;

    /// <summary>How much stays empty between one picture and the next.</summary>
    public float Gap { get; init; }

    public Ribbon(string picture, Light light = Light.Noon)
    {
        artwork = Art.Get(picture, light);
        Clips = true;
    }

    protected override void Update(float seconds)
    {
        way += Pace * seconds;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var scale = Height / artwork.Box.Height;
        var length = artwork.Box.Width * scale + Gap;
        var first = -(float)(way % length);
        if (first > 0) first -= length;
        for (var x = first; x < Width; x += length)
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
