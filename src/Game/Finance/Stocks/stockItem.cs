using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Stocks;

/// <summary>A row of the stock list: the stock's name, price and last move, and the shares that the player holds.</summary>
sealed class stockItem : Card
{
    const float IconSize = 48;
    const float NumberWidth = 120;
    const float MoveWidth = 150;
    const float ArrowSize = 28;

    static readonly SKColor[] IconColors =
        [Theme.Info, Theme.Main, Theme.Good, Colors.Rgb(0x8f6fc0), Colors.Rgb(0xd9822b), Colors.Rgb(0xc04f86), Theme.Gem];

    public stockItem(GameStage game, int stockId)
    {
        var stocks = game.DataManager.Stocks;
        var listing = stocks.GetListedStockById(stockId);
        var shares = stocks.SharesHeld(stockId);
        Padding = (Gap.Block, Gap.Tiny);
        Add(new Row(Gap.Block)
        {
            CreateIcon(game, stockId, IconSize),
            new Label(stocks.GetStockNameById(stockId), TextStyle.Body.Strong).Grow(),
            listing != null && StockRules.IsAtRisk(listing) ? new Chip(game.Text(Txt.AtRisk), Theme.Bad, "warn") : null,
            Cell(new Label($"{listing?.PriceRealTime ?? 0:#,0}", TextStyle.Lead), NumberWidth),
            Cell(listing == null ? null : CreateMoveChip(game, listing), MoveWidth),
            Cell(new Label($"{shares:#,0}", TextStyle.Body.Strong, shares > 0 ? Theme.Text : Theme.Soft), NumberWidth),
            new Icon("right", ArrowSize, Theme.Soft),
        });
    }

    public static Row CreateHeader(GameStage game)
    {
        return new Row(Gap.Block)
        {
            Heading(Txt.Name).Grow(),
            Cell(Heading(Txt.Price), NumberWidth),
            Cell(Heading(Txt.LastMove), MoveWidth),
            Cell(Heading(Txt.Held), NumberWidth),
            new Column().FixedWidth(ArrowSize + Gap.Block),
        }.Padding((Gap.Block, 0));

        Label Heading(int textId) => new(game.Text(textId), TextStyle.Note, Theme.Soft);
    }

    public static IconTile CreateIcon(GameStage game, int stockId, float size) =>
        new(game.DataManager.Stocks.GetStockById(stockId)?.icon ?? "pad", size, IconColors[stockId % IconColors.Length]);

    /// <summary>The last move of the price in percent, or null if it has not moved yet.</summary>
    public static Chip? CreateMoveChip(GameStage game, ListedStock listing)
    {
        if (StockRules.HistoryOf(listing) is not [.., var before, var now] || before == now) return null;
        var percent = Math.Max(1, (int)Math.Round(Math.Abs(now - before) * 100.0 / before));
        var color = SharePriceColors.Of(game, rises: now > before);
        return now > before ? new Chip($"+{percent}%", color, "rise") : new Chip($"−{percent}%", color, "fall");
    }

    static Row Cell(Element? content, float width) => new Row { new Space(), content }.FixedWidth(width);

    public static class Txt
    {
        public const int Price = 11503;
        public const int Held = 11505;
        public const int Name = 11511;
        public const int LastMove = 752104;
        public const int AtRisk = 752105;
    }
}
