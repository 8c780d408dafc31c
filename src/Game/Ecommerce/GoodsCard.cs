using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>A good that the shop has: its stock, its price, what a parcel earns, and whether it is on sale.</summary>
sealed class GoodsCard : Card
{
    internal const float NumberWidth = 100;

    const float SliderWidth = 300;
    const double WarningSeconds = 4;

    readonly GameStage game;
    readonly BusinessCompanyGoods line;
    readonly Label state = new("", TextStyle.Tiny);
    readonly Label price = new("", TextStyle.Note.Strong);
    readonly Slider slider;
    readonly CaptionedNumber margin = new(NumberWidth, TextStyle.Head);
    readonly Toggle toggle;

    public GoodsCard(GameStage game, BusinessCompanyGoods line)
    {
        this.game = game;
        this.line = line;
        Padding = (Gap.Inner, Gap.Tight);
        slider = new Slider(PriceStep, -ShopStockRules.MostBuyersOf(line), -1, step: 1)
        {
            Name = $"price.{line.Id}",
            Changed = SetPrice,
        };
        price.TooltipText = game.Text(Txt.PriceOfWaiting);
        toggle = new Toggle(ShopStockRules.IsOnSale(line)) { Name = $"sale.{line.Id}", Changed = SetOnSale };
        Add(new Row(Gap.Block)
        {
            SupplyPage.PictureOf(line.Id),
            new Column(Gap.Tiny)
            {
                new Label(Stock.NameOf(line.Id), TextStyle.Lead).ShrinkToFit(),
                state,
            }.Grow(),
            new Column(0) { price, slider, new PriceSteps(line) }.FixedWidth(SliderWidth),
            margin,
            toggle,
        });
        Refresh();
    }

    /// <summary>Called when the player has changed the price, or whether the good is on sale.</summary>
    public required Action Changed { get; init; }

    ShopStockRules Stock => game.DataManager.ShopStock;

    /// <summary>
    /// The place of the price on the slider: how often it fits into the market price, from the right. A price between two steps
    /// would earn less and bring no more orders.
    /// </summary>
    int PriceStep => -ShopStockRules.PriceFactorAt(line, ShopStockRules.PriceOnSale(line));

    public void Refresh()
    {
        var isWaiting = ShopStockRules.IsWaitingForSale(line);
        var sellingPrice = ShopStockRules.PriceOnSale(line);
        price.Text = string.Format(game.Text(Txt.PriceAndBuyers), sellingPrice, ShopStockRules.PriceFactorAt(line, sellingPrice));
        state.Text = isWaiting ? game.Text(Txt.IsNew) : DescribeStock();
        state.TooltipText = line.orders > 0 ? game.Text(Txt.PriceOfWaiting) : null;
        state.Color = isWaiting ? Theme.Main : Theme.Soft;
        ShowMargin(margin, game.Text(Txt.PerParcel), Stock.MarginOf(line));
        toggle.TooltipText = game.ShopText(ShopStockRules.IsOnSale(line) ? BusinessCommonTxt.OnSale : BusinessCommonTxt.NotOnSale);
    }

    /// <summary>Tells the stock and the waiting orders, and what these pay if they were placed at other prices.</summary>
    string DescribeStock()
    {
        var prices = ShopStockRules.WaitingOrdersOf(line).Select(batch => ShopStockRules.PriceOf(line, batch)).ToList();
        var (lowest, highest) = (prices.LastOrDefault(line.sPrice), prices.FirstOrDefault(line.sPrice));
        var text = game.Text(lowest == line.sPrice && highest == line.sPrice ? Txt.InStock : Txt.InStockAtOldPrices);
        var range = lowest == highest ? $"{lowest}" : $"{lowest}–{highest}";
        return string.Format(text, Number(line.amount), Number(line.orders), range);
    }

    /// <summary>Shows what a parcel earns, or loses.</summary>
    internal static void ShowMargin(CaptionedNumber view, string caption, int margin) =>
        view.Show(caption, margin > 0 ? $"+{margin}" : $"{margin}".Replace('-', '−'), margin > 0 ? Theme.Good : Theme.Bad);

    void SetPrice(float value)
    {
        var oldPrice = ShopStockRules.PriceOnSale(line);
        ShopStockRules.SetPrice(line, ShopStockRules.PriceFor(line, (int)-value));
        if (line.sPrice < oldPrice) game.GlobalTip.showTips(game.Text(Txt.LowPriceStays), WarningSeconds);
        Changed();
    }

    void SetOnSale(bool isOnSale)
    {
        game.DataManager.ShopShelves.Choose(line, isOnSale);
        if (line.isKeptOnSale)
            game.GlobalTip.showTips(string.Format(game.Text(Txt.HoldsUpOthers), Stock.NameOf(line.Id), Number(line.amount)), WarningSeconds);
        else if (isOnSale) WarnOfLoss();
        else if (line.orders > 0) game.GlobalTip.showTips(string.Format(game.Text(Txt.OrdersWait), Number(line.orders)), WarningSeconds);
        slider.Value = PriceStep;
        Changed();
    }

    /// <summary>Says if the price does not cover the costs.</summary>
    void WarnOfLoss()
    {
        var margin = Stock.MarginOf(line);
        if (margin >= 0) return;
        var warning = game.Text(line.sPrice < line.mPrice ? Txt.SoldAtLoss : Txt.CannotEarn);
        game.GlobalTip.showTips(string.Format(warning, -margin), WarningSeconds);
    }

    string Number(long value) => WalletView.FormatMoney(game, value);

    internal static class Txt
    {
        public const int PerParcel = 770032;
        public const int PriceOfWaiting = 770007;
        public const int LowPriceStays = 774304;
        public const int HoldsUpOthers = 770220;
        public const int IsNew = 770029;
        public const int InStock = 770031;
        public const int InStockAtOldPrices = 774204;
        public const int PriceAndBuyers = 770033;
        public const int SoldAtLoss = 770062;
        public const int CannotEarn = 770064;
        public const int OrdersWait = 770068;
    }

    static class BusinessCommonTxt
    {
        public const int OnSale = 10028;
        public const int NotOnSale = 10029;
    }
}
