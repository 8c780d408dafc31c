namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Opens and closes a <see cref="PipeOutGame"/> as a popup.</summary>
public sealed class PipeOutPanel(GameStage game)
{
    PipeOutGame? puzzle;

    /// <summary>Opens the puzzle, and closes any that this panel opened before.</summary>
    /// <param name="CerAction">Becomes the puzzle's <see cref="PipeOutGame.ExitAction"/>.</param>
    /// <param name="task">What the puzzle stands for in a shift.</param>
    public PipeOutGame LoadGame(PipeOutType type, Action? CerAction = null, ShiftTask? task = null)
    {
        Hide();
        puzzle = new PipeOutGame(game, task) { ExitAction = CerAction };
        puzzle.InitGame(type);
        puzzle.Open();
        return puzzle;
    }

    /// <summary>Closes the puzzle without calling its callbacks.</summary>
    public void Hide()
    {
        puzzle?.Remove();
        puzzle = null;
    }
}
