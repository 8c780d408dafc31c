namespace LanternStreet.Tests.Scene;

public class MotionTests
{
    readonly Stage stage = new();
    readonly Node node = new();

    public MotionTests() => stage.Screen.Add(node);

    [Theory]
    [InlineData(1, false, .45, .45, 1)]
    [InlineData(3, false, 2.25, .25, 3)]
    [InlineData(2, true, 1.25, .75, 2)]     // on the way back
    [InlineData(3, true, 2.25, .25, 3)]
    public void A_tween_is_where_its_time_says_and_ends_exactly(int runs, bool swings, double until, float there, float length)
    {
        var value = -1f;
        var ended = 0;
        var tween = node.Animate(1, at => value = at, Ease.Linear).Repeat(runs).Then(() => ended++);
        if (swings) tween.Swing();

        stage.Advance(until);
        Assert.Equal(there, value, 1e-4f);
        Assert.Equal(0, ended);

        stage.Advance(length);
        Assert.Equal(swings && runs % 2 == 0 ? 0 : 1, value);
        Assert.Equal(1, ended);
        Assert.Empty(node.Motions);
    }

    [Fact]
    public void A_motion_sets_out_from_where_the_node_is_when_its_turn_comes()
    {
        node.MoveTo(100, 0, 1);
        node.MoveTo(0, 50, 1, Ease.Linear).Later(1);
        stage.Advance(1.5);
        Assert.Equal((50, 25), (MathF.Round(node.X, 3), MathF.Round(node.Y, 3)));
    }

    [Fact]
    public void An_endless_motion_still_shows_every_frame_after_a_day()
    {
        var places = new HashSet<float>();
        node.Animate(1, at => places.Add(at), Ease.Linear).Repeat();
        node.Speed = 86_400 * 30;
        stage.Advance(1 / 30.0);
        node.Speed = 1;
        places.Clear();
        for (var frame = 0; frame < 60; frame++) stage.Advance(1 / 60.0);
        Assert.Equal(60, places.Count);
    }

    [Fact]
    public void A_name_pauses_and_stops_what_goes_on_below_a_node()
    {
        var child = node.Put(new Node());
        var turns = 0f;
        var ended = false;
        var motion = child.Animate(1, at => turns = at, Ease.Linear).Named("spin").Then(() => ended = true);
        stage.Advance(.5);

        foreach (var spin in node.MotionsNamed("spin")) spin.Paused = true;
        stage.Advance(5);
        Assert.Equal(.5f, turns, 1e-4f);

        motion.Paused = false;
        stage.Advance(.25);
        Assert.Equal(.75f, turns, 1e-4f);

        node.StopMotions("spin");
        stage.Advance(5);
        Assert.Equal((.75f, false, true), (MathF.Round(turns, 4), ended, motion.Ended));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1 / 7.0)]
    [InlineData(1 / 144.0)]
    public void A_ticker_loses_no_step_however_long_the_frames_are(double frame)
    {
        var ticks = 0;
        node.Tick(50, () => ticks++);
        for (var time = 0.0; time < 2 - 1e-9; time += frame) stage.Advance(Math.Min(frame, 2 - time));
        Assert.Equal(100, ticks);
    }

    [Fact]
    public void A_ticker_can_stop_itself_in_the_middle_of_a_slow_frame()
    {
        var ticks = 0;
        Motion? ticker = null;
        ticker = node.Tick(1000, () =>
        {
            if (++ticks == 3) ticker!.Stop();
        });
        stage.Advance(1);
        Assert.Equal(3, ticks);
    }

    [Fact]
    public void Where_time_stands_still_only_the_unscaled_goes_on()
    {
        stage.Screen.Speed = 0;
        var steps = 0;
        var slow = 0f;
        var real = 0f;
        node.Run(EachFrame());
        node.Animate(1, at => slow = at, Ease.Linear);
        node.Animate(1, at => real = at, Ease.Linear).Unscaled();
        stage.Advance(.5);
        Assert.Equal((0, 0, .5f), (steps, slow, MathF.Round(real, 4)));

        stage.Screen.Speed = 2;
        stage.Advance(.25);
        Assert.Equal((.5f, .75f), (MathF.Round(slow, 4), MathF.Round(real, 4)));

        IEnumerable<Wait> EachFrame()
        {
            for (; ; steps++) yield return Wait.Frame;
        }
    }

    [Fact]
    public void An_attention_motion_leaves_the_node_where_layout_put_it()
    {
        node.Shake();
        stage.Advance(.1);
        Assert.NotEqual(default, node.Sway);
        node.X = 300;
        stage.Advance(1);
        Assert.Equal((300, default(Sway)), (node.X, node.Sway));

        node.Pulse();
        stage.Advance(30.5);
        Assert.NotEqual(default, node.Sway);
        node.Rest();
        stage.Advance(1);
        Assert.Equal(default, node.Sway);
        Assert.Empty(node.Motions);
    }
}
