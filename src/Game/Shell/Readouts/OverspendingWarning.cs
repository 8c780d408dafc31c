namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says before a purchase that with it the day would end with more outlay than income, which adds pressure.</summary>
static class OverspendingWarning
{
    /// <summary>Returns null if the price makes no difference to that.</summary>
    public static string? Of(GameStage game, long price) => WouldTipDay(game, price) ? TextOf(game) : null;

    /// <summary>Creates a label with the warning, or null.</summary>
    public static Label? LabelOf(GameStage game, long price) => WouldTipDay(game, price) ? CreateLabel(game) : null;

    /// <summary>Creates the warning for a day that ends so in any case.</summary>
    public static Label CreateLabel(GameStage game) => new Label(TextOf(game), TextStyle.Note.Strong, Theme.Bad).Centered();

    /// <summary>Creates the warning as a chip for a list of costs. Empty if the price makes no difference.</summary>
    public static IEnumerable<Chip> ChipsOf(GameStage game, long price) =>
        WouldTipDay(game, price) ? [new Chip(ShortTextOf(game), Theme.Bad, "pressure")] : [];

    /// <summary>The warning in a few words.</summary>
    public static string ShortTextOf(GameStage game) =>
        string.Format(game.Text(Txt.Overspent), SleepRules.PressureForOverspending);

    static bool WouldTipDay(GameStage game, long price) => game.DataManager.Sleep.WouldTipDay(price);

    static string TextOf(GameStage game) => string.Format(game.Text(SharedTxt.TipsDay), SleepRules.PressureForOverspending);

    static class Txt
    {
        public const int Overspent = 714120;
    }
}
