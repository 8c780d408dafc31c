using LanternStreet.Core.MiniGames.Numbers;

namespace LanternStreet.Game.MiniGames.Puzzle.Numbers;

/// <summary>Demonstrates the number puzzle: an animated hand puts chips on the last free cells in a loop.</summary>
sealed class NumExampleView : Node
{
    const float BoardScale = .55f;
    const float HandMoveSeconds = .7f;
    const float PauseAfterDrop = .4f;
    const float PauseAtEnd = 1.4f;

    /// <summary>A solved board but for a few cells, column by column.</summary>
    static readonly Item Puzzle = new()
    {
        itemAllOption = "5,6,1,8,4,7,9,2,3,3,7,9,5,2,1,6,8,4,4,2,8,9,0,3,1,7,5,6,1,3,7,8,9,5,4,2,7,0,4,6,5,2,3,1,8,"
            + "8,5,2,1,3,4,7,9,6,9,3,5,4,7,8,0,6,1,1,4,6,2,9,5,8,3,7,2,8,7,3,1,6,4,5,9",
    };

    static readonly (int Cell, int Digit)[] Moves = [(38, 6), (60, 2), (13, 9)];

    readonly DemoHandPicture hand = new();

    public NumExampleView()
    {
        Width = NumBoardView.BoardSize * BoardScale;
        Height = Width;
        IsScenery = true;
    }

    protected override void OnEnterStage() => Run(Play());

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            var board = new NumSingle(Puzzle);
            var view = new NumBoardView(board) { Pivot = default, Scale = BoardScale };
            foreach (var node in view.Subtree()) node.Touchable = false;
            Clear();
            Add(view);
            foreach (var (cell, digit) in Moves)
            {
                var chip = AddChild(new DragNum(digit, NumCell.Size * BoardScale) { Touchable = false });
                chip.X = Width - chip.Width;
                chip.Y = Height - chip.Height;
                Add(hand);
                var target = FromStage(view.Find($"numbers.cell{cell}")!.StageCenter);
                chip.MoveTo(target.X - chip.Width / 2, target.Y - chip.Height / 2, HandMoveSeconds, Ease.InOutQuad);
                hand.X = Width - chip.Width / 2;
                hand.Y = Height - chip.Height / 2;
                yield return hand.PointTo(target, HandMoveSeconds);
                chip.Remove();
                board.Put(cell, digit);
                view.ShowDigits();
                yield return PauseAfterDrop;
            }
            yield return PauseAtEnd;
        }
    }
}
