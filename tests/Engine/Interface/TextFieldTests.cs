namespace LanternStreet.Tests.Interface;

public class TextFieldTests
{
    readonly Stage stage = new(seed: 1);

    /// <summary>Keys are written as words: "Left", "shift+Left", "ctrl+A"; everything else is typed, _ as a space.</summary>
    [Theory]
    [InlineData("灯火 Left 街 Right 。", "灯街火。")]
    [InlineData("one _ two ctrl+Left X", "one Xtwo")]
    [InlineData("abc shift+Left shift+Left X", "aX")]
    [InlineData("abc shift+Home Right d", "abcd")]                        // an arrow collapses the selection
    [InlineData("abc ctrl+A Backspace d ctrl+Z ctrl+Z", "abc")]
    [InlineData("abc ctrl+A ctrl+X x ctrl+V ctrl+V", "xabcabc")]
    [InlineData("abc Backspace ctrl+Z ctrl+Y", "ab")]
    [InlineData("a🦆b Left Left Delete", "ab")]                           // a surrogate pair is one character
    [InlineData("a👩‍🌾b Left Backspace", "ab")]                            // so is a joined emoji of five chars
    [InlineData("é Backspace", "")]                                       // a letter is deleted with its accent
    [InlineData("12345678901234", "1234567890")]
    public void Key_sequences_edit_the_text(string keys, string text)
    {
        var field = stage.Screen.AddChild(new TextField(room: 10));
        stage.MoveFocus(field);
        foreach (var key in keys.Split(' ')) Press(key);
        Assert.Equal(text, field.Text);
    }

    [Fact]
    public void An_IME_composition_is_shown_but_changes_the_text_only_when_committed()
    {
        var changes = new List<string>();
        var field = stage.Screen.AddChild(new TextField("火街") { Changed = changes.Add });
        stage.Advance(.1);
        stage.MoveFocus(field);
        Press("Home");
        var start = field.Caret.Left;
        field.Compose("deng", 4);
        Assert.Equal("火街", field.Text);
        Assert.True(field.Caret.Left > start + 20);
        field.Type("灯");
        Assert.Equal("灯火街", field.Text);
        field.Compose("jie", 3);
        stage.MoveFocus(null);
        Assert.Equal(["灯火街"], changes);
    }

    /// <summary>The field gets the focus before its first layout, as it does when a page opens.</summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("a name that is longer than the whole field is wide", 400)]
    public void The_field_scrolls_only_as_far_as_the_caret_needs(string typed, float minCaretX)
    {
        var field = new TextField { FixedWidth = 420, Dock = (Alignment.Start, Alignment.Start) };
        stage.Screen.Add(field);
        stage.MoveFocus(field);
        stage.Advance(.1);
        var start = field.Caret.Left;
        field.Type(typed);
        Assert.InRange(field.Caret.Left, minCaretX, field.Width - 1);
        Press("ctrl+A");
        Press("Backspace");
        Assert.Equal((16, 16), (start, field.Caret.Left));
    }

    [Fact]
    public void Enter_ends_editing_and_focuses_the_next_control()
    {
        var finished = new List<string>();
        var name = new TextField { EditingEnded = finished.Add };
        var button = new Button("OK");
        stage.Screen.Add(new Column { name, button });
        stage.MoveFocus(name);
        name.Type("Ladle");
        Press("Enter");
        Assert.Equal(["Ladle"], finished);
        Assert.Same(button, stage.Focus);
    }

    [Fact]
    public void An_amount_field_keeps_its_text_and_slider_in_sync()
    {
        var events = new List<int>();
        var amount = stage.Screen.AddChild(new AmountField(500, 100, 12_800, 100) { Changed = events.Add });
        var slider = amount.Subtree().OfType<Slider>().Single();
        var field = amount.Subtree().OfType<TextField>().Single();

        stage.MoveFocus(field);
        foreach (var key in new[] { "ctrl+A", "9", "9", "x", "9", "9", "9" }) Press(key);
        Assert.Equal((12_800, 12_800, "12800"), (amount.Value, slider.Value, field.Text));
        stage.MoveFocus(slider);
        Assert.Equal("12800", field.Text);
        Press("Left");
        amount.Value = 300;
        Assert.Equal(("300", 300), (field.Text, slider.Value));
        // The first 9 is clamped to the minimum. The value set by code is not reported.
        Assert.Equal([100, 999, 9999, 12_800, 12_700], events);
    }

    /// <summary>The first digit replaces the number, unless the player has put the caret somewhere.</summary>
    [Theory]
    [InlineData("click 5", 5)]
    [InlineData("Tab Tab 5", 5)]
    [InlineData("click 2 5", 25)]
    [InlineData("click click 5", 15)]
    [InlineData("click Right 5", 15)]
    public void The_number_of_an_amount_field_is_selected_when_it_gets_the_focus(string inputs, int value)
    {
        var amount = new AmountField(1, 1, 100);
        stage.Screen.Add(amount);
        foreach (var input in inputs.Split(' '))
        {
            if (input == "click") stage.Click(amount.Subtree().OfType<TextField>().Single());
            else if (input == "Tab") stage.KeyPressed(new KeyPress(Key.Tab));
            else Press(input);
            stage.Advance(1);
        }
        Assert.Equal(value, amount.Value);
    }

    [Theory]
    [InlineData("Enter")]
    [InlineData("Tab")]
    [InlineData("Escape")]
    public void An_amount_field_shows_its_minimum_when_less_was_typed(string key)
    {
        var amount = stage.Screen.AddChild(new AmountField(700, 500, 1000, 100) { HasOnlyWholeSteps = true });
        var field = amount.Subtree().OfType<TextField>().Single();
        stage.MoveFocus(field);
        foreach (var typed in new[] { "2", "0", key }) Press(typed);
        Assert.Equal((500, "500"), (amount.Value, field.Text));
    }

    [Fact]
    public void An_amount_field_with_whole_steps_rounds_what_is_typed_when_it_is_left()
    {
        var amount = stage.Screen.AddChild(new AmountField(0, 0, 1000, 100) { HasOnlyWholeSteps = true });
        var field = amount.Subtree().OfType<TextField>().Single();
        var exceeded = 0;
        amount.LimitExceeded = () => exceeded++;

        stage.MoveFocus(field);
        foreach (var key in new[] { "ctrl+A", "1", "5", "0" }) Press(key);
        Assert.Equal((100, "150"), (amount.Value, field.Text));
        stage.MoveFocus(null);

        Assert.Equal((100, "100", 0), (amount.Value, field.Text, exceeded));
    }

    void Press(string key)
    {
        var name = key.Split('+')[^1];
        if (name.Length > 1 && Enum.TryParse<Key>(name, out var known) || key.Contains('+') && Enum.TryParse(name, out known))
            stage.KeyPressed(new KeyPress(known, Shift: key.StartsWith("shift"), Command: key.StartsWith("ctrl")));
        else ((ITextTarget)stage.Focus!).Type(key.Replace('_', ' '));
    }
}
