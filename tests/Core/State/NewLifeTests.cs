using LanternStreet.Tests.Core.Save;

namespace LanternStreet.Tests.Core.State;

public class NewLifeTests
{
    static readonly GameData Tables = ContentFixture.Tables(
        ("Contact", """
            {"id":7}
            {"id":3}
            """),
        ("Letter", """
            {"id":1}
            {"id":2,"arriveDay":3}
            """),
        ("TaskFollow", """{"id":4,"senceId":12}"""),
        ("JobAward", """{"id":5}"""),
        ("Book", """{"id":6}"""),
        ("Shop", """
            {"shopId":1,"tabType":2,"shopType":3,"amount":4,"onSale":1}
            {"shopId":2,"onSale":1}
            {"shopId":3}
            """));

    readonly DataManager life = DataManager.NewLife(Tables, new SilentShell(), new StoppedClock(), new Random(1));

    [Fact]
    public void A_life_begins_on_a_morning_in_spring_with_two_letters_to_write()
    {
        Assert.Equal((1999_01_09, 900, 2), (life.gameDate, life.gameTime, life.PlayerData.week));
        Assert.Equal([7, 3], life.PlayerData.npcs.Select(npc => npc.id));
        Assert.Equal([2, 1], life.PlayerData.sentLetter.Select(letter => letter.id));
        Assert.Equal((4, -1, 12), life.PlayerData.myTaskFollows.Select(task => (task.id, task.status, task.senceId)).Single());
        Assert.Equal((5, 6), (life.PlayerData.myJobAwards.Single().id, life.PlayerData.books.Single().id));
    }

    [Fact]
    public void A_new_life_keeps_no_value_of_the_previous_one()
    {
        var first = SaveTestData.Values(life.PlayerData).ToList();
        life.PlayerData.sentLetter[0].arriveDay = -8;
        SaveTestData.FillAllFields(life.PlayerData);

        life.initPlayerData();

        Assert.Equal(first, SaveTestData.Values(life.PlayerData));
    }

    [Fact]
    public void Goods_that_are_new_in_the_table_are_added_to_the_shop()
    {
        life.PlayerData.shopGoods = [new MyShop { id = 2, isNew = false, amount = 9 }];

        life.InitShopGoods();

        Assert.Equal(
            [(2, 9, 1, false), (1, 4, 1, true), (3, 0, 0, true)],
            life.PlayerData.shopGoods.Select(good => (good.id, good.amount, good.onSale, good.isNew)));
    }
}
