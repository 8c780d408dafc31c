namespace LanternStreet.Game.MiniGames.Puzzle.Sudoku;

/// <summary>The pencil that writes the digits. It is seen only while it writes.</summary>
sealed class PencilView : Node
{
    const float PencilWidth = 150;
    const float PencilHeight = 230;
    const float FadeSeconds = .15f;

    public PencilView()
    {
        Width = PencilWidth;
        Height = PencilHeight;
        Opacity = 0;
    }

    /// <summary>Follows the line of a digit until it is written.</summary>
    public void Follow(SudokuCellView cell, Motion writing)
    {
        StopMotions(nameof(Follow));
        Opacity = 1;
        Run(FollowTip()).Named(nameof(Follow));

        IEnumerable<Wait> FollowTip()
        {
            while (!writing.Ended)
            {
                // The tip is at the lower left corner of the picture.
                X = cell.X + cell.PencilTip.X;
                Y = cell.Y + cell.PencilTip.Y - Height;
                yield return Wait.Frame;
            }
            yield return FadeTo(0, FadeSeconds);
        }
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("sudoku/pencil", Bounds);
}
