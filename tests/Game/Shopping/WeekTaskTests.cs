using LanternStreet.Game.Shopping.Tasks;

namespace LanternStreet.Tests.Shopping;

/// <summary>The notes on the fridge door.</summary>
public class WeekTaskTests
{
    const int Clock = 4;
    const int Liked = 36;
    const int Luna = 39;
    const int Claim = 14122;

    readonly GameStage game = TestGame.Create();

    public WeekTaskTests() => game.PlayerData.myWeekTasks =
        [new MyWeekTask { id = Clock, maxValue = 3, currValue = 1 }, new MyWeekTask { id = Liked, maxValue = 1 }];

    [Fact]
    public void Whoever_is_liked_enough_can_tick_it_off_once()
    {
        game.PlayerData.money = 0;
        game.PlayerData.weeks = 12;
        game.DataManager.setNpcLevel(Luna, 3);
        Open();

        game.PressButton(Claim, thenWait: 0);
        Assert.Equal(1300, game.PlayerData.money);
        game.Advance(3);

        Assert.Equal([Clock], game.PlayerData.myWeekTasks.Select(task => task.id));
        Assert.DoesNotContain(game.Popups.All<Button>(), button => button.Text == game.Text(Claim));
    }

    [Theory]
    [InlineData(FirstDayStep.SeeTasks, FirstDayStep.PostAndPaper)]
    [InlineData(FirstDayStep.CleanRoom, FirstDayStep.CleanRoom)]
    [InlineData(FirstDayStep.Over, FirstDayStep.Over)]
    public void Reading_the_notes_is_a_step_of_the_first_day(FirstDayStep step, FirstDayStep then)
    {
        game.PlayerData.gameStatus = step;
        Open();
        game.Press("tasks.close", thenWait: 0);
        Assert.Equal(then, game.PlayerData.gameStatus);
    }

    void Open()
    {
        new WeekTaskPanel(game).Open(game);
        game.Advance(1);
    }
}
