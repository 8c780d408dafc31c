namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Opens the pipe puzzle above whatever screen there is, and closes it again.</summary>
public sealed class PipeOutPanel(GameStage game)
{
    PipeOutGame? shown;

    /// <summary>Begins a game. At its end a certificate's lesson calls back; the others just close.</summary>
    public PipeOutGame LoadGame(PipeOutType type, Action? CerAction = null)
    {
        Hide();
        shown = game.Popups.Open(new PipeOutGame(game) { ExitAction = CerAction });
        shown.InitGame(type);
        return shown;
    }

    public void Hide()
    {
        shown?.Remove();
        shown = null;
    }
}
