/*
 * Setting Falls changes the emitter's rate at once, while the dark tint that Draw lays over the
 * stage area takes three seconds to reach its new depth.
 */
namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>Rain over the street, and the light of a wet day. It comes and goes softly.</summary>
sealed class Rain : Node
{
    const int Drops = 230;
    const float Gloom = .2f;
    const float Coming = 3;

    readonly ParticleEmitter drops = new(ParticleStyle.Rain) { X = -100, Y = -60, Width = 2300 };

    float Depth { get; set => SetAndRedraw(ref field, value); }

    public bool Falls
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            drops.Rate = value ? Drops : 0;
            var from = Depth;
            var to = value ? Gloom : 0;
            // Off stage there is no fade: rain set before the node is shown has its full tint of
            // .2 from the start.
            if (OnStage) Animate(Coming, at => Depth = float.Lerp(from, to, at));
            else Depth = to;
        }
    }

    public Rain()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Add(drops);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (Depth > 0) canvas.Box(0, 0, Width, Height, Colors.Rgb(0x2a3566, Depth));
    }
}
