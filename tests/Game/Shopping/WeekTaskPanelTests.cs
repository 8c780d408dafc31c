using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shopping.Tasks;

namespace LanternStreet.Tests.Shopping;

public class WeekTaskPanelTests
{
    const int CafeOwnerHeartsTask = 36;

    readonly GameStage game = TestGame.Create();

    public WeekTaskPanelTests() => game.PlayerData.myWeekTasks =
    [
        new MyWeekTask { id = TaskId.Week.FinishShifts, maxValue = 3, currValue = 1 },
        new MyWeekTask { id = CafeOwnerHeartsTask, maxValue = 1 },
    ];

    [Fact]
    public void A_task_that_asks_for_hearts_can_be_claimed_once_they_are_reached()
    {
        game.PlayerData.money = 0;
        game.PlayerData.weeks = 12;
        game.DataManager.setNpcLevel(ContactId.CafeOwner, 3);
        Open();

        game.PressButton(SharedTxt.Claim, thenWait: 0);
        Assert.Equal(1300, game.PlayerData.money);
        game.Advance(3);

        Assert.Equal([TaskId.Week.FinishShifts], game.PlayerData.myWeekTasks.Select(task => task.id));
        Assert.DoesNotContain(game.Popups.All<Button>(), button => button.Text == game.Text(SharedTxt.Claim));
    }

    /// <summary>The player moves from button to button. No note may move, be created anew or lie under another meanwhile.</summary>
    [Theory]
    [InlineData(.5)]
    [InlineData(1)]
    [InlineData(1.4)]
    public void Every_click_on_a_claim_button_counts(double secondsBetweenClicks)
    {
        game.PlayerData.myWeekTasks = [.. game.GameData.AllWeekTasks.Take(5).Select(task => new MyWeekTask { id = task.id, maxValue = 1, currValue = 1 })];
        Open();
        var buttons = game.Popups.All<Button>().Where(button => button.Text == game.Text(SharedTxt.Claim));
        var positions = buttons.Select(button => button.StageCenter).ToArray();

        foreach (var (index, position) in positions.Index())
        {
            game.PointerMoved(position);
            game.Advance(secondsBetweenClicks);
            game.PointerPressed(position);
            game.PointerReleased(position);
            Assert.Equal(4 - index, game.PlayerData.myWeekTasks.Count);
        }
    }

    [Fact]
    public void Enter_claims_one_reward_after_another()
    {
        game.PlayerData.myWeekTasks = [.. game.GameData.AllWeekTasks.Take(3).Select(task => new MyWeekTask { id = task.id, maxValue = 1, currValue = 1 })];
        Open();
        for (var press = 0; press < 4; press++) game.PressKey(Key.Enter);
        Assert.Empty(game.PlayerData.myWeekTasks);
    }

    [Fact]
    public void The_receipt_of_one_task_does_not_cover_the_name_of_another()
    {
        game.PlayerData.myWeekTasks = [.. game.GameData.AllWeekTasks.Take(5).Select(task => new MyWeekTask { id = task.id, maxValue = 1, currValue = 1 })];
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        Open();
        game.Advance(1);
        game.PressButton(SharedTxt.Claim, thenWait: 1);

        var names = game.PlayerData.myWeekTasks.ConvertAll(task => game.DataManager.GetWeekTaskById(task.id)!.name);
        var toasts = game.Notices.All<Toast>().Select(toast => toast.StageBounds).ToArray();
        Assert.NotEmpty(toasts);
        Assert.DoesNotContain(
            game.Popups.All<Label>().Where(label => names.Contains(label.Text)),
            label => toasts.Any(label.StageBounds.IntersectsWith));
    }

    [Fact]
    public void A_clip_for_one_task_hides_the_clips_of_the_others()
    {
        game.PlayerData.weeks = 1;
        game.PlayerData.myWeekTasks = [.. game.GameData.AllWeekTasks.Take(2).Select(task => new MyWeekTask { id = task.id, maxValue = 1, currValue = 1 })];
        Open();
        game.Advance(1);
        game.Press("clip", thenWait: ZumoVideo.Seconds + 5);

        Assert.Single(game.PlayerData.myWeekTasks);
        Assert.False(game.Popups.All<Button>().Single(button => button.Name == "clip").Visible);
    }

    [Fact]
    public void The_goal_of_a_first_home_names_its_price_and_the_players_cash()
    {
        game.PlayerData.money = 12_345;
        Open();

        var price = game.DataManager.Homes.PriceOf(game.DataManager.Homes.NextHome!);
        Assert.Contains(game.Front().Texts(), text => text.Contains($"{price:#,0}") && text.Contains("12,345"));
    }

    [Theory]
    [InlineData(FirstDayStep.SeeTasks, FirstDayStep.PostAndPaper)]
    [InlineData(FirstDayStep.CleanRoom, FirstDayStep.CleanRoom)]
    [InlineData(FirstDayStep.Over, FirstDayStep.Over)]
    public void Closing_the_panel_completes_only_its_own_tutorial_step(FirstDayStep step, FirstDayStep nextStep)
    {
        game.PlayerData.gameStatus = step;
        Open();
        game.Press("tasks.close", thenWait: 0);
        Assert.Equal(nextStep, game.PlayerData.gameStatus);
    }

    void Open()
    {
        new WeekTaskPanel(game).Open(game);
        game.Advance(1);
    }
}
