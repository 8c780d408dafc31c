using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Ceremonies;

/// <summary>The screen on the office wall with the price of the company's own share. Hidden until the company is listed.</summary>
sealed class ShareChartView : Node
{
    const float FrameWidth = 8;
    const float Margin = 18;
    const float CaptionHeight = 30;
    const float TextHeight = 84;
    const float FrameCorner = 4;
    const float CordInset = 40;

    static readonly SKColor ScreenColor = Colors.Rgb(0x1c2248);

    readonly GameStage game;
    IReadOnlyList<int> prices = [];

    public ShareChartView(GameStage game, SKRect wall)
    {
        this.game = game;
        Width = wall.Width;
        Height = wall.Height;
        IsScenery = true;
    }

    protected override void Update(float seconds)
    {
        var stock = game.DataManager.Stocks.GetListedStockById(StockId.OwnCompany);
        var current = stock == null ? [] : StockRules.HistoryOf(stock);
        if (current.SequenceEqual(prices)) return;
        prices = [.. current];
        TooltipText = prices.Count > 0 ? game.Text(Txt.WhereToTrade) : null;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (prices.Count == 0) return;
        // It hangs from the ceiling, so that it is no button like the plates around it.
        foreach (var cord in (float[])[CordInset, Width - CordInset]) canvas.Line(cord, -Y, cord, 0, Theme.DarkHighlight, 3);
        canvas.Box(0, 0, Width, Height, Theme.DarkHighlight, FrameCorner);
        canvas.Box(FrameWidth, FrameWidth, Width - 2 * FrameWidth, Height - 2 * FrameWidth, ScreenColor, 0);
        var rises = prices is not [.., var before, var last] || last >= before;
        var color = SharePriceColors.OnDark(game, rises);
        var caption = Paragraph.Layout(game.Text(Txt.SharePrice), TextStyle.Note.Strong, Stage.Language);
        caption.Draw(canvas, Margin, Margin - 6, SKColors.White);
        var price = Paragraph.Layout(WalletView.FormatMoney(game, prices[^1]), TextStyle.Head, Stage.Language);
        price.Draw(canvas, Width - Margin, CaptionHeight + 8, color, Align.Right);
        canvas.Icon(rises ? "rise" : "fall", Margin + 20, CaptionHeight + 8 + price.Height / 2, 36, color);
        DrawPrices(canvas, color);
    }

    void DrawPrices(SKCanvas canvas, SKColor color)
    {
        var plot = new SKRect(Margin, TextHeight + Margin, Width - Margin, Height - Margin);
        var (min, max) = (prices.Min(), prices.Max());
        SKPoint PointAt(int index) => new(
            prices.Count == 1 ? plot.MidX : plot.Left + plot.Width * index / (prices.Count - 1),
            min == max ? plot.MidY : plot.Bottom - plot.Height * (prices[index] - min) / (max - min));

        for (var i = 1; i < prices.Count; i++)
        {
            var (from, to) = (PointAt(i - 1), PointAt(i));
            canvas.Line(from.X, from.Y, to.X, to.Y, color, 5);
        }
        var last = PointAt(prices.Count - 1);
        canvas.Dot(last.X, last.Y, 8, SKColors.White);
    }

    static class Txt
    {
        public const int SharePrice = 766259;
        public const int WhereToTrade = 769114;
    }
}
