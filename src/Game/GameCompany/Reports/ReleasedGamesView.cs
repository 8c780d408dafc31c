using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Reports;

/// <summary>The games on sale and those whose sale has ended, newest first, with their scores and what they have brought.</summary>
sealed class ReleasedGamesView : Column
{
    const float BoxHeight = 116;
    const float ScoreWidth = 120;
    const float SalesWidth = 220;
    const int GoodScore = 7;
    const int PoorScore = 3;

    readonly GameStage game;

    public ReleasedGamesView(GameStage game)
    {
        this.game = game;
        var company = game.PlayerData.gameCompanyBase;
        var onSale = Enumerable.Reverse(company.onSaleProjects).Select(GameSalesRules.ResultOf).ToList();
        List<SoldProject> all = [.. onSale, .. Enumerable.Reverse(company.soldProjects)];
        Add(new ScrollList<SoldProject>(all, sold => EntryOf(sold, isOnSale: onSale.Contains(sold)))
        {
            EmptyText = game.Text(Txt.NoGamesYet),
        }.Grow());
    }

    Card EntryOf(SoldProject sold, bool isOnSale)
    {
        var life = game.DataManager;
        var project = game.GameData.AllGameProjects.Find(sold.projectId);
        var platform = sold.platformId == 0 ? "/" : life.GamePlans.GetPlatformNameById(sold.platformId);
        string[] kind = [life.IndustryNews.NameOfTech(project?.typeId ?? 0), life.IndustryNews.NameOfTech(project?.contentId ?? 0), platform];
        var look = new[] { sold.name_size, sold.name_2d3d, sold.name_style }.Where(id => id > 0).Select(game.StudioText);
        return new Card
        {
            new Row(Gap.Block)
            {
                new GameBoxPicture(GameCover.Of(game, sold), BoxHeight),
                new Column(Gap.Tiny)
                {
                    new Row(Gap.Tight)
                    {
                        new Label(sold.name, TextStyle.Lead),
                        isOnSale ? new Badge(game.Text(Txt.OnSale), Theme.Good) : null,
                    },
                    new Label(string.Join(" · ", kind), TextStyle.Note, Theme.Soft),
                    new Label(string.Join(" · ", look), TextStyle.Note, Theme.Soft),
                }.Grow(),
                new Column(Gap.Tiny)
                {
                    new Label(game.StudioText(GameCommonTxt.Score), TextStyle.Note, Theme.Soft).Centered(),
                    new Label($"{sold.score}", TextStyle.Title, ColorOf(sold.score)).Centered(),
                }.FixedWidth(ScoreWidth),
                new Column(Gap.Tiny)
                {
                    new Label(string.Format(game.Text(Txt.CopiesSold), WalletView.FormatMoney(game, sold.totalSales)), TextStyle.Note, Theme.Soft)
                        { TextAlign = Align.Right },
                    new Label(WalletView.FormatMoney(game, IncomeOf(sold)), TextStyle.Lead, Theme.Price)
                    {
                        TextAlign = Align.Right,
                    },
                }.FixedWidth(SalesWidth),
            },
        };
    }

    /// <summary>What a game has brought after all fees. Games sold by an older version have no record of it.</summary>
    static long IncomeOf(SoldProject sold) => sold.income > 0 ? sold.income : sold.totalSales * sold.price;

    static SKColor ColorOf(int score) => score switch
    {
        >= GoodScore => Theme.Good,
        <= PoorScore => Theme.Bad,
        _ => Theme.Text,
    };

    static class Txt
    {
        public const int NoGamesYet = 760569;
        public const int CopiesSold = 760570;
        public const int OnSale = 760594;
    }

    static class GameCommonTxt
    {
        public const int Score = 43145;
    }
}
