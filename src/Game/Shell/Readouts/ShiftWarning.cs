namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says before an action how much of today's pay it costs because it takes time from the shift.</summary>
static class ShiftWarning
{
    /// <summary>Returns null if the action costs no pay.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="lostPay">See <see cref="WorkRules.PayLostIn"/>.</param>
    public static string? Of(GameStage game, PayLoss lostPay)
    {
        if (lostPay.IsNone) return null;
        var textId = game.DataManager.DaysOff.IsOffered ? Txt.OnDayOff : Txt.CutsIntoShift;
        return string.Format(game.Text(textId), lostPay.Quiet, lostPay.Won);
    }

    /// <summary>The same for a time away that can last for days. Nobody is dismissed for it.</summary>
    public static string? OfDays(GameStage game, PayLoss lostPay) => lostPay.IsNone
        ? null
        : string.Format(game.Text(Txt.MissesShifts), lostPay.Quiet, lostPay.Won, game.DataManager.getCompanyByJobType(game.PlayerData.job!.jobType));

    /// <summary>The loss in short: that of a quiet shift, and that of a won one.</summary>
    public static string AmountOf(GameStage game, PayLoss lostPay) =>
        string.Format(game.Text(game.DataManager.DaysOff.IsOffered ? Txt.AmountOnDayOff : Txt.Amount), lostPay.Quiet, lostPay.Won);

    /// <summary>The greatest loss in short, for an action that can also take less time.</summary>
    public static string MaxAmountOf(GameStage game, PayLoss lostPay) => string.Format(game.Text(Txt.MaxAmount), lostPay.Won);

    static class Txt
    {
        // {0} is the loss of a quiet shift, and {1} that of a won one.
        public const int CutsIntoShift = 714100;
        public const int MissesShifts = 710125;
        public const int OnDayOff = 714103;
        public const int Amount = 714104;
        public const int AmountOnDayOff = 714105;
        public const int MaxAmount = 714106;
    }
}
