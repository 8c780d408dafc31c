using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Game.Shopping;

// Buying from the shelves, and the animation of a purchase.
public sealed partial class ShopPanel
{
    /// <summary>Goods with this <see cref="Shop.tabType"/> are shown in a reward popup when they are bought.</summary>
    const int TabTypeWithRewardPopup = 1;

    const float FlyingItemSize = 130;
    const float FlyingCoinSize = 36;

    /// <summary>Buys a good. Offers a sponsor clip if diamonds are missing; asks first if it would replace something.</summary>
    void ClickShopItem(Shop good)
    {
        if (Life.Purchases.RefusalOf(good) == Refusal.NoDiamonds)
        {
            Game.GlobalTip.OfferDiamondClip();
        }
        else if (good.shopType == GoodsKind.LotteryTicket)
        {
            BuyLotteryTicket();
        }
        else if (Life.Availability.WouldLose(good) is { } replaced)
        {
            ConfirmReplacement(good, replaced);
        }
        else
        {
            Buy(good);
        }
    }

    void ConfirmReplacement(Shop good, Shop replaced)
    {
        var question = string.Format(
            Game.Text(Txt.ConfirmReplacement), Life.GetPropName(good.shopId), Life.GetPropName(replaced.shopId));
        var cancelButton = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var replaceButton = new Button(Game.Text(Txt.Replace))
        {
            Kind = ButtonKind.Gem,
            Price = $"{good.costDiamonds}",
            Pressed = () => Buy(good),
        };
        new ConfirmDialog(new ItemPicture(replaced, ItemPicture.CardSize), "", question, null, cancelButton, replaceButton)
            .Open(Game);
    }

    void Buy(Shop good)
    {
        if (!Life.Purchases.Buy(good)) return;
        ShowPurchase(ItemPicture.PathOf(good), RemarksFor(good.shopType), withDiamonds: good.costDiamonds > 0);

        // Tab leads to another piece if one can be bought, or else to using this one.
        Stage.LeadTabTo(Find("shop.use"));
        if (Find("shop.buy") is { AllowsRapidPresses: true } buyButton) Stage.LeadTabTo(buyButton);
        if (good.tabType == TabTypeWithRewardPopup)
            new GetRewardPanel(Game) { IsPurchase = true }
                .ShowPicture(showTip: false, Life.GetPropName(good.shopId), ItemPicture.PathOf(good));
    }

    /// <summary>Buys a book. Its card stays, so that a second click does not buy the next one.</summary>
    void ClickItem(Book book)
    {
        if (!Life.Bookshelf.Buy(book)) return;
        boughtBook = wareFactory.Create(book, () => { }) with { RefusalText = Game.Text(Txt.BookIsYours) };
        ShowPurchase(ItemPicture.PathOf(Life, book), Txt.BookRemarks);
    }

    /// <summary>Consumes a piece that is already in the backpack.</summary>
    void Consume(Shop good)
    {
        if (!Life.Backpack.useProp(good.shopId)) return;
        Game.Sound.Play(Sfx.Pop);
        selectedCard?.Picture.Burst(ParticleStyle.Stars, 8);
        Refresh();
        if (Life.Backpack.WarningOfUse(good) == null) Stage.OfferAgain(Find("shop.use"));
        if (StoryEventController.StoryOf(good) is { } story) Game.Events.Start(story);
    }

    static int[] RemarksFor(int kind) => kind switch
    {
        GoodsKind.Food => Txt.FoodRemarks,
        GoodsKind.Present => Txt.PresentRemarks,
        GoodsKind.Dog or GoodsKind.Cat => Txt.PetRemarks,
        GoodsKind.Table or GoodsKind.Chair or GoodsKind.Mural or GoodsKind.Sheet or GoodsKind.Rug => Txt.FurnitureRemarks,
        _ => Txt.GeneralRemarks,
    };

    /// <summary>
    /// Throws pictures of the item out of the button, lets one fly into the paper bag, and shows the payment and a random remark of
    /// the shopkeeper.
    /// </summary>
    void ShowPurchase(string picturePath, int[] remarks, bool withDiamonds = false)
    {
        Find("shop.buy")?.CelebratePurchase(picturePath);
        if (selectedCard?.Picture is { } picture)
        {
            picture.SendSprites(paperBag, picture.Sprite, SKColors.White, count: 1, FlyingItemSize, landed: paperBag.Bounce);
        }
        ShowPayment(selectedCard, withDiamonds);
        ShowHostLine(Game.TextInTurn(remarks));
        Refresh();
    }

    /// <summary>Lets coins or diamonds fly from a node to the shopkeeper.</summary>
    void ShowPayment(Node? source, bool withDiamonds = false)
    {
        if (Host == null) return;
        var shape = withDiamonds ? ParticleShapes.Icon("gem") : ParticleShapes.Coin;
        var color = withDiamonds ? Theme.Gem : Colors.Rgb(0xf5b02e);
        source?.SendSprites(Host, shape, color, count: 4, FlyingCoinSize);
        Host.Play("happy", 1);
    }
}
