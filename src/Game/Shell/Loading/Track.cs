namespace LanternStreet.Game.Shell.Loading;

/// <summary>The way there. What is behind the cyclist shines.</summary>
sealed class Track : Node
{
    const float Start = 260;
    const float End = 1600;
    const float Ground = 872;
    const float Thickness = 10;
    const float Size = .62f;

    readonly Cyclist cyclist;
    float done;

    public Track(Cyclist cyclist)
    {
        this.cyclist = AddChild(cyclist);
        cyclist.X = Start;
        cyclist.Y = Ground;
        cyclist.Scale = Size;
    }

    /// <summary>Puts the cyclist on a part of the way, from 0 to 1, while so much of the street has gone by.</summary>
    public void Show(float part, float street)
    {
        done = part;
        cyclist.X = float.Lerp(Start, End, part);
        cyclist.Way = (cyclist.X - Start + street * part) / Size;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(Start, Ground - 4, End - Start, Thickness, SKColors.White.Fade(.18f), Thickness / 2);
        canvas.Box(Start, Ground - 4, (End - Start) * done, Thickness, Colors.Rgb(0xffd166), Thickness / 2);
    }
}
