using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Result;

/// <summary>The scene that celebrates a perfect exam score, with confetti and a cheering audience.</summary>
public sealed class ChampionPanel : Scene
{
    const string Picture = "place/exam";
    const float GroundY = 1015;
    const float PersonScale = 1.25f;

    static readonly (int ContactId, float X, string Animation)[] audience =
    [
        (ContactId.ClassMonitor, 200, "cheer"),
        (ContactId.Hopper, 570, "dance"),
        (ContactId.Professor, 960, "cheer"),
        (ContactId.NetCafeOwner, 1350, "happy"),
        (ContactId.CafeOwner, 1720, "cheer"),
    ];

    public ChampionPanel(GameStage game) : base(game, PlaceId.ExamHall)
    {
        Add(new SceneryPicture(Picture, Light.Noon, Season.Summer));
        var boardBounds = Art.Get(Picture, Light.Noon, Season.Summer).Slot("board");
        Add(new Label($"{TestManager.MaxScore}", new TextStyle(150, Bold: true, Serif: true), Colors.Rgb(0xfff6d8))
            .Centered()
            .Dock(Alignment.Center, Alignment.Start)
            .Margin(new Padding(0, boardBounds.Top - 20, 0, 0)));
        foreach (var (contactId, x, animation) in audience)
        {
            var person = AddChild(new PersonView(ContactAppearance.Of(contactId), PersonScale).StandAt(x, GroundY));
            person.Play(animation);
        }
        var confetti = ParticleStyle.Confetti with { Direction = (60, 120), Speed = (80, 260), Gravity = 120, Lifetime = (5, 7) };
        Add(new ParticleEmitter(confetti) { Width = Stage.Width, Y = -40, Rate = 26 });
        Add(new StationToolbar(game, StationToolbar.ExitButton(game)));
        var card = new Column(Gap.Edge)
        {
            new Label(game.Text(Txt.PerfectScore), TextStyle.Title).Centered(),
            new Button(game.Text(SharedTxt.Continue)) { Pressed = GoToAdmission }.AlignSelf(Alignment.Center),
        };
        Add(card
            .WithSurface(Surfaces.Sheet, (Gap.Huge, Gap.Wide))
            .FixedWidth(1160)
            .Dock(Alignment.Center, Alignment.End)
            .Margin(new Padding(0, 0, 0, 36)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(MusicId.Exam);
        Game.Sound.Play(Sfx.ExamResult);
    }

    void GoToAdmission() => Game.GoToStation(new TestManager(Life).EndTest());

    static class Txt
    {
        public const int PerfectScore = 14180;
    }
}
