/*
 * Checks how popups stack, who receives input, and where toasts and flying effects appear around
 * them. Opening a popup places it inside a backdrop in the stage's popup layer, and closing one
 * closes those above it first. Buttons and close callbacks write names into the shared log, so its
 * order shows who was pressed or closed and when. Toasts need to be shown after the popups or the
 * toast area are set up, because these decide their place.
 */
using LanternStreet.Engine.Effects;

namespace LanternStreet.Tests.Scene;

public class PopupTests
{
    readonly Stage stage = new(seed: 1);
    readonly List<string> log = [];

    /// <summary>
    /// The alignment keeps buttons apart horizontally, so a click on one does not land on another.
    /// </summary>
    IconButton Button(string name, Alignment alignment = Alignment.Center) =>
        new("star", () => log.Add(name)) { Dock = (alignment, Alignment.Center) };

    [Fact]
    public void Only_the_top_popup_receives_pointer_and_key_input()
    {
        var below = stage.Screen.AddChild(Button("below", Alignment.Start));
        var first = stage.Popups.Open(Button("first", Alignment.End));
        var second = stage.Popups.Open(Button("second"));

        stage.Click(below);
        stage.Click(first);
        Assert.Empty(log);

        // The top popup has only one button, so the second Tab must come back to it and not move
        // on to the buttons below.
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.KeyPressed(new KeyPress(Key.Enter));
        stage.Click(second);
        stage.Popups.Close(second);
        stage.Click(first);
        Assert.Equal(["second", "second", "first"], log);
    }

    [Fact]
    public void Closing_a_popup_first_closes_those_above_it()
    {
        var focused = stage.Screen.AddChild(Button("below"));
        // Gives the button below the focus before any popup opens. Closing the last popup must
        // bring the focus back to it.
        stage.KeyPressed(new KeyPress(Key.Tab));
        var panel = stage.Popups.Open(new Node(), () => log.Add("panel"));
        stage.Popups.Open(new Node(), () => log.Add("question"));
        stage.Popups.Open(new Node(), () => log.Add("menu"), light: true);

        stage.Popups.Close(panel);

        // The callbacks run from the top popup down to the one that was asked to close.
        Assert.Equal(["menu", "question", "panel"], log);
        Assert.Same(focused, stage.Focus);
        Assert.Empty(stage.Popups.Children);
    }

    [Fact]
    public void Popups_cover_flying_sprites_and_older_toasts_but_not_those_of_their_own()
    {
        var onScreen = stage.Screen.AddChild(new Node());
        var earlier = ShowToast();
        // The second between the toasts makes the first one old enough to be covered, while the
        // recent one stays in the notice layer above the popups.
        stage.Advance(1);
        var recent = ShowToast();
        var panel = stage.Popups.Open(new Node());
        onScreen.SendSprites(onScreen, ParticleShapes.Coin, SKColors.Gold);
        panel.SendSprites(panel, ParticleShapes.Coin, SKColors.Gold);
        panel.SendSprites(onScreen, ParticleShapes.Coin, SKColors.Gold);
        onScreen.Burst(ParticleStyle.Confetti);

        // The popup's parent is its backdrop, a direct child of the popup layer. The children
        // before it are those it covers.
        var backdrop = panel.Parent!;
        var covered = stage.Popups.Children.TakeWhile(node => node != backdrop).ToList();
        // Four children are covered and the backdrop is the fifth, which leaves one above it.
        Assert.Equal((4, 6), (covered.Count, stage.Popups.Children.Count));
        Assert.Contains(earlier, covered);
        Assert.Same(stage.Notices, recent.Parent);

        // Covered toasts and effects must still run to their end and remove themselves.
        stage.Advance(5);
        Assert.Equal([backdrop], stage.Popups.Children);

        Toast ShowToast()
        {
            var toast = new Toast("star", SKColors.Gold, "");
            toast.Show(stage);
            return toast;
        }
    }

    [Theory]
    [InlineData(0, true)] // a visitor who knocks, and appears later
    [InlineData(1, false)]
    public void A_toast_keeps_to_its_part_of_the_room_while_that_is_visible(float popupOpacity, bool isInArea)
    {
        stage.ToastArea = SKRect.Create(20, 300, 500, 200);
        stage.Popups.Open(new Node { Opacity = popupOpacity });

        var toast = new Toast("hand", SKColors.Gold, "Knock");
        toast.Show(stage);

        // Only the toast's upper left corner is tested. A fully transparent popup hides nothing,
        // so the area still counts, while an opaque one covers the room and sends the toast
        // elsewhere.
        Assert.Equal(isInArea, stage.ToastArea.Value.Contains(toast.X, toast.Y));
    }

    [Fact]
    public void An_older_toast_that_no_longer_fits_disappears()
    {
        stage.ToastArea = SKRect.Create(600, 880, 760, 200);
        var older = new Toast("hand", SKColors.Gold, "You'll be reminded of this later. If you do it before then, you still get the reward.");
        older.Show(stage);
        // Narrowing the area leaves too little width for the long text that fitted into 760.
        stage.ToastArea = SKRect.Create(600, 880, 480, 200);

        new Toast("hand", SKColors.Gold, "Hello").Show(stage);

        // No time passes after the new toast, so the older one must leave the stage at once and
        // not fade out.
        Assert.False(older.OnStage);
    }

    [Fact]
    public void A_toast_appears_where_the_popup_on_top_has_room_for_it()
    {
        stage.Popups.Open(new Room());

        var toast = new Toast("hand", SKColors.Gold, "Hello");
        toast.Show(stage);

        // The toast takes the upper left corner of the area that the popup offers.
        Assert.Equal((1200, 40), (toast.X, toast.Y));
    }

    /// <summary>
    /// A short and a tall dialog leave different amounts of free space, and the toast must find a
    /// place beside either of them.
    /// </summary>
    [Theory]
    [InlineData(500)]
    [InlineData(800)]
    public void A_toast_covers_neither_the_status_bar_nor_a_dialog(float height)
    {
        const float StatusBarHeight = 104;
        var dialog = new ConfirmDialog("star", SKColors.Gold, "Title", "Text") { FixedHeight = height };
        dialog.Open(stage);

        var toast = new Toast("hand", SKColors.Gold, "Hello");
        toast.Show(stage);
        stage.Advance(1);

        Assert.True(toast.StageBounds.Top > StatusBarHeight);
        Assert.False(toast.StageBounds.IntersectsWith(dialog.StageBounds));
    }

    sealed class Room : Node, IToastArea
    {
        /// <summary>
        /// The values are left, top, right and bottom, not a width and a height.
        /// </summary>
        public SKRect? ToastArea => new(1200, 40, 1900, 400);
    }

    [Fact]
    public void A_popup_that_removes_itself_is_closed_and_unblocks_input()
    {
        var below = stage.Screen.AddChild(Button("below"));
        var panel = stage.Popups.Open(new Node(), () => log.Add("closed"));
        // The panel leaves the tree without a call to close it. The stage must notice this, run
        // the close callback and free the input for the button below.
        panel.After(.1f, panel.Remove);
        stage.Advance(1);
        stage.Click(below);
        Assert.Equal(["closed", "below"], log);
    }

    [Fact]
    public void A_popup_opened_by_a_close_callback_stays_open()
    {
        var next = new Node();
        // The callback opens a popup while the stack is being closed. Closing until the stack is
        // empty would take the new one away too.
        var panel = stage.Popups.Open(new Node(), () => stage.Popups.Open(next));
        stage.Popups.Open(new Node());
        stage.Popups.Close(panel);
        Assert.Same(next, stage.Popups.Top);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_press_outside_a_menu_or_a_panel_that_allows_it_only_closes_it(bool isMenu)
    {
        var below = stage.Screen.AddChild(Button("below", Alignment.Start));
        stage.Popups.Open(Button("popup"), light: isMenu, closesOutside: !isMenu);
        // The first click only closes the popup and must not reach the button under it; the second
        // finds the way free.
        stage.Click(below);
        Assert.Empty(log);
        stage.Click(below);
        Assert.Equal(["below"], log);
    }

    [Fact]
    public void Tab_cycles_the_focus_in_tree_order_and_skips_hidden_nodes()
    {
        var buttons = new[] { "one", "two", "three", "four" }.Select(name => Button(name)).ToArray();
        buttons[1].Visible = false;
        stage.Screen.Add(new Row { buttons[0], new Column { buttons[1], buttons[2] }, buttons[3] });
        // Button 1 is hidden, so the focus goes 0, 2, 3 and wraps to 0. Shift then wraps backwards
        // to 3.
        foreach (var (back, expected) in new[] { (false, 0), (false, 2), (false, 3), (false, 0), (true, 3) })
        {
            stage.KeyPressed(new KeyPress(Key.Tab, Shift: back));
            Assert.Same(buttons[expected], stage.Focus);
        }
        buttons[3].Visible = false;
        // The focused button has just been hidden, so Enter must not press it.
        stage.KeyPressed(new KeyPress(Key.Enter));
        Assert.Empty(log);
    }

    [Fact]
    public void A_drag_that_begins_on_a_button_scrolls_the_list()
    {
        var list = new ScrollList<int>([.. Enumerable.Range(0, 50)], number => Button(number.ToString()).FixedHeight(80));
        list.FixedWidth = 300;
        list.FixedHeight = 400;
        stage.Screen.Add(list);
        // Gives the list a frame to lay out its buttons before its position is read.
        stage.Advance(.1);
        var start = list.ToStage(new SKPoint(20, 300));
        stage.PointerPressed(start);
        // A move of 5 units is still too short to count as a drag.
        stage.PointerMoved(start - new SKSize(0, 5));
        Assert.Equal(0, list.Offset);
        stage.PointerMoved(start - new SKSize(0, 150));
        // The offset covers the whole distance from the press, including the first 5 units.
        Assert.Equal(150, list.Offset);
        stage.PointerReleased(start - new SKSize(0, 150));
        // The press began on a button, but scrolling must cancel it.
        Assert.Empty(log);
    }
}
