using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Shelves;

/// <summary>Creates the <see cref="ShelfItem"/> for a good or a book: its price, effects, stock and refusal.</summary>
sealed class ShelfItemFactory(GameStage game)
{
    DataManager Life => game.DataManager;

    /// <summary>Formats a price for a small label: 9,999, then 10k or 1万.</summary>
    string checkPrice(int value) => (value, game.GameData.GameLanguage) switch
    {
        ( < 10_000, _) => $"{value:#,0}",
        (_, LanguageId.English) => $"{value / 1000}k",
        var (_, language) => GameFunc.NumDispose2(value, language),
    };

    public ShelfItem Create(Shop good, Action buy)
    {
        var id = good.shopId;
        var refusal = Life.Purchases.RefusalOf(good);
        var costsDiamonds = good.costDiamonds > 0;
        var effects = EffectsOf(good);
        return new ShelfItem(id, ItemPicture.PathOf(good), Life.GetPropName(id), Life.GetPropInfo(id))
        {
            Price = checkPrice(costsDiamonds ? good.costDiamonds : good.shopPrice),
            Cost = good.shopPrice,
            CostsDiamonds = costsDiamonds,
            LacksDiamonds = refusal == Refusal.NoDiamonds,
            IsBoughtInNumbers = !costsDiamonds && good.inInventory != 0,
            Purpose = GoodsPurpose.TextOf(game, good),
            Effects = effects,
            MainEffect = good.shopType == GoodsKind.Food ? effects.FirstOrDefault() : null,
            StockText = StockTextOf(good),
            RefusalText = refusal is { IsFinal: true } reason ? RefusalTextOf(good, reason) : "",
            Buy = buy,
        };
    }

    public ShelfItem Create(Book book, Action buy)
    {
        return new ShelfItem(book.id, ItemPicture.PathOf(Life, book), Life.GetBookName(book), DescriptionOf(book))
        {
            Price = checkPrice(book.money),
            Cost = book.money,
            Purpose = game.Text(Txt.BookPurpose),
            Effects = GetText(book),
            RefusalText = game.Text(game.PlayerData.money < book.money ? Refusal.NoMoney : null, book.money),
            Buy = buy,
        };
    }

    /// <summary>The first page of a book, which serves as its description.</summary>
    public string DescriptionOf(Book book) => game.GameData.Pick(book.textList[0], book.textChtList[0], book.textEngList[0]);

    /// <summary>The effects of using a good, of giving it as a present, or of playing with a pet.</summary>
    /// <param name="receiver">The contact who would get the present. Without one, it counts as a favourite.</param>
    /// <param name="isUsedNow">Whether the effects are those at this moment. A good that is used later keeps its full effect.</param>
    public IReadOnlyList<EffectCaption> EffectsOf(Shop good, Npc? receiver = null, bool isUsedNow = false) =>
    [
        .. isUsedNow ? EffectCaption.OfOffer(game, good.Effect) : EffectCaption.OfResult(game, good.Effect),
        .. EffectCaption.ForVitals(game, energy: 0, health: 0, -Life.GetPetDataById(good.shopId)?.pressValue ?? 0),
        .. EffectCaption.ForChange(game, SharedTxt.Closeness, ClosenessOf(good, receiver), "heart"),
        .. good.shopType == GoodsKind.Chair ? EffectCaption.NoteOnLowestPressure(game) : [],
    ];

    int ClosenessOf(Shop good, Npc? receiver)
    {
        if (good.close == 0) return 0;
        var actions = Life.NpcActions;
        return receiver == null ? actions.GainOfGift(good, isLiked: true) : actions.GainOfGift(good, receiver);
    }

    /// <summary>The effects of reading a book for an hour.</summary>
    IReadOnlyList<EffectCaption> GetText(Book book) =>
    [
        .. EffectCaption.ForAttributes(game, Life.Reading.GainsOf(book)),
        .. EffectCaption.ForVitals(game, book.energy, health: 0, pressure: 0),
    ];

    string StockTextOf(Shop good)
    {
        if (Life.checkProp2(good.shopId)) return game.Text(Txt.Owned);
        if (good.costDiamonds > 0) return "";
        var stock = Life.GetGoodsAmountById(good.shopId);
        return stock < 1 ? game.Text(Txt.SoldOut) : string.Format(game.Text(Txt.LeftToday), stock);
    }

    /// <summary>The text of a refusal. For a locked good it names the requirement that is not met.</summary>
    string RefusalTextOf(Shop good, Refusal refusal)
    {
        if (Life.Availability.checkShop(good) != Availability.Locked) return game.Text(refusal, good.shopPrice);
        if (!Life.Availability.HasHomeFor(good))
            return string.Format(game.Text(Txt.NeedsHome), Life.GetHouseNameById(good.houseId));
        if (good.preId == 0) return game.Text(Txt.NeedsCompany);
        return string.Format(game.Text(Txt.NeedsGood), Life.GetPropName(good.preId));
    }

    static class Txt
    {
        public const int Owned = 11201;
        public const int SoldOut = 11203;
        public const int NeedsGood = 68750;
        public const int NeedsHome = 68751;
        public const int NeedsCompany = 68752;
        public const int BookPurpose = 745000;
        public const int LeftToday = 745021;
    }
}
