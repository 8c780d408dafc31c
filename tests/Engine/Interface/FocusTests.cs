namespace LanternStreet.Tests.Interface;

public class FocusTests
{
    readonly Stage stage = new(seed: 1);

    [Fact]
    public void Arrow_keys_move_the_focus_in_their_direction()
    {
        // 0 1 2
        // 3   4   one wide button below them
        var buttons = Enumerable.Range(0, 6).Select(i => new Button(i.ToString())).ToArray();
        stage.Screen.Add(new Column(10)
        {
            new Grid(3, 10) { buttons[0], buttons[1], buttons[2] },
            new Row(10) { buttons[3], new Space(), buttons[4] },
            buttons[5],
        }.FixedWidth(600));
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
    public void Enter_first_focuses_the_main_button_and_Tab_the_first_button(Key key, string first)
    {
        stage.Screen.Add(new Row { new Button("Leave") { Kind = ButtonKind.Secondary }, new Button("Continue") });
        stage.KeyPressed(new KeyPress(key));
        Assert.Equal(first, ((Button)stage.Focus!).Text);
    }

    [Fact]
    public void A_button_with_a_price_gets_the_focus_only_by_Tab_or_an_arrow_key()
    {
        var tickets = 0;
        var page = stage.Screen.AddChild(new Column());
        page.Add(new Button("Next")
        {
            Pressed = () =>
            {
                page.Clear();
                page.Add(new Button("Ticket") { Price = "60", Pressed = () => tickets++ });
            },
        });
        Press(Key.Tab, Key.Enter, Key.Enter, Key.Enter);
        Assert.Equal(0, tickets);

        Press(Key.Down, Key.Enter);
        Assert.Equal(1, tickets);

        var film = stage.Popups.Open(new Node { CoversStage = true });
        stage.Popups.Close(film);
        Press(Key.Enter, Key.Enter);
        Assert.Equal(1, tickets);

        Press(Key.Tab, Key.Enter);
        Assert.Equal(2, tickets);

        void Press(params Key[] keys)
        {
            foreach (var key in keys)
            {
                stage.KeyPressed(new KeyPress(key));
                stage.Advance(.1);
            }
        }
    }

    [Theory]
    [InlineData(Key.Tab)]
    [InlineData(Key.Down)]
    public void After_Enter_the_next_key_leads_to_a_main_button_with_a_price(Key next)
    {
        var houses = Enumerable.Range(0, 9).Select(i => new Button(i.ToString()) { Kind = ButtonKind.Secondary });
        stage.Screen.Add(new Column().WithChildren([.. houses, new Button("Go home") { IsCostly = true }, new Button("Bag") { Kind = ButtonKind.Secondary }]));
        stage.KeyPressed(new KeyPress(Key.Enter));
        stage.Advance(.1);
        Assert.Null(stage.Focus);

        stage.KeyPressed(new KeyPress(next));
        Assert.Equal("Go home", ((Button)stage.Focus!).Text);
    }

    [Fact]
    public void A_field_focused_behind_the_curtain_keeps_the_focus_when_it_rises()
    {
        var field = stage.Screen.AddChild(new TextField());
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
    public void When_a_page_replaces_the_focused_button_its_list_does_not_scroll()
    {
        var rows = Enumerable.Range(0, 30).Select(i => new Button(i.ToString())).ToArray();
        var list = new ScrollArea(new Column(10).WithChildren(rows));
        var page = stage.Screen.AddChild(new Column(10) { new Space(), new Button("Open the list") }.FixedWidth(600).FixedHeight(700));
        stage.KeyPressed(new KeyPress(Key.Tab));
        page.Clear();
        page.Add(list);
        stage.Advance(2);
        Assert.NotNull(stage.Focus);
        Assert.Equal(0, list.Offset);
    }

    [Fact]
    public void Removing_the_focused_row_moves_the_focus_to_the_next_row()
    {
        var names = Enumerable.Range(0, 30).Select(i => i.ToString()).ToList();
        ScrollList<string> list = null!;
        list = new ScrollList<string>(names, name => new Button(name) { Pressed = () => Sell(name) });
        stage.Screen.Add(list.FixedHeight(400).FixedWidth(300));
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
    public void Removing_a_clicked_button_does_not_focus_another()
    {
        var button = new Button("Sold once");
        button.Pressed = button.Remove;
        stage.Screen.Add(new Row { button, new Button("Next") });
        stage.Click(button);
        stage.Advance(.1);
        Assert.Null(stage.Focus);
    }

    [Fact]
    public void A_focused_button_loses_the_focus_when_the_mouse_opens_and_closes_its_panel()
    {
        var panel = new Node { Width = 10, Height = 10 };
        var bag = stage.Screen.AddChild(new Button("Bag") { Pressed = () => stage.Popups.Open(panel) });
        stage.KeyPressed(new KeyPress(Key.Tab));
        Assert.Same(bag, stage.Focus);
        stage.Click(bag);
        stage.Popups.Close(panel);
        stage.Advance(.1);
        Assert.Null(stage.Focus);
    }

    [Fact]
    public void Closing_a_popup_that_opened_by_itself_focuses_nothing_behind_it()
    {
        stage.Screen.Add(new Button("Bag"));
        var report = new Button("Close");
        report.Pressed = () => stage.Popups.Close(report);
        stage.Popups.Open(report);
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.KeyPressed(new KeyPress(Key.Enter));
        stage.Advance(.1);
        Assert.Equal((null, null), (stage.Popups.Top, stage.Focus));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void After_panels_have_closed_the_next_Tab_leads_back_to_what_opened_them_even_at_the_edge(int panels)
    {
        stage.Screen.Add(new Button("Go home") { IsCostly = true });
        var shop = stage.Screen.AddChild(new Node { X = -5, Y = 300, Width = 300, Height = 300, Focusable = true, IsCostly = true });
        stage.MoveFocus(shop);
        for (var panel = 0; panel < panels; panel++)
        {
            stage.Popups.Open(new Node());
            stage.KeyPressed(new KeyPress(Key.Right));
            stage.Popups.CloseAll();
        }
        stage.Advance(.1);
        stage.KeyPressed(new KeyPress(Key.Enter));
        Assert.Null(stage.Focus);

        stage.KeyPressed(new KeyPress(Key.Tab));
        Assert.Same(shop, stage.Focus);
    }

    [Fact]
    public void The_tooltip_shows_the_tip_of_the_hovered_or_focused_node_or_its_ancestor()
    {
        var withoutTip = new Button("Buy");
        var locked = new Button("Enter") { Kind = ButtonKind.Locked, TooltipText = "Opens at nine." };
        var parent = new Column { TooltipText = "It should be hot." }.WithChildren(withoutTip, new Label("Tea"));
        stage.Screen.Add(new Row(200) { parent, locked });
        Assert.Equal("", TipAfterHovering(null));
        Assert.Equal("It should be hot.", TipAfterHovering(withoutTip));
        Assert.Equal("Opens at nine.", TipAfterHovering(locked));
        locked.TooltipText = "Opens in a minute.";
        Assert.Equal("Opens in a minute.", TipAfterHovering(locked));
        Assert.Equal("", TipAfterHovering(null));
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.Advance(.1);
        stage.Advance(1);
        Assert.Equal("It should be hot.", Tip());

        string TipAfterHovering(Node? node)
        {
            stage.PointerMoved(node?.ToStage(new(5, 5)) ?? new(1, 1));
            stage.Advance(1);
            return Tip();
        }

        string Tip() => stage.Root.Subtree().OfType<Label>()
            .Where(label => label.Parent!.Parent == stage.Root && label.Parent.Opacity == 1).Select(label => label.Text)
            .SingleOrDefault("");
    }

    [Fact]
    public void No_tooltip_covers_a_list_while_it_is_scrolled()
    {
        var list = new ScrollList<string>([.. Enumerable.Range(1, 20).Select(row => $"{row}")], name => new Button(name) { TooltipText = $"Tip {name}" }, gap: 0);
        stage.Screen.Add(list.FixedHeight(400).FixedWidth(300));
        stage.Advance(.1);
        var pointer = list.ToStage(new(100, 100));
        stage.PointerMoved(pointer);
        stage.Advance(1);
        Assert.True(IsTipShown());

        stage.WheelTurned(pointer, -1);
        stage.Advance(2);
        Assert.False(IsTipShown());

        stage.PointerMoved(pointer + new SKPoint(1, 0));
        stage.Advance(1);
        Assert.True(IsTipShown());

        bool IsTipShown() => stage.Root.Subtree().OfType<Label>().Any(label => label.Text.StartsWith("Tip") && label.Parent!.Opacity == 1);
    }

    [Fact]
    public void What_a_click_brings_under_the_pointer_shows_no_tooltip_until_it_moves()
    {
        var page = stage.Screen.AddChild(new Column());
        page.Add(new Button("Next")
        {
            Pressed = () =>
            {
                page.Clear();
                page.Add(new Button("Next") { TooltipText = "Tip" });
            },
        });
        stage.Advance(.1);
        var pointer = page.ToStage(new(5, 5));
        stage.PointerMoved(pointer);
        stage.Advance(1);
        stage.PointerPressed(pointer);
        stage.PointerReleased(pointer);
        stage.Advance(1);
        Assert.NotNull(((Button)page.Children.Single()).TooltipText);
        Assert.False(IsTipShown());

        stage.PointerMoved(pointer + new SKPoint(1, 0));
        stage.Advance(1);
        Assert.True(IsTipShown());

        bool IsTipShown() => stage.Root.Subtree().OfType<Label>().Any(label => label.Text == "Tip" && label.Parent!.Opacity == 1);
    }

    [Theory]
    [InlineData(80, false)]
    [InlineData(400, true)] // what stands below a person can still be read
    public void A_tooltip_does_not_cover_a_notification_that_appears_later(float height, bool isOnNode)
    {
        var person = stage.Screen.AddChild(new Column
        {
            TooltipText = "Your assistant",
            FixedHeight = height,
            Dock = (Alignment.Center, Alignment.Center),
        });
        person.Add(new Button("Hello"));
        stage.Advance(.1);
        stage.PointerMoved(person.ToStage(new(5, 5)));
        stage.Advance(1);
        var tip = stage.Root.Subtree().OfType<Label>().Single(label => label.Text == person.TooltipText).Parent!;
        Assert.True(tip.StageBounds.Bottom < person.StageBounds.Top);

        var area = tip.StageBounds;
        stage.ToastArea = SKRect.Create(area.Left, area.Top, 600, 100);
        new Toast("lantern", Theme.Main, "That's the week done.").Show(stage);
        stage.Advance(.5);
        Assert.Equal(isOnNode, tip.StageBounds.Bottom <= person.StageBounds.Bottom);
        Assert.True(tip.StageBounds.Top > area.Bottom);
    }

    [Fact]
    public void A_tooltip_is_hidden_while_a_notification_says_the_same()
    {
        const string Reason = "You have no gift.";
        var card = stage.Screen.AddChild(new Button("Give a gift") { TooltipText = Reason, Dock = (Alignment.Center, Alignment.End) });
        stage.Advance(.1);
        stage.PointerMoved(card.ToStage(new(5, 5)));
        stage.Advance(1);
        var tip = stage.Root.Subtree().OfType<Label>().Single(label => label.Text == Reason).Parent!;
        Assert.Equal(1, tip.Opacity);

        new Toast("gift", Theme.Main, Reason).Show(stage);
        stage.Advance(.1);
        Assert.Equal(0, tip.Opacity);
    }

    [Fact]
    public void Keys_go_to_the_listener_then_to_its_parent_unless_a_popup_is_open()
    {
        var receivers = new List<string>();
        var place = stage.Screen.AddChild(new KeyRecorder("place", receivers));
        var game = place.AddChild(new KeyRecorder("game", receivers));
        var panel = new KeyRecorder("panel", receivers) { Width = 10, Height = 10 };
        stage.KeyListener = game;
        Press();
        stage.Popups.Open(panel);
        Press();
        stage.Popups.Close(panel);
        game.Remove();
        Press();
        Assert.Equal(["game", "place", "panel", "place"], receivers);

        void Press() => stage.KeyPressed(new KeyPress(Key.Space));
    }

    sealed class KeyRecorder(string name, List<string> receivers) : Node
    {
        protected override bool OnKey(KeyPress key)
        {
            receivers.Add(name);
            return false;
        }
    }
}
