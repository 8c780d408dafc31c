using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Shelves;

/// <summary>Writes the labels: what a good or a book does, what it costs, and what is missing for it.</summary>
sealed class Labels(GameStage game)
{
    const int Closeness = 11311;
    const int NoMoney = 15025;
    const int Owned = 11201;
    const int SoldOut = 11203;
    const int Left = 11204;
    const int Before = 68750;
    const int LargerHome = 68751;
    const int Company = 68752;

    static readonly SKColor[] Hues =
    [
        Colors.Rgb(0xc98a5e), Colors.Rgb(0xf08a4b), Colors.Rgb(0x5aa9e6), Colors.Rgb(0x8b7cf6),
        Colors.Rgb(0xff8fb0), Colors.Rgb(0x43b89a), Colors.Rgb(0xe4586a), Colors.Rgb(0xa78bda),
    ];

    /// <summary>A price in little room: 9999, then 10k.</summary>
    public static string checkPrice(int value) => value < 10_000 ? $"{value}" : $"{value / 1000}k";

    public Ware Of(Shop good, Action buy)
    {
        var life = game.DataManager;
        var reason = life.Purchases.RefusalOf(good);
        var gems = good.costDiamonds > 0;
        return new Ware(good.shopId, good.sprite, Hue(good.shopId), life.GetPropName(good.shopId), life.GetPropInfo(good.shopId))
        {
            Price = checkPrice(gems ? good.costDiamonds : good.shopPrice),
            Gems = gems,
            Effects = EffectsOf(good),
            State = life.checkProp2(good.shopId) ? game.Text(Owned) : gems ? "" : Stock(good),
            // Who lacks diamonds may press: there is a way to some.
            Missing = reason is 0 or SharedTxt.NoDiamonds ? "" : Missing(good, reason),
            Buy = buy,
        };
    }

    public Ware Of(Book book, Action buy) =>
        new(book.id, book.icon, Hue(book.id), game.GameData.Pick(book.name, book.name_cht, book.name_eng),
            game.GameData.Pick(book.textList[0], book.textChtList[0], book.textEngList[0]))
        {
            Price = checkPrice(book.money),
            Effects = GetText(book),
            Missing = game.PlayerData.money < book.money ? game.Text(NoMoney) : "",
            Buy = buy,
        };

    public static SKColor Hue(int id) => Hues[id % Hues.Length];

    string Stock(Shop good)
    {
        var left = game.DataManager.GetGoodsAmountById(good.shopId);
        return left < 1 ? game.Text(SoldOut) : $"{game.Text(Left)}{left}";
    }

    string Missing(Shop good, int reason)
    {
        var life = game.DataManager;
        if (life.Availability.checkShop(good) != Availability.Locked) return game.Text(reason);
        if (!life.Availability.HasHomeFor(good)) return game.Text(LargerHome) + life.GetHouseNameById(good.houseId);
        return good.preId == 0 ? game.Text(Company) : game.Text(Before) + life.GetPropName(good.preId);
    }

    /// <summary>What a good does for whoever uses it, or gets it.</summary>
    public IReadOnlyList<Outcome> EffectsOf(Shop good) =>
    [
        .. Outcome.OnVitals(game, good.energy, good.healthy, good.press), .. Outcome.Change(game, Closeness, good.close, "heart"),
        .. Outcome.OnTalents(game, good.Effect.Attributes),
    ];

    /// <summary>What a book is good for. By how much, only its reader finds out.</summary>
    IReadOnlyList<Outcome> GetText(Book book) =>
    [
        .. Talent.All.Where(talent => book.Gains[talent.Kind] != 0)
            .Select(talent => new Outcome(game.Text(talent.Name).Trim(), talent.Icons[0], Theme.Good)),
    ];
}
