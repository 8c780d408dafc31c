namespace LanternStreet.Game.App;

/// <summary>Saves the life when the program ends, and asks before closing the window if that fails.</summary>
public sealed class ExitHandler(GameStage game)
{
    ConfirmDialog? question;

    /// <summary>Handles the window's close button. While the question is open, a second request quits.</summary>
    public void RequestClose()
    {
        if (Save() || question is { OnStage: true })
        {
            game.Quit();
            return;
        }
        var stayButton = new Button(game.Text(Txt.KeepPlaying)) { Kind = ButtonKind.Secondary };
        var quitButton = new Button(game.Text(Txt.QuitAnyway)) { Pressed = game.Quit };
        var warning = game.Text(Txt.ProgressWillBeLost);
        question = new ConfirmDialog("save", Theme.Bad, game.Text(Txt.NotSaved), warning, stayButton, quitButton);
        question.Open(game);
    }

    /// <summary>Saves after the last frame. Logs a failure and returns false.</summary>
    public bool SaveAtEnd()
    {
        if (Save()) return true;
        ErrorOutput.WriteLine(game.Text(SharedTxt.SaveFailed));
        return false;
    }

    // The gallery has no save slots, and so nothing to lose.
    bool Save() => game.DataManager.Slots == null || game.SaveProgress();

    public static class Txt
    {
        public const int NotSaved = 717510;
        public const int ProgressWillBeLost = 717511;
        public const int KeepPlaying = 717512;
        public const int QuitAnyway = 717513;
    }
}
