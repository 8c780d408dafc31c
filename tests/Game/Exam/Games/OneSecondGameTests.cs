using LanternStreet.Game.Exam.Games;

namespace LanternStreet.Tests.Exam.Games;

public class OneSecondGameTests
{
    [Fact]
    public void A_wrong_sum_is_off_by_one_or_two()
    {
        var random = new Random(1);
        var sums = Enumerable.Range(0, 2000).Select(_ => SumQuestion.CreateRandom(random)).ToList();
        Assert.InRange(sums.Count(sum => sum.IsTrue), 900, 1100);
        Assert.All(sums.Where(sum => !sum.IsTrue), sum => Assert.InRange(Math.Abs(sum.claimed - sum.resultNum), 1, 2));
        Assert.Contains(sums, sum => sum.claimed < 0);
    }

    [Fact]
    public void The_first_sum_has_no_time_limit_and_enough_right_answers_pass_however_the_run_ends()
    {
        var desk = new TestQuestionHost(QuestionType.QuickSums,
            (stage, host, index) => new OneSecondGameExam(stage, host, index, targetLevel: 3));
        desk.Stage.Advance(20);
        AnswerSums(desk.Stage, right: 3);
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.PressContinue();
        Assert.Equal(TestQuestionHost.QuestionPoints, desk.Points);
    }

    [Fact]
    public void A_player_who_has_passed_can_go_on_or_leave_at_once()
    {
        var desk = new TestQuestionHost(QuestionType.QuickSums,
            (stage, host, index) => new OneSecondGameExam(stage, host, index, targetLevel: 3));
        AnswerSums(desk.Stage, right: 4);
        Assert.Equal(4, FindField(desk.Stage).num);
        desk.Stage.Press("exam.passed", thenWait: 0);
        Assert.True(desk.HasMovedOn);
        Assert.Equal(TestQuestionHost.QuestionPoints, desk.Points);
    }

    [Fact]
    public void After_a_wrong_answer_a_clip_buys_another_run()
    {
        var desk = new TestQuestionHost(QuestionType.QuickSums,
            (stage, host, index) => new OneSecondGameExam(stage, host, index));
        AnswerSums(desk.Stage, right: 2, wrong: 1);
        desk.Stage.WaitUntil(() => desk.ShowsResult);

        // Cancelling the clip returns to the result dialog.
        desk.PressRetry();
        desk.Stage.KeyPressed(new KeyPress(Key.Escape));
        Assert.True(desk.ShowsResult);

        desk.PressRetry();
        desk.Stage.WaitUntil(() => FindField(desk.Stage).num == 0, timeout: 20);
        AnswerSums(desk.Stage, right: 1);
        Assert.Equal(1, FindField(desk.Stage).num);
    }

    [Fact]
    public void The_result_waits_until_an_open_dialog_has_closed()
    {
        var desk = new TestQuestionHost(QuestionType.QuickSums,
            (stage, host, index) => new OneSecondGameExam(stage, host, index));
        AnswerSums(desk.Stage, right: 2, wrong: 1);
        var dialog = new ConfirmDialog("gear", Theme.Info, "Settings", "", new Button("OK"));
        dialog.Open(desk.Stage);
        desk.Stage.Advance(5);
        Assert.Equal(dialog, desk.Stage.Popups.Top);

        dialog.Close();
        desk.Stage.WaitUntil(() => desk.ShowsResult);
    }

    [Theory]
    [InlineData(12, 12)]
    [InlineData(1, 2)]
    public void The_popup_keeps_the_best_score_and_reports_the_last(int best, int bestAfter)
    {
        var stage = TestGame.Create();
        stage.PlayerData.oneSecondGameBestScore = best;
        int? reported = null;
        var popup = new OneSecondGame(stage, target: 8) { endAction = right => reported = right };
        popup.Open();
        stage.Advance(1);
        stage.Press("rules.close");
        AnswerSums(stage, right: 0, wrong: 1);
        stage.Advance(3);
        stage.Press("sums.again");
        AnswerSums(stage, right: 2, wrong: 1);
        stage.Advance(3);
        stage.Press("sums.leave");
        Assert.Null(reported);
        stage.Press("game.leave.confirm");
        stage.Advance(1);
        Assert.Equal((2, bestAfter), (reported, stage.PlayerData.oneSecondGameBestScore));
        Assert.Null(stage.Popups.Top);
    }

    static QuickSumsView FindField(Stage stage) => stage.Root.Subtree().OfType<QuickSumsView>().Single();

    /// <summary>Gives right answers, then wrong ones. The left arrow key means "true" and the right one "false".</summary>
    static void AnswerSums(Stage stage, int right, int wrong = 0)
    {
        stage.Advance(.5);
        for (var i = 0; i < right + wrong; i++)
        {
            var answersCorrectly = i < right;
            var saysTrue = FindField(stage).sum.IsTrue == answersCorrectly;
            stage.KeyPressed(new KeyPress(saysTrue ? Key.Left : Key.Right));
            stage.Advance(.1);
        }
    }
}
