using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Shelves;

/// <summary>Creates the <see cref="ShelfItem"/> for a good or a book: its price, effects, stock and refusal.</summary>
sealed class ShelfItemFactory(GameStage game)
{
    static readonly SKColor[] Palette =
    [
        Colors.Rgb(0xc98a5e), Colors.Rgb(0xf08a4b), Colors.Rgb(0x5aa9e6), Colors.Rgb(0x8b7cf6),
        Colors.Rgb(0xff8fb0), Colors.Rgb(0x43b89a), Colors.Rgb(0xe4586a), Colors.Rgb(0xa78bda),
    ];

    DataManager Life => game.DataManager;

    /// <summary>Formats a price for a small label: 9999, then 10k.</summary>
    public static string checkPrice(int value) => value < 10_000 ? $"{value}" : $"{value / 1000}k";

    /// <summary>The tile colour for an id. The same id always has the same colour.</summary>
    public static SKColor ColorOf(int id) => Palette[id % Palette.Length];

    public ShelfItem Create(Shop good, Action buy)
    {
        var id = good.shopId;
        var refusal = Life.Purchases.RefusalOf(good);
        var costsDiamonds = good.costDiamonds > 0;
        return new ShelfItem(id, good.sprite, ColorOf(id), Life.GetPropName(id), Life.GetPropInfo(id))
        {
            Price = checkPrice(costsDiamonds ? good.costDiamonds : good.shopPrice),
            CostsDiamonds = costsDiamonds,
            Effects = EffectsOf(good),
            StockText = StockTextOf(good),
            // Too few diamonds do not lock the button: pressing it offers a way to get some.
            RefusalText = refusal is 0 or SharedTxt.NoDiamonds ? "" : RefusalTextOf(good, refusal),
            Buy = buy,
        };
    }

    public ShelfItem Create(Book book, Action buy)
    {
        var description = game.GameData.Pick(book.textList[0], book.textChtList[0], book.textEngList[0]);
        return new ShelfItem(book.id, book.icon, ColorOf(book.id), Life.GetBookName(book), description)
        {
            Price = checkPrice(book.money),
            Effects = GetText(book),
            RefusalText = game.PlayerData.money < book.money ? game.Text(SharedTxt.NoMoney) : "",
            Buy = buy,
        };
    }

    /// <summary>The effects of using a good or of giving it as a present.</summary>
    public IReadOnlyList<EffectCaption> EffectsOf(Shop good) =>
    [
        .. EffectCaption.ForVitals(game, good.energy, good.healthy, good.press),
        .. EffectCaption.ForChange(game, SharedTxt.Closeness, good.close, "heart"),
        .. EffectCaption.ForAttributes(game, good.Effect.Attributes),
    ];

    /// <summary>The attributes that a book raises, without the amounts.</summary>
    IReadOnlyList<EffectCaption> GetText(Book book) =>
    [
        .. AttributeStyle.All
            .Where(attribute => book.Gains[attribute.Kind] != 0)
            .Select(attribute => new EffectCaption(game.Text(attribute.NameTextId).Trim(), attribute.Icons[0], Theme.Good)),
    ];

    string StockTextOf(Shop good)
    {
        if (Life.checkProp2(good.shopId)) return game.Text(Txt.Owned);
        if (good.costDiamonds > 0) return "";
        var stock = Life.GetGoodsAmountById(good.shopId);
        return stock < 1 ? game.Text(Txt.SoldOut) : $"{game.Text(SharedTxt.Remaining)}{stock}";
    }

    /// <summary>The text of a refusal. For a locked good it names the requirement that is not met.</summary>
    string RefusalTextOf(Shop good, int refusal)
    {
        if (Life.Availability.checkShop(good) != Availability.Locked) return game.Text(refusal);
        if (!Life.Availability.HasHomeFor(good)) return game.Text(Txt.NeedsHome) + Life.GetHouseNameById(good.houseId);
        if (good.preId == 0) return game.Text(Txt.NeedsCompany);
        return game.Text(Txt.NeedsGood) + Life.GetPropName(good.preId);
    }

    static class Txt
    {
        public const int Owned = 11201;
        public const int SoldOut = 11203;
        public const int NeedsGood = 68750;
        public const int NeedsHome = 68751;
        public const int NeedsCompany = 68752;
    }
}
