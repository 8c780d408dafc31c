using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Result;

/// <summary>The bell has rung. The sheet shows what there is, and the player says whether that is the answer.</summary>
public sealed class SelectRepeatPanel : Scene
{
    const string Picture = "place/examhall";
    const int Music = 2;
    const int Bell = 44;

    readonly TestManager exam;

    public SelectRepeatPanel(GameStage game) : base(game, senceID: 24)
    {
        exam = new TestManager(game.DataManager);
        Add(new Scenery(Picture, Light.Noon, Season.Summer));
        var room = Art.Get(Picture, Light.Noon, Season.Summer);
        AddChild(new TowerClock(room.Slot("clock"))).Show(game.PlayerData.examTimeLeft);
        Add(new Invigilator(room.Slot("host")));
        Add(new StationTools(game, StationTools.Door(game)));
        Add(new Column(Gap.Wide)
        {
            new ExamScoreView(game.PlayerData.examScore).AlignSelf(Alignment.Center),
            new Row(Gap.Inner)
            {
                new Chip($"{game.Text(81014)} +{exam.TalentPoints}", Theme.Info, "star"),
                new Chip($"{game.Text(81011).Trim()} +{exam.StartMoney:#,0}", Theme.Price, "coin"),
            }.AlignSelf(Alignment.Center),
            Paper.PrintedLabel(game.Text(11051), 38, bold: true).Centered(),
            new Row(Gap.Block)
            {
                new Button(game.Text(11052)) { Kind = ButtonKind.Secondary, Icon = "again", Pressed = () => GoOn(exam.reStartExam) },
                new Button(game.Text(11053)) { Icon = "check", Pressed = () => GoOn(exam.End) },
            }.AlignSelf(Alignment.Center),
        }.WithSurface(Paper.PaperSurface, (Gap.Huge * 2, Gap.Huge)).FixedWidth(1080)
         .Dock(Alignment.Start, Alignment.Center).Margin(new Padding(160, 0, 0, 60)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(Music);
        Game.Sound.Play(Bell);
    }

    void GoOn(Func<BirthStation> decide) => Game.Lead(decide());
}
