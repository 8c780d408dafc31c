/*
 * Runs tweens, tickers and coroutines on one node and compares them with the time that the stage
 * was advanced. Callbacks write into local variables, which show the progress and whether a motion
 * has ended. The tests use linear easing where they need exact progress, so that a value equals
 * the elapsed share of a run. They also cover frames much longer than a motion's step, paused and
 * stopped motions, and time scales inherited from a parent.
 */
namespace LanternStreet.Tests.Scene;

public class MotionTests
{
    readonly Stage stage = new(seed: 1);
    readonly Node node = new();

    public MotionTests() => stage.Screen.Add(node);

    /// <summary>
    /// With 3 runs, 2.25 seconds is a quarter into the third. With 2 runs and yoyo, 1.25 seconds is
    /// a quarter into the way back, which gives .75.
    /// </summary>
    [Theory]
    [InlineData(1, false, .45, .45, 1)]
    [InlineData(3, false, 2.25, .25, 3)]
    [InlineData(2, true, 1.25, .75, 2)]     // on the way back
    [InlineData(3, true, 2.25, .25, 3)]
    public void A_tween_follows_the_clock_and_ends_exactly_on_its_final_value(
        int runs, bool yoyo, double elapsed, float expected, float duration)
    {
        var value = -1f;
        var ended = 0;
        var tween = node.Animate(1, progress => value = progress, Ease.Linear).Repeat(runs).Then(() => ended++);
        if (yoyo) tween.Yoyo();

        stage.Advance(elapsed);
        Assert.Equal(expected, value, 1e-4f);
        Assert.Equal(0, ended);

        // This comes on top of the elapsed time, so the frame goes past the end of the tween.
        stage.Advance(duration);
        // An even number of yoyo runs ends where it began, at 0. The comparison is exact, so the
        // last value must not carry the overshoot.
        Assert.Equal(yoyo && runs % 2 == 0 ? 0 : 1, value);
        Assert.Equal(1, ended);
        Assert.Empty(node.Motions);
    }

    [Fact]
    public void A_delayed_tween_reads_its_start_value_when_it_begins()
    {
        node.MoveTo(100, 0, 1);
        // This starts from (100, 0), where the first tween ends, and is half done at 1.5 seconds.
        // Had it read X at its creation, X would move from 0 to 0 and not be 50.
        node.MoveTo(0, 50, 1, Ease.Linear).Delay(1);
        stage.Advance(1.5);
        Assert.Equal((50, 25), (MathF.Round(node.X, 3), MathF.Round(node.Y, 3)));
    }

    [Fact]
    public void An_endless_tween_keeps_its_precision_after_a_day()
    {
        var values = new HashSet<float>();
        node.Animate(1, progress => values.Add(progress), Ease.Linear).Repeat();
        // A frame of 1/30 second at this scale is 86,400 seconds, so one call skips a whole day.
        node.TimeScale = 86_400 * 30;
        stage.Advance(1 / 30.0);
        node.TimeScale = 1;
        // Drops the value from the long frame, so that only the next second counts. If two of its
        // 60 frames gave the same progress, the set would hold fewer values.
        values.Clear();
        for (var frame = 0; frame < 60; frame++) stage.Advance(1 / 60.0);
        Assert.Equal(60, values.Count);
    }

    [Fact]
    public void Motions_of_a_subtree_can_be_paused_and_stopped_by_name()
    {
        var child = node.AddChild(new Node());
        var value = 0f;
        var ended = false;
        var motion = child.Animate(1, progress => value = progress, Ease.Linear).Named("spin").Then(() => ended = true);
        stage.Advance(.5);

        // The motion belongs to the child but is found through its parent.
        foreach (var spin in node.MotionsNamed("spin")) spin.Paused = true;
        stage.Advance(5);
        Assert.Equal(.5f, value, 1e-4f);

        motion.Paused = false;
        // The five paused seconds are not made up: the tween continues from .5 and reaches .75.
        stage.Advance(.25);
        Assert.Equal(.75f, value, 1e-4f);

        node.StopMotions("spin");
        stage.Advance(5);
        // Stopping marks the motion as ended and keeps its last value, but does not run its
        // follow-up.
        Assert.Equal((.75f, false, true), (MathF.Round(value, 4), ended, motion.Ended));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1 / 7.0)]
    [InlineData(1 / 144.0)]
    public void A_ticker_loses_no_step_however_long_the_frames_are(double frame)
    {
        var ticks = 0;
        node.Tick(50, () => ticks++);
        // Cutting the last frame makes the total two seconds, or 100 ticks at 50 per second. The
        // small margin prevents an extra, tiny frame caused by rounding.
        for (var time = 0.0; time < 2 - 1e-9; time += frame) stage.Advance(Math.Min(frame, 2 - time));
        Assert.Equal(100, ticks);
    }

    [Fact]
    public void A_ticker_can_stop_itself_in_the_middle_of_a_slow_frame()
    {
        var ticks = 0;
        // Declared before the call because the callback refers to the ticker that the call
        // returns.
        Motion? ticker = null;
        ticker = node.Tick(1000, () =>
        {
            if (++ticks == 3) ticker!.Stop();
        });
        // This one frame has room for 1000 ticks, so the ticker must notice the stop between two
        // ticks of the same frame.
        stage.Advance(1);
        Assert.Equal(3, ticks);
    }

    [Fact]
    public void Unscaled_motions_ignore_the_time_scale()
    {
        // The scale is set on the screen and must reach the motions of the node below it.
        stage.Screen.TimeScale = 0;
        var steps = 0;
        var scaled = 0f;
        var unscaled = 0f;
        node.Run(EachFrame());
        node.Animate(1, progress => scaled = progress, Ease.Linear);
        node.Animate(1, progress => unscaled = progress, Ease.Linear).Unscaled();
        stage.Advance(.5);
        Assert.Equal((0, 0, .5f), (steps, scaled, MathF.Round(unscaled, 4)));

        stage.Screen.TimeScale = 2;
        // At double speed a quarter of a second adds .5 to the scaled tween and only .25 to the
        // unscaled one.
        stage.Advance(.25);
        Assert.Equal((.5f, .75f), (MathF.Round(scaled, 4), MathF.Round(unscaled, 4)));

        IEnumerable<Wait> EachFrame()
        {
            // The counter grows only when the coroutine is resumed after a yield, so 0 steps means
            // that it never got past its first wait.
            for (; ; steps++) yield return Wait.Frame;
        }
    }

    [Fact]
    public void An_attention_animation_does_not_change_the_position()
    {
        node.Shake();
        stage.Advance(.1);
        Assert.NotEqual(default, node.VisualOffset);
        // The position is set in the middle of the shake and must survive its end, which clears
        // only the visual offset.
        node.X = 300;
        stage.Advance(1);
        Assert.Equal((300, default(VisualOffset)), (node.X, node.VisualOffset));

        node.Pulse();
        stage.Advance(30.5);
        Assert.NotEqual(default, node.VisualOffset);
        // The pulse is still active after 30 seconds. The reset must also end its motion, or the
        // next frame would write a new offset.
        node.ResetVisualOffset();
        stage.Advance(1);
        Assert.Equal(default, node.VisualOffset);
        Assert.Empty(node.Motions);
    }
}
