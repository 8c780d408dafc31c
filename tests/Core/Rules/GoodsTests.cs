using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class GoodsTests
{
    const int Apple = 30;
    const int Scarf = 31;
    const int Phone = 3;
    const int Ticket = 67;
    const int Cat = 80;
    const int Lion = 81;
    const int Lamp = 90;

    readonly TalkingShell shell = new();
    readonly DataManager life;

    public GoodsTests() => life = LifeWith(shell,
        ("BagUpgrade", """{"id":2,"capacity":12}"""),
        ("Shop", """
            {"shopId":30,"shopType":3,"inInventory":1,"amount":5}
            {"shopId":31,"shopType":4,"inInventory":1}
            {"shopId":3,"shopType":2}
            {"shopId":67,"shopType":9}
            {"shopId":80,"shopType":19}
            {"shopId":81,"shopType":19}
            {"shopId":90,"shopType":5}
            """));

    [Theory]
    [InlineData(1, 7, 3, 10)]
    [InlineData(1, 7, 4, 7)] // no room for all of them: none is taken
    [InlineData(2, 7, 4, 11)] // a larger backpack
    [InlineData(1, 10, 1, 10)] // one kind of goods can fill it
    public void The_backpack_takes_what_it_has_room_for(int level, int held, int added, int then)
    {
        life.PlayerData.InventoryLevel = level;
        life.AddProp(Apple, held);

        life.AddProp(Scarf, added);

        Assert.Equal(then, life.getInventoryNums());
        Assert.Equal(then == held ? ["tip"] : [], shell.Said);
    }

    [Fact]
    public void Goods_of_one_kind_lie_together_until_the_last_one_is_used()
    {
        var newKinds = 0;
        life.AddPropEvent += () => newKinds++;

        life.AddProp(Apple, 1);
        life.AddProp(Apple, 2);
        life.UsePropById(Apple);

        Assert.Equal([(Apple, 2)], life.PlayerData.propList.Select(prop => (prop.propId, prop.propHeld)));
        Assert.Equal(1, newKinds);

        for (var i = 0; i < 3; i++) life.removePropById(Apple);

        Assert.Empty(life.PlayerData.propList);
    }

    [Fact]
    public void What_is_gone_can_be_bought_with_diamonds_again()
    {
        int[] bought = [Apple, Phone, Cat, Lamp, Ticket];
        foreach (var good in bought) life.SetShopCostDiamond(good, true);
        life.AddProp(Apple, 1);
        foreach (var good in bought[1..]) life.AddProp2(good, 2);

        life.UsePropById(Apple);
        life.RemoveProp2ById(Phone);
        life.RemoveProp2ByType(19);
        life.minusProp2NumById(Lamp, 1);
        life.minusProp2NumById(Ticket, 5);

        Assert.Equal([Lamp], bought.Where(life.GetShopCostDiamond));
        Assert.Equal([(Lamp, 1)], life.PlayerData.propList2.Select(prop => (prop.propId, prop.propHeld)));
    }

    [Fact]
    public void Owned_things_are_found_by_their_kind_and_need_no_room()
    {
        life.AddProp(Phone, 10); // a phone in the backpack is a present for somebody else
        Assert.False(life.checkPhone());

        foreach (var thing in new[] { Phone, Cat, Lion, Lamp }) life.AddProp2(thing, 1);

        Assert.True(life.checkPhone());
        Assert.False(life.checkComputer());
        Assert.Equal(Cat, life.GetProp2ByType(19));

        life.RemoveProp2ByType(19); // both of them

        Assert.Equal(0, life.GetProp2ByType(19));
        Assert.True(life.checkProp2(Lamp));
    }

    [Fact]
    public void The_shop_counts_what_it_has_left()
    {
        life.ChangeGoodsAmountById(Apple, -2);
        life.ChangeGoodsAmountById(999, 4);

        Assert.Equal((3, 0), (life.GetGoodsAmountById(Apple), life.GetGoodsAmountById(999)));
    }

    [Theory]
    [InlineData(150, 500, 2, 0)]
    [InlineData(149, 500, 1, 500)] // one attribute is enough to be refused
    [InlineData(150, 499, 1, 499)]
    [InlineData(150, 500, 2, 0, 3)] // there is nothing larger
    public void Who_carries_more_pays_for_it_and_is_up_to_it(int passion, long money, int level, long left, int times = 1)
    {
        var life = LifeWith(shell, ("BagUpgrade", """
            {"id":1,"capacity":10,"param":[0,0,0,0,0]}
            {"id":2,"capacity":15,"param":[0,150,0,0,0],"cost":500}
            """));
        life.PlayerData.passion = passion;
        life.PlayerData.money = money;

        for (; times > 0; times--) life.Backpack.upgrade();

        Assert.Equal((level, left), (life.PlayerData.InventoryLevel, life.PlayerData.money));
    }
}
