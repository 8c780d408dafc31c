namespace LanternStreet.Game.GameCompany.Market;

/// <summary>
/// A new piece of news. It runs through the office a few times, and disappears for good. A click opens the newspaper.
/// </summary>
sealed class NewsTicker : Pressable
{
    const float TickerWidth = 760;
    const int Passes = 4;
    const float IconSize = 40;
    const float FadeSeconds = .5f;

    readonly GameStage game;
    readonly Marquee line = new(TextStyle.Body, Colors.Rgb(0xffe0a0));

    public NewsTicker(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        Opacity = 0;
        TooltipText = game.Text(Txt.Open);
        Surface = Surfaces.Dark;
        Padding = (Gap.Inner, Gap.Tight);
        this.FixedWidth(TickerWidth);
        Add(new IconTile("news", IconSize, Theme.BrightInfo, round: true));
        Add(line);
        Pressed = () => new GameCompanyNewsPanel(game).Open(game);
    }

    protected override void Update(float seconds)
    {
        if (game.Popups.Top != null || game.DataManager.IndustryNews.TakeHeadline() is not { } headline) return;
        Opacity = 1;
        line.Show(headline, Passes).Then(() => FadeTo(0, FadeSeconds));
    }

    static class Txt
    {
        public const int Open = 765742;
    }
}
