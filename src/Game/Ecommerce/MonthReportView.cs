using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The current month's money, and whether the shop would pass the report at its end.</summary>
sealed class MonthReportView : Column
{
    /// <summary>Funds that last longer than this are no reason to warn.</summary>
    const int SeasonsOfConcern = 8;

    readonly GameStage game;

    public MonthReportView(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        var reports = game.DataManager.ShopReports;
        var month = reports.Month;
        Add(new Row(Gap.Wide)
        {
            Account(
                TextOf(BusinessCommonTxt.TotalIncome), month.Income, Theme.Good,
                (TextOf(BusinessCommonTxt.Investors), month.Financing), (TextOf(BusinessCommonTxt.Sales), month.Sales),
                (TextOf(BusinessCommonTxt.Other), month.OtherIncome)),
            Account(
                TextOf(BusinessCommonTxt.TotalCosts), month.Costs, Theme.Bad,
                (TextOf(BusinessCommonTxt.Staff), month.Salaries), (game.Text(Txt.Purchases), month.Purchases),
                (TextOf(BusinessCommonTxt.Adverts), month.Adverts), (TextOf(BusinessCommonTxt.Servers), month.Servers),
                (game.StudioText(GameCommonTxt.StartUps), month.StartUps), (game.Text(Txt.Office), month.Rent),
                (game.StudioText(GameCommonTxt.PostageAndOther), month.OtherCosts)),
        }.AlignChildren(Alignment.Stretch));
        var profit = new Ledger().WithTotal(TextOf(BusinessCommonTxt.Profit), Number(month.Profit), ColorOf(month.Profit));
        if (month.Financing > 0) profit.Add(game.Text(Txt.WithoutInvestors), Number(month.OwnProfit), ColorOf(month.OwnProfit));
        Add(profit);
        var result = new Ledger { { game.Text(SharedTxt.Funds), Number(game.PlayerData.businessCompanyBase.funds) } };
        if (reports.PostageDue > 0) result.Add(game.Text(Txt.PostageDue), Number(-reports.PostageDue));
        result.Add(game.Text(Txt.SalariesDue), Number(-month.Salaries));
        Add(result.WithTotal(game.Text(Txt.Result), Number(reports.FundsAfterSalaries), ColorOf(reports.FundsAfterSalaries)));
        if (DescribeLoss() is { } loss) Add(new Label(loss, TextStyle.Body.Strong, Theme.Bad).Centered());
    }

    /// <summary>Says how long the funds would last if each season lost as much. Returns null if that is long, or if it must close.</summary>
    string? DescribeLoss()
    {
        var reports = game.DataManager.ShopReports;
        if (!reports.SurvivesMonth || reports.SeasonsLeft is not { } seasons || seasons > SeasonsOfConcern) return null;
        return seasons == 0 ? game.Text(Txt.LastsNoSeason) : string.Format(game.Text(Txt.LastsSeasons), Number(seasons));
    }

    static SKColor ColorOf(long amount) => amount > 0 ? Theme.Good : Theme.Bad;

    Column Account(string name, long total, SKColor color, params (string Name, long Amount)[] lines)
    {
        var ledger = new Ledger();
        foreach (var (line, amount) in lines) ledger.Add(line, Number(amount));
        return new Column(Gap.Tight) { ledger.Grow(), new Ledger().WithTotal(name, Number(total), color) }.Grow();
    }

    string TextOf(int textId) => game.ShopText(textId);

    string Number(long value) => (value < 0 ? "−" : "") + WalletView.FormatMoney(game, Math.Abs(value));

    static class Txt
    {
        public const int Result = 770111;
        public const int Purchases = 774902;
        public const int Office = 774904;
        public const int PostageDue = 770115;
        public const int SalariesDue = 770116;
        public const int WithoutInvestors = 770117;
        public const int LastsNoSeason = 770018;
        public const int LastsSeasons = 770019;
    }

    static class GameCommonTxt
    {
        public const int StartUps = 43142;
        public const int PostageAndOther = 43144;
    }

    static class BusinessCommonTxt
    {
        public const int Staff = 10038;
        public const int Adverts = 10040;
        public const int Investors = 10043;
        public const int Servers = 10046;
        public const int Sales = 10092;
        public const int Other = 10093;
        public const int TotalIncome = 10094;
        public const int TotalCosts = 10096;
        public const int Profit = 10097;
    }
}
