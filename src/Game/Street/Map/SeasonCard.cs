using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.Map;

/// <summary>A picture of the season that begins. It comes by itself, holds nobody up, and goes again.</summary>
sealed class SeasonCard : Row
{
    const int Names = 11151;
    const int Words = 80001;
    const int Seasons = 4;
    const float Fading = .7f;
    const float Shown = 2.8f;
    static readonly TextStyle Letters = TextStyle.Figure with { Size = 92 };

    readonly Season season;

    SeasonCard(GameStage game, Season season) : base(Gap.Wide)
    {
        this.season = season;
        Padding = new Padding(Gap.Block, Gap.Block, Gap.Huge, Gap.Block);
        Surface = Surfaces.Sheet;
        Margin = new Padding(0, 0, 0, Gap.Huge);
        BitmapCacheMargin = 80;
        Add(new Picture("birth/street", 400, 520) { Light = (Light)season, Season = season, Radius = Corner.Card });
        Add(new Column(Gap.Block)
        {
            new Label(game.Text(Names + (int)season), Letters, Theme.Price).Centered(),
            new Label(game.Text(Words + (int)season), TextStyle.Head with { Bold = false }).Centered(),
        }.FixedWidth(380));
    }

    /// <summary>Each of the first four seasons is announced once, when the street is seen in it after the one before.</summary>
    public static SeasonCard? CheckSeasonTip(GameStage game)
    {
        var life = game.PlayerData;
        if (life.seasonTip > Seasons || life.seasonTip != life.month) return null;
        life.seasonTip++;
        return new SeasonCard(game, Daylight.SeasonOf(life));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Opacity = 0;
        Run(ComeAndGo());
    }

    IEnumerable<Wait> ComeAndGo()
    {
        yield return PrepareCaches();
        Stage.Sound.Play("star-3");
        if (season is Season.Spring or Season.Autumn) Parent!.Shower(Falling(), seconds: 2, rate: 26);
        yield return FadeTo(1, Fading);
        yield return Shown;
        yield return FadeTo(0, Fading);
        Remove();
    }

    ParticleStyle Falling() => season == Season.Autumn
        ? ParticleStyle.Leaves
        : ParticleStyle.Leaves with { Colors = [Colors.Rgb(0xffc4d4), Colors.Rgb(0xf2a6bd)], Size = (10, 20) };
}
