namespace LanternStreet.Tests.Interface;

public class PanelTests
{
    readonly Stage stage = new();
    readonly List<string> diary = [];

    Button Button(string name, ButtonKind kind = ButtonKind.Main) => new(name) { Kind = kind, Pressed = () => diary.Add(name) };

    [Theory]
    [InlineData("yes no", "no")]         // Escape says no
    [InlineData("read", "read")]         // or that a message was read
    [InlineData("left right", "")]       // but it does not decide where both ways lead on
    public void The_escape_key_gives_the_answer_that_changes_nothing(string answers, string given)
    {
        var buttons = answers.Split(' ').Select(answer => Button(answer, answer == "no" ? ButtonKind.Quiet : ButtonKind.Main))
            .ToArray();
        var ask = new Ask("star", Role.Main, "Well?", "", buttons) { Closed = () => diary.Add("closed") };
        ask.Open(stage);
        stage.Advance(.5);
        stage.KeyPressed(new KeyPress(Key.Escape));
        Assert.Equal(given == "" ? [] : ["closed", given], diary);
    }

    [Fact]
    public void A_panel_can_be_filled_again_and_still_be_closed()
    {
        var side = new Side("My day") { Button("old") };
        side.Open(stage);
        side.Clear();
        side.Add(Button("new"));
        stage.Advance(.5);

        stage.Click(side.Tree().OfType<Button>().Single());
        Assert.Equal(["new"], diary);
        stage.Click(side.Tree().OfType<IconButton>().Single());
        Assert.Null(stage.Popups.Top);
    }

    [Fact]
    public void A_panel_that_must_be_read_has_no_way_round_it()
    {
        var panel = new Side("Your first day") { Button("I see") };
        panel.Closable = false;
        panel.Open(stage);
        stage.Advance(.5);
        stage.KeyPressed(new KeyPress(Key.Escape));
        Assert.True(panel.OnStage);
        Assert.DoesNotContain(panel.Tree().OfType<IconButton>(), button => button.Visible);
    }
}
