using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The report of the week that is over, compared with the week before. Closing it ends the week.</summary>
public sealed class WeekReportPanel : OfficeSheet
{
    const float NumberWidth = 210;
    const float InvestorSize = 80;

    readonly Action goHome;
    readonly Action meetInvestor;

    /// <param name="game">The stage.</param>
    /// <param name="close">Ends the week.</param>
    /// <param name="goHome">Leaves the office for home. Called after <paramref name="close"/>.</param>
    /// <param name="meetInvestor">Opens the talks with an investor who has seen enough orders. Called after <paramref name="close"/>.</param>
    public WeekReportPanel(GameStage game, Action close, Action goHome, Action meetInvestor)
        : base(game, "chart", Colors.Rgb(0x2f69b8), game.ShopText(BusinessCommonTxt.Title))
    {
        this.goHome = goHome;
        this.meetInvestor = meetInvestor;
        FitsContents = true;
        Closed += close;
    }

    protected override IEnumerable<Element?> Fill()
    {
        var report = Life.ShopReports.Week;
        yield return new Row(Gap.Tight)
        {
            Figure("truck", BusinessCommonTxt.Parcels, report.Parcels, isBad: false),
            Figure("list", BusinessCommonTxt.Waiting, report.WaitingOrders, isBad: false),
            Figure("chat", BusinessCommonTxt.Complaints, report.Complaints, isBad: report.Complaints > ShopComplaintRules.FewComplaints),
        };
        yield return new Column(Gap.Tiny)
        {
            new Label(Game.Text(Txt.SinceLastWeek), TextStyle.Tiny, Theme.Soft) { TextAlign = Align.Right },
            ChangeRow(Game.ShopText(BusinessCommonTxt.Income), report.Sales),
            ChangeRow(Game.Text(Txt.Postage), -report.Postage),
            AmountRow(Txt.Purchases, -report.Purchases),
            AmountRow(Txt.Other, report.OtherChange),
            AmountRow(Txt.TradeResult, report.TradeResult, isTotal: true),
            AmountRow(Txt.Salaries, -report.Salaries),
            AmountRow(Txt.Rent, -report.Rent),
            AmountRow(SharedTxt.Investments, -report.StartUps),
            AmountRow(Txt.Investors, report.Investors),
            AmountRow(Txt.Extras, report.Extras),
            ChangeRow(Game.Text(SharedTxt.Funds), report.Funds, isTotal: true),
            ChangeRow(Game.ShopText(BusinessCommonTxt.Stock), report.Stock),
            ChangeRow(Game.ShopText(BusinessCommonTxt.Fans), report.Fans),
        };

        // An investor who waits comes before what is still to be reached. The longest report has no room for both.
        var investor = Life.OnlineShop.Visit.SkipsInvestors ? null : Life.ShopFinancing.UrgentRound;
        yield return investor == null ? ProspectsView.Create(Game) : InvestorRow(investor);
        yield return new Row(Gap.Block)
        {
            investor == null ? new Button(Game.Text(Txt.Stay)) { Name = "week.close", Kind = ButtonKind.Secondary, Pressed = Close } : null,
            new Button(Game.Text(SharedTxt.GoHome))
            {
                Name = "week.home",
                IsCostly = true,
                Kind = investor == null ? ButtonKind.Main : ButtonKind.Secondary,
                Icon = "home",
                Pressed = () => CloseAnd(goHome),
            },
            new FareView(Game, PlaceId.Home),
            investor == null ? null : new Button(Game.Text(Txt.MeetInvestor)) { Name = "week.investor", Pressed = () => CloseAnd(meetInvestor) },
        }.AlignSelf(Alignment.Center);
    }

    void CloseAnd(Action next)
    {
        Close();
        next();
    }

    /// <summary>Presents the investor whose goal the last day has reached.</summary>
    Row InvestorRow(FinancingRound round) => new Row(Gap.Block)
    {
        FinancingView.PortraitOf(round, InvestorSize),
        new Column(Gap.Tiny)
        {
            new Label(string.Format(Game.Text(Txt.Investor), Life.GetContactNameById(round.InvestorId)), TextStyle.Head),
            new Label(string.Format(Game.Text(Txt.GoalReached), WalletView.FormatMoney(Game, Life.ShopFinancing.RequiredOrders)), TextStyle.Body.Strong, NewGoodsOffer.ProfitColor),
        }.Grow(),
    }.WithSurface(Surfaces.Warm, Gap.Block);

    Column Figure(string icon, int nameId, long value, bool isBad) => new Column(Gap.Tiny)
    {
        new Row(Gap.Tight)
        {
            new IconTile(icon, 52, isBad ? Theme.Bad : Theme.Info, round: true),
            new Label(WalletView.FormatMoney(Game, value), TextStyle.Figure, isBad ? Theme.Bad : Theme.Text).ShrinkToFit(),
        }.AlignSelf(Alignment.Center),
        new Label(Game.ShopText(nameId), TextStyle.Note, Theme.Soft).Centered(),
    }.WithSurface(Surfaces.Well, Gap.Block).Grow();

    /// <summary>A part of the funds' change that is not compared with the week before. Returns null if there was none.</summary>
    Row? AmountRow(int nameId, long change, bool isTotal = false)
    {
        if (change == 0 && !isTotal) return null;
        var style = isTotal ? TextStyle.Head : TextStyle.Body;
        return new Row(Gap.Block)
        {
            new Label(Game.Text(nameId), style).Grow(),
            new Label(Signed(change), style.Strong, !isTotal ? Theme.Text : change >= 0 ? Theme.Good : Theme.Bad)
            {
                TextAlign = Align.Right,
            }.FixedWidth(NumberWidth),
            new Column().FixedWidth(NumberWidth),
        };
    }

    Row ChangeRow(string name, WeekFigure figure, bool isTotal = false)
    {
        var style = isTotal ? TextStyle.Head : TextStyle.Body;
        var value = figure.Value < 0 ? Signed(figure.Value) : WalletView.FormatMoney(Game, figure.Value);
        return new Row(Gap.Block)
        {
            new Label(name, style).Grow(),
            new Label(value, style.Strong) { TextAlign = Align.Right }.FixedWidth(NumberWidth),
            new Label(Signed(figure.Change), TextStyle.Body.Strong, figure.Change >= 0 ? Theme.Good : Theme.Bad)
            {
                TextAlign = Align.Right,
            }.FixedWidth(NumberWidth),
        };
    }

    string Signed(long change) => $"{(change < 0 ? "−" : change > 0 ? "+" : "")}{WalletView.FormatMoney(Game, Math.Abs(change))}";

    static class Txt
    {
        public const int Postage = 770100;
        public const int SinceLastWeek = 770101;
        public const int Other = 770102;
        public const int Purchases = 774902;
        public const int Salaries = 774903;
        public const int Rent = 774904;
        public const int TradeResult = 774905;
        public const int Investors = 774906;
        public const int Extras = 774907;
        public const int Stay = 774210;
        public const int Investor = 774571;
        public const int MeetInvestor = 774573;
        public const int GoalReached = 770231;
    }

    static class BusinessCommonTxt
    {
        public const int Stock = 10023;
        public const int Waiting = 10032;
        public const int Complaints = 10035;
        public const int Title = 10054;
        public const int Parcels = 10056;
        public const int Income = 10059;
        public const int Fans = 10089;
    }
}
