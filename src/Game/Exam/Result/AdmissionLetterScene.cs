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

    static readonly Sway FromHisBag = new(X: 520, Y: 200, Turn: 24, Growth: -.7f);

    readonly PersonView postman;
    readonly Column letter;

    public AdmissionLetterScene(GameStage game) : base(game, senceID: 24)
    {
        var house = game.PlayerData.mode == Mode.富人 ? RichHouse : "";
        Add(new Scenery(Picture, Light.Morning, Season.Summer, house));
        postman = Put(new PersonView(Wardrobe.Shared.Who(Postman), PostmanSize)
            .On(Art.Get(Picture, Light.Morning, Season.Summer, house).Slot("guest")));
        postman.Figure.Turn = -.4f;
        Add(new StationTools(game, StationTools.Door(game)));
        letter = Put(Letter().On(Paper.Page, (Gap.Huge * 2, Gap.Huge + Gap.Wide)).Broad(980)
            .Docked(Place.Start, Place.Middle).Apart(new Padding(150, 0, 0, 0)));
    }

    protected override void Entered()
    {
        base.Entered();
        Game.Sound.PlayMusic(StreetMusic, MorningHour);
        Game.Sound.Play(Knock);
        postman.Play("greet", 2);
        new Bubble(Game.Text(67659)).Over(postman);
        letter.Opacity = 0;
        letter.FadeTo(1, .2f).Later(TimeToOpen);
        letter.Animate(.5f, at => letter.Sway = FromHisBag * (1 - at), Ease.OutBack).Later(TimeToOpen);
    }

    Column Letter()
    {
        var life = Game.DataManager;
        var player = Game.PlayerData;
        return new Column(Gap.Edge)
        {
            new Crest(player.universities[0].id).At(Place.Middle),
            Paper.Print(life.GetUniversityName(player.universities[0]), 56, bold: true).Centered(),
            Paper.Rule(),
            Paper.Print(Game.Text(14205), 36).Centered(),
            Paper.Print($"{Game.Text(67658)}{life.GetProfessionName(player.professions[0])}", 28).Centered(),
            new Button(Game.Text(67660)) { Icon = "pen", Pressed = () => Game.Lead(BirthStation.Naming) }.At(Place.Middle),
        };
    }
}
