using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Result;

/// <summary>Full marks: paper flies, and nobody in the hall stays on their chair.</summary>
public sealed class ChampionPanel : Scene
{
    const string Picture = "place/exam";
    const int Music = 2;
    const int Success = 44;
    const float Ground = 900;
    const float Size = 1.05f;

    /// <summary>The professor, and others who came for a letter. All of them will be seen on the street again.</summary>
    static readonly (string Who, float X, string Does)[] Hall =
        [("10", 330, "cheer"), ("1", 610, "dance"), ("31", 960, "cheer"), ("28", 1310, "happy"), ("39", 1590, "cheer")];

    public ChampionPanel(GameStage game) : base(game, senceID: 24)
    {
        Add(new Scenery(Picture, Light.Noon, Season.Summer));
        var board = Art.Get(Picture, Light.Noon, Season.Summer).Slot("board");
        Add(new Label($"{TestManager.MaxScore}", new TextStyle(150, Bold: true, Serif: true), Colors.Rgb(0xfff6d8)).Centered()
            .Dock(Alignment.Center, Alignment.Start).Margin(new Padding(0, board.Top - 20, 0, 0)));
        foreach (var (who, x, does) in Hall)
        {
            var person = AddChild(new PersonView(Wardrobe.Shared.GetPerson(who), Size).StandAt(x, Ground));
            person.Play(does);
        }
        Add(new ParticleEmitter(ParticleStyle.Confetti with { Direction = (60, 120), Speed = (80, 260), Gravity = 120, Lifetime = (5, 7) })
        {
            Width = Stage.Width,
            Y = -40,
            Rate = 26,
        });
        Add(new StationTools(game, StationTools.Door(game)));
        Add(new Column(Gap.Edge)
        {
            new Label(game.Text(14180), TextStyle.Title).Centered(),
            new Button(game.Text(14040)) { Pressed = GoOn }.AlignSelf(Alignment.Center),
        }.WithSurface(Surfaces.Sheet, (Gap.Huge, Gap.Wide)).FixedWidth(1160).Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, 36)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(Music);
        Game.Sound.Play(Success);
    }

    void GoOn() => Game.Lead(new TestManager(Game.DataManager).EndTest());
}
