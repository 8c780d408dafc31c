using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The report that the owner reads before leaving the office at the end of a month. A shop that does not pass it must close.</summary>
public sealed class MonthReportPanel : OfficeSheet
{
    readonly Action leave;
    readonly Action endGame;

    /// <param name="game">The stage.</param>
    /// <param name="leave">Leaves the office.</param>
    /// <param name="endGame">Ends the game, because the shop cannot go on.</param>
    public MonthReportPanel(GameStage game, Action leave, Action endGame)
        : base(game, "chart", Colors.Rgb(0x2f69b8), game.ShopText(BusinessCommonTxt.Title))
    {
        this.leave = leave;
        this.endGame = endGame;
        FitsContents = true;
    }

    protected override IEnumerable<Element?> Fill()
    {
        var reports = Life.ShopReports;
        var month = reports.Month;
        yield return new Row(Gap.Wide)
        {
            Account(
                BusinessCommonTxt.TotalIncome, month.Income, Theme.Good,
                (BusinessCommonTxt.Investors, month.Financing), (BusinessCommonTxt.Sales, month.Sales), (BusinessCommonTxt.Other, month.OtherIncome)),
            Account(
                BusinessCommonTxt.TotalCosts, month.Costs, Theme.Bad,
                (BusinessCommonTxt.Staff, month.Salaries), (BusinessCommonTxt.Purchases, month.Purchases),
                (BusinessCommonTxt.Adverts, month.Adverts), (BusinessCommonTxt.Other, month.OtherCosts)),
        }.AlignChildren(Alignment.Stretch);
        yield return new Ledger
        {
            { Game.Text(Txt.Funds), Number(Game.PlayerData.businessCompanyBase.funds) },
            { Game.ShopText(BusinessCommonTxt.Profit), Number(month.Profit), month.Profit < 0 ? Theme.Bad : Theme.Good },
        }.WithTotal(Game.Text(Txt.Result), Number(reports.MonthResult), reports.SurvivesMonth ? Theme.Good : Theme.Bad);
        yield return new Label(Game.Text(reports.SurvivesMonth ? Txt.GoesOn : Txt.MustClose), TextStyle.Body).Centered();
        yield return new Row(Gap.Block)
        {
            new Button(Game.Text(Txt.Stay)) { Kind = ButtonKind.Secondary, Pressed = Close },
            new Button(Game.Text(Txt.GoOut)) { Name = "month.leave", Kind = reports.SurvivesMonth ? ButtonKind.Main : ButtonKind.Danger, Pressed = Leave },
        }.AlignSelf(Alignment.Center);
    }

    Column Account(int nameId, long total, SKColor color, params (int NameId, long Amount)[] lines)
    {
        var ledger = new Ledger();
        foreach (var (lineId, amount) in lines) ledger.Add(Game.ShopText(lineId), Number(amount));
        return new Column(Gap.Tight) { ledger.Grow(), new Ledger().WithTotal(Game.ShopText(nameId), Number(total), color) }.Grow();
    }

    void Leave()
    {
        Close();
        if (Life.ShopReports.SurvivesMonth) leave();
        else endGame();
    }

    static string Number(long value) => (value < 0 ? "−" : "") + WalletView.FormatMoney(Math.Abs(value));

    static class Txt
    {
        public const int GoOut = 11214;
        public const int Funds = 765000;
        public const int Result = 770111;
        public const int GoesOn = 770112;
        public const int MustClose = 770113;
        public const int Stay = 770114;
    }

    static class BusinessCommonTxt
    {
        public const int Title = 10010;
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
