namespace LanternStreet.Game.Life.Venues;

/// <summary>Dims the room and swings coloured spotlights over the floor, during a dance lesson.</summary>
sealed class PartyLightsView : Node
{
    const float CeilingY = 70;
    const float FloorY = 960;
    const float Darkness = .3f;
    const float SwingSpeed = 2.6f;
    const float SwingShare = .34f;
    const float LampRadius = 12;
    const float SpotRadius = 170;
    const int BeamLayers = 4;

    static readonly (float X, SKColor Color)[] Lamps =
        [(400, Colors.Rgb(0xff7ab8)), (850, Colors.Rgb(0x5fe0d0)), (1180, Colors.Rgb(0xffd75e)), (1640, Colors.Rgb(0x9d8cff))];

    float time;

    public PartyLightsView()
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
            var spotX = x + MathF.Sin(time * SwingSpeed + i * 2) * SwingShare * (FloorY - CeilingY);
            // Several translucent beams of growing width give a soft edge.
            for (var layer = 1; layer <= BeamLayers; layer++)
            {
                var radius = SpotRadius * layer / BeamLayers;
                canvas.Polygon(color.Fade(.07f),
                    x - LampRadius, CeilingY, x + LampRadius, CeilingY, spotX + radius, FloorY, spotX - radius, FloorY);
            }
            canvas.Glow(spotX, FloorY, SpotRadius, SpotRadius * .2f, 10, color.Fade(.45f));
        }
    }
}
