using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Shopping;

/// <summary>Which goods are unlocked, and buying them. The player has 100 coins and 100 diamonds.</summary>
public class PurchaseRulesTests
{
    // Rows of the table below.
    const int Computer = 1;
    const int Phone = 2;
    const int Refill = 19;
    const int Bun = 30;
    const int Dog = 70;
    const int OtherDog = 71;
    const int Table = 90;
    const int GoodTable = 91;
    const int BestTable = 92;

    readonly DataManager life = CreateLifeWith(null, ("Shop", """
        {"shopId":1,"shopType":1,"houseId":2,"onSale":1,"costDiamonds":20}
        {"shopId":2,"shopType":2,"onSale":1,"costDiamonds":20}
        {"shopId":16,"shopType":6,"inInventory":1,"onSale":1,"costDiamonds":20}
        {"shopId":17,"shopType":6,"inInventory":1,"houseId":2,"onSale":1,"costDiamonds":20}
        {"shopId":19,"shopType":22,"inInventory":1,"onSale":1,"costDiamonds":5}
        {"shopId":30,"shopType":4,"inInventory":1,"shopPrice":12,"amount":2}
        {"shopId":70,"shopType":18,"costDiamonds":60}
        {"shopId":71,"shopType":18,"costDiamonds":60}
        {"shopId":67,"shopType":1,"onSale":1,"costDiamonds":10}
        {"shopId":90,"shopType":10,"costDiamonds":8}
        {"shopId":91,"shopType":10,"preId":90,"costDiamonds":8}
        {"shopId":92,"shopType":10,"preId":91,"houseId":3,"costDiamonds":8}
        """), ("Pet", """
        {"shopId":70,"type":1,"hp":9}
        {"shopId":71,"type":1,"hp":5}
        """), ("Letter", """{"id":11}"""));

    PlayerData Player => life.PlayerData;

    public PurchaseRulesTests()
    {
        Player.money = 100;
        Player.Diamonds = 100;
        Player.hasHome = true;
        Player.myHouse.id = 2;
    }

    [Theory]
    [InlineData(Computer, 1, 0, Availability.Locked)] // the home is too small
    [InlineData(Computer, 2, 0, Availability.Open)]
    [InlineData(GoodsId.JuiceTower, 2, 0, Availability.Locked)] // needs a company
    [InlineData(GoodsId.HotSpringWeekend, 2, 0, Availability.Open)]
    [InlineData(Table, 2, 0, Availability.Open)]
    [InlineData(GoodTable, 2, 0, Availability.Locked)] // the one before it is missing
    [InlineData(GoodTable, 2, Table, Availability.Open)]
    [InlineData(BestTable, 2, GoodTable, Availability.Locked)]
    [InlineData(BestTable, 3, GoodTable, Availability.Open)]
    [InlineData(Table, 2, GoodTable, Availability.Superseded)]
    public void Some_goods_require_a_home_or_the_previous_piece(int good, int house, int table, Availability expected)
    {
        Player.myHouse.id = house;
        Player.table_id = table;
        Assert.Equal(expected, life.Availability.checkShop(Row(good)));
    }

    [Theory]
    [InlineData(Bun, 12, 9, 0)]
    [InlineData(Bun, 11, 0, SharedTxt.NoMoney)]
    [InlineData(Bun, 100, 10, SharedTxt.BagFull)]
    [InlineData(Refill, 0, 10, SharedTxt.BagFull)] // goods for diamonds need room too
    [InlineData(Phone, 0, 10, 0)] // a device does not go into the backpack
    public void A_refused_purchase_changes_nothing(int good, long money, int inBag, int refusal)
    {
        Player.money = money;
        life.AddProp(Dog, inBag);
        Assert.Equal((RefusalWith(refusal), refusal == 0), (life.Purchases.RefusalOf(Row(good)), life.Purchases.Buy(Row(good))));
        if (refusal != 0) Assert.Equal((money, 100, inBag), (Player.money, Player.Diamonds, life.getInventoryNums()));
    }

    [Fact]
    public void The_shop_sells_what_its_row_or_an_event_has_put_on_sale()
    {
        Player.shopGoods.Single(good => good.id == Dog).onSale = 1;
        var sold = life.Purchases.GoodsOnSale(GoodsKind.Phone, GoodsKind.Food, GoodsKind.Dog);
        Assert.Equal([Phone, Dog], sold.Select(good => good.shopId));
    }

    [Fact]
    public void A_good_is_sold_out_until_tomorrow()
    {
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(_ => life.Purchases.Buy(Row(Bun))).ToArray());
        Assert.Equal((76L, 24L, 2), (Player.money, Player.moneyFluList[^1].shopCost, life.getInventoryNums()));
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Null(life.Purchases.RefusalOf(Row(Bun)));
    }

    [Fact]
    public void A_good_for_diamonds_cannot_be_bought_again_while_owned_unless_it_is_a_refill()
    {
        Assert.True(life.Purchases.Buy(Row(GoodsId.HotSpringWeekend)));
        Assert.True(life.Purchases.Buy(Row(Phone)));
        Assert.False(life.Purchases.Buy(Row(Phone)));
        Assert.True(life.Purchases.Buy(Row(Refill)) && life.Purchases.Buy(Row(Refill)));

        Assert.Equal(50, Player.Diamonds);
        Assert.Equal([(GoodsId.HotSpringWeekend, 1), (Refill, 2)], Player.propList.Select(prop => (prop.propId, prop.propHeld)));
        Assert.Equal([LetterId.AboutNewPhone], Player.getLetters.Select(letter => letter.id));
        life.UsePropById(GoodsId.HotSpringWeekend);
        Assert.True(life.Purchases.Buy(Row(GoodsId.HotSpringWeekend)));
    }

    [Theory]
    [InlineData(Phone, false)]
    [InlineData(GoodsId.TravelTicket, true)] // one more trip
    public void A_device_that_was_a_present_is_not_sold_again(int good, bool isSold)
    {
        life.AddProp2(good, 1);
        Assert.Equal(isSold, life.Purchases.Buy(Row(good)));
    }

    [Fact]
    public void New_furniture_or_a_new_pet_replaces_the_old_one()
    {
        Player.Diamonds = 200;
        Assert.Null(life.Availability.WouldLose(Row(Table)));
        foreach (var good in (int[])[Table, GoodTable, Dog, OtherDog]) Assert.True(life.Purchases.Buy(Row(good)));

        Assert.Equal((GoodTable, OtherDog, 5), (Player.table_id, Player.pet_dog!.id, Player.pet_dog.hp));
        Assert.Equal([GoodTable, OtherDog], Player.propList2.Select(prop => prop.propId));
        var losses = new[] { Table, Dog, BestTable }.Select(good => life.Availability.WouldLose(Row(good))?.shopId);
        Assert.Equal([GoodTable, OtherDog, GoodTable], losses);
    }

    [Theory]
    [InlineData(7, 3, 100, 0)]
    [InlineData(7, 4, 100, StallStockRules.Txt.OrderTooLarge)]
    [InlineData(0, 3, 35, StallStockRules.Txt.OrderTooExpensive)]
    public void Stock_for_the_stall_is_bought_whole_or_not_at_all(int inBag, int pieces, long money, int refusal)
    {
        Player.money = money;
        Player.UnlockStall = UnlockState.JustUnlocked;
        life.AddProp(Dog, inBag);
        var order = new Dictionary<Shop, int> { [Row(Bun)] = pieces, [Row(Refill)] = 0 };

        Assert.Equal((RefusalWith(refusal), refusal == 0), (life.StallStock.RefusalOf(order), life.StallStock.stallItemBuy(order)));

        var bought = refusal == 0 ? pieces : 0;
        Assert.Equal((money - 12 * bought, inBag + bought), (Player.money, life.getInventoryNums()));
        // The stall opens with its first stock.
        Assert.Equal(refusal == 0 ? UnlockState.FirstVisit : UnlockState.JustUnlocked, Player.UnlockStall);
    }

    Shop Row(int id) => life.GameData.AllGoods.Find(id)!;
}
