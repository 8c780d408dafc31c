namespace LanternStreet.Tests.Shopping;

/// <summary>The panel of the current guided task.</summary>
public class TaskFollowPanelTests
{
    // Rows of the table TaskFollow.
    const int SleepTask = 2;
    const int BuyBookTask = 5;

    readonly GameStage game = TestGame.Create();

    public TaskFollowPanelTests()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.seasonTip = int.MaxValue;
        game.PlayerData.money = 0;
        game.DataManager.StartMyTaskFollow();
        game.LoadScene(SceneName.Map);
        game.Advance(1);
    }

    [Fact]
    public void A_finished_task_is_paid_once_and_the_next_task_follows()
    {
        Assert.Null(game.Root.Find("follow.claim"));
        game.DataManager.DoneMyTaskFollow();
        game.Advance(1);
        game.Press("follow.claim", thenWait: 0);

        Assert.Equal((60, SleepTask), (game.PlayerData.money, game.DataManager.TaskRewards.GuidedTask?.Row.id));
        Assert.Null(game.Root.Find("follow.claim"));
    }

    [Fact]
    public void On_the_map_the_go_button_points_at_the_building_and_costs_no_energy()
    {
        SkipToTask(BuyBookTask);
        var energy = game.PlayerData.energy;
        game.Advance(1);
        game.Press("follow.go");

        var pointer = game.Notices.All<Pointer>().Single();
        Assert.Equal($"map.{PlaceId.Shop}", pointer.Target.Name);
        Assert.Equal(energy, game.PlayerData.energy);
    }

    [Theory]
    [InlineData(12, PlaceId.Street)]
    [InlineData(23, PlaceId.Home)] // too late to go out
    public void At_home_the_go_button_leads_to_the_street_for_free(int hour, int place)
    {
        SkipToTask(BuyBookTask);
        var energy = game.PlayerData.energy;
        game.PlayerData.hour = hour;
        game.PlayerData.minute = 0;
        game.LoadScene(SceneName.Home);
        game.Advance(1);
        game.Press("follow.go", thenWait: 5);

        Assert.Equal((place, energy, 0), (game.DataManager.senceNow.id, game.PlayerData.energy, game.PlayerData.minute));
    }

    void SkipToTask(int taskId)
    {
        while (game.DataManager.TaskRewards.GuidedTask?.Row.id != taskId) game.DataManager.RefuseMyTaskFollow();
    }
}
