namespace LanternStreet.Game.Street.BlackOut;

/// <summary>A handcart with a lantern, on which somebody sleeps under a blanket. 0,0 is the road below its middle.</summary>
sealed class HandcartView : Node
{
    const float BedHeight = 96;
    const float WheelSize = 40;
    const float TurnsASecond = .35f;

    static readonly float[] Wheels = [-140, 150];

    float way;
    bool rolls = true;

    public HandcartView(PersonView sleeper)
    {
        Add(sleeper.StandAt(0, -BedHeight));
        sleeper.Play("sleep");
        Add(new ParticleEmitter(ParticleStyle.Snores) { X = -190, Y = -BedHeight - 100, Rate = ParticleStyle.SnoresPerSecond });
    }

    protected override void OnEnterStage() => Float(2, .6f);

    protected override void Update(float seconds)
    {
        if (!rolls) return;
        way += seconds * TurnsASecond;
        Redraw();
    }

    public void Stop()
    {
        rolls = false;
        ResetVisualOffset();
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("prop/trolley", SKRect.Create(-300, -190, 640, 200), light: Light.Dusk);

    protected override void DrawOver(SKCanvas canvas)
    {
        canvas.DrawArt("prop/blanket", SKRect.Create(-40, -BedHeight - 104, 270, 106), light: Light.Dusk);
        foreach (var x in Wheels)
        {
            canvas.Save();
            canvas.Translate(x, -WheelSize);
            canvas.RotateDegrees(way * 360);
            canvas.DrawArt("prop/wheel", SKRect.Create(-WheelSize, -WheelSize, 2 * WheelSize, 2 * WheelSize), light: Light.Dusk);
            canvas.Restore();
        }
    }
}
