using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The exam: a sunny old hall, a sheet of paper, the town clock, and an invigilator who is on your side.</summary>
public sealed class ExamHall : Scene, IQuestionHost
{
    const string Picture = "place/examhall";
    const int Music = 2;
    const int RightSound = 42;
    const int WrongSound = 43;
    const int RightAtOnce = 15354;
    const int WrongAtOnce = 15355;
    const int ClipSlot = 10;

    readonly TestManager exam;
    readonly TowerClock clock;
    readonly Invigilator invigilator;
    readonly Progress progress;
    readonly QuestionSheet sheet;
    readonly ExamDesk desk;

    ExamHall(GameStage game, TestManager exam) : base(game, senceID: 24)
    {
        this.exam = exam;
        exam.ReadyExam();
        Add(new Scenery(Picture, Light.Noon, Season.Summer));
        var room = Art.Get(Picture, Light.Noon, Season.Summer);
        clock = AddChild(new TowerClock(room.Slot("clock")));
        invigilator = AddChild(new Invigilator(room.Slot("host")));
        progress = AddChild(new Progress(game, exam));
        sheet = AddChild(new QuestionSheet(game, exam));
        desk = AddChild(new ExamDesk(game) { HandIn = Done, Scribble = ShowDraw });
        Add(new StationTools(game, new MusicBtn(game, Music), StationTools.Door(game, ToBackMainMenu)));
        ShowQuestion();
    }

    /// <summary>The place of a life that is at its exam. One that skips it stands before its letter at once.</summary>
    public static Scene Enter(GameStage game)
    {
        var exam = new TestManager(game.DataManager);
        if (!exam.IsSkipped) return new ExamHall(game, exam);
        game.DataManager.MoveTo(exam.SkipExam());
        return game.Scenes.CreateForStation();
    }

    public bool CanHandIn => true;

    public int GetScore(int index) => exam.GetScore(index);

    public void NextButton(QuestionPage page, string anwser, int score)
    {
        if (exam.IsAnswered) return;
        var right = score > 0;
        var first = page.Index == 0;
        exam.RecordAnswer(score);
        page.Close();
        ShowMark(right);
        sheet.Stamp(right, score);
        if (first) invigilator.Say(Game.Text(right ? RightAtOnce : WrongAtOnce));
        desk.ShowTip(new AnswerTip(Game, exam, right, anwser) { Next = DoNext, Again = ShowVideo, HandIn = Done });
    }

    public void OtherGameNext(QuestionPage page, int score)
    {
        if (exam.IsAnswered) return;
        exam.RecordAnswer(score);
        ShowMark(score > 0);
        DoNext();
    }

    /// <summary>The player hands in. With questions left they are asked whether they mean it.</summary>
    public void Done()
    {
        if (exam.IsOver) return;
        var player = Game.PlayerData;
        if (player.examProgress.Count > exam.topicLimit) Finish();
        else ShowStageTip(player.examScore);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(Music);
    }

    protected override void Update(float seconds)
    {
        if (exam.Timer(seconds)) Finish();
        clock.Show(exam.allTime);
    }

    protected override bool OnKey(KeyPress key) => desk.TurnsPage(key) || base.OnKey(key);

    void ShowQuestion()
    {
        progress.Show();
        var page = QuestionPages.Make(Game, this, Game.PlayerData.testNum);
        sheet.Lay(page);
        desk.Clean(scribbles: page is not GamePage);
    }

    void ShowMark(bool right)
    {
        Game.Sound.Play(right ? RightSound : WrongSound);
        progress.Show();
        invigilator.React(right);
    }

    void DoNext()
    {
        if (exam.GoToNext()) ShowQuestion();
        else Finish();
    }

    void Finish()
    {
        if (exam.Done()) Game.Lead(BirthStation.Retake);
    }

    void ShowStageTip(int score)
    {
        var rest = Game.Text(score >= TestManager.MinScoreForUniversity ? 14221 : 14222);
        new ConfirmDialog("flag", Theme.Info, Game.Text(11055), $"{Game.Text(14220)}{score}{Game.Text(11066)}{rest}",
            new Button(Game.Text(11355)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(14219)) { Pressed = Finish }).Open(Game);
    }

    void ShowVideo() => Game.ZumoVideo.LoadRewardAd("AD_ExamAgain", 0, ClipSlot, () =>
    {
        // The bell may have rung meanwhile.
        if (!OnStage) return;
        exam.DoAgain();
        ShowQuestion();
    });

    void ShowDraw() => new Draw(Game).Open(Game);

    /// <summary>Nobody is made to stay: the exam waits, with the time that is left.</summary>
    void ToBackMainMenu()
    {
        if (exam.Suspend()) StationTools.Leave(Game);
    }
}
