using LanternStreet.Core.Data;
using LanternStreet.Core.State;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Shell;
using LanternStreet.Game.Shopping.Backpack;

namespace LanternStreet.Tests.Shopping;

public class BackpackTests
{
    const int Bun = 10, Jasmine = 44;

    readonly GameStage game = new(GameData.Load(Content.PathOf("DataAssets")), new Settings());

    [Fact]
    public void One_eats_what_one_has_throws_the_rest_away_and_buys_a_larger_bag()
    {
        var life = game.PlayerData;
        (life.money, life.energy, life.propList) = (600, 50, [new Prop { propId = Bun, propHeld = 2 }, new Prop { propId = Jasmine, propHeld = 1 }]);
        (life.leader, life.passion, life.foresight, life.social, life.iq) = (150, 150, 150, 150, 150);
        new InventoryPanel(game).Open(game);
        game.Advance(1);

        Press("bag.use");
        Press("bag.use");
        Assert.Equal((58, Jasmine), (life.energy, Assert.Single(life.propList).propId));
        Assert.Null(game.Root.Find("bag.use")); // flowers are not eaten

        Press("bag.discard");
        Assert.Single(life.propList);
        Press("bag.discarded");
        Assert.Empty(life.propList);

        Press("bag.upgrade");
        Press("bag.enlarge");
        Assert.Equal((100, 15), (life.money, game.DataManager.getInventoryMax()));
    }

    void Press(string name)
    {
        game.Click(game.Root.Find(name)!);
        game.Advance(1);
    }
}
