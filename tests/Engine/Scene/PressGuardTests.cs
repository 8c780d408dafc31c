/*
 * Checks when a press on a control counts and when it is ignored. A test puts a button that
 * increments presses on the stage's screen, moves the simulated clock with Advance, clicks the
 * centre through RealClick or DoubleClick, and compares the counter. The waits between those steps
 * are the point of each test, since they place a click just before or just after the moment at
 * which the control starts to listen. xUnit builds a new instance for each case, so the stage and
 * the counter start fresh.
 */
namespace LanternStreet.Tests.Scene;

public class PressGuardTests
{
    static readonly SKPoint Center = new(Stage.Width / 2, Stage.Height / 2);

    readonly Stage stage = new(seed: 1);
    int presses;

    /// <summary>
    /// An ordinary button takes one of two clicks .15 seconds apart but both at .5, so its limit
    /// lies somewhere between; a rapid one takes both even at .05.
    /// </summary>
    [Theory]
    [InlineData(false, .15, 1)]
    [InlineData(false, .5, 2)]
    [InlineData(true, .05, 2)]
    public void A_double_click_counts_once_unless_the_control_allows_rapid_presses(bool rapid, double interval, int expected)
    {
        stage.Screen.Add(CountingButton(rapid));
        stage.DoubleClick(Center, interval);
        Assert.Equal(expected, presses);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_second_click_does_not_reach_what_lay_beneath_a_panel(bool rapid)
    {
        stage.Screen.Add(CountingButton(rapid));
        var close = new Button("Close");
        close.Pressed = () => stage.Popups.Close(close);
        stage.Popups.Open(close);
        stage.Advance(1);
        stage.DoubleClick(Center);
        // A null Top proves that the first click closed the panel, and zero presses prove that the
        // second one was swallowed, even where the button beneath is rapid.
        Assert.Equal((null, 0), (stage.Popups.Top, presses));
    }

    [Fact]
    public void A_rapid_control_stays_rapid_when_each_press_replaces_it()
    {
        void Rebuild()
        {
            stage.Screen.Clear();
            // Rebuild is appended to the counting handler, so a press first counts and then
            // replaces the button. The second click therefore meets a new instance that has never
            // been pressed.
            stage.Screen.AddChild(CountingButton(rapid: true)).Pressed += Rebuild;
        }

        Rebuild();
        stage.DoubleClick(Center);
        Assert.Equal(2, presses);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void A_quick_retry_after_a_press_on_the_board_reaches_only_a_rapid_piece(bool rapid, int expected)
    {
        var board = stage.Screen.AddChild(new Node { Width = Stage.Width, Height = Stage.Height, Touchable = true });
        stage.Advance(1);
        // This press lands on the board, because the button is added only afterwards. The next one
        // follows .1 seconds later on a control that has just appeared.
        RealClick();
        board.Add(CountingButton(rapid));
        stage.Advance(.1);
        RealClick();
        Assert.Equal(expected, presses);
    }

    [Theory]
    [InlineData("appears")]
    [InlineData("is shown")]
    [InlineData("moves")]
    public void A_control_that_arrives_under_the_pointer_ignores_presses_for_a_moment(string arrival)
    {
        var panel = stage.Screen.AddChild(new Node { Width = Stage.Width, Height = Stage.Height });
        // Each case keeps the button from the pointer in one way: the panel is shifted, hidden or
        // still empty. The single matching change below then makes it arrive.
        panel.X = arrival == "moves" ? 500 : 0;
        panel.Visible = arrival != "is shown";
        if (arrival != "appears") panel.Add(CountingButton());
        stage.PointerMoved(Center);
        stage.Advance(1);

        panel.X = 0;
        panel.Visible = true;
        if (arrival == "appears") panel.Add(CountingButton());
        stage.Advance(.1);
        RealClick();
        Assert.Equal(0, presses);
        // This press comes .1 + .35 = .45 seconds after the arrival and counts, so the ignored
        // press at .1 has not put it off any further.
        stage.Advance(.35);
        RealClick();
        Assert.Equal(1, presses);
    }

    [Fact]
    public void A_control_that_follows_a_dialogue_ignores_presses_for_longer()
    {
        var dialogue = stage.Screen.AddChild(CountingButton(rapid: true));
        stage.Advance(1);
        RealClick();
        dialogue.Remove();
        stage.Screen.Add(CountingButton());
        stage.Advance(.1);
        // The press after this comes .8 seconds after the replacement and is still ignored,
        // although .45 is enough for a control that merely arrives. At 1.2 seconds it counts.
        stage.Advance(.7);
        RealClick();
        Assert.Equal(1, presses);
        stage.Advance(.4);
        RealClick();
        Assert.Equal(2, presses);
    }

    [Fact]
    public void A_control_behind_a_scene_waits_for_a_moment_even_if_the_pointer_moves_to_it()
    {
        stage.Screen.Add(CountingButton());
        var story = stage.Popups.Open(new Node { Width = Stage.Width, Height = Stage.Height, CoversStage = true });
        stage.Advance(1);
        stage.Popups.Close(story);
        // The pointer leaves for the origin, yet the click at .35 seconds is still refused; the
        // one at .55 is accepted.
        stage.PointerMoved(default);
        stage.Advance(.35);
        RealClick();
        Assert.Equal(0, presses);
        stage.Advance(.2);
        RealClick();
        Assert.Equal(1, presses);
    }

    /// <summary>
    /// With .4 seconds between clicks, the presses fall .45, .85, 1.25, 1.65 and 2.05 seconds after
    /// the scene closes. A resting pointer gets the fifth through, a moving one the second.
    /// </summary>
    [Theory]
    [InlineData(1, false, 1)] // after a pause
    [InlineData(.4, false, 5)] // still clicking, until the player must have noticed
    [InlineData(.4, true, 2)]
    public void Whoever_clicks_on_after_a_scene_must_pause_or_move_the_pointer(double interval, bool movesPointer, int expected)
    {
        stage.Screen.Add(CountingButton());
        var story = stage.Popups.Open(new Node { Width = Stage.Width, Height = Stage.Height, CoversStage = true });
        stage.PointerMoved(Center);
        stage.Advance(1);
        stage.Popups.Close(story);
        stage.Advance(.05);
        var clicks = 0;
        // The loop ends when a press counts, and clicks++ runs after the body, so the total
        // includes the successful click.
        for (; presses == 0; clicks++)
        {
            stage.Advance(interval);
            if (movesPointer) stage.PointerMoved(default);
            RealClick();
        }
        Assert.Equal(expected, clicks);
    }

    [Fact]
    public void A_control_that_the_pointer_moves_to_counts_at_once_but_not_while_its_panel_fades_out()
    {
        stage.Screen.Add(CountingButton());
        stage.Advance(1);
        RealClick();
        Assert.Equal(1, presses);

        stage.Screen.FadeTo(0, 2);
        stage.Advance(1);
        RealClick();
        Assert.Equal(1, presses);
    }

    [Fact]
    public void A_control_counts_as_soon_as_the_curtain_has_risen()
    {
        stage.Advance(1);
        stage.Curtain.Transition(() => stage.Screen.Add(CountingButton()), seconds: .8f);
        while (stage.Curtain.Darkness < 1) stage.Advance(.05);
        // Clicks during the curtain must neither count nor delay the press that follows as soon as
        // it is up, with no further Advance in between.
        while (stage.Curtain.IsDown)
        {
            RealClick();
            Assert.Equal(0, presses);
            stage.Advance(.05);
        }
        RealClick();
        Assert.Equal(1, presses);
    }

    Button CountingButton(bool rapid = false) => new("Pay") { AllowsRapidPresses = rapid, Pressed = () => presses++ };

    /// <summary>
    /// Presses and releases without moving the clock or calling PointerMoved, so a test that
    /// depends on pointer movement has to make it itself.
    /// </summary>
    void RealClick()
    {
        stage.PointerPressed(Center);
        stage.PointerReleased(Center);
    }
}
