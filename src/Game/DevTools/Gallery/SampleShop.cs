namespace LanternStreet.Game.DevTools;

/// <summary>Online shops for gallery pages and tests: one that was founded today, and one after four years.</summary>
public static class SampleShop
{
    const int MaturePackers = 28;

    /// <summary>The rule that starts the story of the shop's first day.</summary>
    const int FirstDayRule = 100001;

    /// <summary>Founds a shop with its first people, a server and an app, but without goods.</summary>
    public static BusinessCompanyBase New(GameStage game)
    {
        var player = game.PlayerData;
        player.myCompanyName = game.GameData.Pick("慢慢来百货", "慢慢來百貨", "No Rush Goods");
        player.myCompanyType = CompanyType.OnlineShop;
        player.createCompanys = 1;
        player.triggeredBaseEventControlID.Add(FirstDayRule);
        player.Diamonds = 25;
        player.energy = 90;
        (player.leader, player.social, player.foresight, player.passion, player.iq) = (1420, 1180, 1330, 990, 1375);
        SetDate(player, year: 2000, month: 3, day: 1);
        var shop = player.businessCompanyBase = new BusinessCompanyBase { funds = 1_780_000, initFans = true, payRent = true, Servers = 1 };
        shop.shareHoldings.Add(new CompanyShareHolding { npcId = 0, holding = 100 });
        game.DataManager.InitCompanyTask();
        HireMissing(game);
        game.DataManager.ShopApp.StartVersion();
        game.DataManager.OnlineShop.BeginVisit();
        return shop;
    }

    /// <summary>A shop in the largest office, with many goods, a week's complaints and two investors.</summary>
    public static BusinessCompanyBase Mature(GameStage game)
    {
        var shop = New(game);
        var player = game.PlayerData;
        SetDate(player, year: 2004, month: 2, day: 15);
        shop.officeLevel = 3;
        HireMissing(game);
        foreach (var kind in game.GameData.AllBusinessStaffs)
            if (game.DataManager.ShopStaff.GetStaffNum(kind.id) == 0) game.DataManager.Staff.AddStaffById(kind.id);
        game.DataManager.ShopStaff.Hire(game.GameData.AllBusinessStaffs[0], MaturePackers - 1);
        shop.funds = 86_400_000;
        shop.fans = 52_800;
        shop.stores = 40_000;
        shop.Servers = 30;
        shop.weeks = 180;
        shop.Develops = [5, 41, 112, 0];
        shop.FinancingProgress = 2;
        shop.FinancingProLevel = 3;
        (shop.ADType, shop.ADEffectDays) = (3, 4);
        (shop.DailyVisitors, shop.DailyOrders, shop.TopDailyOrders, shop.LastDailyOrderCompleted) = (1_204_000, 48_300, 52_000, 3230);
        (shop.weekSaleFlow, shop.lastWeekSaleFlow, shop.weekOrderCompleted) = (1_146_000, 1_098_500, 16_150);
        (shop.weekExpressCost, shop.lastWeekExpressCost, shop.lastWeekFans, shop.lastWeekStores) = (129_200, 131_400, 50_100, 24_600);
        shop.lastFunds = 85_900_000;
        shop.weekly = new BusinessCompanyMonthly { purchaseCost = 380_000 };
        shop.monthly = new BusinessCompanyMonthly { saleIncome = 4_410_000, purchaseCost = 1_320_000, adCost = 250_000, otherCost = 511_000 };
        shop.FundFlus =
        [
            new() { month = 1, sellIncome = 8_920_000, investIncome = 400_000, purchaseCost = 2_640_000, adCost = 500_000, otherCost = 1_022_000 },
            new() { month = 2, sellIncome = 4_410_000, purchaseCost = 1_320_000, adCost = 250_000, devCost = 240_000, staffCost = 185_000, otherCost = 511_000 },
            new() { month = 3 },
            new() { month = 4 },
        ];
        AddGoods(game, kinds: 12);
        shop.goods[1].ordersAtOtherPrices.Add(new BusinessCompanyOrders { price = shop.goods[1].sPrice - 9, orders = 120 });
        for (var i = 0; i < 14; i++) game.DataManager.ShopComplaints.complainsLogic(ComplaintKind.Waiting + i % 3);
        return shop;
    }

    /// <summary>Fills the shelves with goods that the shop may buy, most of them on sale at a good price.</summary>
    public static void AddGoods(GameStage game, int kinds)
    {
        var shop = game.PlayerData.businessCompanyBase;
        var supplies = game.GameData.AllBusinessSupplys.OrderBy(supply => supply.dailyOrders).ThenByDescending(supply => supply.price).Take(kinds);
        foreach (var supply in supplies)
        {
            var ordinal = shop.goods.Count;
            shop.goods.Add(new BusinessCompanyGoods
            {
                Id = supply.id,
                type = supply.type,
                mPrice = supply.price,
                pPrice = ShopStockRules.UnitPriceOf(supply, ShopStockRules.MaxUnits),
                sPrice = ordinal % 5 == 3
                    ? ShopStockRules.UnitPriceOf(supply, ShopStockRules.MaxUnits)
                    : supply.price,
                amount = shop.stores * (kinds - ordinal) / (kinds * kinds),
                orders = 640 - 45 * ordinal,
                state = ordinal % 5 == 3 ? 0 : 1,
            });
        }
    }

    static void HireMissing(GameStage game)
    {
        foreach (var kind in game.DataManager.ShopStaff.MissingKinds.ToList()) game.DataManager.ShopStaff.Hire(kind);
    }

    static void SetDate(PlayerData player, int year, int month, int day)
    {
        (player.year, player.month, player.day, player.hour, player.minute) = (year, month, day, 10, 0);
        player.week = (day - 1) % 7 + 1;
    }
}
