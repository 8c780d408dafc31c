using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Result;

/// <summary>The scene in which the postman brings the admission letter of a university to the family's door.</summary>
public sealed class AdmissionLetterScene : Scene
{
    const string Picture = "place/doorstep";
    const string RichHouseColors = "--wall:#f1e6f0;--board:#d9c8dc;--roof:#5b6fa8;--door:#8a4a68;--rich:#fffaf0";
    const int MorningHour = 9;
    const float PostmanScale = 1.3f;
    const float LetterDelaySeconds = .5f;

    static readonly VisualOffset LetterStartOffset = new(X: 520, Y: 200, Rotation: 24, ExtraScale: -.7f);

    readonly PersonView postman;
    readonly Column letter;

    public AdmissionLetterScene(GameStage game) : base(game, PlaceId.ExamHall)
    {
        var houseColors = game.PlayerData.mode == Mode.富人 ? RichHouseColors : "";
        Add(new SceneryPicture(Picture, Light.Morning, Season.Summer, houseColors));
        var art = Art.Get(Picture, Light.Morning, Season.Summer, houseColors);
        var postmanLook = ContactAppearance.Of(ContactId.Postman);
        postman = AddChild(new PersonView(postmanLook, PostmanScale).StandAt(art.Slot("guest")));
        postman.Figure.Turn = -.4f;
        Add(new StationToolbar(game, StationToolbar.ExitButton(game)));
        letter = AddChild(CreateLetter()
            .WithSurface(Paper.PaperSurface, (Gap.Huge * 2, Gap.Huge + Gap.Wide))
            .FixedWidth(980)
            .Dock(Alignment.Start, Alignment.Center)
            .Margin(new Padding(150, 0, 0, 0)));
        letter.BitmapCacheMargin = 80;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(MusicId.Street, MorningHour);
        Game.Sound.Play(Sfx.Knock);
        postman.Play("greet", 2);
        new SpeechBubble(Game.Text(Txt.PostmanGreeting)).ShowAbove(postman);
        letter.Opacity = 0;
        letter.FadeTo(1, .2f).Delay(LetterDelaySeconds);
        letter.Animate(.35f, progress => letter.VisualOffset = LetterStartOffset * (1 - progress), Ease.OutBack)
            .Delay(LetterDelaySeconds);
    }

    Column CreateLetter()
    {
        var player = Game.PlayerData;
        return new Column(Gap.Edge)
        {
            new UniversityCrestView(player.universities[0].id).AlignSelf(Alignment.Center),
            Paper.PrintedLabel(Life.GetUniversityName(player.universities[0]), TextStyle.Figure.Size, bold: true).Centered(),
            Paper.Divider(),
            Paper.PrintedLabel(Game.Text(Txt.Congratulations), TextStyle.Title.Size).Centered(),
            Paper.PrintedLabel(MajorText.Of(Game), TextStyle.Head.Size).Centered(),
            new Button(Game.Text(Txt.Register)) { Icon = "pen", Pressed = () => Game.GoToStation(BirthStation.Naming) }
                .AlignSelf(Alignment.Center),
        };
    }

    public static class Txt
    {
        public const int Congratulations = 14205;
        public const int PostmanGreeting = 67659;
        public const int Register = 67660;
    }
}
