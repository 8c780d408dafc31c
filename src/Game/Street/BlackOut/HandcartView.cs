namespace LanternStreet.Game.Street.BlackOut;

/// <summary>A handcart on which a person sleeps under a blanket. The origin is on the road below its centre.</summary>
sealed class HandcartView : Node
{
    const float BedHeight = 96;
    const float WheelRadius = 40;
    const float TurnsPerSecond = .35f;

    static readonly float[] WheelXs = [-140, 150];
    static readonly SKRect WheelBounds = SKRect.Create(-WheelRadius, -WheelRadius, 2 * WheelRadius, 2 * WheelRadius);

    float wheelTurns;
    bool isRolling = true;

    public HandcartView(PersonView sleeper)
    {
        Add(sleeper.StandAt(0, -BedHeight));
        sleeper.Play("sleep");
        Add(new ParticleEmitter(ParticleStyle.Snores) { X = -190, Y = -BedHeight - 100, Rate = ParticleStyle.SnoresPerSecond });
    }

    protected override void OnEnterStage() => Float(2, .6f);

    protected override void Update(float seconds)
    {
        if (!isRolling) return;
        wheelTurns += seconds * TurnsPerSecond;
        Redraw();
    }

    public void Stop()
    {
        isRolling = false;
        ResetVisualOffset();
    }

    protected override void Draw(SKCanvas canvas) =>
        canvas.DrawArt("prop/trolley", SKRect.Create(-300, -190, 640, 200), light: Light.Dusk);

    protected override void DrawOver(SKCanvas canvas)
    {
        canvas.DrawArt("prop/blanket", SKRect.Create(-40, -BedHeight - 104, 270, 106), light: Light.Dusk);
        foreach (var x in WheelXs)
        {
            canvas.Save();
            canvas.Translate(x, -WheelRadius);
            canvas.RotateDegrees(wheelTurns * 360);
            canvas.DrawArt("prop/wheel", WheelBounds, light: Light.Dusk);
            canvas.Restore();
        }
    }
}
