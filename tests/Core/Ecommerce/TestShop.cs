using LanternStreet.Core.Save;
using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.Ecommerce;

/// <summary>Creates online shops on the game's own tables.</summary>
static class TestShop
{
    public static DataManager Create(long funds = 2_000_000, SaveSlots? slots = null)
    {
        var life = EventLife.Create(slots: slots);
        life.OpenShop(funds);
        return life;
    }

    /// <summary>The owner stands in the office on a Monday, with one packer, photographer and listener, a server and an app.</summary>
    public static void OpenShop(this DataManager life, long funds = 2_000_000)
    {
        var player = life.PlayerData;
        player.SetDate(month: 2, day: 1, hour: 10);
        player.myCompanyType = CompanyType.OnlineShop;
        player.businessCompanyBase = new BusinessCompanyBase { funds = funds, initFans = true, payRent = true, Servers = 1 };
        player.businessCompanyBase.shareHoldings.Add(new CompanyShareHolding { holding = 100 });
        life.GoTo(PlaceId.OnlineShop);
        life.InitCompanyTask();
        foreach (var kind in life.ShopStaff.MissingKinds.ToList()) life.ShopStaff.Hire(kind);
        life.ShopApp.StartVersion();
    }

    /// <summary>Adds a good that is on sale at its market price.</summary>
    public static BusinessCompanyGoods AddGoods(this DataManager life, int amount = 1000, long orders = 0, int price = 100)
    {
        var goods = life.PlayerData.businessCompanyBase.goods;
        var line = new BusinessCompanyGoods
        {
            Id = life.GameData.AllBusinessSupplys[goods.Count].id,
            amount = amount,
            orders = orders,
            mPrice = price,
            sPrice = price,
            pPrice = price / 2,
            state = 1,
        };
        goods.Add(line);
        return line;
    }

    /// <summary>Sets how many parcels can be sent in a day.</summary>
    public static void SetCapacity(this DataManager life, int parcels) => life.ShopStaff.RecordOf(BusinessStaffId.Packer)!.ability = parcels;
}
