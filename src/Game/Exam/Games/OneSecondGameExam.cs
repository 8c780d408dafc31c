using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.Exam.Games;

/// <summary>The quick sums game as an exam question. <see cref="targetLevel"/> right answers in a row pass.</summary>
public sealed class OneSecondGameExam : GamePage
{
    readonly QuickSumsView run;

    public int targetLevel { get; }

    public OneSecondGameExam(GameStage game, IQuestionHost host, int index, int targetLevel = ExamGameDifficulty.Sums)
        : base(game, host, index, targetLevel)
    {
        this.targetLevel = targetLevel;
        run = new QuickSumsView(game, ExamGameDifficulty.ExamSecondsPerSum)
        {
            Scored = ShowProgress,
            Ended = () => ShowRunResult(),
        };
        Field.Add(run);
        ShowGoal(Txt.Goal, targetLevel);
    }

    public override void InitGame()
    {
        Progress.LitCount = 0;
        run.InitGame();
    }

    void ShowProgress()
    {
        Progress.LitCount = run.num;
        if (run.num != targetLevel) return;
        Pass();
        run.Praise(Game.Text(Txt.Passed));
    }

    ConfirmDialog ShowRunResult()
    {
        var retryButton = ClipButton.Create(Game, Game.Text(SharedTxt.TryAgain), VideoLogic, ClipReward.ExamAgain);
        return ShowSteps(Txt.Steps, run.num, targetLevel, retryButton);
    }

    /// <summary>Plays a sponsor's clip, then restarts. The result reopens below it, in case the clip is cancelled.</summary>
    void VideoLogic()
    {
        var resultDialog = ShowRunResult();
        Game.ZumoVideo.LoadRewardAd(ClipReward.ExamAgain, () =>
        {
            // The player may have moved on to the next question.
            if (!resultDialog.OnStage) return;
            resultDialog.Close();
            InitGame();
        });
    }

    static class Txt
    {
        public const int Passed = 67777;
        public const int Goal = 775023;
        public const int Steps = 724102;
    }
}
