using LanternStreet.Game.Shopping.Backpack;

namespace LanternStreet.Tests.Shopping;

public class InventoryPanelTests
{
    readonly GameStage game = TestGame.Create();

    [Fact]
    public void Food_shows_a_warning_once_the_energy_is_full()
    {
        game.PlayerData.energy = game.DataManager.MaxEnergy - 1;
        game.PlayerData.propList = [new Prop { propId = GoodsId.PorkBun, propHeld = 2 }];
        var warning = game.Text(BackpackRules.Txt.EnergyIsFull);
        new InventoryPanel(game).Open(game);
        game.Advance(1);
        Assert.DoesNotContain(warning, game.Front().Texts());

        game.Press("bag.use");
        Assert.Contains(warning, game.Front().Texts());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_present_says_if_a_part_of_it_no_longer_fits_into_the_heart(int lost)
    {
        const int partIsLost = 745053;
        var life = game.DataManager;
        var friend = life.GetNpcById(ContactId.Librarian)!;
        var present = life.GetGoodsDataById(life.GetContactById(friend.id)!.giftID[0])!;
        var gain = life.NpcActions.GainOfGift(present, friend);
        friend.close = life.Closeness.HeartSize(friend) - gain + lost;
        game.PlayerData.propList = [new Prop { propId = present.shopId, propHeld = 1 }];
        new InventoryPanel(game, friend.id, _ => { }).Open(game);
        game.Advance(1);

        Assert.Equal(lost > 0, game.Front().Texts().Contains(string.Format(game.Text(partIsLost), gain - lost)));
    }

    [Theory]
    [InlineData(10, 0)]
    [InlineData(99, 2)] // more would be wasted
    public void Whoever_has_moved_to_a_good_uses_it_up_with_every_Enter_but_not_the_next_one(int energy, int left)
    {
        var foods = game.GameData.AllGoods.Where(BackpackRules.IsConsumable).Take(2).ToList();
        game.PlayerData.energy = energy;
        game.PlayerData.propList = [.. foods.Select(food => new Prop { propId = food.shopId, propHeld = 3 })];
        new InventoryPanel(game).Open(game);
        game.Advance(1);
        while (game.Focus?.Name != "bag.use") game.PressKey(Key.Tab, thenWait: 0);

        for (var press = 0; press < 4; press++) game.PressKey(Key.Enter);

        Assert.Equal([left, 3], foods.Select(food => game.PlayerData.propList.Find(prop => prop.propId == food.shopId)?.propHeld ?? 0));
    }

    [Fact]
    public void A_supper_for_the_whole_street_is_told_after_its_effect_and_holds_up_no_other_story()
    {
        const int streetSupper = 103;
        var player = game.PlayerData;
        (player.energy, player.propList) = (10, [new Prop { propId = streetSupper, propHeld = 1 }]);
        game.DataManager.senceNow = game.GameData.AllSences.Find(PlaceId.Home)!;
        new InventoryPanel(game).Open(game);
        game.Advance(1);

        game.Press("bag.use");
        Assert.Equal(game.DataManager.MaxEnergy, player.energy);
        game.Advance(2);
        Assert.True(game.DataManager.Events.IsPlaying);
        while (game.DataManager.Events.IsPlaying) game.PressKey(Key.Enter);
        game.Advance(2);
        Assert.IsType<InventoryPanel>(game.Front());
        Assert.Equal(0, player.lastEventHour);
    }

    [Fact]
    public void Goods_can_be_consumed_and_discarded_and_the_backpack_upgraded()
    {
        var player = game.PlayerData;
        player.money = 600;
        player.energy = 50;
        player.propList =
            [new Prop { propId = GoodsId.PorkBun, propHeld = 2 }, new Prop { propId = GoodsId.Jasmine, propHeld = 1 }];
        player.leader = 150;
        player.passion = 150;
        player.foresight = 150;
        player.social = 150;
        player.iq = 150;
        new InventoryPanel(game).Open(game);
        game.Advance(1);

        game.Press("bag.use");
        game.Press("bag.use");
        Assert.Equal((58, GoodsId.Jasmine), (player.energy, Assert.Single(player.propList).propId));
        game.Advance(1);
        Assert.Contains("58", game.Front().Texts());
        Assert.Null(game.Root.Find("bag.use")); // a present cannot be consumed

        game.Press("bag.discard");
        Assert.Single(player.propList);
        game.Press("bag.discarded");
        Assert.Empty(player.propList);

        game.Press("bag.upgrade");
        game.Press("bag.enlarge");
        Assert.Equal((100, 25), (player.money, game.DataManager.getInventoryMax()));
    }
}
