using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The goods of the shop: what is on sale and at which price, and buying more.</summary>
public sealed class GoodsPanel : OfficeSheet
{
    const float PictureSize = 70;
    const float NumberWidth = 100;
    const float SliderWidth = 300;
    const float AmountWidth = 390;
    const double WarningSeconds = 4;

    static readonly int[] Types = [1, 2, 3, 4];

    readonly SupplyOrder order;
    readonly OrderTotals totals;
    bool isBuying;
    bool hasBought;
    int type = Types[0];

    /// <summary>The goods of the chosen type that can be bought. The list stays, so that it keeps its scroll offset.</summary>
    ScrollList<BusinessSupply>? supplyList;

    /// <summary>Shows the postage, which depends on all goods on the shelves, and the price and the gain of each of them again.</summary>
    Action refreshLines = delegate { };

    /// <param name="game">The stage.</param>
    /// <param name="buys">Whether to open the page for buying.</param>
    public GoodsPanel(GameStage game, bool buys = false) : base(game, "box", Colors.Rgb(0xb97a0e), game.ShopText(BusinessCommonTxt.Shelves))
    {
        isBuying = buys;
        order = new SupplyOrder(Life);
        totals = new OrderTotals(this);
    }

    ShopStockRules Stock => Life.ShopStock;

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Tabs(Game.ShopText(BusinessCommonTxt.Shelves), Game.ShopText(BusinessCommonTxt.BuyGoods))
        {
            Name = "goods.page",
            SelectedIndex = isBuying ? 1 : 0,
            Changed = index => Show(index == 1, type),
        };
        var postage = new Row();
        ShowPostage();
        yield return new Row(Gap.Block)
        {
            postage,
            new Space(),
            new Button(Game.Text(Txt.AskCourier), small: true)
            {
                Name = "goods.courier",
                Kind = ButtonKind.Secondary,
                Pressed = () => Game.Events.Start(BaseEventController.triggerExpressEvent()),
            },
        };
        if (!isBuying)
        {
            refreshLines = ShowPostage;
            var lines = Stock.Lines.OrderByDescending(ShopStockRules.IsWaitingForSale).ThenByDescending(ShopStockRules.IsOnSale);
            yield return new ScrollList<BusinessCompanyGoods>([.. lines], LineRow, Gap.Tight)
            {
                EmptyText = Game.ShopText(BusinessCommonTxt.NothingToSell),
            }.Grow();

            // It stands where the player has just pressed the button for buying, and leads back to the same goods.
            if (hasBought) yield return new Row { new Space(), BuyMoreButton() };
            yield break;
        }
        yield return new Tabs(Types.Select(each => Game.NameOfGoodsType(each)))
        {
            Name = "goods.type",
            SelectedIndex = type - 1,
            Changed = index =>
            {
                supplyList = null;
                Show(buys: true, index + 1);
            },
        };
        var lots = string.Format(Game.Text(Txt.Lots), ShopStockRules.LotSize, ShopStockRules.UnitsForLowestPrice, ShopStockRules.MaxUnits);
        yield return new Label(lots, TextStyle.Note, Theme.Soft);
        var supplies = Game.GameData.AllBusinessSupplys.Where(supply => supply.type == type).OrderBy(supply => supply.dailyOrders).ToList();
        supplyList ??= new ScrollList<BusinessSupply>([], SupplyRow, Gap.Tight);
        supplyList.Items = supplies;
        yield return supplyList;
        totals.Refresh();
        yield return totals;

        void ShowPostage()
        {
            postage.Clear();
            postage.Add(new Chip(string.Format(Game.Text(Txt.Postage), Life.OnlineShop.Postage), Theme.Info, "truck"));
        }
    }

    void Show(bool buys, int goodsType)
    {
        isBuying = buys;
        type = goodsType;
        Refresh();
    }

    /// <summary>A good that the shop has: its stock, its price, what a parcel earns, and whether it is on sale.</summary>
    Card LineRow(BusinessCompanyGoods line)
    {
        var margin = new Label("", TextStyle.Head).Centered();
        var price = new Label("", TextStyle.Note.Strong);
        var state = new Label("", TextStyle.Tiny);
        var toggle = new Toggle(ShopStockRules.IsOnSale(line)) { Name = $"sale.{line.Id}" };
        ShowLine();
        var slider = new Slider(ShopStockRules.PriceOnSale(line), ShopStockRules.LowestPriceOf(line), line.mPrice, step: 1)
        {
            Name = $"price.{line.Id}",
            Changed = value =>
            {
                ShopStockRules.SetPrice(line, (int)value);
                refreshLines();
            },
        };
        toggle.Changed = isOn =>
        {
            PutOnSale(line, isOn);
            slider.Value = line.sPrice;
            refreshLines();
        };
        refreshLines += ShowLine;
        var card = new Card { Padding = (Gap.Inner, Gap.Tight) };
        card.Add(new Row(Gap.Block)
        {
            new Picture($"supply/{line.Id}", PictureSize, PictureSize) { CropsToFill = false, Radius = 0 },
            new Column(Gap.Tiny)
            {
                new Label(Stock.NameOf(line.Id), TextStyle.Lead).ShrinkToFit(),
                state,
            }.Grow(),
            new Column(0) { price, slider, new PriceSteps(line) }.FixedWidth(SliderWidth),
            new Column(2) { new Label(Game.Text(Txt.PerParcel), TextStyle.Tiny, Theme.Soft).Centered(), margin }.FixedWidth(NumberWidth),
            toggle,
        });
        return card;

        void ShowLine()
        {
            var isWaiting = ShopStockRules.IsWaitingForSale(line);
            var sellingPrice = ShopStockRules.PriceOnSale(line);
            ShowMargin(margin, Stock.MarginOf(line));
            price.Text = string.Format(Game.Text(Txt.PriceAndBuyers), sellingPrice, ShopStockRules.PriceFactorAt(line, sellingPrice));
            state.Text = isWaiting
                ? Game.Text(Txt.IsNew)
                : string.Format(Game.Text(Txt.InStock), Number(line.amount), Number(line.orders));
            state.TooltipText = line.orders > 0 ? Game.Text(Txt.PriceOfWaiting) : null;
            state.Color = isWaiting ? Theme.Main : Theme.Soft;
            toggle.TooltipText = Game.ShopText(ShopStockRules.IsOnSale(line) ? BusinessCommonTxt.OnSale : BusinessCommonTxt.NotOnSale);
        }
    }

    /// <summary>Puts a good on sale or takes it off, and warns if its price does not cover its costs.</summary>
    void PutOnSale(BusinessCompanyGoods line, bool isOnSale)
    {
        ShopStockRules.SetOnSale(line, isOnSale);
        if (!isOnSale && line.orders > 0)
            Game.GlobalTip.showTips(string.Format(Game.Text(Txt.OrdersWait), Number(line.orders)), WarningSeconds);
        var margin = Stock.MarginOf(line);
        if (!isOnSale || margin >= 0) return;
        var warning = Game.Text(line.sPrice < line.mPrice ? Txt.SoldAtLoss : Txt.CannotEarn);
        Game.GlobalTip.showTips(string.Format(warning, -margin), WarningSeconds);
    }

    /// <summary>A good that can be bought. The more units, the cheaper each.</summary>
    Card SupplyRow(BusinessSupply supply)
    {
        var card = new Card { Padding = (Gap.Inner, Gap.Tight) };
        var picture = new Picture($"supply/{supply.id}", PictureSize, PictureSize) { CropsToFill = false, Radius = 0 };
        if (!Stock.IsOffered(supply))
        {
            picture.Opacity = .45f;
            card.Add(new Row(Gap.Block)
            {
                picture,
                new Column(Gap.Tiny)
                {
                    new Label(Stock.NameOf(supply.id), TextStyle.Lead, Theme.Soft),
                    new Label(string.Format(Game.Text(Txt.BestDay), Number(Stock.BestDay)), TextStyle.Tiny, Theme.Soft),
                }.Grow(),
                new Chip($"{Game.ShopText(BusinessCommonTxt.UnlockedBy)} {supply.dailyOrders:#,0}", Theme.Soft, "lock"),
            });
            return card;
        }
        var unitPrice = new Label("", TextStyle.Lead, Theme.Price).Centered();
        var unitPriceCaption = NumberCaption();
        var margin = new Label("", TextStyle.Lead).Centered();
        var marginCaption = NumberCaption();
        var amount = new AmountField(order.UnitsOf(supply), 0, order.MaxUnitsOf(supply), ShopStockRules.LotSize) { Name = $"buy.{supply.id}" };
        amount.LimitExceeded = () => ShowLimit(supply);
        amount.Changed = units =>
        {
            order.SetUnits(supply, units);
            if (order.UnitsOf(supply) < units - units % ShopStockRules.LotSize)
            {
                amount.Value = order.UnitsOf(supply);
                ShowLimit(supply);
            }
            ShowPrice();
            totals.Refresh();
        };
        ShowPrice();
        card.Add(new Row(Gap.Block)
        {
            picture,
            new Column(Gap.Tiny)
            {
                new Label(Stock.NameOf(supply.id), TextStyle.Lead).ShrinkToFit(),
                new Label(string.Format(Game.Text(Txt.PriceAndStock), supply.price, Number(Stock.LineOf(supply)?.amount ?? 0)), TextStyle.Tiny, Theme.Soft),
            }.Grow(),
            amount.FixedWidth(AmountWidth),
            new Column(2) { unitPriceCaption, unitPrice }.FixedWidth(NumberWidth),
            new Column(2) { marginCaption, margin }.FixedWidth(NumberWidth),
        });
        return card;

        void ShowPrice()
        {
            // Before an amount is chosen, the row shows the best that the good can bring.
            var isOrdered = order.UnitsOf(supply) > 0;
            var units = isOrdered ? order.UnitsOf(supply) : ShopStockRules.MaxUnits;
            unitPriceCaption.Text = isOrdered ? Game.ShopText(BusinessCommonTxt.UnitPrice) : Game.Text(Txt.LowestPrice);
            unitPrice.Text = $"{ShopStockRules.UnitPriceOf(supply, units)}";
            var earned = Stock.MarginOf(supply, units);
            marginCaption.Text = Game.Text(isOrdered || earned <= 0 ? Txt.PerParcel : Txt.BestMargin);
            ShowMargin(margin, earned);
        }
    }

    /// <summary>Says why an order of a good cannot be larger.</summary>
    void ShowLimit(BusinessSupply supply)
    {
        var text = order.RefusalOfMore(supply) is { } refusal
            ? Game.Text(refusal)
            : string.Format(Game.Text(Txt.MostUnits), ShopStockRules.MaxUnits);
        Game.GlobalTip.showTips(text, WarningSeconds);
    }

    static Label NumberCaption() => new Label("", TextStyle.Tiny, Theme.Soft).ShrinkToFit().Centered();

    static void ShowMargin(Label label, int margin)
    {
        label.Text = margin > 0 ? $"+{margin}" : $"{margin}".Replace('-', '−');
        label.Color = margin > 0 ? Theme.Good : Theme.Bad;
    }

    string Number(long value) => WalletView.FormatMoney(Game, value);

    void Buy()
    {
        Stock.Buy(order);
        Game.Sound.Play(Sfx.Cash);
        foreach (var (supply, _) in order.Lines.ToList()) order.SetUnits(supply, 0);
        hasBought = true;
        Show(buys: false, type);
    }

    Button BuyMoreButton() => new(Game.Text(Txt.BuyMore))
    {
        Name = "goods.more",
        Kind = ButtonKind.Secondary,
        Pressed = () => Show(buys: true, type),
    };

    /// <summary>What the order costs, and the room that it leaves in the warehouse.</summary>
    sealed class OrderTotals : Row
    {
        readonly GoodsPanel panel;

        public OrderTotals(GoodsPanel panel) : base(Gap.Block)
        {
            this.panel = panel;
            Refresh();
        }

        public void Refresh()
        {
            Clear();
            var (game, order) = (panel.Game, panel.order);
            Add(new Chip($"{game.ShopText(BusinessCommonTxt.Quantity)} {panel.Number(order.Units)}", Theme.Info, "box"));
            Add(new Chip($"{game.ShopText(BusinessCommonTxt.FreeStorage)} {panel.Number(panel.Stock.FreeStorage - order.Units)}", Theme.Info, "store"));
            var isRisky = order.Units > 0 && !game.DataManager.ShopReports.WouldSurvive(order.Cost);
            Add(new Label(isRisky ? game.Text(Txt.RiskyForMonth) : "", TextStyle.Tiny.Strong, Theme.Bad).Grow());
            Add(new Button(game.ShopText(BusinessCommonTxt.BuyGoods))
            {
                Name = "goods.buy",
                Price = panel.Number(order.Cost),
                Kind = order.Units > 0 ? ButtonKind.Main : ButtonKind.Locked,
                Pressed = panel.Buy,
            });
        }
    }

    static class Txt
    {
        public const int PriceOfWaiting = 770007;
        public const int MostUnits = 770009;
        public const int BestDay = 770013;
        public const int IsNew = 770029;
        public const int Postage = 770030;
        public const int InStock = 770031;
        public const int PerParcel = 770032;
        public const int PriceAndBuyers = 770033;
        public const int BestMargin = 770034;
        public const int LowestPrice = 770035;
        public const int AskCourier = 770036;
        public const int PriceAndStock = 770037;
        public const int RiskyForMonth = 770038;
        public const int Lots = 770039;
        public const int SoldAtLoss = 770062;
        public const int CannotEarn = 770064;
        public const int OrdersWait = 770068;
        public const int BuyMore = 770069;
    }

    static class BusinessCommonTxt
    {
        public const int Quantity = 10018;
        public const int UnitPrice = 10019;
        public const int OnSale = 10028;
        public const int NotOnSale = 10029;
        public const int Shelves = 10039;
        public const int BuyGoods = 10041;
        public const int FreeStorage = 10083;
        public const int NothingToSell = 20020;
        public const int UnlockedBy = 20024;
    }
}
