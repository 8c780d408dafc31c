/*
 * Once on stage, it waits a moment and then adds an emitter above its top edge that sheds notes
 * for three seconds. A rate of 0 then stops new notes, while those in the air fall on until the
 * emitter is empty.
 */
namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>Banknotes that fall through an area for a few seconds. Add it behind the texts of a panel.</summary>
public sealed class LeavesSpwan : Node
{
    const float NotesPerSecond = 15;
    const float StartDelaySeconds = .3f;
    const float ShowerSeconds = 3;
    /// <summary>
    /// A note of size 76 reaches about 43 from its middle even when turned, so at 50 above the
    /// clipped edge it starts out of sight.
    /// </summary>
    const float StartMargin = 50;

    static readonly ParticleStyle Banknotes = new(DrawBanknote, Colors.Rgb(0x6cc59a), Colors.Rgb(0xf58f9d), Colors.Rgb(0xf7c15c))
    {
        Lifetime = 5,
        Size = (40, 76),
        Speed = (60, 220),
        Direction = (50, 130),
        Gravity = 130,
        Damping = .3f,
        Spin = 60,
        Flutters = true,
    };

    public LeavesSpwan(float width, float height)
    {
        Width = width;
        Height = height;
        ClipsChildren = true;
    }

    protected override void OnEnterStage() => After(StartDelaySeconds, () =>
    {
        var emitter = AddChild(new ParticleEmitter(Banknotes)
        {
            Y = -StartMargin,
            Width = Width,
            Rate = NotesPerSecond,
            RemoveWhenEmpty = true,
        });
        // By now about 15 × 3 = 45 notes have started.
        After(ShowerSeconds, () => emitter.Rate = 0);
    });

    static void DrawBanknote(SKCanvas canvas, float size, SKColor color)
    {
        canvas.Box(-size / 2, -size * .26f, size, size * .52f, color, size * .05f);
        canvas.Box(-size * .42f, -size * .19f, size * .84f, size * .38f, color.Lighten(.45f), size * .08f);
        canvas.Dot(0, 0, size * .14f, color.Darken(.15f));
    }
}
