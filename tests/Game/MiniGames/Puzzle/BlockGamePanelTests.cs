using LanternStreet.Core.MiniGames.Blocks;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.MiniGames.Puzzle.Blocks;

namespace LanternStreet.Tests.MiniGames.Puzzle;

public class BlockGamePanelTests
{
    readonly GameStage game = TestGame.Create();

    [Fact]
    public void The_office_opens_the_parcels_once_a_week_and_leaving_pays_what_is_shown()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 2);
        game.LoadScene(SceneName.OnlineShop);
        game.Advance(2);
        game.Press("shop.parcels");
        game.Press("rules.close");

        // Two quick clicks: the second parcel can be touched before the first has shown it.
        var blocks = game.Root.All<BlockView>().ToDictionary(view => view.Block);
        var corner = blocks.Keys.First();
        game.Press(blocks[corner], thenWait: 0);
        game.Press(blocks.First(pair => pair.Key.DistanceTo(corner) == 1).Value);
        game.Advance(1);
        var money = game.PlayerData.money;
        game.Press("game.leave");
        game.Press("game.leave.confirm");

        Assert.True(game.PlayerData.money > money);
        game.Press("shop.parcels");
        Assert.Empty(game.Root.All<BlockView>());
    }

    [Fact]
    public void Quitting_before_the_first_parcel_leaves_no_message()
    {
        new BlockGamePanel(game) { ShowsRulesAtFirstPlay = false }.Open();
        game.Advance(.1);

        game.SaveProgress();

        Assert.Null(game.PlayerData.quitSettlement);
    }

    [Fact]
    public void A_click_on_a_closed_parcel_says_how_to_open_it()
    {
        new BlockGamePanel(game) { ShowsRulesAtFirstPlay = false }.Open();
        game.Advance(.1);

        game.Press(game.Root.All<BlockView>().First(parcel => parcel.Block.blockStatus == BlockStatus.LOCK), thenWait: .5);

        Assert.Contains(game.Text(BlockGamePanel.Txt.OpenNeighbourFirst), game.Notices.All<Label>().Select(label => label.Text));
    }

    [Fact]
    public void Parcels_are_chosen_with_the_arrow_keys()
    {
        new BlockGamePanel(game) { ShowsRulesAtFirstPlay = false }.Open();
        game.Advance(.1);
        var parcels = game.Root.All<BlockView>().ToList();
        game.MoveFocus(parcels[0]);

        game.PressKey(Key.Enter);
        game.PressKey(Key.Right);
        game.PressKey(Key.Enter);

        Assert.Equal(2, parcels.Count(parcel => parcel.Block.blockStatus == BlockStatus.EMPTY));
    }

    [Fact]
    public void An_arrow_key_leads_from_a_corner_to_the_open_parcel_in_the_middle()
    {
        new BlockGamePanel(game) { ShowsRulesAtFirstPlay = false }.Open();
        game.Advance(.1);
        var open = game.Root.All<BlockView>().Where(parcel => parcel.Focusable).ToList();
        game.MoveFocus(open[0]);

        game.PressKey(Key.Right);

        Assert.Same(open[2], game.Focus);
    }
}
