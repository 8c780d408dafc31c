namespace LanternStreet.Game.Street.Map;

/// <summary>
/// Announces a new season. It fades in and out by itself and does not block input. A card that is removed before it is fully visible
/// comes again.
/// </summary>
public sealed class SeasonCard : Row
{
    const float FadeSeconds = .7f;
    const float ShowSeconds = 1.8f;

    /// <summary>The card lies between the two rows of buildings, where it covers no sign.</summary>
    const float Top = 424;

    readonly GameStage game;
    readonly Season season;

    public SeasonCard(GameStage game, Season season) : base(Gap.Wide)
    {
        this.game = game;
        this.season = season;
        var descriptions = game.DataManager.SeasonTips.IsFirstYear ? Txt.FirstYear : Txt.LaterYears;
        Padding = new Padding(Gap.Block, Gap.Block, Gap.Huge, Gap.Block);
        Surface = Surfaces.Sheet;
        Margin = new Padding(0, Top, 0, 0);
        Dock = (Alignment.Center, Alignment.Start);
        BitmapCacheMargin = 80;
        Add(new Picture("birth/street", 380, 236) { Light = (Light)season, Season = season, Radius = Corner.Card });
        Add(new Column(Gap.Tight)
        {
            new Label(game.Text(SharedTxt.SeasonNames[(int)season]), TextStyle.Figure, Theme.Price).Centered(),
            new Label(game.Text(descriptions[(int)season]), TextStyle.Head with { Bold = false }).Centered(),
        }.FixedWidth(520));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Opacity = 0;
        Run(FadeInAndOut());
    }

    /// <summary>Ends the announcement early.</summary>
    public void Dismiss()
    {
        MarkAnnounced();
        Remove();
    }

    IEnumerable<Wait> FadeInAndOut()
    {
        yield return PrepareCaches();
        Stage.Sound.Play(Sfx.Star3);
        if (season is Season.Spring or Season.Autumn) Parent!.Shower(SeasonParticles(), seconds: 2, rate: 26);
        yield return FadeTo(1, FadeSeconds);
        MarkAnnounced();
        yield return ShowSeconds;
        yield return FadeTo(0, FadeSeconds);
        Remove();
    }

    void MarkAnnounced()
    {
        if (game.DataManager.SeasonTips.IsDue) game.DataManager.SeasonTips.MarkAnnounced();
    }

    ParticleStyle SeasonParticles() => season == Season.Autumn
        ? ParticleStyle.Leaves
        : ParticleStyle.Leaves with { Colors = [Colors.Rgb(0xffc4d4), Colors.Rgb(0xf2a6bd)], Size = (10, 20) };

    static class Txt
    {
        public static readonly TextRange FirstYear = new(80001, 4);
        public static readonly TextRange LaterYears = new(725064, 4);
    }
}
