namespace LanternStreet.Tests.Scene;

public class PopupTests
{
    readonly Stage stage = new();
    readonly List<string> diary = [];

    IconButton Button(string name, Place at = Place.Middle) => new("star", () => diary.Add(name)) { Dock = (at, Place.Middle) };

    [Fact]
    public void Only_the_uppermost_can_be_worked_with_pointer_and_keys()
    {
        var below = stage.Screen.Put(Button("below", Place.Start));
        var first = stage.Popups.Open(Button("first", Place.End));
        var second = stage.Popups.Open(Button("second"));

        stage.Click(below);
        stage.Click(first);
        Assert.Empty(diary);

        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.KeyPressed(new KeyPress(Key.Enter));
        stage.Click(second);
        stage.Popups.Close(second);
        stage.Click(first);
        Assert.Equal(["second", "second", "first"], diary);
    }

    [Fact]
    public void Closing_one_closes_what_was_opened_above_it_first()
    {
        var focused = stage.Screen.Put(Button("below"));
        stage.MoveFocus(focused);
        var panel = stage.Popups.Open(new Node(), () => diary.Add("panel"));
        stage.Popups.Open(new Node(), () => diary.Add("question"));
        stage.Popups.Open(new Node(), () => diary.Add("menu"), light: true);

        stage.Popups.Close(panel);

        Assert.Equal(["menu", "question", "panel"], diary);
        Assert.Same(focused, stage.Focus);
        Assert.Empty(stage.Popups.Children);
    }

    [Fact]
    public void A_panel_that_just_removes_itself_leaves_nothing_locked()
    {
        var below = stage.Screen.Put(Button("below"));
        var panel = stage.Popups.Open(new Node(), () => diary.Add("closed"));
        panel.After(.1f, panel.Remove);
        stage.Advance(1);
        stage.Click(below);
        Assert.Equal(["closed", "below"], diary);
    }

    [Fact]
    public void What_opens_while_another_closes_stays_open()
    {
        var next = new Node();
        var panel = stage.Popups.Open(new Node(), () => stage.Popups.Open(next));
        stage.Popups.Open(new Node());
        stage.Popups.Close(panel);
        Assert.Same(next, stage.Popups.Top);
    }

    [Fact]
    public void A_press_beside_a_menu_only_closes_it()
    {
        var below = stage.Screen.Put(Button("below", Place.Start));
        stage.Popups.Open(Button("menu"), light: true);
        stage.Click(below);
        Assert.Empty(diary);
        stage.Click(below);
        Assert.Equal(["below"], diary);
    }

    [Fact]
    public void The_tab_key_goes_round_in_reading_order_and_skips_what_is_hidden()
    {
        var buttons = new[] { "one", "two", "three", "four" }.Select(name => Button(name)).ToArray();
        buttons[1].Visible = false;
        stage.Screen.Add(new Row { buttons[0], new Column { buttons[1], buttons[2] }, buttons[3] });
        foreach (var (back, expected) in new[] { (false, 0), (false, 2), (false, 3), (false, 0), (true, 3) })
        {
            stage.KeyPressed(new KeyPress(Key.Tab, Shift: back));
            Assert.Same(buttons[expected], stage.Focus);
        }
        buttons[3].Visible = false;
        stage.KeyPressed(new KeyPress(Key.Enter));
        Assert.Empty(diary);
    }

    [Fact]
    public void A_drag_that_begins_on_a_button_scrolls_the_list()
    {
        var list = new ScrollList<int>([.. Enumerable.Range(0, 50)], number => Button(number.ToString()).Tall(80));
        list.FixedWidth = 300;
        list.FixedHeight = 400;
        stage.Screen.Add(list);
        stage.Advance(.1);
        var start = list.ToStage(new SKPoint(20, 300));
        stage.PointerPressed(start);
        stage.PointerMoved(start - new SKSize(0, 5));
        Assert.Equal(0, list.Offset);
        stage.PointerMoved(start - new SKSize(0, 150));
        Assert.Equal(150, list.Offset);
        stage.PointerReleased(start - new SKSize(0, 150));
        Assert.Empty(diary);
    }
}
