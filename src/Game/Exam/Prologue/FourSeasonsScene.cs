using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>The scene that introduces the calendar of the game, as a strip of four pictures.</summary>
public sealed class FourSeasonsScene : Scene
{
    const float StaggerSeconds = .12f;
    const float PictureWidth = 400;
    const float PictureHeight = 520;

    readonly Row strip = new(Gap.Inner);

    public FourSeasonsScene(GameStage game) : base(game, PlaceId.ExamHall)
    {
        Add(new SceneryPicture("city/sky", Light.Dusk, Season.Summer) { Scale = 2.3f, Pivot = default, X = -900 });
        foreach (var season in Enum.GetValues<Season>()) strip.Add(SeasonColumn(season));
        Add(new Column(Gap.Wide)
        {
            new Column(Gap.Tight)
            {
                new Label(game.Text(Txt.Title), TextStyle.Figure, SKColors.White).Centered(),
                new Label(Arrival, TextStyle.Lead, SKColors.White).Centered(),
            },
            strip.WithSurface(Surfaces.Sheet, new Padding(Gap.Inner, Gap.Inner, Gap.Inner, Gap.Edge)),
            new Button(game.Text(Txt.ChooseLook)) { Icon = "next", Pressed = () => game.GoToStation(BirthStation.Look) }
                .FixedWidth(360).FixedHeight(68).AlignSelf(Alignment.Center),
        }.Dock(Alignment.Center, Alignment.Center));
        Add(new StationToolbar(game));
    }

    /// <summary>Says why the life on the street does not begin on the first day of the year.</summary>
    string Arrival => string.Format(Game.Text(Txt.Arrival), Game.PlayerData.day);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        foreach (var (index, season) in strip.Children.Index())
        {
            season.Opacity = 0;
            season.FadeTo(1, .45f).Delay(.1f + index * StaggerSeconds);
        }
    }

    Column SeasonColumn(Season season) => new Column(Gap.Inner)
    {
        // Each season gets another time of day, from morning in spring to night in winter.
        new Picture("birth/street", PictureWidth, PictureHeight) { Light = (Light)season, Season = season },
        new Label(Game.Text(SharedTxt.SeasonNames[(int)season]), TextStyle.Title, Theme.Price).Centered(),
        new Label(Game.Text(Txt.SeasonDescriptions[(int)season]), TextStyle.Lead with { Bold = false }).Centered(),
    }.FixedWidth(PictureWidth);

    public static class Txt
    {
        public const int ChooseLook = 67521;
        public const int Title = 80005;
        public const int Arrival = 724404;
        public static readonly TextRange SeasonDescriptions = new(80001, 4);
    }
}
