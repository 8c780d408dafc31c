using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

namespace LanternStreet.Tests.Exam.Games;

public class PuzzleGameTests
{
    readonly TestQuestionHost desk = new(QuestionType.Jigsaw, (stage, host, index) => new PuzzleGameExam(stage, host, index));

    public PuzzleGameTests() => desk.Stage.Advance(1);

    [Fact]
    public void A_cancelled_skip_can_still_pass()
    {
        foreach (var piece in Pieces.Skip(1)) Drag(piece, piece.sign);
        desk.Stage.Click(desk.Page.Subtree().OfType<LanternStreet.Engine.Interface.Button>().Single());
        Assert.True(desk.ShowsResult);
        desk.PressRetry();
        Drag(Pieces[0], Pieces[0].sign);
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.PressContinue();
        Assert.Equal(TestQuestionHost.QuestionPoints, desk.Points);
    }

    [Fact]
    public void A_solved_jigsaw_accepts_no_more_moves()
    {
        foreach (var piece in Pieces) Drag(piece, piece.sign);

        Drag(Pieces[0], Pieces[1].sign);

        Assert.All(Pieces, piece => Assert.Equal(piece.sign, piece.Slot));
    }

    [Fact]
    public void A_piece_dropped_on_another_swaps_with_it()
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
    public void Clicking_a_piece_and_a_slot_moves_the_piece()
    {
        desk.Stage.Click(Pieces[3]);
        desk.Stage.Click(SlotCenter(5));
        Assert.Equal(5, Pieces[3].Slot);
    }

    [Fact]
    public void The_arrow_keys_find_a_piece_on_the_board_again()
    {
        Drag(Pieces[3], 5);
        desk.Stage.MoveFocus(desk.Stage.Get("board").Children[4]);

        desk.Stage.PressKey(Key.Right);

        Assert.Same(Pieces[3], desk.Stage.Focus);
    }

    IReadOnlyList<DragOnPicExam> Pieces => desk.Page.Subtree().OfType<JigsawView>().Single().Pieces;

    void Drag(DragOnPicExam piece, int slot)
    {
        desk.Stage.PointerPressed(piece.StageCenter);
        desk.Stage.PointerMoved(SlotCenter(slot));
        desk.Stage.PointerReleased(SlotCenter(slot));
        desk.Stage.Advance(.3);
    }

    SKPoint SlotCenter(int slot)
    {
        var board = desk.Page.Find("board")!.StageBounds;
        return new SKPoint(board.Left + (slot % 4 + .5f) * board.Width / 4, board.Top + (slot / 4 + .5f) * board.Height / 3);
    }
}
