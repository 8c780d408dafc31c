namespace LanternStreet.Tests.Scene;

public class DragTests
{
    readonly Stage stage = new();
    readonly Node hand, left, right;

    public DragTests()
    {
        hand = Slot(0);
        left = Slot(400);
        right = Slot(800);
        foreach (var slot in new[] { left, right }) slot.DropPlace = DropPlace.For<Piece>(_ => true, piece => Swap(piece, slot));
    }

    sealed class Piece : Node
    {
        public Piece()
        {
            Width = 100;
            Height = 100;
            Touchable = true;
            Drag = new Drag();
        }
    }

    Node Slot(float x) => stage.Screen.Put(new Node { X = x, Width = 100, Height = 100 });

    void Swap(Piece piece, Node slot)
    {
        var home = piece.Parent!;
        var other = slot.Children.SingleOrDefault();
        stage.Rearrange(() =>
        {
            slot.Add(piece);
            home.Add(other);
        }, other == null ? [] : [other]);
    }

    static SKPoint MiddleOf(Node node) => node.ToStage(new SKPoint(node.Width / 2, node.Height / 2));

    [Fact]
    public void A_piece_changes_its_place_at_once_and_swaps_with_what_lies_there()
    {
        var first = hand.Put(new Piece());
        var second = left.Put(new Piece());
        stage.Drag(first, onto: left);
        Assert.Equal((left, hand), (first.Parent, second.Parent));
        // The pictures are still on their way.
        Assert.Equal(2, stage.Air.Children.Count);
        stage.Advance(1);
        Assert.Empty(stage.Air.Children);

        stage.Drag(first, onto: right);
        Assert.Equal((right, 0), (first.Parent, left.Children.Count));
    }

    [Fact]
    public void A_note_stays_where_it_is_put_down()
    {
        Node[] notes =
        [
            hand.Put(new Piece()),
            stage.Screen.Put(new Column { Touchable = true, FixedWidth = 100, FixedHeight = 100 }),
        ];
        stage.Settle();
        foreach (var note in notes)
        {
            note.Drag = new Drag { Stays = true };
            var grabbed = note.StageMiddle;
            stage.PointerPressed(grabbed);
            stage.PointerMoved(grabbed + new SKSize(210, 160));
            stage.PointerReleased(grabbed + new SKSize(210, 160));
            stage.Advance(1);
            Assert.Equal(grabbed + new SKSize(210, 160), note.StageMiddle);
        }
    }

    [Theory]
    [InlineData(false, true, 0)]    // the place does not want it
    [InlineData(true, false, 0)]    // it must not be moved now
    [InlineData(true, true, 1)]
    public void Only_what_is_allowed_and_welcome_is_put_down(bool welcome, bool allowed, int drops)
    {
        var taken = 0;
        var ended = new List<bool>();
        var piece = hand.Put(new Piece { Drag = new Drag { Allowed = () => allowed, Ended = ended.Add } });
        right.DropPlace = new DropPlace(dragged => welcome && dragged.Body == piece, _ => taken++);
        stage.Drag(piece, onto: right);
        stage.Advance(1);
        Assert.Equal(drops, taken);
        Assert.Equal(allowed ? [drops == 1] : [], ended);
        Assert.Equal(hand, piece.Parent);
        Assert.Empty(stage.Air.Children);
    }

    [Fact]
    public void A_place_can_look_at_where_exactly_a_piece_is_held()
    {
        var piece = hand.Put(new Piece());
        var seen = new List<SKPointI?>();
        right.DropPlace = new DropPlace(dragged => dragged.In(right).X >= 0, _ => { })
        {
            Above = dragged => seen.Add(dragged == null ? null : SKPointI.Round(dragged.In(right))),
        };
        stage.PointerPressed(new SKPoint(10, 20));
        foreach (var x in new[] { 805, 830, 840, 700 }) stage.PointerMoved(new SKPoint(x, 50));
        stage.PointerReleased(new SKPoint(700, 50));
        Assert.Equal([new(20, 30), new(30, 30), null], seen);
    }

    [Fact]
    public void A_copy_leaves_the_box_full()
    {
        var number = hand.Put(new Piece { Drag = new Drag { Copies = true } });
        var written = 0;
        right.DropPlace = DropPlace.For<Piece>(_ => true, _ => written++);
        stage.Drag(number, onto: right);
        stage.Drag(number, onto: right);
        Assert.Equal((2, hand), (written, number.Parent));
        Assert.Empty(stage.Air.Children);
    }

    [Fact]
    public void A_card_is_picked_up_by_any_part_but_its_buttons_still_work()
    {
        var piece = hand.Put(new Piece());
        var pressed = 0;
        var button = piece.Put(new Engine.Interface.IconButton("star", () => pressed++));
        stage.Click(button);
        Assert.Equal((1, hand), (pressed, piece.Parent));
        stage.Drag(button, onto: right);
        Assert.Equal((1, right), (pressed, piece.Parent));
    }

    [Fact]
    public void Whatever_closes_during_a_drag_the_game_goes_on()
    {
        var piece = hand.Put(new Piece());
        stage.PointerPressed(MiddleOf(piece));
        stage.PointerMoved(MiddleOf(right));
        hand.Remove();
        stage.Advance(.1);
        stage.PointerReleased(MiddleOf(right));
        Assert.Empty(right.Children);
        Assert.Empty(stage.Air.Children);

        stage.Screen.Add(hand);
        right.DropPlace = DropPlace.For<Piece>(_ => true, _ => stage.Screen.Clear());
        stage.Drag(piece, onto: right);
        stage.Advance(1);
        Assert.Empty(stage.Air.Children);
    }

    [Fact]
    public void What_is_carried_is_seen_once_and_above_all()
    {
        var piece = hand.Put(new Ball());
        stage.PointerPressed(MiddleOf(piece));
        stage.PointerMoved(MiddleOf(right));
        using var picture = stage.Photograph();
        using var pixels = picture.PeekPixels();
        Assert.Equal((SKColors.Red, SKColors.Empty), (pixels.GetPixelColor(850, 50), pixels.GetPixelColor(50, 50)));
    }

    sealed class Ball : Node
    {
        public Ball()
        {
            Width = 100;
            Height = 100;
            Touchable = true;
            Drag = new Drag();
        }

        protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, SKColors.Red);
    }
}
