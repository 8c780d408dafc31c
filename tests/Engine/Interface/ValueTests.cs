namespace LanternStreet.Tests.Interface;

/// <summary>
/// What the player changes is told to the panel; what the panel changes is not told back, or both would go round in circles.
/// </summary>
public class ValueTests
{
    readonly Stage stage = new();
    readonly List<string> told = [];

    public static TheoryData<string> Fields =>
        [nameof(Toggle), nameof(CheckBox), nameof(Tabs), nameof(Options), nameof(Choice), nameof(Stepper), nameof(Slider)];

    [Theory, MemberData(nameof(Fields))]
    public void Only_the_player_is_reported(string kind)
    {
        var (field, byCode, byPlayer, expected) = Make(kind);
        stage.Screen.Add(field.Broad(400));
        stage.Advance(.1);
        byCode();
        Assert.Empty(told);
        byPlayer();
        stage.Advance(.5);
        Assert.Equal([expected], told);
    }

    (Element Field, Action ByCode, Action ByPlayer, string Expected) Make(string kind)
    {
        void Tell(object value) => told.Add($"{value}");
        switch (kind)
        {
            case nameof(Toggle):
                var toggle = new Toggle { Changed = on => Tell(on) };
                return (toggle, () => toggle.On = true, () => stage.Click(toggle), "False");
            case nameof(CheckBox):
                var box = new CheckBox("Duck") { Changed = on => Tell(on) };
                return (box, () => box.On = true, () => stage.Click(box), "False");
            case nameof(Tabs):
                var tabs = new Tabs("One", "Two", "Three") { Changed = index => Tell(index) };
                return (tabs, () => tabs.Chosen = 2, () => stage.Click(tabs.Children[0]), "0");
            case nameof(Options):
                var options = new Options(3) { new Label("One"), new Label("Two"), new Label("Three") };
                options.Changed = index => Tell(index);
                return (options, () => options.Chosen = 2, () => stage.Click(options[1]), "1");
            case nameof(Choice):
                var choice = new Choice(["One", "Two", "Three"]) { Changed = index => Tell(index) };
                return (choice, () => choice.Chosen = 2, () => ChooseFirst(choice), "0");
            case nameof(Stepper):
                var stepper = new Stepper(1, 1, 9) { Changed = value => Tell(value) };
                return (stepper, () => (stepper.Most, stepper.Value) = (5, 9), () => stage.Click(stepper.Children[0]), "4");
            default:
                var slider = new Slider(0, 0, 10, 1) { Changed = value => Tell(value) };
                return (slider, () => (slider.Most, slider.Value) = (100, 70), () => stage.Click(slider), "50");
        }
    }

    void ChooseFirst(Choice choice)
    {
        stage.Click(choice);
        stage.Advance(.1);
        stage.Click(stage.Popups.Tree().OfType<Pressable>().First());
    }

    [Fact]
    public void A_locked_button_stays_silent_and_a_held_key_buys_only_once()
    {
        var open = new Button("Buy") { Pressed = () => told.Add("bought") };
        var locked = new Button("Enter") { Kind = ButtonKind.Off, Pressed = () => told.Add("entered") };
        stage.Screen.Add(new Row(50) { open, locked });
        stage.Advance(.1);
        stage.Click(locked);
        stage.MoveFocus(locked);
        stage.KeyPressed(new KeyPress(Key.Enter));
        stage.MoveFocus(open);
        for (var i = 0; i < 10; i++) stage.KeyPressed(new KeyPress(Key.Enter, Repeated: i > 0));
        Assert.Equal(["bought"], told);
    }

    [Fact]
    public void A_bar_that_fills_by_itself_can_wait_and_tells_its_end()
    {
        var meter = stage.Screen.Put(new Meter(0, Role.Main));
        var filling = meter.Fill(2).Then(() => told.Add("full"));
        stage.Advance(1);
        filling.Paused = true;
        stage.Advance(5);
        Assert.Equal(.5f, meter.Value, .02f);
        filling.Paused = false;
        stage.Advance(1.1);
        Assert.Equal(1, meter.Value);
        Assert.Equal(["full"], told);
    }
}
