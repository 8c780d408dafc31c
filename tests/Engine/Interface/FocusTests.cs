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

    [Fact]
    public void Arrow_keys_skip_nothing_in_a_picture_whose_parts_overlap()
    {
        var street = stage.Screen.AddChild(new Node());
        for (var house = 0; house < 4; house++) street.Add(new Node { X = house * 290, Width = 300, Height = 330, Focusable = true });
        stage.MoveFocus(street.Children[0]);
        foreach (var next in street.Children.Skip(1))
        {
            stage.KeyPressed(new KeyPress(Key.Right));
            Assert.Same(next, stage.Focus);
        }
    }

    [Fact]
    public void Right_stays_in_the_row_of_a_board_across_a_gap()
    {
        var board = stage.Screen.AddChild(new Node());
        foreach (var (column, row) in new[] { (0, 0), (1, 1), (2, 1), (3, 0) })
            board.Add(new Node { X = column * 100, Y = row * 100, Width = 100, Height = 100, Focusable = true });
        stage.MoveFocus(board.Children[0]);
        stage.KeyPressed(new KeyPress(Key.Right));
        Assert.Same(board.Children[3], stage.Focus);
    }

    [Fact]
    public void Right_leads_on_from_the_end_of_a_row_to_what_stands_there_at_another_height()
    {
        // A list of treatments, and the doctor's cards below and to the right of it.
        var treatments = Enumerable.Range(0, 3).Select(i => new Button($"{i}") { Price = "80" }).ToList();
        var cards = new[] { "Say hello", "Chat" }.Select(text => new Button(text) { Kind = ButtonKind.Secondary }).ToList();
        stage.Screen.Add(new Column(40).WithChildren(treatments).Dock(Alignment.Start, Alignment.Start));
        stage.Screen.Add(new Row(10).WithChildren(cards).Dock(Alignment.End, Alignment.End));
        foreach (var treatment in treatments)
        {
            stage.MoveFocus(treatment);
            Press(Key.Right);
            Assert.Same(cards[0], stage.Focus);
            Press(Key.Left);
            Assert.Same(treatment, stage.Focus);
        }
        stage.Screen.Add(new Button("Out of view") { X = Stage.Width + 100, Y = 100 });
        Press(Key.Right, Key.Right, Key.Right);
        Assert.Same(cards[1], stage.Focus);
    }

    [Fact]
    public void Up_and_Down_skip_nothing_between_a_wide_thing_in_a_picture_and_what_hangs_above_it()
    {
        var room = stage.Screen.AddChild(new Node());
        var window = room.AddChild(new Node { X = 1040, Y = 232, Width = 240, Height = 190, Focusable = true });
        var shelf = room.AddChild(new Node { X = 1050, Y = 470, Width = 220, Height = 116, Focusable = true });
        var bed = room.AddChild(new Node { X = 1035, Y = 557, Width = 715, Height = 313, Focusable = true });
        var settings = stage.Screen.AddChild(new Button("Settings").Dock(Alignment.End, Alignment.Start));
        stage.Screen.Add(new Button("Writing").Dock(Alignment.End, Alignment.End));
        stage.MoveFocus(stage.Screen.Children[^1]);
        foreach (var next in new Node[] { bed, shelf, window, settings })
        {
            Press(Key.Up);
            Assert.Same(next, stage.Focus);
        }
    }

    [Fact]
    public void An_arrow_key_leads_back_to_where_the_opposite_one_came_from()
    {
        var invest = new Button("Invest") { Price = "500" };
        var slider = new Slider();
        stage.Screen.Add(new Column(10)
        {
            new Row(10) { invest.Grow(), new Button("Not this time") { Kind = ButtonKind.Secondary }.Grow() },
            new Row { new Space(), slider.FixedWidth(200) },
        }.FixedWidth(900));
        stage.MoveFocus(invest);
        foreach (var key in new[] { Key.Down, Key.Right }) stage.KeyPressed(new KeyPress(key));
        Assert.Same(slider, stage.Focus);

        stage.KeyPressed(new KeyPress(Key.Up));
        Assert.Same(invest, stage.Focus);
    }

    [Fact]
    public void Left_stays_in_a_bar_of_buttons_although_the_keys_have_come_from_the_picture_behind_it()
    {
        var bed = stage.Screen.AddChild(new Node { X = 300, Y = 500, Width = 500, Height = 300, Focusable = true });
        var bar = new Row(10).WithChildren(Enumerable.Range(0, 4).Select(i => new Button($"{i}") { Kind = ButtonKind.Secondary }));
        stage.Screen.Add(bar.Dock(Alignment.End, Alignment.End));
        stage.MoveFocus(bed);
        Press(Key.Down, Key.Right, Key.Right, Key.Right, Key.Right, Key.Left);
        Assert.Same(bar.Children[2], stage.Focus);

        Press(Key.Left, Key.Left, Key.Left, Key.Left);
        Assert.Same(bar.Children[0], stage.Focus);
    }

    [Fact]
    public void The_keys_begin_at_the_selected_good_and_return_to_it_from_there_Tab_leads_to_the_price()
    {
        var bought = 0;
        var (bun, soup, tea) = (CreateGood(), CreateGood(), CreateGood());
        var greeting = new Button("Greet the shopkeeper") { Kind = ButtonKind.Secondary };
        greeting.Pressed = greeting.Remove;
        bun.IsSelected = true;
        stage.Popups.Open(new Column(10) { new Row(10) { bun, soup, tea }, new Button("Buy") { Price = "12", Pressed = () => bought++ }, new Row { new Space(), greeting } });
        Press(Key.Enter);
        Assert.Same(bun, stage.Focus);

        Press(Key.Right);
        Assert.Same(soup, stage.Focus);

        stage.MoveFocus(greeting);
        Press(Key.Enter, Key.Enter, Key.Enter);
        Assert.Equal((bun, 0), (stage.Focus, bought));

        Press(Key.Tab, Key.Enter);
        Assert.Equal(1, bought);

        Card CreateGood() => new() { FixedWidth = 200, FixedHeight = 200, Pressed = () => { } };
    }

    [Fact]
    public void A_button_that_is_no_longer_the_main_one_loses_the_focus_that_the_player_has_not_moved_there()
    {
        var leave = new Button("Leave");
        var promotion = new Button("Ask for a promotion") { IsCostly = true, Visible = false };
        stage.Screen.Add(new Column { promotion, leave });
        stage.KeyPressed(new KeyPress(Key.Enter));
        stage.Advance(1);
        Assert.Same(leave, stage.Focus);

        (leave.Kind, promotion.Visible) = (ButtonKind.Secondary, true);
        stage.Advance(1);
        Assert.Equal((null, promotion), (stage.Focus, stage.NextFocus));
    }

    [Fact]
    public void Enter_spends_nothing_on_a_button_that_has_got_a_price_while_it_had_the_focus()
    {
        var rides = 0;
        var next = stage.Screen.AddChild(new Button("Work"));
        next.Pressed = () =>
        {
            if (next.IsCostly) rides++;
            next.IsCostly = true;
        };
        Press(Key.Tab, Key.Enter, Key.Enter, Key.Enter);
        Assert.Equal((null, next, 0), (stage.Focus, stage.NextFocus, rides));

        Press(Key.Tab, Key.Enter);
        Assert.Equal(1, rides);
    }

    [Fact]
    public void Enter_in_a_text_field_leads_only_Tab_to_a_price()
    {
        var games = 0;
        var name = new TextField();
        stage.Screen.Add(new Column { name, new Button("Begin") { Price = "90000", Pressed = () => games++ } });
        stage.MoveFocus(name);
        Press(Key.Enter, Key.Enter, Key.Enter);
        Assert.Equal(0, games);

        Press(Key.Tab, Key.Enter);
        Assert.Equal(1, games);
    }

    [Fact]
    public void Tab_leads_to_the_first_answer_that_is_possible()
    {
        var talk = stage.Screen.AddChild(new SceneTalk());
        talk.ShowNarration("Umbrellas?");
        talk.ShowAnswers(["Invest", "Refuse"], _ => { });
        talk.ShowRefusal(0, "Too expensive");
        stage.Advance(2);
        Press(Key.Enter, Key.Tab);
        Assert.Equal("Refuse", ((Button)stage.Focus!).Text);
    }

    [Fact]
    public void A_question_shows_where_Tab_leads_although_Enter_was_for_the_talk_before_it()
    {
        var talk = stage.Screen.AddChild(new SceneTalk());
        talk.ShowNarration("Umbrellas?");
        talk.ShowAnswers(["Invest", "Refuse"], _ => { });
        Press(Key.Enter);
        Assert.Equal(1, TabMark.Parent!.Opacity);
    }

    [Fact]
    public void The_mark_of_the_next_control_avoids_what_moves_behind_it_without_following_it()
    {
        var coin = new Icon("coin", 40, Theme.Gold).Dock(Alignment.Start, Alignment.Start);
        stage.Screen.Add(coin);
        stage.Screen.Add(new Button("Buy") { Price = "12" }.Dock(Alignment.Center, Alignment.Center));
        Press(Key.Enter);
        var first = TabMark.StageCenter;
        coin.Margin = new Padding(first.X - 20, first.Y - 20, 0, 0);
        stage.Advance(1);
        var second = TabMark.StageCenter;
        Assert.NotEqual(first, second);

        coin.Margin = default;
        stage.Advance(1);
        Assert.Equal(second, TabMark.StageCenter);
    }

    [Fact]
    public void Space_stops_a_game_of_timing_as_soon_as_its_button_appears()
    {
        var stops = 0;
        stage.KeyPressed(new KeyPress(Key.Space));
        stage.Screen.Add(new Button("Stop") { ActsOnPress = true, Pressed = () => stops++ });
        stage.Advance(.1);
        stage.KeyPressed(new KeyPress(Key.Space));
        Assert.Equal(1, stops);
    }

    [Fact]
    public void Keys_for_a_screenshot_show_no_focus_to_a_player_who_uses_the_mouse()
    {
        stage.Screen.Add(new Button("Continue"));
        stage.KeyPressed(new KeyPress(Key.S, Shift: true, Command: true));
        stage.Advance(1);
        Assert.Null(stage.Focus);
    }

    [Fact]
    public void Tab_leads_to_the_close_button_of_a_panel_with_nothing_else()
    {
        var panel = new PanelWithPrices();
        var main = new Button("Translate") { Pressed = panel.Clear };
        panel.Add(main);
        panel.Open(stage);
        stage.Advance(1);
        stage.MoveFocus(main);
        Press(Key.Enter, Key.Tab);
        Assert.IsType<IconButton>(stage.Focus);
    }

    [Fact]
    public void Quick_presses_that_were_meant_for_a_game_do_not_close_its_result()
    {
        stage.MoveFocus(stage.Screen.AddChild(new Button("Pull") { AllowsRapidPresses = true }));
        Press(wait: 1);
        var result = new Button("Continue");
        result.Pressed = () => stage.Popups.Close(result);
        stage.Popups.Open(result);
        for (var press = 0; press < 8; press++) Press(wait: .2);
        Assert.Same(result, stage.Popups.Top);

        stage.Advance(.5);
        Press(wait: .1);
        Assert.Null(stage.Popups.Top);

        void Press(double wait)
        {
            stage.Advance(wait);
            stage.KeyPressed(new KeyPress(Key.Space));
        }
    }

    [Fact]
    public void A_panel_where_every_control_has_a_price_begins_at_its_close_button_and_Tab_leads_on()
    {
        new PanelWithPrices().Open(stage);
        stage.Advance(1);
        stage.KeyPressed(new KeyPress(Key.Enter));
        Assert.IsType<IconButton>(stage.Focus);

        stage.KeyPressed(new KeyPress(Key.Tab));
        Assert.Equal("All", ((Button)stage.Focus!).Text);
    }

    [Fact]
    public void When_a_panel_has_closed_the_focus_returns_to_its_place_even_if_that_was_built_anew()
    {
        var room = stage.Screen.AddChild(new Node());
        ShowRoom();
        stage.MoveFocus(room.Children[1]);
        var paper = stage.Popups.Open(new Button("Close"));
        ShowRoom();
        stage.Advance(1);
        stage.KeyPressed(new KeyPress(Key.Enter));
        stage.Popups.Close(paper);
        stage.Advance(.1);
        Assert.Same(room.Children[1], stage.Focus);

        void ShowRoom()
        {
            room.Clear();
            for (var i = 0; i < 3; i++) room.Add(new Node { X = i * 400, Width = 300, Height = 300, Focusable = true });
        }
    }

    [Fact]
    public void The_main_button_of_each_new_page_has_the_focus_but_ignores_an_Enter_that_was_meant_for_the_last_page()
    {
        var pages = 0;
        var page = stage.Screen.AddChild(new Row());
        ShowPage();
        Press(Key.Tab, wait: 1);
        Press(Key.Enter, wait: .1);
        Press(Key.Enter, wait: 1);
        Assert.Equal(2, pages);

        Press(Key.Enter, wait: 1);
        Assert.Equal(3, pages);
        Assert.Equal("Continue", ((Button)stage.Focus!).Text);

        void ShowPage()
        {
            pages++;
            page.Clear();
            page.Add(new Button("Leave") { Kind = ButtonKind.Secondary });
            page.Add(new Button("Continue") { Pressed = ShowPage });
        }

        void Press(Key key, double wait)
        {
            stage.KeyPressed(new KeyPress(key));
            stage.Advance(wait);
        }
    }

    [Fact]
    public void In_a_panel_whose_main_button_has_gone_Enter_leads_to_what_is_left()
    {
        var panel = new Column();
        var course = new Button("Course") { Kind = ButtonKind.Secondary };
        panel.Add(new Button("Courses")
        {
            Pressed = () =>
            {
                panel.Clear();
                panel.Add(course);
            },
        });
        stage.Popups.Open(panel);
        PressEnter();
        PressEnter();
        Assert.Null(stage.Focus);

        PressEnter();
        Assert.Same(course, stage.Focus);

        void PressEnter()
        {
            stage.KeyPressed(new KeyPress(Key.Enter));
            stage.Advance(1);
        }
    }

    [Fact]
    public void After_the_last_piece_is_used_the_keys_return_to_the_selected_good_and_not_to_one_that_the_list_hides_there()
    {
        var goods = Enumerable.Range(0, 6).Select(i => new Card { FixedWidth = 300, FixedHeight = 150, Pressed = () => { } }).ToList();
        goods[1].IsSelected = true;
        var use = new Button("Use") { Kind = ButtonKind.Secondary };
        use.Pressed = use.Remove;
        stage.Popups.Open(new Column(10) { new ScrollArea(new Column(10).WithChildren(goods)).FixedHeight(400), use }.FixedWidth(400));
        stage.Advance(1);
        stage.MoveFocus(use);
        Press(Key.Enter);
        Assert.Same(goods[1], stage.Focus);
    }

    [Fact]
    public void On_a_page_that_suggests_nothing_Tab_leads_to_what_is_near_without_a_mark_but_not_to_what_is_sold_out()
    {
        var greeting = new Button("Say hello") { Kind = ButtonKind.Secondary };
        var shelf = new Column(10);
        shelf.Add(new Button("Buy")
        {
            Price = "60",
            Pressed = () =>
            {
                shelf.Clear();
                shelf.Add(new Button("Buy") { Price = "60", Kind = ButtonKind.Locked });
            },
        });
        stage.Popups.Open(new Column(10) { CoversStage = true }.WithChildren(new Button("Books") { Kind = ButtonKind.Secondary }, new Space(), shelf, greeting));
        Press(Key.Tab, Key.Enter);
        Assert.Equal((null, null), (stage.Focus, stage.NextFocus));

        Press(Key.Enter);
        Assert.Equal((null, greeting), (stage.Focus, stage.NextFocus));
        Assert.Equal(0, TabMark.Parent!.Opacity);

        Press(Key.Tab);
        Assert.Same(greeting, stage.Focus);
    }

    [Fact]
    public void Arrow_keys_lead_out_of_a_list_at_its_ends()
    {
        var goods = new ScrollArea(new Column(10).WithChildren(Enumerable.Range(0, 9).Select(i => new Button($"{i}") { Kind = ButtonKind.Secondary })));
        stage.Screen.Add(new Column(10) { new Button("Books") { Kind = ButtonKind.Secondary }, goods, new Button("Buy") { Price = "5" } }.FixedWidth(300).FixedHeight(400));
        var reached = Reach(Key.Up).Concat(Reach(Key.Down)).ToList();
        Assert.Equal(("Buy", "3", "Books", "Buy"), (reached[0], reached[1], reached[10], reached[^1]));

        IEnumerable<string> Reach(Key key)
        {
            for (var press = 0; press < 11; press++)
            {
                stage.KeyPressed(new KeyPress(key));
                stage.Advance(1);
                yield return ((Button)stage.Focus!).Text;
            }
        }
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
    public void The_keys_begin_at_what_a_hand_points_at()
    {
        var house = new Button("Home") { Kind = ButtonKind.Secondary };
        stage.Screen.Add(new Row { new Button("Work") { IsCostly = true }, house });
        new Pointer(house, "This way").Show(stage);
        stage.KeyPressed(new KeyPress(Key.Enter));
        Assert.Same(house, stage.Focus);
    }

    [Fact]
    public void Tab_leads_once_to_what_a_hand_points_at_wherever_the_focus_is()
    {
        var buttons = Enumerable.Range(0, 6).Select(i => new Button($"{i}") { Kind = ButtonKind.Secondary }).ToList();
        stage.Screen.Add(new Row().WithChildren(buttons));
        stage.MoveFocus(buttons[1]);
        new Pointer(buttons[4], "This way").Show(stage);
        Press(Key.Enter);
        Assert.Equal(1, TabMark.Parent!.Opacity);
        foreach (var next in new[] { 4, 5, 0 })
        {
            Press(Key.Tab);
            Assert.Same(buttons[next], stage.Focus);
        }
    }

    [Fact]
    public void After_Escape_the_arrows_go_on_from_what_had_opened_the_panel_and_not_from_what_a_hand_points_at()
    {
        var market = stage.Screen.AddChild(new Row());
        ShowStalls();
        stage.MoveFocus(market.Children[1]);
        stage.Popups.Open(new Button("Jobs"));
        Press(Key.Enter);
        stage.Popups.CloseAll();
        ShowStalls();
        Press(Key.Right);
        Assert.Same(market.Children[2], stage.Focus);

        void ShowStalls()
        {
            market.Clear();
            for (var i = 0; i < 4; i++) market.Add(new Button($"{i}") { Kind = ButtonKind.Secondary });
            new Pointer(market.Children[0], "This way").Show(stage);
            stage.Advance(.1);
        }
    }

    [Fact]
    public void After_a_panel_has_closed_Enter_leads_to_a_main_button_that_is_free_and_not_to_what_had_opened_the_panel()
    {
        var shop = new Button("Shop") { Kind = ButtonKind.Secondary, IsCostly = true };
        var next = new Button("Continue");
        stage.Screen.Add(new Column(10) { shop, next });
        stage.MoveFocus(shop);
        stage.Popups.Open(new Button("Jobs"));
        Press(Key.Enter);
        stage.Popups.CloseAll();
        Press(Key.Enter);
        Assert.Same(next, stage.Focus);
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
        stage.Screen.Add(new Button("Bag") { Kind = ButtonKind.Secondary });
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
        Press(Key.Enter);
        Assert.Null(stage.Focus);
        // The player has just been there.
        Assert.Equal(0, TabMark.Parent!.Opacity);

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

    Label TabMark => stage.Root.Subtree().OfType<Label>().Single(label => label.Text == "Tab");

    void Press(params Key[] keys)
    {
        foreach (var key in keys)
        {
            stage.KeyPressed(new KeyPress(key));
            stage.Advance(1);
        }
    }

    sealed class PanelWithPrices : SideSheet
    {
        public PanelWithPrices() : base("Points") => Add(new Button("All") { Kind = ButtonKind.Secondary, IsCostly = true });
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
