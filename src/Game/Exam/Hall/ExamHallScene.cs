using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The scene of the entrance exam, one question at a time. The rules are in <see cref="TestManager"/>.</summary>
public sealed class ExamHallScene : Scene, IQuestionHost
{
    internal const string Picture = "place/examhall";


    readonly TestManager exam;
    readonly ExamHallView hall;

    ExamHallScene(GameStage game, TestManager exam) : base(game, PlaceId.ExamHall)
    {
        this.exam = exam;
        exam.ReadyExam();
        hall = AddChild(new ExamHallView(game, exam, this) { TimeUp = Finish });
        Add(new StationToolbar(game, new MusicBtn(game, MusicId.Exam), StationToolbar.ExitButton(game, ToBackMainMenu)));
    }

    /// <summary>Creates the scene for the exam station. A skipped exam leads straight to the admission letter.</summary>
    public static Scene Create(GameStage game)
    {
        var exam = new TestManager(game.DataManager);
        if (!exam.IsSkipped) return new ExamHallScene(game, exam);
        game.DataManager.SaveAtStation(exam.SkipExam());
        return game.Scenes.CreateForStation();
    }

    public int GetScore(int index) => exam.GetScore(index);

    public void NextButton(QuestionPage page, string anwser, int score)
    {
        exam.RecordAnswer(score);
        hall.ShowAnswer(page, anwser, score, DoNext, ShowVideo);
        if (page.Index == 0) hall.Invigilator.Say(Game.Text(score > 0 ? Txt.FirstAnswerRight : Txt.FirstAnswerWrong));
    }

    public void RecordWin()
    {
        exam.RecordAnswer(GetScore(Game.PlayerData.testNum));
        hall.RefreshProgress();
    }

    public void OtherGameNext(QuestionPage page, int score)
    {
        exam.RecordAnswer(score);
        hall.ShowMark(isRight: score > 0);
        DoNext();
    }

    /// <summary>Hands the exam in. Asks for confirmation if questions are left.</summary>
    public void Done()
    {
        if (exam.IsOver) return;
        if (exam.AreAllAnswered) Finish();
        else ShowStageTip();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(MusicId.Exam);
        var page = hall.ShowQuestion();
        // The page is on the stage after this method.
        if (exam.CanDoAgain) After(0, () => hall.ShowAnswer(page, page.ShowRightAnswer(), score: 0, DoNext, ShowVideo));
    }

    protected override bool OnKey(KeyPress key) => hall.HandleKey(key) || base.OnKey(key);

    void DoNext()
    {
        if (exam.GoToNext()) hall.ShowQuestion();
        else Finish();
    }

    void Finish()
    {
        if (exam.Done()) Game.GoToStation(BirthStation.Retake);
    }

    /// <summary>Asks whether to hand in early, and says what that gives up.</summary>
    void ShowStageTip()
    {
        var loss = string.Format(Game.Text(Txt.HandInLoss), exam.QuestionsLeft, exam.ScoreLeft, Game.PlayerData.examScore);
        new ConfirmDialog("flag", Theme.Info, Game.Text(Txt.HandInQuestion), loss, new UniversityGoalLabel(Game, exam),
            new Button(Game.Text(Txt.ContinueExam)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.StopHere)) { Kind = ButtonKind.Danger, Pressed = Finish }).Open(Game);
    }

    /// <summary>Plays an advertising clip, after which the question can be answered again.</summary>
    void ShowVideo() => Game.ZumoVideo.LoadRewardAd(exam.RetryClip, () =>
    {
        exam.DoAgain();
        hall.ShowQuestion();
    });

    /// <summary>Saves the exam with the time that is left, and leaves for the title screen.</summary>
    void ToBackMainMenu()
    {
        if (exam.Suspend()) StationToolbar.ExitToTitle(Game);
    }

    public static class Txt
    {
        public const int ContinueExam = 11355;
        public const int StopHere = 14219;
        public const int HandInLoss = 14220;
        public const int FirstAnswerRight = 15354;
        public const int FirstAnswerWrong = 15355;
        public const int HandInEarly = 720011;
        public const int HandInQuestion = 720012;
    }
}
