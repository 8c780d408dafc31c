namespace LanternStreet.Core.Ecommerce;

/// <summary>The room in the warehouse, and the visitors that the servers can take.</summary>
public sealed class ShopCapacityRules(DataManager life)
{
    public const int VisitorsPerServer = 50_000;
    public const int ServerPrice = 20_000;
    public const int MaxServers = 100_000;
    public const int MaxStorage = 200_000_000;

    /// <summary>Storage is added in steps of this size.</summary>
    public const int StorageStep = 1000;

    /// <summary>How many visitors new servers can take, compared to those of the busiest day. A shop has more each week.</summary>
    const double Reserve = 1.1;

    /// <summary>What the shop must have in its funds for each new unit of storage. It does not pay it.</summary>
    const int FundsPerUnit = 10;

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The number of visitors at which the servers are overloaded.</summary>
    public long VisitorsPerDay => (long)Shop.Servers * VisitorsPerServer;

    /// <summary>The most storage that can be added now.</summary>
    public int MaxNewStorage =>
        (int)Math.Clamp(Shop.funds / FundsPerUnit, 0, Math.Max(MaxStorage - Shop.stores, 0)) / StorageStep * StorageStep;

    /// <summary>The most servers that can be bought now, without closing the shop for lack of funds.</summary>
    public int MaxNewServers => (int)Math.Clamp((Shop.funds - 1) / ServerPrice, 0, Math.Max(MaxServers - Shop.Servers, 0));

    /// <summary>
    /// The storage that makes room for a large order of every good that the shop can buy. It costs nothing, so small steps would only be a
    /// chore. 0 if none can be added.
    /// </summary>
    public int UsefulStorage
    {
        get
        {
            var roomForAllGoods = (long)life.GameData.AllBusinessSupplys.Count(life.ShopStock.IsOffered) * ShopStockRules.MaxUnits;
            var units = Math.Max(roomForAllGoods - life.ShopStock.FreeStorage, life.ShopRestock.MissingRoom);
            return (int)Math.Clamp((units + StorageStep - 1) / StorageStep * StorageStep, 0, MaxNewStorage);
        }
    }

    /// <summary>Whether the free storage may be too little soon: for a large order of one good, or for what the goods on sale still need.</summary>
    /// <param name="unitsToBuy">What the player is about to buy.</param>
    public bool NeedsStorage(int unitsToBuy = 0) =>
        life.ShopStock.FreeStorage - unitsToBuy < ShopStockRules.MaxUnits || life.ShopRestock.MissingRoom > 0;

    /// <summary>How many more servers the busiest day of this week may need, with a reserve for the next weeks, or 0 if there are enough.</summary>
    public int MissingServers => life.ShopDays.Outlook is { CanBeOverloaded: true } outlook
        ? (int)Math.Clamp((long)(outlook.MostVisitors * Reserve) / VisitorsPerServer + 1 - Shop.Servers, 0, MaxServers)
        : 0;

    /// <summary>The reason why no storage can be added, or null.</summary>
    public Refusal? RefusalOfStorage()
    {
        if (Shop.stores >= MaxStorage) return Refusal.OfShop(BusinessCommonTxt.WarehouseIsLargest);
        return MaxNewStorage == 0 ? ShopAccountRules.NotEnoughFunds : null;
    }

    /// <summary>Adds storage in whole steps, at most <see cref="MaxNewStorage"/>.</summary>
    public void AddStorage(int units) => Shop.stores += Math.Clamp(units, 0, MaxNewStorage) / StorageStep * StorageStep;

    /// <summary>Adds the storage that is missing for this many further units.</summary>
    internal void MakeRoomFor(int units)
    {
        var missing = (int)Math.Max(units - life.ShopStock.FreeStorage, 0);
        AddStorage((missing + StorageStep - 1) / StorageStep * StorageStep);
    }

    /// <summary>The reason why no server can be bought, or null. The first one comes by an event.</summary>
    public Refusal? RefusalOfServers()
    {
        if (Shop.Servers == 0) return Refusal.OfShop(BusinessCommonTxt.NoServer);
        if (Shop.Servers >= MaxServers) return Refusal.OfShop(BusinessCommonTxt.MostServers);
        return MaxNewServers == 0 ? ShopAccountRules.NotEnoughFunds : null;
    }

    /// <summary>Buys servers, at most <see cref="MaxNewServers"/>. They stand in the yearly accounts, but not in the month's report.</summary>
    public void BuyServers(int count)
    {
        var bought = Math.Clamp(count, 0, MaxNewServers);
        if (bought == 0 || RefusalOfServers() != null) return;
        Shop.Servers += bought;
        life.ShopAccount.Pay((long)bought * ServerPrice, account => ref account.devCost);
    }

    static class BusinessCommonTxt
    {
        public const int NoServer = 20008;
        public const int WarehouseIsLargest = 20011;
        public const int MostServers = 20012;
    }
}
