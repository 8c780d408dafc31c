using LanternStreet.Core.MiniGames.Reflex;

namespace LanternStreet.Game.MiniGames.Puzzle.Reflex;

/// <summary>Demonstrates the colour reflex game: an animated hand clicks a few times, then the next run begins.</summary>
sealed class ReflexExampleView : Node
{
    const float Size = 420;
    const int StepsPerSecond = 60;
    const int HitsPerRun = 5;

    /// <summary>How far the middle of the colour may be from the pointer when the hand clicks, in degrees.</summary>
    const float ClickTolerance = 8;

    readonly Random random = new(1);
    readonly ReflexRingView ring = new() { Pivot = default, Scale = Size / (2 * Reflex.Spin.Radius) };
    readonly DemoHandPicture hand = new();
    ZeroGameManager run;

    public ReflexExampleView()
    {
        Width = Size;
        Height = Size;
        Add(ring);
        hand.X = Size * .56f;
        hand.Y = Size * .54f;
        Add(hand);
        run = new ZeroGameManager(random);
        ring.Show(run);
    }

    protected override void OnEnterStage() => Tick(StepsPerSecond, Step);

    void Step()
    {
        run.Step(1f / StepsPerSecond);
        ring.Turn();
        if (run.DegreesToTarget > ClickTolerance) return;
        hand.ShowClick();
        run.Touch();
        if (run.CountDown < HitsPerRun)
        {
            ring.ShowHit();
            return;
        }
        run = new ZeroGameManager(random);
        ring.Show(run);
    }
}
