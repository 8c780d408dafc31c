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
