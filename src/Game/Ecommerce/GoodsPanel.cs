using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The goods of the shop: what it has, and a page for buying more.</summary>
public sealed class GoodsPanel : OfficeSheet
{
    public enum Page
    {
        Shelves,
        Buying,
    }

    /// <summary>The height of a row of buttons, which stays when there is none, or when one says why it is locked.</summary>
    const float ButtonsHeight = 70;

    readonly Row postage = new();
    readonly Column actions = new(Gap.Inner);

    // The pages stay, so that they keep their order and how far their lists are scrolled.
    readonly ShelvesPage shelvesPage;
    readonly SupplyPage supplyPage;

    Page page;
    bool hasBought;

    /// <param name="game">The stage.</param>
    /// <param name="page">The page that is open at first.</param>
    public GoodsPanel(GameStage game, Page page = Page.Shelves) : base(game, "box", Colors.Rgb(0xb97a0e), game.ShopText(BusinessCommonTxt.Shelves))
    {
        this.page = page;
        shelvesPage = new ShelvesPage(game) { Changed = ShowChange };
        supplyPage = new SupplyPage(game) { Bought = ShowPurchase };
    }

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Tabs(Game.ShopText(BusinessCommonTxt.Shelves), Game.ShopText(BusinessCommonTxt.BuyGoods))
        {
            Name = "goods.page",
            SelectedIndex = (int)page,
            Changed = index => ShowPage((Page)index),
        };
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
        if (page == Page.Buying)
        {
            // The list below begins with the new goods of a shop that has others.
            if (Life.ShopStock.Lines.Count == 0) yield return NewGoodsOffer.CreateRow(Game, ShowPurchase);
            supplyPage.Refresh();
            yield return supplyPage.Grow();
            yield break;
        }
        yield return NewGoodsOffer.CreateRow(Game, Refresh);
        shelvesPage.Refresh();
        yield return shelvesPage.Grow();
        ShowActions();
        yield return actions;
    }

    /// <summary>
    /// Shows what can be done with all goods at once. The height never changes, so that no price stands where a button was.
    /// </summary>
    void ShowActions()
    {
        actions.Clear();
        var isCheapSale = Life.ShopStock.IsCheapSale;
        var warning = isCheapSale
            ? DescribeCheapSale()
            : RestockButton.DescribeLimit(Game) ?? RestockButton.DescribeLeftOut(Game);
        var contents = RestockButton.DescribeContents(Game);
        if (contents != null && Life.ShopRestock.LeavesCheapGoods) contents = $"{Game.Text(Txt.BestFirst)} {contents}";
        var note = contents ?? (Life.ShopStock.GetAllGoodsOrders() > 0 ? Game.Text(GoodsCard.Txt.PriceOfWaiting) : "");
        actions.Add(new Label(warning ?? note, TextStyle.Note.Strong, warning != null ? Theme.Bad : Theme.Soft).ShrinkToFit());
        var buttons = actions.AddChild(new Row(Gap.Block) { MinHeight = ButtonsHeight });
        if (!isCheapSale && Life.ShopStock.LinesOnSale.Any())
        {
            var restock = buttons.AddChild(RestockButton.Create(Game, Refresh));

            // The line above has no room for both.
            if (warning != null) restock.TooltipText = contents;

            // First the button on the right, which costs nothing.
            if (Life.ShopDays.Outlook.Bottleneck is ShopBottleneck.OffSale or ShopBottleneck.InTheWay) restock.Kind = ButtonKind.Secondary;
            buttons.Add(new Button(Game.Text(Txt.TakeAllOff)) { Name = "goods.clear", Kind = ButtonKind.Secondary, Pressed = ClearShelves });
            if (Life.ShopFinancing is { Next: not null, CanMeetInvestor: false }) buttons.Add(CheapSaleButton());
        }
        buttons.Add(new Space());

        // On the right, so that no button that spends money takes its place when it has been pressed.
        if (isCheapSale) buttons.Add(MarketPricesButton(Game, Refresh));
        else if (Life.ShopShelves.LinesInTheWay.Count > 0) buttons.Add(FillShelvesButton.MakeRoom(Game, Refresh));
        else if (Life.ShopStock.LinesToPutOnSale.Any()) buttons.Add(FillShelvesButton.Create(Game, Refresh));

        // It stands where the player has just pressed the button for buying, and leads back to the same goods.
        if (hasBought) buttons.Add(BuyMoreButton());

        // A price leaves its button no room to give.
        foreach (var button in buttons.OfType<Button>()) button.CanShrink = button.Price == null;
    }

    /// <summary>The button that brings the orders for an investor.</summary>
    Button CheapSaleButton() => new(Game.Text(Txt.LowestPrices))
    {
        Name = "goods.cheap",
        TooltipText = Game.Text(Txt.CheapSale),
        Kind = ButtonKind.Secondary,
        Pressed = () => BeginCheapSale(Game, Refresh),
    };

    /// <summary>Puts everything on sale at the lowest prices, but asks first if the shop would lose money on parcels.</summary>
    internal static void BeginCheapSale(GameStage game, Action done)
    {
        var stock = game.DataManager.ShopStock;
        if (stock.LossInCheapSale is > 0 and var loss)
        {
            var lostSales = game.DataManager.ShopShelves.LostSalesInCheapSale;
            var question = game.Text(lostSales > 0 ? Txt.SellForLess : Txt.SellAtLoss);
            game.GlobalTip.ShowTipsAddEvent(string.Format(question, loss, WalletView.FormatMoney(game, lostSales)), Begin);
        }
        else Begin();

        void Begin()
        {
            stock.BeginCheapSale();
            game.Sound.Play(Sfx.Pop);
            done();
        }
    }

    string DescribeCheapSale() => Life.ShopStock.LossInCheapSale is > 0 and var loss
        ? string.Format(Game.Text(Txt.EverythingLoses), loss)
        : Game.Text(Txt.EverythingIsCheap);

    /// <summary>The button that ends the sale at the lowest prices.</summary>
    internal static Button MarketPricesButton(GameStage game, Action done) => new(game.Text(Txt.MarketPrices))
    {
        Name = "goods.market",
        Pressed = () =>
        {
            game.DataManager.ShopStock.EndCheapSale();
            game.Sound.Play(Sfx.Pop);
            done();
        },
    };

    void ClearShelves()
    {
        Life.ShopStock.ClearShelves();
        Refresh();
    }

    void ShowChange()
    {
        ShowPostage();
        ShowActions();
    }

    void ShowPostage()
    {
        postage.Clear();
        var price = Life.OnlineShop.Postage;
        var isLowest = price == Game.PlayerData.businessCompanyBase.ExpressPrices[^1];
        postage.Add(new Chip(string.Format(Game.Text(isLowest ? Txt.LowestPostage : Txt.Postage), price), Theme.Info, "truck"));
    }

    void ShowPage(Page newPage)
    {
        page = newPage;
        Refresh();
    }

    /// <summary>Leads new goods to the shelves. Otherwise the player can buy more at once.</summary>
    void ShowPurchase()
    {
        hasBought = true;
        ShowPage(Life.ShopStock.NewLines == 0 ? Page.Buying : Page.Shelves);
    }

    Button BuyMoreButton() => new(Game.Text(Txt.BuyMore))
    {
        Name = "goods.more",
        Kind = ButtonKind.Secondary,
        Pressed = () => ShowPage(Page.Buying),
    };

    static class Txt
    {
        public const int LowestPrices = 774863;
        public const int CheapSale = 774991;
        public const int MarketPrices = 774833;
        public const int EverythingIsCheap = 774834;
        public const int EverythingLoses = 774836;
        public const int SellAtLoss = 774837;
        public const int SellForLess = 774871;
        public const int Postage = 770030;
        public const int LowestPostage = 770228;
        public const int AskCourier = 770036;
        public const int BuyMore = 770069;
        public const int TakeAllOff = 774806;
        public const int BestFirst = 770015;
    }

    static class BusinessCommonTxt
    {
        public const int Shelves = 10039;
        public const int BuyGoods = 10041;
    }
}
