using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The page where the player puts together an order of goods and pays for it.</summary>
sealed class SupplyPage : Column
{
    const float PictureSize = 70;
    const float AmountWidth = 350;

    /// <summary>All rows are equally high, also those with a long name or without a badge, so that the list stays where it is.</summary>
    const float RowHeight = 128;

    const double WarningSeconds = 4;

    /// <summary>The page with the goods of all types that the shop can buy: new ones, and then the dearest first.</summary>
    const int AllTypes = 0;

    static readonly int[] Types = [1, 2, 3, 4];
    static readonly int[] Pages = [AllTypes, .. Types];

    readonly GameStage game;
    readonly SupplyOrder order;
    readonly ScrollList<BusinessSupply> list;
    readonly Label hint = new("", TextStyle.Note, Theme.Soft);
    readonly Row totals = new(Gap.Block);

    /// <summary>Stays the same while the order changes: a new button would not take a quick click.</summary>
    readonly Button buyButton;
    int type = AllTypes;

    public SupplyPage(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        order = new SupplyOrder(game.DataManager);
        list = new ScrollList<BusinessSupply>([], SupplyRow, Gap.Tight);
        Add(new Tabs([game.Text(Txt.AllTypes), .. Types.Select(game.NameOfGoodsType)])
        {
            Name = "goods.type",
            Changed = index => ShowType(Pages[index]),
        });
        Add(hint);
        Add(list);
        buyButton = new Button(game.ShopText(BusinessCommonTxt.Buy)) { Name = "goods.buy", Pressed = () => SalaryCheck.Buy(game, order, Buy) };
        Add(new Row(Gap.Block) { totals.Grow(), buyButton });
    }

    /// <summary>Called when the goods have been bought.</summary>
    public required Action Bought { get; init; }

    ShopStockRules Stock => game.DataManager.ShopStock;

    /// <summary>Shows the goods of the chosen type again. The list stays where it is scrolled.</summary>
    public void Refresh()
    {
        list.Items =
        [
            .. game.GameData.AllBusinessSupplys
                .Where(supply => type == AllTypes ? Stock.IsOffered(supply) : supply.type == type)
                .OrderBy(supply => Stock.IsOffered(supply) ? 0 : supply.dailyOrders)
                .ThenByDescending(game.DataManager.ShopNewGoods.IsNew)
                .ThenByDescending(supply => supply.price),
        ];
        hint.Text = string.Format(game.Text(Txt.Lots), ShopStockRules.LotSize, ShopStockRules.UnitsForLowestPrice, ShopStockRules.MaxUnits);
        ShowTotals();
    }

    internal static Picture PictureOf(int supplyId) =>
        new($"supply/{supplyId}", PictureSize, PictureSize) { CropsToFill = false, Radius = 0 };

    void ShowType(int goodsType)
    {
        type = goodsType;
        Refresh();
        list.ScrollTo(0, atOnce: true);
    }

    /// <summary>A good that can be bought. The more units, the cheaper each.</summary>
    Card SupplyRow(BusinessSupply supply)
    {
        if (!Stock.IsOffered(supply)) return LockedRow(supply);
        var unitPrice = new CaptionedNumber(GoodsCard.NumberWidth);
        var margin = new CaptionedNumber(GoodsCard.NumberWidth);
        var amount = new AmountField(order.UnitsOf(supply), 0, order.MaxUnitsOf(supply), ShopStockRules.LotSize)
        {
            Name = $"buy.{supply.id}",
            HasOnlyWholeSteps = true,
        };
        // In a sale at the lowest prices, a good earns less than the figure for the market price.
        var hasMarketPrice = Stock.LineOf(supply) is not { } line || ShopStockRules.PriceOnSale(line) == supply.price;
        amount.LimitExceeded = () => ShowLimit(supply);
        amount.Changed = SetUnits;
        ShowPrice();
        return RowOf(
            PictureOf(supply.id),
            new Column(Gap.Tiny)
            {
                new Label(Stock.NameOf(supply.id), TextStyle.Lead).ShrinkToFit(),
                new Label(hasMarketPrice ? NewGoodsOffer.DescribeProfit(game, supply) : "", TextStyle.Tiny.Strong, Theme.Good),
                StockRow(supply),
            }.Grow(),
            amount.FixedWidth(AmountWidth),
            unitPrice,
            margin);

        void SetUnits(int units)
        {
            order.SetUnits(supply, units);
            if (order.UnitsOf(supply) < units)
            {
                amount.Value = order.UnitsOf(supply);
                ShowLimit(supply);
            }
            ShowPrice();
            ShowTotals();
        }

        void ShowPrice()
        {
            // Before an amount is chosen, the row shows the best that the good can bring.
            var isOrdered = order.UnitsOf(supply) > 0;
            var units = isOrdered ? order.UnitsOf(supply) : ShopStockRules.MaxUnits;
            var caption = isOrdered ? game.ShopText(BusinessCommonTxt.UnitPrice) : game.Text(Txt.LowestPrice);
            unitPrice.Show(caption, $"{ShopStockRules.UnitPriceOf(supply, units)}", Theme.Price);
            var earned = Stock.MarginOf(supply, units);
            GoodsCard.ShowMargin(margin, game.Text(isOrdered || earned <= 0 ? GoodsCard.Txt.PerParcel : Txt.BestMargin), earned);
        }
    }

    /// <summary>The price of a good and how much the shop has of it. New ones are marked until they are bought.</summary>
    Row StockRow(BusinessSupply supply)
    {
        var price = string.Format(game.Text(Txt.Price), supply.price);
        if (game.DataManager.ShopNewGoods.IsNew(supply))
            return new Row(Gap.Tight) { new Badge(game.Text(Txt.New), Theme.Gold), new Label(price, TextStyle.Tiny, Theme.Soft).Grow() };
        var stock = Stock.LineOf(supply) is { } line ? string.Format(game.Text(Txt.InStock), Number(line.amount)) : game.Text(Txt.NeverSold);
        return new Row { new Label($"{price} · {stock}", TextStyle.Tiny, Theme.Soft).Grow() };
    }

    /// <summary>A good that the shop cannot buy yet, and how many orders a day it asks for.</summary>
    Card LockedRow(BusinessSupply supply)
    {
        var picture = PictureOf(supply.id);
        picture.Opacity = .45f;
        return RowOf(
            picture,
            new Column(Gap.Tiny)
            {
                new Label(Stock.NameOf(supply.id), TextStyle.Lead, Theme.Soft),
                new Label(string.Format(game.Text(Txt.BestDay), Number(Stock.BestDay)), TextStyle.Tiny, Theme.Soft),
            }.Grow(),
            new Chip($"{game.ShopText(BusinessCommonTxt.UnlockedBy)} {supply.dailyOrders:#,0}", Theme.Soft, "lock"));
    }

    static Card RowOf(params Element[] contents)
    {
        var card = new Card { Padding = (Gap.Inner, Gap.Tight), MinHeight = RowHeight };
        card.Add(new Row(Gap.Block).WithChildren(contents));
        return card;
    }

    /// <summary>Says why an order of a good cannot be larger.</summary>
    void ShowLimit(BusinessSupply supply)
    {
        var text = order.RefusalOfMore(supply) is { } refusal
            ? game.Text(refusal)
            : string.Format(game.Text(Txt.MostUnits), ShopStockRules.MaxUnits);
        game.GlobalTip.showTips(text, WarningSeconds);
    }

    /// <summary>Shows what the order costs, and the room that it leaves in the warehouse.</summary>
    void ShowTotals()
    {
        var isRisky = order.Units > 0 && !game.DataManager.ShopRestock.SurvivesBuying(order);
        totals.Clear();
        totals.Add(new Chip($"{game.ShopText(BusinessCommonTxt.Quantity)} {Number(order.Units)}", Theme.Info, "box"));
        totals.Add(new Chip($"{game.ShopText(BusinessCommonTxt.FreeStorage)} {Number(Stock.FreeStorage - order.Units)}", Theme.Info, "store"));
        totals.Add(isRisky
            ? new Label(game.Text(Txt.RiskyForMonth), TextStyle.Tiny.Strong, Theme.Bad).Grow()
            : RoomButton.Create(game, Refresh, order.Units));
        buyButton.Price = order.Units > 0 ? Number(order.Cost) : null;
        buyButton.RefusalText = order.Units > 0 ? game.Text(Stock.RefusalOf(order)) : game.Text(Txt.ChooseAmount);
    }

    void Buy()
    {
        game.DataManager.ShopShelves.Buy(order);
        game.Sound.Play(Sfx.Cash);
        foreach (var (supply, _) in order.Lines.ToList()) order.SetUnits(supply, 0);
        Bought();
    }

    string Number(long value) => WalletView.FormatMoney(game, value);

    internal static class Txt
    {
        public const int MostUnits = 770009;
        public const int BestDay = 770013;
        public const int BestMargin = 770034;
        public const int LowestPrice = 770035;
        public const int RiskyForMonth = 770038;
        public const int ChooseAmount = 774970;
        public const int Lots = 770039;
        public const int Price = 774807;
        public const int InStock = 774816;
        public const int NeverSold = 774818;
        public const int New = 774861;
        public const int AllTypes = 774808;
    }

    static class BusinessCommonTxt
    {
        public const int Quantity = 10018;
        public const int UnitPrice = 10019;
        public const int Buy = 10041;
        public const int FreeStorage = 10083;
        public const int UnlockedBy = 20024;
    }
}
