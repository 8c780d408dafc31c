using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Stocks;

/// <summary>One stock: its chart, the player's shares, and a slider each for buying and for selling.</summary>
public sealed class StockInfoPanel : HeaderSheet
{
    const float PanelWidth = 1620;
    const float OrderWidth = 520;
    const float ChartHeight = 430;
    const double TipSeconds = 2.5;

    readonly GameStage game;
    readonly int stockId;

    StockRules Stocks => game.DataManager.Stocks;

    public StockInfoPanel(GameStage game, int stockId)
        : base(null, game.DataManager.Stocks.GetStockNameById(stockId), game.DataManager.Stocks.GetStockInfoById(stockId),
            ExchangePanel.Color)
    {
        this.game = game;
        this.stockId = stockId;
        FixedWidth = PanelWidth;
        ShowPurse(new Purse($"{game.PlayerData.money:#,0}"));
        Add(new Row(Gap.Wide)
        {
            Quote().Grow(),
            new Column(Gap.Block) { BuyOrder(), SellOrder() }.FixedWidth(OrderWidth),
        }.AlignChildren(Alignment.Start));
    }

    Column Quote()
    {
        var listing = Stocks.GetListedStockById(stockId);
        var shares = Stocks.GetMyStockById(stockId);
        return new Column(Gap.Block)
        {
            new Row(Gap.Wide)
            {
                stockItem.CreateIcon(game, stockId, 84),
                Figure(stockItem.Txt.Price, listing?.PriceRealTime ?? 0),
                listing == null ? null : stockItem.CreateMoveChip(game, listing),
                new Space(),
                shares == null ? null : Figure(Txt.BuyPrice, shares.PriceBuy),
                Figure(stockItem.Txt.Held, shares?.holdings ?? 0),
            },
            listing == null ? null : Chart(listing, shares),
            new Label(LimitsText(listing), TextStyle.Note, Theme.Soft),
        };
    }

    Column Figure(int captionId, int value) =>
        new() { new Label(game.Text(captionId), TextStyle.Note, Theme.Soft), new Label($"{value:#,0}", TextStyle.Title) };

    string LimitsText(ListedStock? listing) => listing switch
    {
        null => game.Text(Txt.NotListed),
        { id: var id } => string.Format(
            game.Text(id == StockId.OwnCompany ? Txt.LimitsOfOwnCompany : Txt.Limits), listing.PriceFloor, listing.PriceCap),
    };

    LineChart Chart(ListedStock listing, MyStock? shares)
    {
        var prices = StockRules.HistoryOf(listing);
        string[] names = [.. prices.Select((_, index) => MomentName(movesAgo: prices.Count - 1 - index))];
        List<ChartLevel> levels = [];
        if (listing.id != StockId.OwnCompany) levels.Add(new(listing.PriceFloor, game.Text(Txt.Floor), Theme.Soft));
        if (shares != null) levels.Add(new(shares.PriceBuy, game.Text(Txt.BuyPrice), Theme.Info));
        var color = SharePriceColors.Of(game, rises: prices[^1] >= prices[0]);
        return new LineChart(ChartHeight, names, [.. prices.Select(price => (float)price)], color)
        {
            MarksValues = true,
            Levels = levels,
        };
    }

    string MomentName(int movesAgo) => movesAgo switch
    {
        0 => game.Text(Txt.Now),
        1 => game.Text(Txt.OneMoveAgo),
        _ => string.Format(game.Text(Txt.MovesAgo), movesAgo),
    };

    Card BuyOrder()
    {
        var refusal = Stocks.RefusalOfBuying(stockId, blocks: 1) switch
        {
            null => "",
            _ when Stocks.GetListedStockById(stockId) == null => game.Text(Txt.NotListed),
            var reason when reason == StockRules.TooExpensive =>
                string.Format(game.Text(Txt.BlockCosts), $"{Stocks.PriceOf(stockId, 1):#,0}"),
            var reason => game.Text(reason),
        };
        return Order("stock.buy", Txt.Buy, Stocks.BlocksAffordable(stockId), refusal, Stocks.BuyLogic, Txt.Bought, WarningAt);

        string? WarningAt(long price) => OverspendingWarning.Of(game, price);
    }

    Card SellOrder() =>
        Order("stock.sell", Txt.Sell, Stocks.BlocksHeld(stockId), game.Text(Txt.NothingToSell), Stocks.SellLogic, Txt.Sold);

    /// <param name="refusal">Shown in place of the slider if no block can be traded.</param>
    /// <param name="trade">The rule, which gets the stock and the blocks.</param>
    /// <param name="warningAt">What else a price costs, or null.</param>
    Card Order(
        string name, int titleId, int maxBlocks, string refusal, Func<int, int, bool> trade, int resultId, Func<long, string?>? warningAt = null)
    {
        var card = new Card(game.Text(titleId));
        if (maxBlocks == 0)
        {
            card.Add(new Label(refusal, TextStyle.Body, Theme.Soft));
            return card;
        }

        var blocks = 1;
        var amount = new Label("", TextStyle.Lead);
        var warning = new Label("", TextStyle.Note.Strong, Theme.Bad);
        var button = new Button(game.Text(titleId)) { Name = name, Pressed = Trade };
        card.Add(amount);
        if (maxBlocks > 1) card.Add(CreateSlider());
        card.Add(button);

        // Below the button, which must not move away from the pointer.
        card.Add(warning);
        ShowAmount(blocks);
        return card;

        Slider CreateSlider() =>
            new(blocks, min: 1, maxBlocks, step: 1) { Name = $"{name}.blocks", Changed = value => ShowAmount((int)value) };

        void ShowAmount(int chosen)
        {
            blocks = chosen;
            amount.Text = string.Format(game.Text(Txt.Shares), SharesText(blocks), SharesText(maxBlocks));
            var price = Stocks.PriceOf(stockId, blocks);
            button.Price = $"{price:#,0}";
            warning.Text = warningAt?.Invoke(price) ?? "";
            warning.Visible = warning.Text != "";
        }

        void Trade()
        {
            var price = $"{Stocks.PriceOf(stockId, blocks):#,0}";
            if (!trade(stockId, blocks)) return;
            game.Sound.Play(Sfx.Cash);
            Close();
            var result = string.Format(game.Text(resultId), Stocks.GetStockNameById(stockId), SharesText(blocks), price);
            game.GlobalTip.showTips(result, TipSeconds);
        }
    }

    static string SharesText(int blocks) => $"{blocks * StockRules.SharesPerBlock:#,0}";

    static class Txt
    {
        public const int BuyPrice = 11504;
        public const int NothingToSell = 15221;
        public const int Buy = 752106;
        public const int Sell = 752107;
        public const int Shares = 752108;
        public const int Bought = 752109;
        public const int Sold = 752110;
        public const int BlockCosts = 752111;
        public const int Limits = 752112;
        public const int NotListed = 752113;
        public const int Floor = 752114;
        public const int Now = 752115;
        public const int OneMoveAgo = 752116;
        public const int MovesAgo = 752117;
        public const int LimitsOfOwnCompany = 754100;
    }
}
