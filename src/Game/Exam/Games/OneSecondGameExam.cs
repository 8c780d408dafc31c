using LanternStreet.Engine.Effects;
using LanternStreet.Engine.Interface;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Exam.Games;

/// <summary>Quick sums as a question of an exam. Enough right calls in a row pass; the run goes on for as long as it lasts.</summary>
public sealed class OneSecondGameExam : GamePage
{
    const int Passed = 67777;

    readonly SumRun run;

    public int targetLevel { get; }

    public OneSecondGameExam(GameStage game, IQuestionHost host, int index, int targetLevel = Goals.Sums)
        : base(game, host, index, targetLevel)
    {
        this.targetLevel = targetLevel;
        run = new SumRun(game, Goals.SecondsForASum) { Counted = Count, Ended = GameOver };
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
        Progress.Burst(Spray.Confetti, 60);
        run.Praise(Game.Text(Passed));
    }

    void GameOver()
    {
        var again = new Button(Game.Text(101001)) { Kind = ButtonKind.Good, Icon = "film", Pressed = VideoLogic };
        ShowPoints(run.num >= targetLevel, run.num, again);
    }

    /// <summary>Another run for a sponsor's clip.</summary>
    void VideoLogic() => Game.ZumoVideo.LoadRewardAd("AD_ExamAgain", 0, 10, InitGame);
}
