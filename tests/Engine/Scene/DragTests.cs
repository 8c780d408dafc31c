/*
 * Drags nodes between three slots, 400 units apart, and checks where they end up, which callbacks
 * run and whether ghosts remain in the overlay. The constructor makes the left and right slots
 * swap targets; the start slot accepts nothing. A drop changes parents at once, while ghosts in
 * the overlay animate the move, so tests check parents immediately and the overlay after advancing
 * the stage. Several tests replace a slot's target to refuse, count or disturb drops.
 */
namespace LanternStreet.Tests.Scene;

public class DragTests
{
    readonly Stage stage = new(seed: 1);
    readonly Node start, left, right;

    public DragTests()
    {
        start = Slot(0);
        left = Slot(400);
        right = Slot(800);
        foreach (var slot in new[] { left, right })
            slot.DropTarget = DropTarget.For<DraggableNode>(_ => true, piece => Swap(piece, slot));
    }

    /// <summary>
    /// An object initializer runs after this constructor, so tests can replace the default drag
    /// with their own settings.
    /// </summary>
    sealed class DraggableNode : Node
    {
        public DraggableNode()
        {
            Width = 100;
            Height = 100;
            Touchable = true;
            Drag = new Drag();
        }
    }

    Node Slot(float x) => stage.Screen.AddChild(new Node { X = x, Width = 100, Height = 100 });

    /// <summary>
    /// Puts the piece into the slot and sends the slot's previous occupant back to where the piece
    /// came from.
    /// </summary>
    void Swap(DraggableNode piece, Node slot)
    {
        // The origin must be read before the rearrangement, because adding the piece to the slot
        // changes its parent.
        var origin = piece.Parent!;
        // Gives null for an empty slot and throws if a slot holds more than one node.
        var other = slot.Children.SingleOrDefault();
        stage.Rearrange(() =>
        {
            slot.Add(piece);
            // For an empty slot this adds null, so the swap relies on Add accepting null as
            // nothing to add.
            origin.Add(other);
        }, other == null ? [] : [other]);
    }

    static SKPoint CenterOf(Node node) => node.ToStage(new SKPoint(node.Width / 2, node.Height / 2));

    [Fact]
    public void A_drop_moves_nodes_at_once_and_animates_them_afterwards()
    {
        var first = start.AddChild(new DraggableNode());
        var second = left.AddChild(new DraggableNode());
        stage.Drag(first, onto: left);
        Assert.Equal((left, start), (first.Parent, second.Parent));
        // The ghosts are still flying.
        Assert.Equal(2, stage.Overlay.Children.Count);
        stage.Advance(1);
        Assert.Empty(stage.Overlay.Children);

        // The right slot is empty, so this drop takes the path without a swap and leaves the left
        // slot empty.
        stage.Drag(first, onto: right);
        Assert.Equal((right, 0), (first.Parent, left.Children.Count));
    }

    [Fact]
    public void A_node_can_stay_where_it_is_dropped()
    {
        Node[] notes =
        [
            start.AddChild(new DraggableNode()),
            stage.Screen.AddChild(new Column { Touchable = true, FixedWidth = 100, FixedHeight = 100 }),
        ];
        // No frame has run yet, so the layout is updated before the centres are read.
        stage.UpdateLayout();
        foreach (var note in notes)
        {
            note.Drag = new Drag { StaysWhereDropped = true };
            var grabbed = note.StageCenter;
            stage.PointerPressed(grabbed);
            stage.PointerMoved(grabbed + new SKSize(210, 160));
            stage.PointerReleased(grabbed + new SKSize(210, 160));
            // The extra second would reveal a node that flies back to where it came from.
            stage.Advance(1);
            Assert.Equal(grabbed + new SKSize(210, 160), note.StageCenter);
        }
    }

    [Theory]
    [InlineData(false, true, 0)]    // the target refuses it
    [InlineData(true, false, 0)]    // dragging is not allowed
    [InlineData(true, true, 1)]
    public void A_drop_needs_an_allowed_drag_and_an_accepting_target(bool accepted, bool allowed, int drops)
    {
        var actualDrops = 0;
        var ended = new List<bool>();
        var piece = start.AddChild(new DraggableNode { Drag = new Drag { CanStart = () => allowed, Ended = ended.Add } });
        // The target only counts drops and moves nothing, so the piece stays in the start slot
        // even when it is accepted.
        right.DropTarget = new DropTarget(dragged => accepted && dragged.Source == piece, _ => actualDrops++);
        stage.Drag(piece, onto: right);
        stage.Advance(1);
        Assert.Equal(drops, actualDrops);
        // Ended receives whether the drop was accepted. A drag that was not allowed to start must
        // not report an end at all.
        Assert.Equal(allowed ? [drops == 1] : [], ended);
        Assert.Equal(start, piece.Parent);
        Assert.Empty(stage.Overlay.Children);
    }

    [Fact]
    public void A_target_can_track_the_position_of_the_dragged_node()
    {
        var piece = start.AddChild(new DraggableNode());
        var positions = new List<SKPointI?>();
        // The target accepts only while the node's left edge is at or beyond its own, so
        // acceptance depends on the position and not just on the pointer being inside.
        right.DropTarget = new DropTarget(dragged => dragged.PositionIn(right).X >= 0, _ => { })
        {
            Hovered = dragged => positions.Add(dragged == null ? null : SKPointI.Round(dragged.PositionIn(right))),
        };
        stage.PointerPressed(new SKPoint(10, 20));
        // The node was grabbed at (10, 20), so pointer X 805 puts its edge at 795, or -5 in the
        // slot, and is refused. 830 and 840 give (20, 30) and (30, 30). Leaving for 700 reports
        // null once, and the release adds no second null.
        foreach (var x in new[] { 805, 830, 840, 700 }) stage.PointerMoved(new SKPoint(x, 50));
        stage.PointerReleased(new SKPoint(700, 50));
        Assert.Equal([new(20, 30), new(30, 30), null], positions);
    }

    [Fact]
    public void Dragging_a_copy_leaves_the_original_in_place()
    {
        var number = start.AddChild(new DraggableNode { Drag = new Drag { DragsCopy = true } });
        var drops = 0;
        right.DropTarget = DropTarget.For<DraggableNode>(_ => true, _ => drops++);
        stage.Drag(number, onto: right);
        // The same node can be dragged again from its old place, because the first drop took only
        // a copy.
        stage.Drag(number, onto: right);
        Assert.Equal((2, start), (drops, number.Parent));
        Assert.Empty(stage.Overlay.Children);
    }

    [Fact]
    public void A_button_on_a_draggable_node_can_be_clicked_and_can_start_the_drag()
    {
        var piece = start.AddChild(new DraggableNode());
        var pressed = 0;
        var button = piece.AddChild(new Engine.Interface.IconButton("star", () => pressed++));
        stage.Click(button);
        Assert.Equal((1, start), (pressed, piece.Parent));
        // The press begins on the button but turns into a drag of the piece around it, so the
        // press count stays at 1.
        stage.Drag(button, onto: right);
        Assert.Equal((1, right), (pressed, piece.Parent));
    }

    [Fact]
    public void Removing_nodes_during_a_drag_or_drop_leaves_no_ghost()
    {
        var piece = start.AddChild(new DraggableNode());
        stage.PointerPressed(CenterOf(piece));
        stage.PointerMoved(CenterOf(right));
        // The piece leaves the stage with its slot in the middle of the drag, so the release over
        // the right slot must not drop it.
        start.Remove();
        stage.Advance(.1);
        stage.PointerReleased(CenterOf(right));
        Assert.Empty(right.Children);
        Assert.Empty(stage.Overlay.Children);

        // The slot still holds the piece, so adding it back makes the piece draggable again.
        stage.Screen.Add(start);
        // The drop removes the source, the target and the piece together, so an animation has no
        // place left to fly to.
        right.DropTarget = DropTarget.For<DraggableNode>(_ => true, _ => stage.Screen.Clear());
        stage.Drag(piece, onto: right);
        stage.Advance(1);
        Assert.Empty(stage.Overlay.Children);
    }

    [Fact]
    public void A_dragged_node_is_drawn_only_at_the_pointer()
    {
        var piece = start.AddChild(new RedDraggableNode());
        stage.PointerPressed(CenterOf(piece));
        stage.PointerMoved(CenterOf(right));
        using var picture = stage.Screenshot();
        using var pixels = picture.PeekPixels();
        // The first pixel is the middle of the right slot, under the pointer, and the second the
        // middle of the start slot, where the hidden original must leave the background visible.
        Assert.Equal((SKColors.Red, SKColors.Black), (pixels.GetPixelColor(850, 50), pixels.GetPixelColor(50, 50)));
    }

    /// <summary>
    /// Fills itself with red so that a screenshot shows where it is drawn; the other draggable node
    /// overrides no drawing.
    /// </summary>
    sealed class RedDraggableNode : Node
    {
        public RedDraggableNode()
        {
            Width = 100;
            Height = 100;
            Touchable = true;
            Drag = new Drag();
        }

        protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, SKColors.Red);
    }
}
