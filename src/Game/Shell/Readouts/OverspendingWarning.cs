namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says before a purchase that with it the day would end with more outlay than income, which adds pressure.</summary>
static class OverspendingWarning
{
    /// <summary>Returns null if the price makes no difference to that.</summary>
    public static string? Of(GameStage game, long price) => game.DataManager.Sleep.WouldTipDay(price)
        ? string.Format(game.Text(SharedTxt.TipsDay), SleepRules.PressureForOverspending)
        : null;

    /// <summary>Creates a label with the warning, or null.</summary>
    public static Label? LabelOf(GameStage game, long price) =>
        Of(game, price) is { } warning ? new Label(warning, TextStyle.Note.Strong, Theme.Bad).Centered() : null;
}
