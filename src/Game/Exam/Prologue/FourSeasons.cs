using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>A year on Lantern Street: the same corner four times.</summary>
public sealed class FourSeasons : Scene
{
    const int Title = 80005;
    const int Names = 11151;
    const int Words = 80001;
    const float Between = .35f;
    const float PictureWidth = 400;
    const float PictureHeight = 520;

    readonly Row year = new(Gap.Wide);

    public FourSeasons(GameStage game) : base(game, senceID: 24)
    {
        Add(new Scenery("city/sky", Light.Dusk, Season.Summer) { Scale = 2.3f, Pivot = default, X = -900 });
        foreach (var season in Enum.GetValues<Season>()) year.Add(Card(season));
        Add(new Column(Gap.Wide)
        {
            new Label(game.Text(Title), TextStyle.Figure, SKColors.White).Centered(),
            year.AlignChildren(Alignment.Stretch),
            new Button(game.Text(67521)) { Icon = "bus", Pressed = () => game.Lead(BirthStation.Look) }
                .FixedWidth(360).FixedHeight(68).AlignSelf(Alignment.Center),
        }.Dock(Alignment.Center, Alignment.Center));
        Add(new StationTools(game));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        foreach (var (card, place) in year.Children.Select((card, place) => (card, place)))
        {
            card.Scale = 0;
            card.ScaleTo(1, .45f, Ease.OutBack).Delay(.3f + place * Between);
        }
    }

    Column Card(Season season) => new Column(Gap.Inner)
    {
        // As the day goes by, so does the year.
        new Picture("birth/street", PictureWidth, PictureHeight) { Light = (Light)season, Season = season },
        new Label(Game.Text(Names + (int)season), TextStyle.Title, Theme.Price).Centered(),
        new Label(Game.Text(Words + (int)season), TextStyle.Lead with { Bold = false }).Centered(),
    }.WithSurface(Surfaces.Sheet, new Padding(Gap.Inner, Gap.Inner, Gap.Inner, Gap.Edge)).FixedWidth(PictureWidth + 2 * Gap.Inner);
}
