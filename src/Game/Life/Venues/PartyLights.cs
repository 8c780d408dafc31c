namespace LanternStreet.Game.Life.Venues;

/// <summary>The lamps of a room are turned down, and coloured ones wander over the floor in time with the music.</summary>
sealed class PartyLights : Node
{
    const float Ceiling = 70;
    const float Floor = 960;
    const float Darkness = .3f;
    const float Pace = 2.6f;
    const float Reach = .34f;
    const float Lens = 12;
    const float Spot = 170;
    const int Layers = 4;

    static readonly (float X, SKColor Color)[] Lamps =
        [(400, Colors.Rgb(0xff7ab8)), (850, Colors.Rgb(0x5fe0d0)), (1180, Colors.Rgb(0xffd75e)), (1640, Colors.Rgb(0x9d8cff))];

    float time;

    public PartyLights()
    {
        Width = Stage.Width;
        Height = Stage.Height;
    }

    protected override void OnEnterStage()
    {
        Opacity = 0;
        FadeTo(1, .4f);
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, 0, Width, Height, Theme.Shadow.Fade(Darkness));
        for (var i = 0; i < Lamps.Length; i++)
        {
            var (x, color) = Lamps[i];
            var there = x + MathF.Sin(time * Pace + i * 2) * Reach * (Floor - Ceiling);
            // Softer towards its edges.
            for (var layer = 1; layer <= Layers; layer++)
            {
                var wide = Spot * layer / Layers;
                canvas.Polygon(color.Fade(.07f), x - Lens, Ceiling, x + Lens, Ceiling, there + wide, Floor, there - wide, Floor);
            }
            canvas.Glow(there, Floor, Spot, Spot * .2f, 10, color.Fade(.45f));
        }
    }
}
