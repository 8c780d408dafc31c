using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class GoodsTests
{
    // Rows of the table below.
    const int Apple = 30;
    const int Scarf = 31;
    const int Phone = GoodsId.ClamPhone;
    const int Ticket = 67;
    const int Cat = 80;
    const int Lion = 81;
    const int Lamp = 90;

    readonly RecordingShell shell = new();
    readonly DataManager life;

    public GoodsTests() => life = CreateLifeWith(shell,
        ("BagUpgrade", """{"id":2,"capacity":12}"""),
        ("Shop", $$"""
            {"shopId":30,"shopType":3,"inInventory":1,"amount":5}
            {"shopId":31,"shopType":4,"inInventory":1}
            {"shopId":3,"shopType":{{GoodsKind.Phone}}}
            {"shopId":67,"shopType":9}
            {"shopId":80,"shopType":{{GoodsKind.Cat}}}
            {"shopId":81,"shopType":{{GoodsKind.Cat}}}
            {"shopId":90,"shopType":5}
            """));

    [Theory]
    [InlineData(1, 7, 3, 10)]
    [InlineData(1, 7, 4, 7)] // if not all fit, none is added
    [InlineData(2, 7, 4, 11)] // a larger backpack
    [InlineData(1, 10, 1, 10)] // pieces count, not kinds
    public void Goods_are_added_to_the_backpack_only_if_all_fit(int level, int held, int added, int heldAfter)
    {
        life.PlayerData.InventoryLevel = level;
        life.AddProp(Apple, held);

        life.AddProp(Scarf, added);

        Assert.Equal(heldAfter, life.getInventoryNums());
        Assert.Equal(heldAfter == held ? ["tip"] : [], shell.Shown);
    }

    [Fact]
    public void Pieces_of_one_good_share_an_entry_until_the_last_is_used()
    {
        var newEntries = 0;
        life.AddPropEvent += () => newEntries++;

        life.AddProp(Apple, 1);
        life.AddProp(Apple, 2);
        life.UsePropById(Apple);

        Assert.Equal([(Apple, 2)], life.PlayerData.propList.Select(prop => (prop.propId, prop.propHeld)));
        Assert.Equal(1, newEntries);

        for (var i = 0; i < 3; i++) life.removePropById(Apple);

        Assert.Empty(life.PlayerData.propList);
    }

    [Fact]
    public void A_good_that_is_gone_can_be_bought_with_diamonds_again()
    {
        int[] bought = [Apple, Phone, Cat, Lamp, Ticket];
        foreach (var good in bought) life.SetShopCostDiamond(good, true);
        life.AddProp(Apple, 1);
        foreach (var good in bought[1..]) life.AddProp2(good, 2);

        life.UsePropById(Apple);
        life.RemoveProp2ById(Phone);
        life.RemoveProp2ByType(GoodsKind.Cat);
        life.minusProp2NumById(Lamp, 1);
        life.minusProp2NumById(Ticket, 5);

        Assert.Equal([Lamp], bought.Where(life.GetShopCostDiamond));
        Assert.Equal([(Lamp, 1)], life.PlayerData.propList2.Select(prop => (prop.propId, prop.propHeld)));
    }

    [Fact]
    public void Possessions_are_found_by_their_kind_and_need_no_backpack_space()
    {
        life.AddProp(Phone, 10); // fills the backpack, and does not count as a possession
        Assert.False(life.checkPhone());

        foreach (var good in new[] { Phone, Cat, Lion, Lamp }) life.AddProp2(good, 1);

        Assert.True(life.checkPhone());
        Assert.False(life.checkComputer());
        Assert.Equal(Cat, life.GetProp2ByType(GoodsKind.Cat));

        life.RemoveProp2ByType(GoodsKind.Cat); // the cat and the lion

        Assert.Equal(0, life.GetProp2ByType(GoodsKind.Cat));
        Assert.True(life.checkProp2(Lamp));
    }

    [Fact]
    public void The_shop_keeps_a_stock_only_of_known_goods()
    {
        const int UnknownGood = 999;

        life.ChangeGoodsAmountById(Apple, -2);
        life.ChangeGoodsAmountById(UnknownGood, 4);

        Assert.Equal((3, 0), (life.GetGoodsAmountById(Apple), life.GetGoodsAmountById(UnknownGood)));
    }

    [Theory]
    [InlineData(150, 500, 2, 0)]
    [InlineData(149, 500, 1, 500)] // one attribute is too low
    [InlineData(150, 499, 1, 499)]
    [InlineData(150, 500, 2, 0, 3)] // there is no larger size
    public void A_larger_backpack_needs_cash_and_attributes(int passion, long money, int level, long moneyAfter, int tries = 1)
    {
        var life = CreateLifeWith(shell, ("BagUpgrade", """
            {"id":1,"capacity":10,"param":[0,0,0,0,0]}
            {"id":2,"capacity":15,"param":[0,150,0,0,0],"cost":500}
            """));
        life.PlayerData.passion = passion;
        life.PlayerData.money = money;

        for (var i = 0; i < tries; i++) life.Backpack.upgrade();

        Assert.Equal((level, moneyAfter), (life.PlayerData.InventoryLevel, life.PlayerData.money));
    }
}
