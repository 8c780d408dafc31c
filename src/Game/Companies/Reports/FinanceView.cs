using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Companies.Reports;

/// <summary>The year's profit, and a table of all income and costs by season.</summary>
sealed class FinanceView : Column
{
    const float AmountWidth = 160;
    const float RowHeight = 35;
    const float TotalHeight = 46;
    const float HeadlineHeight = 118;
    const float FundsWidth = 500;

    readonly GameStage game;
    readonly IReadOnlyList<CompanyMonth> months;

    public FinanceView(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        months = game.DataManager.CompanyBooks.ThisYear;
        Add(Headline());
        Add(new Column { SeasonRow() }
            .WithChildren(Section(GameCommonTxt.Income, month => month.Income, month => month.TotalIncome, Theme.Good))
            .WithChildren(Section(GameCommonTxt.Costs, month => month.Costs, month => month.TotalCosts, Theme.Bad))
            .WithChildren(ProfitRow()));
        Add(new Label(game.Text(game.DataManager.OnlineShop.IsOpen ? Txt.SalariesComeLater : Txt.OtherCosts), TextStyle.Note, Theme.Soft));
    }

    /// <summary>The profit so far, that of the whole last year, and what else is in the funds.</summary>
    Row Headline()
    {
        var profit = months.Sum(month => month.Profit);
        var lastYear = game.DataManager.CompanyBooks.LastYear;
        var lastProfit = lastYear.Sum(month => month.Profit);
        return new Row(Gap.Block)
        {
            new Column(Gap.Tiny)
            {
                new Row(Gap.Block)
                {
                    new Label(game.StudioText(GameCommonTxt.YearsProfit), TextStyle.Body, Theme.Soft),
                    lastYear.Count == 0
                        ? null
                        : new Label(string.Format(game.Text(Txt.LastYear), Signed(lastProfit)), TextStyle.Note.Strong, lastProfit < 0 ? Theme.Bad : Theme.Good),
                },
                new Label(Signed(profit), TextStyle.Figure, profit < 0 ? Theme.Bad : Theme.Good),
            }.Grow(),
            WayToFunds().FixedWidth(FundsWidth),
        }.WithSurface(Surfaces.Warm, (Gap.Edge, 0)).FixedHeight(HeadlineHeight);
    }

    /// <summary>The amounts that lead from the profit to the funds.</summary>
    Column WayToFunds()
    {
        var books = game.DataManager.CompanyBooks;
        var isShop = game.DataManager.OnlineShop.IsOpen;
        return new Column(Gap.Tiny)
        {
            FundsRow(game.Text(isShop ? Txt.CapitalAndInvestors : Txt.Capital), Signed(books.FundsFromElsewhere), TextStyle.Note),
            isShop ? FundsRow(game.Text(Txt.UnpaidSalaries), Signed(books.UnpaidSalaries), TextStyle.Note) : null,
            FundsRow(game.Text(SharedTxt.Funds), WalletView.FormatMoney(game, game.DataManager.CompanyAccount.Funds), TextStyle.Note.Strong),
        };

        static Row FundsRow(string name, string amount, TextStyle style) => new(Gap.Block)
        {
            new Label(name, style).ShrinkToFit().Grow(),
            new Label(amount, style.Strong) { CanShrink = false },
        };
    }

    Row SeasonRow()
    {
        var row = new Row { new Space() }.Padding((Gap.Tight, 0)).FixedHeight(RowHeight);
        foreach (var month in months) row.Add(HeadLabel(game.Text(Txt.Seasons[month.Month - 1]), month.Month == game.PlayerData.month));
        row.Add(HeadLabel(game.StudioText(GameCommonTxt.Total), isNow: false));
        return row;

        static Label HeadLabel(string text, bool isNow) =>
            new Label(text, TextStyle.Note.Strong, isNow ? Theme.Main : Theme.Soft) { TextAlign = Align.Right }.FixedWidth(AmountWidth);
    }

    IEnumerable<Row> Section(
        int nameId, Func<CompanyMonth, IReadOnlyList<(CompanyBookEntry Entry, long Amount)>> getLines, Func<CompanyMonth, long> getTotal,
        SKColor color)
    {
        yield return AmountRow(game.StudioText(nameId), months.Select(getTotal), TextStyle.Body.Strong, color, TotalHeight, DrawTotal);
        if (months.Count == 0) yield break;
        var entries = getLines(months[0]);
        for (var i = 0; i < entries.Count; i++)
        {
            var index = i;
            yield return AmountRow(
                NameOf(entries[i].Entry), months.Select(month => getLines(month)[index].Amount), TextStyle.Note, Theme.Text, RowHeight, null);
        }
    }

    IEnumerable<Row> ProfitRow()
    {
        var profits = months.Select(month => month.Profit);
        yield return AmountRow(game.Text(Txt.Profit), profits, TextStyle.Body.Strong, Theme.Text, TotalHeight, DrawTotal);
        if (game.DataManager.OnlineShop.IsOpen) yield break;
        var share = game.DataManager.AnnualMeeting.NextShare;
        var color = share < 0 ? Theme.Bad : Theme.Good;
        yield return new Row
        {
            new Label(AnnualMeetingNotice.NextShareCaption(game), TextStyle.Note.Strong, color).Grow(),
            new Label(Signed(share), TextStyle.Note.Strong, color) { CanShrink = false },
        }.Padding((Gap.Tight, 0)).FixedHeight(RowHeight);
    }

    Row AmountRow(string name, IEnumerable<long> amounts, TextStyle style, SKColor color, float height, Surface? surface)
    {
        var values = amounts.ToList();
        var row = new Row { new Label(name, style, color).Grow() }.FixedHeight(height);
        row.Padding = (Gap.Tight, 0);
        row.Surface = surface;
        foreach (var amount in values.Append(values.Sum()))
        {
            var text = amount == 0 ? "–" : amount < 0 ? Signed(amount) : WalletView.FormatMoney(game, amount);
            var textColor = amount == 0 ? Theme.Soft : amount < 0 ? Theme.Bad : color;
            row.Add(new Label(text, style, textColor) { TextAlign = Align.Right }.FixedWidth(AmountWidth));
        }
        return row;
    }

    static void DrawTotal(SKCanvas canvas, Element row) => canvas.Box(0, 2, row.Width, row.Height - 4, Theme.Well, Corner.Chip);

    string Signed(long amount) => $"{(amount < 0 ? "−" : "+")}{WalletView.FormatMoney(game, Math.Abs(amount))}";

    string NameOf(CompanyBookEntry entry) => entry switch
    {
        CompanyBookEntry.Goods => game.Text(Txt.Goods),
        CompanyBookEntry.Purchases => game.Text(Txt.Purchases),
        CompanyBookEntry.Servers => game.DataManager.GetBusinessContentById(BusinessCommonTxt.Servers),
        CompanyBookEntry.Investors => game.Text(Txt.Investors),
        CompanyBookEntry.Games => game.StudioText(GameCommonTxt.Games),
        CompanyBookEntry.Investments => game.StudioText(GameCommonTxt.Investments),
        CompanyBookEntry.Adverts => game.StudioText(GameCommonTxt.Adverts),
        CompanyBookEntry.Awards => game.StudioText(GameCommonTxt.Awards),
        CompanyBookEntry.Other => game.StudioText(GameCommonTxt.Other),
        CompanyBookEntry.Staff => game.StudioText(GameCommonTxt.Staff),
        CompanyBookEntry.Development => game.StudioText(GameCommonTxt.Development),
        CompanyBookEntry.Campaigns => game.StudioText(GameCommonTxt.Campaigns),
        CompanyBookEntry.StartUps => game.StudioText(GameCommonTxt.StartUps),
        CompanyBookEntry.Rent => game.StudioText(GameCommonTxt.Rent),
        CompanyBookEntry.Office => game.Text(Txt.Office),
        _ => game.StudioText(GameCommonTxt.PostageAndOther),
    };

    static class Txt
    {
        public const int Goods = 760551;
        public const int Purchases = 760552;
        public const int Profit = 760553;
        public const int LastYear = 760554;
        public const int CapitalAndInvestors = 760585;
        public const int Capital = 760586;
        public const int UnpaidSalaries = 760587;
        public const int OtherCosts = 760576;
        public const int SalariesComeLater = 764846;
        public const int Office = 774904;
        public const int Investors = 774906;
        public static readonly TextRange Seasons = new(11151, 4);
    }

    static class BusinessCommonTxt
    {
        public const int Servers = 10046;
    }

    static class GameCommonTxt
    {
        public const int Income = 43126;
        public const int Costs = 43127;
        public const int YearsProfit = 43128;
        public const int Total = 43130;

        public const int Games = 43131;
        public const int Investments = 43132;
        public const int Adverts = 43133;
        public const int Awards = 43134;
        public const int Other = 43135;
        public const int Staff = 43138;
        public const int Development = 43139;
        public const int Campaigns = 43141;
        public const int StartUps = 43142;
        public const int Rent = 43143;
        public const int PostageAndOther = 43144;
    }
}
