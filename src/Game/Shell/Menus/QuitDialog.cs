namespace LanternStreet.Game.Shell.Menus;

/// <summary>Asks whether to quit the game.</summary>
public static class QuitDialog
{
    /// <param name="note">What becomes of the life, or an empty text.</param>
    public static ConfirmDialog Open(GameStage game, string note)
    {
        var stayButton = new Button(game.Text(SaveFailedDialog.Txt.Stay)) { Kind = ButtonKind.Secondary };
        var quitButton = new Button(game.Text(MenuTxt.Quit)) { Name = "quit.confirm", Pressed = game.Quit };
        var dialog = new ConfirmDialog("exit", Theme.Main, game.Text(Txt.QuitNow), note, stayButton, quitButton);
        dialog.Open(game);
        return dialog;
    }

    static class Txt
    {
        public const int QuitNow = 719500;
    }
}
