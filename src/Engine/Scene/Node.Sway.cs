using static System.MathF;

namespace LanternStreet.Engine.Scene;

/// <summary>What a passing motion adds to the way a node stands: layout and other motions neither see it nor undo it.</summary>
public readonly record struct Sway(float X = 0, float Y = 0, float Turn = 0, float Growth = 0)
{
    public static Sway operator *(Sway all, float part) => new(all.X * part, all.Y * part, all.Turn * part, all.Growth * part);
}

/// <summary>Small motions that ask for attention. A node does one of them at a time: the next takes its place.</summary>
public partial class Node
{
    const float ShakesASecond = 9;
    const float TimeToRest = .2f;
    const float Slowly = .8f;

    Tween? swaying;

    public Sway Sway { get; set => Place(ref field, value); }

    /// <summary>No! Moves sideways, less and less.</summary>
    public Tween Shake(float reach = 12, float seconds = .45f) =>
        SwayFor(seconds, at => new Sway(X: Sin(at * seconds * ShakesASecond * Tau) * reach * (1 - at)));

    /// <summary>Trembles in all directions, as if something heavy had landed.</summary>
    public Tween Tremble(float reach = 14, float seconds = .5f) => SwayFor(seconds, at =>
    {
        var beat = at * seconds * ShakesASecond * Tau;
        return new Sway(Sin(beat * 1.3f) * reach * (1 - at), Cos(beat * 1.7f) * reach * (1 - at));
    });

    /// <summary>Grows for a moment.</summary>
    public Tween Pop(float growth = .25f, float seconds = .35f) =>
        SwayFor(seconds, at => new Sway(Growth: Sin(at * PI) * (1 - at) * 1.7f * growth));

    /// <summary>Breathes until told to <see cref="Rest"/>, as do those below.</summary>
    public Tween Pulse(float growth = .07f, float seconds = 1.2f) =>
        SwayFor(seconds, at => new Sway(Growth: (1 - Cos(at * Tau)) / 2 * growth)).Repeat();

    public Tween Float(float reach = 8, float seconds = 3) => SwayFor(seconds, at => new Sway(Y: Sin(at * Tau) * reach)).Repeat();

    public Tween Swing(float degrees = 5, float seconds = 2) =>
        SwayFor(seconds, at => new Sway(Turn: Sin(at * Tau) * degrees)).Repeat();

    /// <summary>Turns round and round, as the wheel of a mill or the rays behind a prize.</summary>
    public Tween Spin(float seconds = 4) => SwayFor(seconds, at => new Sway(Turn: at * 360)).Repeat();

    /// <summary>Shows the way: goes a little there, slowly, and comes back quickly.</summary>
    public Tween Beckon(float across, float down = 0, float seconds = 1.1f) =>
        SwayFor(seconds, at => new Sway(across, down) * (at < Slowly ? Sin(at / Slowly * PI / 2) : (1 - at) / (1 - Slowly)))
            .Repeat();

    /// <summary>Ends such a motion and comes to rest softly.</summary>
    public void Rest()
    {
        var last = Sway;
        SwayFor(TimeToRest, at => last * (1 - at));
    }

    Tween SwayFor(float seconds, Func<float, Sway> sway)
    {
        swaying?.Stop();
        return swaying = Animate(seconds, at => Sway = sway(at), Ease.Linear);
    }
}
