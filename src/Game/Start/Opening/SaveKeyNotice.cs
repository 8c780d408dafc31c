using LanternStreet.Core.Save;

namespace LanternStreet.Game.Start.Opening;

/// <summary>Tells the player that the key of the saves was damaged, missing or wrong, and what the game did about it.</summary>
public static class SaveKeyNotice
{
    /// <summary>Opens the notice if there is a problem that the player has not yet confirmed.</summary>
    public static void ShowIfNeeded(GameStage game)
    {
        if (game.DataManager.Slots is not { } slots || slots.FindKeyProblem() is not { } problem) return;
        var (titleId, textId) = problem.Fault switch
        {
            SaveKeyFault.Repaired => (Txt.RepairedTitle, Txt.KeyWasRepaired),
            SaveKeyFault.Missing => (Txt.LockedTitle, Txt.KeyWasMissing),
            SaveKeyFault.Mismatched => (Txt.LockedTitle, Txt.KeyDoesNotFit),
            _ => (Txt.LockedTitle, Txt.KeyWasDamaged),
        };
        var text = game.Text(textId).Replace("XXX", problem.BackupPath ?? problem.KeyPath);
        var button = new Button(game.Text(Txt.Understood)) { Pressed = slots.DismissKeyProblem };
        var color = problem.Fault == SaveKeyFault.Repaired ? Theme.Info : Theme.Bad;
        new ConfirmDialog("save", color, game.Text(titleId), text, button).Open(game);
    }

    public static class Txt
    {
        public const int RepairedTitle = 717520;
        public const int KeyWasRepaired = 717521;
        public const int LockedTitle = 717522;
        public const int KeyWasDamaged = 717523;
        public const int KeyWasMissing = 717524;
        public const int Understood = 717525;
        public const int KeyDoesNotFit = 717526;
    }
}
