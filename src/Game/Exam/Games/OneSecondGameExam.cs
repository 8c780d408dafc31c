using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Games;

/// <summary>Quick sums as a question of an exam. Enough right calls in a row pass, however long the run goes on.</summary>
public sealed class OneSecondGameExam : GamePage
{
    const int Passed = 67777;
    const int ClipSlot = 10;

    readonly SumRun run;

    public int targetLevel { get; }

    public OneSecondGameExam(GameStage game, IQuestionHost host, int index, int targetLevel = Goals.Sums)
        : base(game, host, index, targetLevel)
    {
        this.targetLevel = targetLevel;
        run = new SumRun(game, Goals.SecondsForASum) { Counted = Count, Ended = () => ShowEnd() };
        Field.Add(run);
    }

    public override void InitGame()
    {
        Progress.Lit = 0;
        run.InitGame();
    }

    void Count()
    {
        Progress.Lit = run.num;
        if (run.num != targetLevel) return;
        Stage.Sound.Play(62);
        Progress.Burst(ParticleStyle.Confetti, 60);
        run.Praise(Game.Text(Passed));
    }

    ConfirmDialog ShowEnd() =>
        ShowPoints(run.num >= targetLevel, run.num, new Button(Game.Text(101001)) { Icon = "film", Pressed = VideoLogic });

    /// <summary>Another run for a sponsor's clip. The result waits below it, for those who do not watch it to its end.</summary>
    void VideoLogic()
    {
        var end = ShowEnd();
        Game.ZumoVideo.LoadRewardAd("AD_ExamAgain", 0, ClipSlot, () =>
        {
            // The player may have gone on instead.
            if (!end.OnStage) return;
            end.Close();
            InitGame();
        });
    }
}
