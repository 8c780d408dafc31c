namespace LanternStreet.Tests.Interface;

public class FocusTests
{
    readonly Stage stage = new();

    [Fact]
    public void Arrows_go_where_they_point()
    {
        // 0 1 2
        // 3   4   one wide button below them
        var buttons = Enumerable.Range(0, 6).Select(i => new Button(i.ToString())).ToArray();
        stage.Screen.Add(new Column(10)
        {
            new Grid(3, 10) { buttons[0], buttons[1], buttons[2] },
            new Row(10) { buttons[3], new Space(), buttons[4] },
            buttons[5],
        }.Broad(600));
        stage.KeyPressed(new KeyPress(Key.Tab));
        foreach (var (key, expected) in new[]
        {
            (Key.Right, 1), (Key.Right, 2), (Key.Right, 2), (Key.Down, 4), (Key.Left, 3), (Key.Down, 5), (Key.Down, 5),
            (Key.Up, 3), (Key.Up, 0),
        })
        {
            stage.KeyPressed(new KeyPress(key));
            Assert.Equal(expected.ToString(), ((Button)stage.Focus!).Text);
        }
    }

    [Theory]
    [InlineData(Key.Enter, "Continue")]
    [InlineData(Key.Tab, "Leave")]
    public void The_enter_key_begins_at_what_leads_on(Key key, string first)
    {
        stage.Screen.Add(new Row { new Button("Leave") { Kind = ButtonKind.Quiet }, new Button("Continue") });
        stage.KeyPressed(new KeyPress(key));
        Assert.Equal(first, ((Button)stage.Focus!).Text);
    }

    [Fact]
    public void A_field_that_was_chosen_in_the_dark_can_be_written_in_when_the_curtain_has_risen()
    {
        var field = stage.Screen.Put(new TextField());
        stage.Curtain.Fall(.1f);
        stage.Advance(.2);
        stage.MoveFocus(field);
        stage.Advance(.5);
        stage.KeyPressed(new KeyPress(Key.A));
        stage.Curtain.Rise(.1f);
        stage.Advance(.2);
        Assert.Same(field, stage.Focus);
    }

    [Fact]
    public void When_a_row_is_sold_its_neighbour_has_the_focus()
    {
        var names = Enumerable.Range(0, 30).Select(i => i.ToString()).ToList();
        ScrollList<string> list = null!;
        list = new ScrollList<string>(names, name => new Button(name) { Pressed = () => Sell(name) });
        stage.Screen.Add(list.Tall(400).Broad(300));
        stage.Advance(.1);
        foreach (var key in new[] { Key.Tab, Key.Down, Key.Down, Key.Enter }) stage.KeyPressed(new KeyPress(key));
        stage.Advance(.1);
        Assert.Equal("3", ((Button)stage.Focus!).Text);

        void Sell(string name)
        {
            names.Remove(name);
            list.Items = [.. names];
        }
    }

    [Fact]
    public void Whoever_uses_the_mouse_is_not_shown_a_focus_they_did_not_ask_for()
    {
        var button = new Button("Sold once");
        button.Pressed = button.Remove;
        stage.Screen.Add(new Row { button, new Button("Next") });
        stage.Click(button);
        stage.Advance(.1);
        Assert.Null(stage.Focus);
    }

    [Fact]
    public void A_tip_belongs_to_what_the_pointer_rests_on_or_to_what_is_around_it()
    {
        var silent = new Button("Buy");
        var locked = new Button("Enter") { Kind = ButtonKind.Off, Tip = "Opens at nine." };
        stage.Screen.Add(new Row(200) { new Column { Tip = "It should be hot." }.Holding(silent, new Label("Tea")), locked });
        Assert.Equal("", Shown(null));
        Assert.Equal("It should be hot.", Shown(silent));
        Assert.Equal("Opens at nine.", Shown(locked));
        locked.Tip = "Opens in a minute.";
        Assert.Equal("Opens in a minute.", Shown(locked));
        Assert.Equal("", Shown(null));
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.Advance(.1);
        stage.Advance(1);
        Assert.Equal("It should be hot.", Tip());

        string Shown(Node? node)
        {
            stage.PointerMoved(node?.ToStage(new(5, 5)) ?? new(1, 1));
            stage.Advance(1);
            return Tip();
        }

        string Tip() => stage.Root.Tree().OfType<Label>()
            .Where(label => label.Parent!.Parent == stage.Root && label.Parent.Opacity == 1).Select(label => label.Text)
            .SingleOrDefault("");
    }

    [Fact]
    public void Keys_go_to_the_game_that_is_played_then_to_its_place_and_to_neither_below_a_panel()
    {
        var heard = new List<string>();
        var place = stage.Screen.Put(new Ear("place", heard));
        var game = place.Put(new Ear("game", heard));
        var panel = new Ear("panel", heard) { Width = 10, Height = 10 };
        stage.Listener = game;
        Press();
        stage.Popups.Open(panel);
        Press();
        stage.Popups.Close(panel);
        game.Remove();
        Press();
        Assert.Equal(["game", "place", "panel", "place"], heard);

        void Press() => stage.KeyPressed(new KeyPress(Key.Space));
    }

    sealed class Ear(string name, List<string> heard) : Node
    {
        protected override bool OnKey(KeyPress key)
        {
            heard.Add(name);
            return false;
        }
    }
}
