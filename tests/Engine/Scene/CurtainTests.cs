using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;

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

    void TryAll(Node button)
    {
        stage.Click(button);
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.KeyPressed(new KeyPress(Key.Enter));
    }
}
