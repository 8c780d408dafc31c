using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Career.Study;

/// <summary>A test at the college, in the hall of the entrance exam. The rules are in <see cref="JobTest"/>.</summary>
public sealed class CollegeTestPanel : Node, IQuestionHost, ISettlesOnQuit
{
    const float WarningSeconds = 60;
    const float GreetingDelay = .6f;

    readonly GameStage game;
    readonly JobTest test;
    readonly ExamHallView hall;

    /// <summary>Called with the result after the panel has closed.</summary>
    public Action<JobTestResult>? Ended { get; init; }

    public CollegeTestPanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        test = new JobTest(game.DataManager);
        hall = AddChild(new ExamHallView(game, test, this) { TimeUp = Finish });
        hall.Clock.WarningSeconds = WarningSeconds;
        hall.Clock.FullCircleSeconds = (float)test.allTime;
    }

    public void Open()
    {
        game.Popups.Open(this);
        hall.ShowQuestion();
        game.Sound.PlayMusic(MusicId.Exam);
        After(GreetingDelay, () => hall.Invigilator.Say(string.Format(game.Text(Txt.Greeting), CollegeTestKind.PassScore)));
    }

    public int GetScore(int index) => test.GetScore(index);

    public void NextButton(QuestionPage page, string anwser, int score)
    {
        test.RecordAnswer(isRight: score > 0);
        hall.ShowAnswer(page, anwser, score, DoNext, ShowVideo);
    }

    public void RecordWin()
    {
        test.RecordAnswer(isRight: true);
        hall.RefreshProgress();
    }

    public void OtherGameNext(QuestionPage page, int score)
    {
        // Skipping the only question would lose the course, so it asks first.
        if (score == 0 && test.Kind.Subjects.Length == 1)
        {
            Done();
            return;
        }
        test.RecordAnswer(isRight: score > 0);
        hall.ShowMark(isRight: score > 0);
        DoNext();
    }

    /// <summary>Hands the test in. Asks first if questions are left or the test would fail.</summary>
    public void Done()
    {
        if (test.AreAllAnswered && test.WouldPass)
        {
            Finish();
            return;
        }

        var outcome = game.Text(test.WouldPass ? Txt.WouldPass : Txt.WouldFail);
        var text = string.Format(outcome, test.Score, CollegeTestKind.PassScore);
        var handInButton = new Button(game.Text(ExamHallScene.Txt.StopHere))
        {
            Name = "test.hand-in.confirm",
            Kind = test.WouldPass ? ButtonKind.Main : ButtonKind.Danger,
            Pressed = Finish,
        };
        var continueButton = new Button(game.Text(ExamHallScene.Txt.ContinueExam)) { Kind = ButtonKind.Secondary };
        new ConfirmDialog("flag", Theme.Info, game.Text(ExamHallScene.Txt.HandInQuestion), text, continueButton, handInButton)
            .Open(game);
    }

    /// <summary>Hands in a test that would pass. Any other is not lost by quitting: it can be taken again.</summary>
    public void SettleOnQuit()
    {
        if (test.WouldPass) test.End();
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return hall.HandleKey(key);
        Done();
        return true;
    }

    void DoNext()
    {
        if (test.GoToNext()) hall.ShowQuestion();
        else Finish();
    }

    void Finish()
    {
        if (!OnStage) return;
        var result = test.End();
        game.PlayStreetMusic();
        game.Popups.Close(this);
        Ended?.Invoke(result);
    }

    /// <summary>Plays a sponsor's clip, after which the question can be answered again.</summary>
    void ShowVideo() => game.ZumoVideo.LoadRewardAd(test.RetryClip, () =>
    {
        test.DoAgain();
        hall.ShowQuestion();
    });

    static class Txt
    {
        public const int Greeting = 731520;
        public const int WouldPass = 731521;
        public const int WouldFail = 731522;
    }
}
