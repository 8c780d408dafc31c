using LanternStreet.Game.Exam.Games;

namespace LanternStreet.Tests.Exam.Games;

public class OneSecondGameTests
{
    [Fact]
    public void A_wrong_sum_is_nearly_right()
    {
        var dice = new Random(1);
        var sums = Enumerable.Range(0, 2000).Select(_ => Sum.Next(dice)).ToList();
        Assert.InRange(sums.Count(sum => sum.IsTrue), 900, 1100);
        Assert.All(sums.Where(sum => !sum.IsTrue), sum => Assert.InRange(Math.Abs(sum.claimed - sum.resultNum), 1, 2));
        Assert.Contains(sums, sum => sum.claimed < 0);
    }

    [Fact]
    public void The_first_sum_waits_and_enough_right_calls_pass_however_the_run_ends()
    {
        var desk = new TestDesk(7, (stage, host, index) => new OneSecondGameExam(stage, host, index, targetLevel: 3));
        desk.Stage.Advance(20);
        Judge(desk.Stage, right: 3);
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.GoOn();
        Assert.Equal(TestDesk.Worth, desk.Points);
    }

    [Fact]
    public void After_a_wrong_call_a_clip_buys_another_run()
    {
        var desk = new TestDesk(7, (stage, host, index) => new OneSecondGameExam(stage, host, index));
        Judge(desk.Stage, right: 2, wrong: 1);
        desk.Stage.WaitUntil(() => desk.ShowsResult);

        // Whoever leaves the clip finds the result again.
        desk.TryAgain();
        desk.Stage.KeyPressed(new KeyPress(Key.Escape));
        Assert.True(desk.ShowsResult);

        desk.TryAgain();
        desk.Stage.WaitUntil(() => Run(desk.Stage).num == 0, timeout: 20);
        Judge(desk.Stage, right: 1);
        Assert.Equal(1, Run(desk.Stage).num);
    }

    [Theory]
    [InlineData(12, 12)]
    [InlineData(1, 2)]
    public void Alone_it_keeps_the_best_run_and_reports_the_last(int best, int bestAfter)
    {
        var stage = TestGame.Create();
        stage.PlayerData.oneSecondGameBestScore = best;
        int? reported = null;
        var game = new OneSecondGame(stage, target: 8) { endAction = right => reported = right };
        game.Open(stage);
        Judge(stage, right: 2, wrong: 1);
        stage.Advance(3);
        stage.Click(game.Subtree().OfType<Button>().First());
        stage.Advance(1);
        Assert.Equal((2, bestAfter), (reported, stage.PlayerData.oneSecondGameBestScore));
        Assert.False(game.OnStage);
    }

    static SumRun Run(Stage stage) => stage.Root.Subtree().OfType<SumRun>().Single();

    /// <summary>With the arrow keys: left says right, right says wrong.</summary>
    static void Judge(Stage stage, int right, int wrong = 0)
    {
        stage.Advance(.5);
        for (var i = 0; i < right + wrong; i++)
        {
            stage.KeyPressed(new KeyPress(Run(stage).sum.IsTrue == i < right ? Key.Left : Key.Right));
            stage.Advance(.1);
        }
    }
}
