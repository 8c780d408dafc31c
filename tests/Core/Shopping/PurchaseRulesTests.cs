using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Shopping;

/// <summary>Who can buy what, and what changes hands.</summary>
public class PurchaseRulesTests
{
    const int Computer = 1;
    const int Phone = 2;
    const int Tower = 16;
    const int Spring = 17;
    const int Tonic = 19;
    const int Bun = 30;
    const int Dog = 70;
    const int OldDog = 71;
    const int Table = 90;
    const int GoodTable = 91;
    const int BestTable = 92;

    readonly DataManager life = LifeWith(null, ("Shop", """
        {"shopId":1,"shopType":1,"houseId":2,"onSale":1,"costDiamonds":20}
        {"shopId":2,"shopType":2,"onSale":1,"costDiamonds":20}
        {"shopId":16,"shopType":6,"onSale":1,"costDiamonds":20}
        {"shopId":17,"shopType":6,"houseId":2,"onSale":1,"costDiamonds":20}
        {"shopId":19,"shopType":22,"onSale":1,"costDiamonds":5}
        {"shopId":30,"shopType":4,"shopPrice":12,"amount":2}
        {"shopId":70,"shopType":18,"costDiamonds":60}
        {"shopId":71,"shopType":18,"costDiamonds":60}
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
    [InlineData(Tower, 2, 0, Availability.Locked)] // for company owners
    [InlineData(Spring, 2, 0, Availability.Open)]
    [InlineData(Table, 2, 0, Availability.Open)]
    [InlineData(GoodTable, 2, 0, Availability.Locked)] // the one before it is missing
    [InlineData(GoodTable, 2, Table, Availability.Open)]
    [InlineData(BestTable, 2, GoodTable, Availability.Locked)]
    [InlineData(BestTable, 3, GoodTable, Availability.Open)]
    [InlineData(Table, 2, GoodTable, Availability.Passed)]
    public void Some_goods_want_a_home_or_the_piece_before_them(int good, int house, int table, Availability then)
    {
        Player.myHouse.id = house;
        Player.table_id = table;
        Assert.Equal(then, life.Availability.checkShop(Row(good)));
    }

    [Theory]
    [InlineData(Bun, 12, 9, 0)]
    [InlineData(Bun, 11, 0, 15025)]
    [InlineData(Bun, 100, 10, 15035)]
    [InlineData(Tonic, 0, 10, 15035)] // diamonds do not make room either
    [InlineData(Phone, 0, 10, 0)] // what is worn needs none
    public void A_refused_purchase_changes_nothing(int good, long money, int inBag, int reason)
    {
        Player.money = money;
        life.AddProp(Dog, inBag);
        Assert.Equal((reason, reason == 0), (life.Purchases.RefusalOf(Row(good)), life.Purchases.Buy(Row(good))));
        if (reason != 0) Assert.Equal((money, 100, inBag), (Player.money, Player.Diamonds, life.getInventoryNums()));
    }

    [Fact]
    public void A_good_is_sold_out_until_tomorrow()
    {
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(_ => life.Purchases.Buy(Row(Bun))).ToArray());
        Assert.Equal((76L, 24L, 2), (Player.money, Player.moneyFluList[^1].shopCost, life.getInventoryNums()));
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal(0, life.Purchases.RefusalOf(Row(Bun)));
    }

    [Fact]
    public void What_is_paid_with_diamonds_arrives_and_is_paid_once()
    {
        Assert.True(life.Purchases.Buy(Row(Spring)));
        Assert.True(life.Purchases.Buy(Row(Phone)));
        Assert.False(life.Purchases.Buy(Row(Phone)));
        Assert.True(life.Purchases.Buy(Row(Tonic)) && life.Purchases.Buy(Row(Tonic)));

        Assert.Equal(50, Player.Diamonds);
        Assert.Equal([(Spring, 1), (Tonic, 2)], Player.propList.Select(prop => (prop.propId, prop.propHeld)));
        Assert.Equal([11], Player.getLetters.Select(letter => letter.id));
        life.UsePropById(Spring);
        Assert.True(life.Purchases.Buy(Row(Spring)));
    }

    [Fact]
    public void A_new_piece_takes_the_place_of_the_old_one()
    {
        Player.Diamonds = 200;
        foreach (var good in (int[])[Table, GoodTable, Dog, OldDog]) Assert.True(life.Purchases.Buy(Row(good)));

        Assert.Equal((GoodTable, OldDog, 5), (Player.table_id, Player.pet_dog!.id, Player.pet_dog.hp));
        Assert.Equal([GoodTable, OldDog], Player.propList2.Select(prop => prop.propId));
        // Only what would be missed is asked about: a dog, or a better table.
        var missed = new[] { Table, Dog, BestTable }.Select(good => life.Availability.WouldLose(Row(good))?.shopId);
        Assert.Equal([GoodTable, OldDog, null], missed);
    }

    [Theory]
    [InlineData(7, 3, 100, 0)]
    [InlineData(7, 4, 100, 15031)]
    [InlineData(0, 3, 35, 15032)]
    public void Stock_for_the_stall_is_bought_whole_or_not_at_all(int inBag, int pieces, long money, int reason)
    {
        Player.money = money;
        Player.UnlockStall = 1;
        life.AddProp(Dog, inBag);
        var order = new Dictionary<Shop, int> { [Row(Bun)] = pieces, [Row(Tonic)] = 0 };

        Assert.Equal((reason, reason == 0), (life.StallStock.RefusalOf(order), life.StallStock.stallItemBuy(order)));

        var bought = reason == 0 ? pieces : 0;
        Assert.Equal((money - 12 * bought, inBag + bought), (Player.money, life.getInventoryNums()));
        Assert.Equal(reason == 0 ? 2 : 1, Player.UnlockStall); // the stall opens with the first goods for it
    }

    Shop Row(int id) => life.GameData.AllGoods.Find(id)!;
}
