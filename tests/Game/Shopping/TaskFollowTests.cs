using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Shopping;

/// <summary>The next thing to do, in the corner of the street.</summary>
public class TaskFollowTests
{
    const int Sleep = 2;
    const int BuyBook = 5;
    const int Shop = 6;

    readonly GameStage game = TestGame.Create();

    public TaskFollowTests()
    {
        game.PlayerData.gameStatus = 0;
        game.PlayerData.seasonTip = int.MaxValue;
        game.PlayerData.money = 0;
        game.DataManager.StartMyTaskFollow();
        game.LoadScene("Map");
        game.Advance(1);
    }

    [Fact]
    public void What_is_done_is_paid_once_and_the_next_task_follows()
    {
        Assert.Null(game.Root.Find("follow.claim"));
        game.DataManager.DoneMyTaskFollow();
        game.Advance(1);
        game.Press("follow.claim", thenWait: 0);

        Assert.Equal((60, Sleep), (game.PlayerData.money, game.DataManager.TaskRewards.GuidedTask?.Row.id));
        Assert.Null(game.Root.Find("follow.claim"));
    }

    [Fact]
    public void The_street_shows_the_way_and_takes_nothing_for_it()
    {
        while (game.DataManager.TaskRewards.GuidedTask?.Row.id != BuyBook) game.DataManager.RefuseMyTaskFollow();
        var energy = game.PlayerData.energy;
        game.Advance(1);
        game.Press("follow.go");

        var pointer = game.Notices.Subtree().OfType<Pointer>().Single();
        Assert.Equal($"map.{Shop}", pointer.Target.Name);
        Assert.Equal(energy, game.PlayerData.energy);
    }

    [Theory]
    [InlineData(6, 12, true)]
    [InlineData(5, 12, false)] // too tired
    [InlineData(100, 23, false)] // too late
    public void From_home_it_is_a_walk(int energy, int hour, bool goes)
    {
        while (game.DataManager.TaskRewards.GuidedTask?.Row.id != BuyBook) game.DataManager.RefuseMyTaskFollow();
        game.PlayerData.energy = energy;
        game.PlayerData.hour = hour;
        game.PlayerData.minute = 0;
        game.LoadScene("Home");
        game.Advance(1);
        game.Press("follow.go", thenWait: 5);

        Assert.Equal(goes ? (MapScene.SenceId, 1, 30) : (1, energy, 0),
            (game.DataManager.senceNow.id, game.PlayerData.energy, game.PlayerData.minute));
    }
}
