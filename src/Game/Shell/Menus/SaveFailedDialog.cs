namespace LanternStreet.Game.Shell.Menus;

/// <summary>Asks whether to leave the game although the life could not be saved.</summary>
public static class SaveFailedDialog
{
    public static ConfirmDialog Open(GameStage game, Action leave)
    {
        var stayButton = new Button(game.Text(Txt.Stay)) { Kind = ButtonKind.Secondary };
        var leaveButton = new Button(game.Text(Txt.Leave)) { Kind = ButtonKind.Danger, Pressed = leave };
        var warning = game.Text(Txt.UnsavedProgressIsLost);
        var dialog = new ConfirmDialog("warn", Theme.Bad, game.Text(Txt.SavingFailed), warning, stayButton, leaveButton);
        dialog.Open(game);
        return dialog;
    }

    public static class Txt
    {
        public const int SavingFailed = 67402;
        public const int UnsavedProgressIsLost = 67403;
        public const int Stay = 67404;
        public const int Leave = 67405;
    }
}
