namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Warns before the game company spends what it needs for the payments that are due by the next season.</summary>
static class DuesCheck
{
    /// <summary>Says what would be left and what is due, or returns null if that is enough.</summary>
    public static string? WarningOf(GameStage game, long cost, bool movesOffice = false)
    {
        var life = game.DataManager;
        var isPossible = life.Studio.IsOpen && cost > 0 && life.CompanyAccount.MissingFor(cost) == 0;
        if (!isPossible || life.StudioCalendar.WouldSurvive(cost, movesOffice)) return null;
        var company = life.PlayerData.gameCompanyBase;
        var due = life.StudioCalendar.ComingPaymentsAfter(cost, movesOffice);
        var warning = string.Format(game.Text(Txt.TooLittleLeft), cost, company.funds - cost, due);
        return company.onSaleProjects.Count == 0 ? warning : $"{warning}\n{game.Text(Txt.SalesComeOnTop)}";
    }

    /// <summary>The warning for a question before a purchase, or null.</summary>
    public static Label? LabelOf(GameStage game, long cost) =>
        WarningOf(game, cost) is { } warning ? new Label(warning, TextStyle.Body.Strong, Theme.Bad).Centered() : null;

    static class Txt
    {
        /// <summary>{0} is the price, {1} what would be left, {2} what is due.</summary>
        public const int TooLittleLeft = 765008;

        public const int SalesComeOnTop = 765009;
    }
}
