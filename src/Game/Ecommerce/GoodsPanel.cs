using LanternStreet.Game.Companies;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The goods of the shop. One page shows what the shop has, the other is for buying more.</summary>
public sealed class GoodsPanel : OfficeSheet
{
    /// <summary>The height of a row of buttons, which stays when there is none.</summary>
    const float ButtonsHeight = 60;

    readonly Row postage = new();
    readonly Column actions = new(Gap.Inner);

    // The pages stay, so that they keep their order and how far their lists are scrolled.
    readonly ShelvesPage shelvesPage;
    readonly SupplyPage supplyPage;

    bool isBuying;
    bool hasBought;

    /// <param name="game">The stage.</param>
    /// <param name="buys">Whether to open the page for buying.</param>
    public GoodsPanel(GameStage game, bool buys = false) : base(game, "box", Colors.Rgb(0xb97a0e), game.ShopText(BusinessCommonTxt.Shelves))
    {
        isBuying = buys;
        shelvesPage = new ShelvesPage(game) { Changed = ShowChange };
        supplyPage = new SupplyPage(game) { Bought = ShowPurchase };
    }

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Tabs(Game.ShopText(BusinessCommonTxt.Shelves), Game.ShopText(BusinessCommonTxt.BuyGoods))
        {
            Name = "goods.page",
            SelectedIndex = isBuying ? 1 : 0,
            Changed = index => ShowPage(buys: index == 1),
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
        if (isBuying)
        {
            supplyPage.Refresh();
            yield return supplyPage.Grow();
            yield break;
        }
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
        var warning = RestockButton.DescribeLimit(Game) ?? RestockButton.DescribeFallingPrice(Game);
        var note = Life.ShopStock.GetAllGoodsOrders() > 0 ? Game.Text(GoodsCard.Txt.PriceOfWaiting) : "";
        actions.Add(new Label(warning ?? note, TextStyle.Note.Strong, warning != null ? Theme.Bad : Theme.Soft).ShrinkToFit());
        var buttons = actions.AddChild(new Row(Gap.Block) { MinHeight = ButtonsHeight });
        var fillShelves = Life.ShopStock.LinesToPutOnSale.Any() ? FillShelvesButton.Create(Game, Refresh) : null;
        if (Life.ShopStock.LinesOnSale.Any())
        {
            var restock = RestockButton.Create(Game, Refresh);
            if (fillShelves?.Kind == ButtonKind.Main && !restock.Disabled) restock.Kind = ButtonKind.Secondary;
            buttons.Add(restock);
            buttons.Add(new Button(Game.Text(Txt.TakeAllOff)) { Name = "goods.clear", Kind = ButtonKind.Secondary, Pressed = ClearShelves });
        }
        buttons.Add(new Space());

        // On the right, so that no button that spends money takes its place when it has been pressed.
        if (fillShelves != null) buttons.Add(fillShelves);

        // It stands where the player has just pressed the button for buying, and leads back to the same goods.
        if (hasBought) buttons.Add(BuyMoreButton());
        foreach (var button in buttons.OfType<Button>()) button.CanShrink = true;
    }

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
        postage.Add(new Chip(string.Format(Game.Text(Txt.Postage), Life.OnlineShop.Postage), Theme.Info, "truck"));
    }

    void ShowPage(bool buys)
    {
        isBuying = buys;
        Refresh();
    }

    /// <summary>Leads new goods to the shelves. Otherwise the player can buy more at once.</summary>
    void ShowPurchase()
    {
        hasBought = true;
        ShowPage(buys: Life.ShopStock.NewLines == 0);
    }

    Button BuyMoreButton() => new(Game.Text(Txt.BuyMore))
    {
        Name = "goods.more",
        Kind = ButtonKind.Secondary,
        Pressed = () => ShowPage(buys: true),
    };

    static class Txt
    {
        public const int Postage = 770030;
        public const int AskCourier = 770036;
        public const int BuyMore = 770069;
        public const int TakeAllOff = 774806;
    }

    static class BusinessCommonTxt
    {
        public const int Shelves = 10039;
        public const int BuyGoods = 10041;
    }
}
