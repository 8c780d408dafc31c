using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>The setting of the poor family's talk: the village bus stop, where the rain ends and the bus comes.</summary>
sealed class BusStopBackdrop : ParentTalkBackdrop
{
    // Steps of ParentTalkScript.Poor.
    const int RainEndStep = 5;
    const int BusArrivalStep = 8;

    const int DropsPerSecond = 170;
    const float BusScale = 1.55f;
    const float BusY = 470;
    const float BusStopX = 1080;
    const float BusArrivalSeconds = 2.4f;
    const float SuitcaseX = 1200;
    const float SuitcaseHeight = 176;

    readonly ParticleEmitter rain = new(ParticleStyle.Rain) { X = -100, Y = -60, Width = 2300, Rate = DropsPerSecond };
    readonly RainTintOverlay rainTint = new() { Width = Stage.Width, Height = Stage.Height };
    readonly BusView bus;

    public BusStopBackdrop(GameStage game)
    {
        bus = new BusView(game, Light.Noon) { Scale = BusScale, Pivot = default, X = -1200, Y = BusY, Visible = false };
        Add(new SceneryPicture(FamilyLook.Poor.HousePicture, Light.Noon, Season.Summer,
            closeUp: new SKRect(850, 330, 1920, 931.875f)));
        Add(bus);
        Add(rainTint);
        Add(People);
        Add(new SceneryPicture("birth/suitcase", Light.Noon, Season.Summer) { X = SuitcaseX, Y = GroundY - SuitcaseHeight });
        Add(rain);
    }

    public override float GroundY => 985;

    public override void OnStepStarted(int step)
    {
        switch (step)
        {
            case RainEndStep:
                rain.Rate = 0;
                rainTint.FadeTo(0, 2);
                break;
            case BusArrivalStep:
                bus.Visible = true;
                bus.MoveTo(BusStopX, BusY, BusArrivalSeconds, Ease.OutCubic);
                break;
        }
    }

    /// <summary>Darkens the background while it rains.</summary>
    sealed class RainTintOverlay : Node
    {
        protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Colors.Rgb(0x3a4a7a, .34f));
    }
}
