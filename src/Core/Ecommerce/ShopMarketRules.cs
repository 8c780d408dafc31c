namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// The market prices of the goods. A good is dear in its season and cheap half a year later. Each week everybody wants a few, but nobody
/// says which: they get dear once the shop has sent the first one. A good of which the shop has sent very many in a week is cheaper from
/// then on, and in the next week. So the goods that earn most change, a large shop needs many kinds, and stock from a cheap season pays in
/// a dear one.
/// </summary>
public sealed class ShopMarketRules(DataManager life)
{
    /// <summary>The goods that are wanted in a week.</summary>
    const int WantedGoods = 3;

    /// <summary>The parcels of a good in a week after which everybody has one.</summary>
    public const int ParcelsForEverybody = 20_000;

    // What a market price is, in percent of the usual one.
    const int Usual = 100;
    const int InSeason = 150;
    const int OutOfSeason = 60;
    const int Wanted = 200;
    const int Common = 70;

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The price that customers think right for a good this week.</summary>
    public int PriceOf(BusinessSupply supply) =>
        PriceIn(supply, life.PlayerData.month, (IsWanted(supply) ? Wanted : Usual) * (IsCommon(supply) ? Common : Usual) / Usual);

    /// <summary>The market price of a good in the next season, unless it is wanted or common then.</summary>
    public int PriceNextSeason(BusinessSupply supply) =>
        PriceIn(supply, life.PlayerData.month % DataManager.MonthsPerYear + 1, Usual);

    /// <summary>Whether it can make sense to keep a good off sale until the next season.</summary>
    internal bool IsDearerNextSeason(BusinessCompanyGoods line) =>
        life.GameData.AllBusinessSupplys.Find(line.Id) is { } supply && PriceNextSeason(supply) > line.mPrice;

    public bool IsInSeason(BusinessSupply supply) => PercentIn(supply, life.PlayerData.month) == InSeason;

    public bool IsOutOfSeason(BusinessSupply supply) => PercentIn(supply, life.PlayerData.month) == OutOfSeason;

    /// <summary>Whether everybody wants a good this week, and the owner has found that out by selling it.</summary>
    public bool IsWanted(BusinessSupply supply) => Shop.foundWishes.Contains(supply.id);

    /// <summary>What people would like to have this week.</summary>
    public IEnumerable<ShopWish> Wishes =>
        from id in Shop.wantedGoods
        let supply = life.GameData.AllBusinessSupplys.Find(id)
        where supply is { wishes.Length: > 0 }
        select new ShopWish(supply, supply.wishes[Shop.weeks % supply.wishes.Length], IsWanted(supply));

    /// <summary>Whether everybody has a good, because the shop has sent so many this week or last week.</summary>
    public bool IsCommon(BusinessSupply supply) => Shop.commonGoods.Contains(supply.id);

    /// <summary>What this many further parcels of a good bring less, because everybody has one before all are sent.</summary>
    internal long LossOfPriceFall(BusinessSupply supply, long parcels)
    {
        if (IsCommon(supply)) return 0;
        var sent = Shop.weekState == ShopWeekState.NotBegun ? 0 : life.ShopStock.LineOf(supply)?.weekParcels ?? 0;
        var cheaper = Math.Clamp(sent + parcels - ParcelsForEverybody, 0, parcels);
        return cheaper * PriceOf(supply) * (Usual - Common) / Usual;
    }

    /// <summary>
    /// The goods on sale that everybody will have before the week is over, if the shop sends as many as it can. Others beside them
    /// would keep their price high.
    /// </summary>
    public IEnumerable<BusinessCompanyGoods> SoonCommon =>
        from good in life.ShopDays.ExpectedParcels(life.OnlineShop.DaysToStock)
        let sent = Shop.weekState == ShopWeekState.NotBegun ? 0 : good.Line.weekParcels
        where !Shop.commonGoods.Contains(good.Line.Id) && sent + good.Parcels >= ParcelsForEverybody
        select good.Line;

    /// <summary>Weekly: notices which goods everybody has now, draws those that are wanted, and lets all prices follow the market.</summary>
    internal void RunWeek()
    {
        Shop.commonGoods = [.. Shop.goods.Where(line => line.weekParcels >= ParcelsForEverybody).Select(line => line.Id)];
        DrawWishes();
        foreach (var line in Shop.goods)
        {
            line.weekParcels = 0;
            FollowMarket(line);
        }
    }

    /// <summary>
    /// Draws what people will want, among the goods that the shop can buy. Those of the week before are left out, and those out of season,
    /// which no owner would put on sale before knowing that they are wanted.
    /// </summary>
    internal void DrawWishes()
    {
        var offered = life.GameData.AllBusinessSupplys
            .Where(supply => life.ShopStock.IsOffered(supply) && !IsOutOfSeason(supply))
            .Where(supply => !Shop.wantedGoods.Contains(supply.id) && !IsCommon(supply))
            .Select(supply => supply.id)
            .ToArray();
        life.Random.Shuffle(offered);
        Shop.wantedGoods = [.. offered.Take(WantedGoods)];
        Shop.foundWishes.Clear();
    }

    /// <summary>
    /// Daily, after the parcels have left: makes the goods dear that everybody has wanted and that the shop has sent for the first time.
    /// Returns their ids.
    /// </summary>
    internal IReadOnlyList<int> NoticeWishes()
    {
        var lines = Shop.goods
            .Where(line => line.weekParcels > 0 && Shop.wantedGoods.Contains(line.Id) && !Shop.foundWishes.Contains(line.Id))
            .ToList();
        foreach (var line in lines)
        {
            Shop.foundWishes.Add(line.Id);
            Shop.guessedWishes++;
            FollowMarket(line);
        }
        return [.. lines.Select(line => line.Id)];
    }

    /// <summary>Daily, after the parcels have left: makes the goods cheaper that everybody has now. Returns their ids.</summary>
    internal IReadOnlyList<int> NoticeCommonGoods()
    {
        var lines = Shop.goods.Where(line => line.weekParcels >= ParcelsForEverybody && !Shop.commonGoods.Contains(line.Id)).ToList();
        foreach (var line in lines)
        {
            Shop.commonGoods.Add(line.Id);
            FollowMarket(line);
        }
        return [.. lines.Select(line => line.Id)];
    }

    void FollowMarket(BusinessCompanyGoods line)
    {
        if (life.GameData.AllBusinessSupplys.Find(line.Id) is { } supply) ShopStockRules.SetMarketPrice(line, PriceOf(supply));
    }

    static int PriceIn(BusinessSupply supply, int month, int demand) =>
        supply.price * PercentIn(supply, month) / Usual * demand / Usual;

    static int PercentIn(BusinessSupply supply, int month)
    {
        if (supply.season == 0) return Usual;
        return Math.Abs(supply.season - month) switch
        {
            0 => InSeason,
            DataManager.MonthsPerYear / 2 => OutOfSeason,
            _ => Usual,
        };
    }
}
