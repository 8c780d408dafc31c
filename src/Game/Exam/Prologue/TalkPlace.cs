using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>Where a family says goodbye: what is behind the people, and what is before them.</summary>
abstract class TalkPlace : Node
{
    public Node People { get; } = new();

    /// <summary>Where the people stand.</summary>
    public abstract float Ground { get; }

    protected TalkPlace()
    {
        Width = Stage.Width;
        Height = Stage.Height;
    }

    /// <summary>Something may happen at a step of the talk, counted from 1.</summary>
    public virtual void Show(int step) { }
}

/// <summary>The terrace of the big house. The table is laid for soup, and for relatives.</summary>
sealed class Terrace : TalkPlace
{
    const float TableTop = 800;

    public override float Ground => 1030;

    public Terrace()
    {
        Add(new Scenery("birth/hill", Light.Dusk, Season.Summer, closeUp: new SKRect(330, 190, 1590, 898.75f)));
        Add(People);
        Add(new Scenery("birth/table", Light.Dusk, Season.Summer) { Y = TableTop });
    }
}

/// <summary>The stop in the village. It rains until the biscuit tin is opened, and the bus is late by four minutes.</summary>
sealed class BusStop : TalkPlace
{
    const int RainEnds = 5;
    const int BusComes = 8;
    const int Drops = 170;
    const float BusSize = 1.55f;
    const float BusY = 470;
    const float BusStands = 1080;
    const float SecondsToArrive = 2.4f;
    const float SuitcaseX = 1060;
    const float SuitcaseHeight = 176;

    readonly ParticleEmitter rain = new(ParticleStyle.Rain) { X = -100, Y = -60, Width = 2300, Rate = Drops };
    readonly Node clouds = new Gloom();
    readonly Bus bus;

    public override float Ground => 985;

    public BusStop(GameStage game)
    {
        bus = new Bus(game, Light.Noon) { Scale = BusSize, Pivot = default, X = -1200, Y = BusY, Visible = false };
        Add(new Scenery("birth/village", Light.Noon, Season.Summer, closeUp: new SKRect(850, 330, 1920, 931.875f)));
        Add(bus);
        Add(clouds);
        Add(People);
        Add(new Scenery("birth/suitcase", Light.Noon, Season.Summer) { X = SuitcaseX, Y = Ground - SuitcaseHeight });
        Add(rain);
    }

    public override void Show(int step)
    {
        if (step == RainEnds)
        {
            rain.Rate = 0;
            clouds.FadeTo(0, 2);
        }
        if (step != BusComes) return;
        bus.Visible = true;
        bus.MoveTo(BusStands, BusY, SecondsToArrive, Ease.OutCubic);
    }

    /// <summary>The light of a wet afternoon.</summary>
    sealed class Gloom : Node
    {
        public Gloom()
        {
            Width = Stage.Width;
            Height = Stage.Height;
        }

        protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Colors.Rgb(0x3a4a7a, .34f));
    }
}
