using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>One figure of a plan with its icon, which is the same wherever the figure is shown.</summary>
sealed class PlanFigure : Row
{
    const float IconSize = 24;

    PlanFigure(string icon, string text) : base(Gap.Tight)
    {
        Add(new Icon(icon, IconSize, Theme.Soft));
        Add(new Label(text, TextStyle.Note.Strong).ShrinkToFit().Grow());
    }

    public const string CostIcon = CompanyStyle.FundsIcon;
    public const string DaysIcon = "date";
    public const string PriceIcon = "ticket";

    /// <summary>The cost, the days and the price of a plan.</summary>
    public static IEnumerable<PlanFigure> Of(GameStage game, GamePlanForecast forecast) =>
    [
        new(CostIcon, WalletView.FormatMoney(game, forecast.DevelopmentCost)),
        new(DaysIcon, DaysText(game, forecast)),
        new(PriceIcon, PriceText(forecast)),
    ];

    public static string DaysText(GameStage game, GamePlanForecast forecast) => string.Format(game.Text(Txt.Days), forecast.Days);

    public static string PriceText(GamePlanForecast forecast) => $"{forecast.LowestPrice}–{forecast.HighestPrice}";

    static class Txt
    {
        public const int Days = 765116;
    }
}
