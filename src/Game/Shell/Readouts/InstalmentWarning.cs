namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says on the last day of the week that the loan's instalment is still unpaid.</summary>
static class InstalmentWarning
{
    /// <summary>Returns null on other days, and if nothing is due.</summary>
    public static string? Today(GameStage game)
    {
        var bank = game.DataManager.Bank;
        return bank.MissesInstalmentIn(days: 1)
            ? string.Format(game.Text(BankRules.Txt.DueToday), bank.LoanDue, BankRules.CreditLossForMissing)
            : null;
    }
}
