using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Result;

/// <summary>The scene after the exam. It shows the score and its rewards, and offers to retake the exam or to accept.</summary>
public sealed class SelectRepeatPanel : Scene
{
    readonly TestManager exam;

    public SelectRepeatPanel(GameStage game) : base(game, PlaceId.ExamHall)
    {
        exam = new TestManager(game.DataManager);
        Add(new SceneryPicture(ExamHallScene.Picture, Light.Noon, Season.Summer));
        var art = Art.Get(ExamHallScene.Picture, Light.Noon, Season.Summer);
        AddChild(new ExamClockView(art.Slot("clock"))).Show(game.PlayerData.examTimeLeft);
        Add(new InvigilatorView(art.Slot("host")));
        Add(new StationToolbar(game, StationToolbar.ExitButton(game)));
        Add(ResultSheet()
            .WithSurface(Paper.PaperSurface, (Gap.Huge * 2, Gap.Huge))
            .FixedWidth(1080)
            .Dock(Alignment.Start, Alignment.Center)
            .Margin(new Padding(160, 0, 0, 60)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(MusicId.Exam);
        Game.Sound.Play(Sfx.ExamResult);
    }

    Column ResultSheet() => new(Gap.Wide)
    {
        new ExamScoreView(Game.PlayerData.examScore).AlignSelf(Alignment.Center),
        new Column(Gap.Inner)
        {
            new UniversityGoalLabel(Game, exam),
            ExamRewardChips.Totals(Game, exam.TalentPoints, exam.StartMoney),
            LowScoreNote(),
        }.AlignChildren(Alignment.Center),
        Paper.PrintedLabel(Game.Text(Txt.Question), TextStyle.Head.Size, bold: true).Centered(),
        new Row(Gap.Block)
        {
            new Button(Game.Text(Txt.Retake)) { Kind = ButtonKind.Secondary, Icon = "again", Pressed = AskToRetake },
            new Button(Game.Text(Txt.Accept)) { Icon = "check", IsCostly = true, Pressed = Accept },
        }.AlignSelf(Alignment.Center),
    };

    /// <summary>Says why skipping the exam would have brought more talent points. Returns null if it would not.</summary>
    Label? LowScoreNote()
    {
        if (exam.Score >= TestManager.ScoreWorthSkipping) return null;
        var textId = exam.Score < TestManager.ScorePerTalentPoint ? Txt.NoMarksHelp : Txt.FewMarksHelp;
        var note = string.Format(Game.Text(textId),
            TestManager.ScorePerTalentPoint, TestManager.DefaultTalentPoints, TestManager.ScoreWorthSkipping);
        return new Label(note, TextStyle.Body, Theme.Soft).Centered();
    }

    void AskToRetake()
    {
        var loss = string.Format(Game.Text(Txt.RetakeLoss), Game.PlayerData.examScore);
        new ConfirmDialog("again", Theme.Info, Game.Text(Txt.RetakeQuestion), loss,
            new Button(Game.Text(ExamTxt.GoBack)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.Retake)) { Kind = ButtonKind.Danger, Pressed = Retake }).Open(Game);
    }

    void Retake() => Game.GoToStation(exam.reStartExam());

    void Accept() => Game.GoToStation(exam.End());

    public static class Txt
    {
        public const int Question = 11051;
        public const int Retake = 11052;
        public const int Accept = 11053;
        public const int RetakeQuestion = 720019;
        public const int RetakeLoss = 720020;
        public const int FewMarksHelp = 720030;
        public const int NoMarksHelp = 720031;
    }
}
