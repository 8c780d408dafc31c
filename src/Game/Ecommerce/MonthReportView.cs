using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The current month's money, and whether the shop would pass the report at its end.</summary>
sealed class MonthReportView : Column
{
    readonly GameStage game;

    public MonthReportView(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        var reports = game.DataManager.ShopReports;
        var month = reports.Month;
        Add(new Row(Gap.Wide)
        {
            Account(
                BusinessCommonTxt.TotalIncome, month.Income, Theme.Good,
                (BusinessCommonTxt.Investors, month.Financing), (BusinessCommonTxt.Sales, month.Sales), (BusinessCommonTxt.Other, month.OtherIncome)),
            Account(
                BusinessCommonTxt.TotalCosts, month.Costs, Theme.Bad,
                (BusinessCommonTxt.Staff, month.Salaries), (BusinessCommonTxt.Purchases, month.Purchases),
                (BusinessCommonTxt.Adverts, month.Adverts), (BusinessCommonTxt.Other, month.OtherCosts)),
        }.AlignChildren(Alignment.Stretch));
        Add(new Ledger
        {
            { game.Text(Txt.Funds), Number(game.PlayerData.businessCompanyBase.funds) },
            { game.ShopText(BusinessCommonTxt.Profit), Number(month.Profit), month.Profit < 0 ? Theme.Bad : Theme.Good },
        }.WithTotal(game.Text(Txt.Result), Number(reports.MonthResult), reports.SurvivesMonth ? Theme.Good : Theme.Bad));
    }

    Column Account(int nameId, long total, SKColor color, params (int NameId, long Amount)[] lines)
    {
        var ledger = new Ledger();
        foreach (var (lineId, amount) in lines) ledger.Add(game.ShopText(lineId), Number(amount));
        return new Column(Gap.Tight) { ledger.Grow(), new Ledger().WithTotal(game.ShopText(nameId), Number(total), color) }.Grow();
    }

    static string Number(long value) => (value < 0 ? "−" : "") + WalletView.FormatMoney(Math.Abs(value));

    static class Txt
    {
        public const int Funds = 765000;
        public const int Result = 770111;
    }

    static class BusinessCommonTxt
    {
        public const int Staff = 10038;
        public const int Adverts = 10040;
        public const int Purchases = 10041;
        public const int Investors = 10043;
        public const int Sales = 10092;
        public const int Other = 10093;
        public const int TotalIncome = 10094;
        public const int TotalCosts = 10096;
        public const int Profit = 10097;
    }
}
