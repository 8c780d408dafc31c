namespace LanternStreet.Tests.Interface;

/// <summary>
/// Controls report changes made by the player, but not changes made by code, which could cause endless callback loops.
/// </summary>
public class ValueTests
{
    readonly Stage stage = new(seed: 1);
    readonly List<string> events = [];

    public static TheoryData<string> Fields =>
        [nameof(Toggle), nameof(CheckBox), nameof(Tabs), nameof(Options), nameof(Dropdown), nameof(Stepper), nameof(Slider)];

    [Theory, MemberData(nameof(Fields))]
    public void Changed_is_called_for_player_input_but_not_for_code(string kind)
    {
        var (field, byCode, byPlayer, expected) = Make(kind);
        stage.Screen.Add(field.FixedWidth(400));
        stage.Advance(.1);
        byCode();
        Assert.Empty(events);
        byPlayer();
        stage.Advance(.5);
        Assert.Equal([expected], events);
    }

    [Fact]
    public void A_held_button_of_a_stepper_counts_on_to_the_limit_and_its_release_adds_nothing()
    {
        var stepper = new Stepper(0, 0, 50);
        stage.Screen.Add(stepper.FixedWidth(400));
        stage.Advance(.1);
        var plus = stepper.Children[^1].StageCenter;

        stage.PointerPressed(plus);
        stage.Advance(1);
        var held = stepper.Value;
        stage.PointerReleased(plus);
        stage.Advance(1);
        Assert.InRange(held, 5, 12);
        Assert.Equal(held, stepper.Value);

        stage.PointerPressed(plus);
        stage.Advance(9);
        Assert.Equal(50, stepper.Value);
    }

    (Element Field, Action ByCode, Action ByPlayer, string Expected) Make(string kind)
    {
        void Record(object value) => events.Add($"{value}");
        switch (kind)
        {
            case nameof(Toggle):
                var toggle = new Toggle { Changed = on => Record(on) };
                return (toggle, () => toggle.IsOn = true, () => stage.Click(toggle), "False");
            case nameof(CheckBox):
                var box = new CheckBox("Duck") { Changed = on => Record(on) };
                return (box, () => box.Checked = true, () => stage.Click(box), "False");
            case nameof(Tabs):
                var tabs = new Tabs("One", "Two", "Three") { Changed = index => Record(index) };
                return (tabs, () => tabs.SelectedIndex = 2, () => stage.Click(tabs.Children[0]), "0");
            case nameof(Options):
                var options = new Options(3) { new Label("One"), new Label("Two"), new Label("Three") };
                options.Changed = index => Record(index);
                return (options, () => options.SelectedIndex = 2, () => stage.Click(options[1]), "1");
            case nameof(Dropdown):
                var choice = new Dropdown(["One", "Two", "Three"]) { Changed = index => Record(index) };
                return (choice, () => choice.SelectedIndex = 2, () => ChooseFirst(choice), "0");
            case nameof(Stepper):
                var stepper = new Stepper(1, 1, 9) { Changed = value => Record(value) };
                return (stepper, SetStepper, () => stage.Click(stepper.Children[0]), "4");

                void SetStepper()
                {
                    stepper.Max = 5;
                    stepper.Value = 9;
                }
            default:
                var slider = new Slider(0, 0, 10, 1) { Changed = value => Record(value) };
                return (slider, SetSlider, () => stage.Click(slider), "50");

                void SetSlider()
                {
                    slider.Max = 100;
                    slider.Value = 70;
                }
        }
    }

    void ChooseFirst(Dropdown choice)
    {
        stage.Click(choice);
        stage.Advance(.1);
        stage.Click(stage.Popups.Subtree().OfType<Pressable>().First());
    }

    [Fact]
    public void A_locked_button_ignores_presses_and_a_held_key_presses_only_once()
    {
        var open = new Button("Buy") { Pressed = () => events.Add("bought") };
        var locked = new Button("Enter") { Kind = ButtonKind.Locked, Pressed = () => events.Add("entered") };
        stage.Screen.Add(new Row(50) { open, locked });
        stage.Advance(.1);
        stage.Click(locked);
        stage.MoveFocus(locked);
        stage.KeyPressed(new KeyPress(Key.Enter));
        stage.MoveFocus(open);
        for (var i = 0; i < 10; i++) stage.KeyPressed(new KeyPress(Key.Enter, Repeated: i > 0));
        Assert.Equal(["bought"], events);
    }

    [Fact]
    public void A_filling_meter_can_be_paused_and_reports_its_end()
    {
        var meter = stage.Screen.AddChild(new Meter(0, Theme.Main));
        var filling = meter.FillOver(2).Then(() => events.Add("full"));
        stage.Advance(1);
        filling.Paused = true;
        stage.Advance(5);
        Assert.Equal(.5f, meter.Value, .02f);
        filling.Paused = false;
        stage.Advance(1.1);
        Assert.Equal(1, meter.Value);
        Assert.Equal(["full"], events);
    }
}
