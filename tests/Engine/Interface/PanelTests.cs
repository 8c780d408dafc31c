namespace LanternStreet.Tests.Interface;

public class PanelTests
{
    readonly Stage stage = new(seed: 1);
    readonly List<string> events = [];

    Button Button(string name, ButtonKind kind = ButtonKind.Main) => new(name) { Kind = kind, Pressed = () => events.Add(name) };

    [Theory]
    [InlineData("yes no", "no")]         // the secondary button
    [InlineData("read", "read")]         // the only button
    [InlineData("left right", "")]       // two main buttons: Escape does nothing
    public void Escape_presses_the_secondary_or_only_button_of_a_dialog(string answers, string expected)
    {
        var buttons = answers.Split(' ').Select(answer => Button(answer, answer == "no" ? ButtonKind.Secondary : ButtonKind.Main))
            .ToArray();
        var dialog = new ConfirmDialog("star", Theme.Main, "Well?", "", buttons) { Closed = () => events.Add("closed") };
        dialog.Open(stage);
        stage.Advance(.5);
        stage.KeyPressed(new KeyPress(Key.Escape));
        Assert.Equal(expected == "" ? [] : ["closed", expected], events);
    }

    [Fact]
    public void A_held_Escape_closes_one_panel()
    {
        var below = new SideSheet("Job market");
        below.Open(stage);
        new SideSheet("Jobs").Open(stage);

        stage.KeyPressed(new KeyPress(Key.Escape));
        stage.KeyPressed(new KeyPress(Key.Escape, Repeated: true));

        Assert.Same(below, stage.Popups.Top);
    }

    [Theory]
    [InlineData(true, Key.Escape, Key.Enter, Key.Enter)]
    [InlineData(false, Key.Enter, Key.Enter)]
    public void Keys_give_an_answer_only_after_a_button_was_chosen(bool isRequired, params Key[] keys)
    {
        var dialog = new ConfirmDialog("star", Theme.Main, "Invest?", "", Button("no", ButtonKind.Secondary), Button("yes")) { RequiresAnswer = isRequired };
        dialog.Open(stage);
        Press(keys);
        Assert.Empty(events);

        Press(Key.Tab, Key.Enter);
        Assert.Equal(["yes"], events);

        void Press(params Key[] keys)
        {
            foreach (var key in keys)
            {
                stage.Advance(.5);
                stage.KeyPressed(new KeyPress(key));
            }
        }
    }

    [Fact]
    public void Clearing_a_sheet_keeps_its_close_button()
    {
        var side = new SideSheet("My day") { Button("old") };
        side.Open(stage);
        side.Clear();
        side.Add(Button("new"));
        stage.Advance(.5);

        stage.Click(side.Subtree().OfType<Button>().Single());
        Assert.Equal(["new"], events);
        stage.Click(side.Subtree().OfType<IconButton>().Single());
        Assert.Null(stage.Popups.Top);
    }

    [Fact]
    public void A_sheet_that_is_not_closable_ignores_Escape_and_hides_its_close_button()
    {
        var panel = new SideSheet("Your first day") { Button("I see") };
        panel.Closable = false;
        panel.Open(stage);
        stage.Advance(.5);
        stage.KeyPressed(new KeyPress(Key.Escape));
        Assert.True(panel.OnStage);
        Assert.DoesNotContain(panel.Subtree().OfType<IconButton>(), button => button.Visible);
    }
}
