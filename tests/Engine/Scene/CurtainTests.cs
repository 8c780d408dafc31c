namespace LanternStreet.Tests.Scene;

public class CurtainTests
{
    readonly Stage stage = new();
    int pressed;

    [Fact]
    public void Places_change_in_the_dark_and_nothing_can_be_touched_until_then()
    {
        var button = stage.Screen.Put(new IconButton("star", () => pressed++));
        stage.MoveFocus(button);
        var darkness = -1f;
        stage.Curtain.Between(() => darkness = stage.Curtain.Darkness, seconds: .5f);

        stage.Advance(.1);
        TryAll(button);
        Assert.Equal((0, -1), (pressed, darkness));

        stage.Advance(2);
        Assert.Equal((1, 0), (darkness, stage.Curtain.Darkness));
        TryAll(button);
        Assert.Equal(2, pressed);
    }

    [Fact]
    public void A_curtain_that_is_called_back_turns_round()
    {
        var fallen = false;
        stage.Curtain.Fall(1).Then(() => fallen = true);
        stage.Advance(.5);
        var before = stage.Curtain.Darkness;
        stage.Curtain.Rise(1);
        stage.Advance(.1);
        Assert.InRange(stage.Curtain.Darkness, .3f, before);
        stage.Advance(2);
        Assert.Equal((0, false), (stage.Curtain.Darkness, fallen));
    }

    [Theory]
    [InlineData(.1)]    // while it falls
    [InlineData(.85)]   // while it is dark
    [InlineData(1.2)]   // while it rises
    public void Two_changes_both_happen_in_the_dark_and_nobody_stays_there(double later)
    {
        var seen = new List<float>();
        var done = 0;
        stage.Curtain.Between(() => seen.Add(stage.Curtain.Darkness)).Then(() => done++);
        stage.Advance(later);
        stage.Curtain.Between(() => seen.Add(stage.Curtain.Darkness)).Then(() => done++);
        stage.Advance(5);
        Assert.Equal([1, 1], seen);
        Assert.Equal((2, 0, false), (done, stage.Curtain.Darkness, stage.Curtain.IsDown));
    }

    [Fact]
    public void A_change_is_not_lost_when_somebody_raises_the_curtain_before()
    {
        var changes = new List<string>();
        stage.Curtain.Between(() =>
        {
            changes.Add("first");
            stage.Curtain.Between(() => changes.Add("second"));
        });
        stage.Advance(.3);
        stage.Curtain.Rise();
        stage.Advance(5);
        Assert.Equal(["first", "second"], changes);
        Assert.False(stage.Curtain.IsDown);
    }

    [Fact]
    public void Nothing_can_be_touched_until_all_can_be_seen_again()
    {
        var button = stage.Screen.Put(new IconButton("star", () => pressed++));
        stage.Curtain.Fall();
        stage.Advance(3);
        Assert.Equal(1, stage.Curtain.Darkness);
        stage.Curtain.Rise();
        stage.Advance(.7);
        TryAll(button);
        Assert.Equal(0, pressed);
        stage.Advance(.2);
        TryAll(button);
        Assert.Equal(2, pressed);
    }

    void TryAll(Node button)
    {
        stage.Click(button);
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.KeyPressed(new KeyPress(Key.Enter));
    }
}
