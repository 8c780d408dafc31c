namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says before a purchase that with it the day would end with more outlay than income, which adds pressure.</summary>
static class OverspendingWarning
{
    /// <summary>Returns null if the price makes no difference to that.</summary>
    public static string? Of(GameStage game, long price) => WouldTipDay(game, price) ? TextAfter(game, price) : null;

    /// <summary>Creates a label with the warning, or null.</summary>
    public static Label? LabelOf(GameStage game, long price) => Of(game, price) is { } text ? CreateLabel(text) : null;

    /// <summary>Creates the warning for a day that ends so in any case.</summary>
    public static Label CreateLabel(GameStage game) => CreateLabel(Format(game, SharedTxt.TipsDay));

    /// <summary>Creates the warning as a chip for a list of costs. Empty if the price makes no difference.</summary>
    public static IEnumerable<Chip> ChipsOf(GameStage game, long price) =>
        WouldTipDay(game, price) ? [new Chip(ShortTextAfter(game, price), Theme.Bad, "pressure")] : [];

    /// <summary>What a day means that ends so after a payment, unless a won game at work still covers it.</summary>
    public static string TextAfter(GameStage game, long price) =>
        Format(game, game.DataManager.Sleep.IsCoveredByWin(price) ? Txt.NeedsWin : SharedTxt.TipsDay);

    static string ShortTextAfter(GameStage game, long price) =>
        Format(game, game.DataManager.Sleep.IsCoveredByWin(price) ? Txt.NeedsWinShort : Txt.Overspent);

    static Label CreateLabel(string text) => new Label(text, TextStyle.Note.Strong, Theme.Bad).Centered();

    static bool WouldTipDay(GameStage game, long price) => game.DataManager.Sleep.WouldTipDay(price);

    static string Format(GameStage game, int textId) => string.Format(game.Text(textId), SleepRules.PressureForOverspending);

    static class Txt
    {
        public const int Overspent = 714120;
        public const int NeedsWin = 714121;
        public const int NeedsWinShort = 714122;
    }
}
