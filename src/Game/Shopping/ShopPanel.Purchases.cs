using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Game.Shopping;

/// <summary>What happens between the shelf and the bag.</summary>
public sealed partial class ShopPanel
{
    // Shop.tabType
    const int Purchase = 21;
    const int Swallow = 86;
    const int MovesOut = 68753;
    const int Celebrated = 1;
    const float ThingSize = 76;
    const float CoinSize = 36;

    static readonly int[] AnyRemarks = [68760, 68761, 68762, 68763];
    static readonly int[] FoodRemarks = [68764, 68765];
    static readonly int[] PresentRemarks = [68766, 68763];
    static readonly int[] BookRemarks = [68767];
    static readonly int[] PetRemarks = [68768];
    static readonly int[] HomeRemarks = [68769];

    void ClickShopItem(Shop good)
    {
        var life = Game.DataManager;
        var tip = Game.GlobalTip;
        if (life.Purchases.RefusalOf(good) == SharedTxt.NoDiamonds)
            tip.ShowTipsAddEvent(Game.Text(SharedTxt.NoDiamonds), life.videoLogic);
        else if (life.Availability.WouldLose(good) is { } lost)
            tip.ShowTipsAddEvent(Game.Text(MovesOut).Replace("XXX", life.GetPropName(lost.shopId)), () => Buy(good));
        else Buy(good);
    }

    void Buy(Shop good)
    {
        if (!Game.DataManager.Purchases.Buy(good)) return;
        Pack(good.sprite, RemarksOn(good.shopType), gems: good.costDiamonds > 0);
        if (good.tabType == Celebrated) new GetRewardPanel(Game).ShowItem(false, "", good.sprite);
    }

    void ClickItem(Book book)
    {
        if (Game.DataManager.Bookshelf.Buy(book)) Pack(book.icon, BookRemarks);
    }

    void Use(Shop good)
    {
        if (!Game.DataManager.Backpack.useProp(good.shopId)) return;
        Game.Sound.Play(Swallow);
        hand?.Thing.Burst(ParticleStyle.Stars, 8);
        Refresh();
    }

    static int[] RemarksOn(int kind) => kind switch
    {
        GoodsKind.Food => FoodRemarks,
        GoodsKind.Present => PresentRemarks,
        GoodsKind.Dog or GoodsKind.Cat => PetRemarks,
        GoodsKind.Table or GoodsKind.Chair or GoodsKind.Mural or GoodsKind.Sheet or GoodsKind.Rug => HomeRemarks,
        _ => AnyRemarks,
    };

    /// <summary>What was bought flies into the bag, the price to Mrs Allgood, and she has something to say.</summary>
    void Pack(string icon, int[] remarks, bool gems = false)
    {
        hand?.Thing.SendSprites(bag, ParticleShapes.Icon(icon), hand.Thing.Color, count: 1, ThingSize, landed: bag.Take);
        Pay(hand, gems);
        Say(Game.Text(remarks[Game.Random.Next(remarks.Length)]));
        Refresh();
    }

    void Pay(Node? from, bool gems = false)
    {
        Game.Sound.Play(Purchase);
        var (coin, color) = gems ? (ParticleShapes.Icon("gem"), Theme.Gem) : (ParticleShapes.Coin, Colors.Rgb(0xf5b02e));
        if (Host != null) from?.SendSprites(Host, coin, color, count: 4, CoinSize);
        Host?.Play("happy", 1);
    }
}
