using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Result;

/// <summary>The postman on the doorstep of the parents' house, and the letter of a university in your hand.</summary>
public sealed class AdmissionLetterScene : Scene
{
    const string Picture = "place/doorstep";
    const string Postman = "6";
    const string RichHouse = "--wall:#f1e6f0;--board:#d9c8dc;--roof:#5b6fa8;--door:#8a4a68;--rich:#fffaf0";
    const int StreetMusic = 1;
    const int MorningHour = 9;
    const int Knock = 20;
    const float PostmanSize = 1.3f;
    const float TimeToOpen = .5f;

    static readonly VisualOffset FromHisBag = new(X: 520, Y: 200, Rotation: 24, ExtraScale: -.7f);

    readonly PersonView postman;
    readonly Column letter;

    public AdmissionLetterScene(GameStage game) : base(game, senceID: 24)
    {
        var house = game.PlayerData.mode == Mode.富人 ? RichHouse : "";
        Add(new Scenery(Picture, Light.Morning, Season.Summer, house));
        postman = AddChild(new PersonView(Wardrobe.Shared.GetPerson(Postman), PostmanSize)
            .StandAt(Art.Get(Picture, Light.Morning, Season.Summer, house).Slot("guest")));
        postman.Figure.Turn = -.4f;
        Add(new StationTools(game, StationTools.Door(game)));
        letter = AddChild(Letter().WithSurface(Paper.PaperSurface, (Gap.Huge * 2, Gap.Huge + Gap.Wide)).FixedWidth(980)
            .Dock(Alignment.Start, Alignment.Center).Margin(new Padding(150, 0, 0, 0)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(StreetMusic, MorningHour);
        Game.Sound.Play(Knock);
        postman.Play("greet", 2);
        new SpeechBubble(Game.Text(67659)).ShowAbove(postman);
        letter.Opacity = 0;
        letter.FadeTo(1, .2f).Delay(TimeToOpen);
        letter.Animate(.5f, at => letter.VisualOffset = FromHisBag * (1 - at), Ease.OutBack).Delay(TimeToOpen);
    }

    Column Letter()
    {
        var life = Game.DataManager;
        var player = Game.PlayerData;
        return new Column(Gap.Edge)
        {
            new Crest(player.universities[0].id).AlignSelf(Alignment.Center),
            Paper.PrintedLabel(life.GetUniversityName(player.universities[0]), 56, bold: true).Centered(),
            Paper.Divider(),
            Paper.PrintedLabel(Game.Text(14205), 36).Centered(),
            Paper.PrintedLabel($"{Game.Text(67658)}{life.GetProfessionName(player.professions[0])}", 28).Centered(),
            new Button(Game.Text(67660)) { Icon = "pen", Pressed = () => Game.Lead(BirthStation.Naming) }.AlignSelf(Alignment.Center),
        };
    }
}
