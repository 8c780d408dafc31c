using LanternStreet.Game.Shopping.Backpack;

namespace LanternStreet.Tests.Shopping;

public class BackpackTests
{
    const int Bun = 10;
    const int Jasmine = 44;

    readonly GameStage game = TestGame.Create();

    [Fact]
    public void One_eats_what_one_has_throws_the_rest_away_and_buys_a_larger_bag()
    {
        var life = game.PlayerData;
        life.money = 600;
        life.energy = 50;
        life.propList = [new Prop { propId = Bun, propHeld = 2 }, new Prop { propId = Jasmine, propHeld = 1 }];
        life.leader = 150;
        life.passion = 150;
        life.foresight = 150;
        life.social = 150;
        life.iq = 150;
        new InventoryPanel(game).Open(game);
        game.Advance(1);

        game.Press("bag.use");
        game.Press("bag.use");
        Assert.Equal((58, Jasmine), (life.energy, Assert.Single(life.propList).propId));
        Assert.Null(game.Root.Find("bag.use")); // flowers are not eaten

        game.Press("bag.discard");
        Assert.Single(life.propList);
        game.Press("bag.discarded");
        Assert.Empty(life.propList);

        game.Press("bag.upgrade");
        game.Press("bag.enlarge");
        Assert.Equal((100, 15), (life.money, game.DataManager.getInventoryMax()));
    }
}
