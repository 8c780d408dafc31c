/*
 * Checks the curtain that darkens the stage, from 0 for open to 1 for fully covered, and runs a
 * change while nothing can be seen. Tests start falls, rises or transitions, advance the stage to
 * a chosen moment and read the darkness, the callbacks and the number of button presses. The press
 * helper gives two presses when input is free and none while the curtain blocks it.
 */
namespace LanternStreet.Tests.Scene;

public class CurtainTests
{
    readonly Stage stage = new(seed: 1);
    int presses;

    [Fact]
    public void A_transition_blocks_input_and_runs_its_change_when_fully_covered()
    {
        var button = stage.Screen.AddChild(new IconButton("star", () => presses++));
        stage.MoveFocus(button);
        // A start value of -1 tells a change that has not run from one that ran at darkness 0.
        var darkness = -1f;
        stage.Curtain.Transition(() => darkness = stage.Curtain.Darkness, seconds: .5f);

        stage.Advance(.1);
        PressByPointerAndKeyboard(button);
        Assert.Equal((0, -1), (presses, darkness));

        stage.Advance(2);
        Assert.Equal((1, 0), (darkness, stage.Curtain.Darkness));
        PressByPointerAndKeyboard(button);
        Assert.Equal(2, presses);
    }

    [Fact]
    public void Rising_during_a_fall_continues_from_the_current_darkness()
    {
        var fallen = false;
        stage.Curtain.Fall(1).Then(() => fallen = true);
        stage.Advance(.5);
        var before = stage.Curtain.Darkness;
        stage.Curtain.Rise(1);
        stage.Advance(.1);
        // The lower bound catches a jump to 0, the upper one a fall that carries on.
        Assert.InRange(stage.Curtain.Darkness, .3f, before);
        stage.Advance(2);
        // The interrupted fall never reached its end, so its follow-up must not run, even later.
        Assert.Equal((0, false), (stage.Curtain.Darkness, fallen));
    }

    [Theory]
    [InlineData(.1)]    // while it falls
    [InlineData(.85)]   // while it is dark
    [InlineData(1.2)]   // while it rises
    public void Overlapping_transitions_both_run_when_fully_covered_and_finish(double delay)
    {
        var darknessAtChange = new List<float>();
        var done = 0;
        stage.Curtain.Transition(() => darknessAtChange.Add(stage.Curtain.Darkness)).Then(() => done++);
        stage.Advance(delay);
        stage.Curtain.Transition(() => darknessAtChange.Add(stage.Curtain.Darkness)).Then(() => done++);
        stage.Advance(5);
        // Both changes must see full darkness, even when the second transition arrives while the
        // curtain is already rising.
        Assert.Equal([1, 1], darknessAtChange);
        Assert.Equal((2, 0, false), (done, stage.Curtain.Darkness, stage.Curtain.IsDown));
    }

    [Fact]
    public void Rising_early_still_runs_the_pending_changes()
    {
        var changes = new List<string>();
        stage.Curtain.Transition(() =>
        {
            changes.Add("first");
            // This transition is requested from inside the first change, after the early rise was
            // called, and must still get its turn.
            stage.Curtain.Transition(() => changes.Add("second"));
        });
        stage.Advance(.3);
        stage.Curtain.Rise();
        stage.Advance(5);
        Assert.Equal(["first", "second"], changes);
        Assert.False(stage.Curtain.IsDown);
    }

    [Fact]
    public void Input_is_blocked_until_the_curtain_has_fully_risen()
    {
        var button = stage.Screen.AddChild(new IconButton("star", () => presses++));
        stage.Curtain.Fall();
        stage.Advance(3);
        Assert.Equal(1, stage.Curtain.Darkness);
        stage.Curtain.Rise();
        // The default rise takes between .7 and .9 seconds, so this press comes just before its
        // end.
        stage.Advance(.7);
        PressByPointerAndKeyboard(button);
        Assert.Equal(0, presses);
        stage.Advance(.2);
        PressByPointerAndKeyboard(button);
        Assert.Equal(2, presses);
    }

    void PressByPointerAndKeyboard(Node button)
    {
        stage.Click(button);
        // Enter goes to the focused node, so Tab first brings the focus to the button, the only
        // one on the screen.
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.KeyPressed(new KeyPress(Key.Enter));
    }
}
