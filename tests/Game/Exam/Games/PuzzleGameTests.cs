using LanternStreet.Game.Exam.Games;

namespace LanternStreet.Tests.Exam.Games;

public class PuzzleGameTests
{
    readonly TestDesk desk = new(5, (stage, host, index) => new PuzzleGameExam(stage, host, index));

    public PuzzleGameTests() => desk.Stage.Advance(1);

    [Fact]
    public void Whoever_gives_up_may_go_on_and_still_pass()
    {
        foreach (var piece in Pieces.Skip(1)) Drag(piece, piece.sign);
        desk.Stage.Click(desk.Page.Subtree().OfType<LanternStreet.Engine.Interface.Button>().Single());
        Assert.True(desk.ShowsResult);
        desk.TryAgain();
        Drag(Pieces[0], Pieces[0].sign);
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.GoOn();
        Assert.Equal(TestDesk.Worth, desk.Points);
    }

    [Fact]
    public void A_piece_sends_the_one_below_it_where_it_came_from()
    {
        var first = Pieces[0];
        var second = Pieces[1];
        Drag(first, 4);
        Drag(second, 7);
        Drag(first, 7);
        Assert.Equal((7, 4), (first.Slot, second.Slot));
        Drag(Pieces[2], 7);
        Assert.Equal((null, 7), (first.Slot, Pieces[2].Slot));
    }

    [Fact]
    public void Two_touches_do_what_a_drag_does()
    {
        desk.Stage.Click(Pieces[3]);
        desk.Stage.Click(PlaceOf(5));
        Assert.Equal(5, Pieces[3].Slot);
    }

    IReadOnlyList<DragOnPicExam> Pieces => desk.Page.Subtree().OfType<JigsawTable>().Single().Pieces;

    void Drag(DragOnPicExam piece, int place)
    {
        desk.Stage.PointerPressed(piece.StageCenter);
        desk.Stage.PointerMoved(PlaceOf(place));
        desk.Stage.PointerReleased(PlaceOf(place));
        desk.Stage.Advance(.3);
    }

    SKPoint PlaceOf(int place)
    {
        var board = desk.Page.Find("board")!.StageBounds;
        return new SKPoint(board.Left + (place % 4 + .5f) * board.Width / 4, board.Top + (place / 4 + .5f) * board.Height / 3);
    }
}
