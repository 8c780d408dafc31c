using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>Shows what a finished game has taught the company. The rows fill one after another; a click hurries them.</summary>
sealed class QualityUpPanel : OfficeSheet
{
    const float SecondsPerRow = .5f;
    const float Hurry = 12;

    static readonly SKColor HeaderColor = Colors.Rgb(0x5b6bd0);

    static readonly (string Icon, SKColor Color)[] Looks =
    [
        ("book", Colors.Rgb(0xd98a2b)),
        ("pad", Colors.Rgb(0xe2604a)),
        ("puzzle", Colors.Rgb(0x8f6fc0)),
        ("brush", Colors.Rgb(0xd9568f)),
        ("music", Colors.Rgb(0x3f8fd0)),
        ("star", Colors.Rgb(0x2f9a7a)),
    ];

    readonly IReadOnlyList<QualityGain> gains;
    readonly List<QualityGainRow> rows = [];

    public QualityUpPanel(GameStage game, IReadOnlyList<QualityGain> gains)
        : base(game, "up", HeaderColor, game.StudioText(GameCommonTxt.Title))
    {
        this.gains = gains;
        FitsContents = true;
        Closed = ShowGuide;
    }

    protected override IEnumerable<Element?> Fill()
    {
        rows.Clear();
        yield return new Label(Game.Text(Txt.Explanation), TextStyle.Body, Theme.Soft);
        foreach (var gain in gains)
        {
            var (icon, color) = Looks[gain.Quality];
            var row = new QualityGainRow(Game.StudioText(GameCommonTxt.Qualities[gain.Quality]), icon, color, gain);
            rows.Add(row);
            yield return row;
        }
        yield return new Button(Game.Text(SharedTxt.Continue)) { Name = "quality.ok", Large = true, Pressed = Close }
            .AlignSelf(Alignment.Center);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(ShowGains());

        IEnumerable<Wait> ShowGains()
        {
            yield return SecondsPerRow;
            foreach (var row in rows)
            {
                row.ShowGain();
                yield return SecondsPerRow;
            }
            TimeScale = 1;
        }
    }

    protected override void OnPress(Touch touch) => TimeScale = Hurry;

    void ShowGuide()
    {
        var guide = Game.PlayerData.gameCompanyBase.developedGameNums switch
        {
            1 => Txt.AfterFirstGame,
            2 => Txt.AfterSecondGame,
            _ => 0,
        };
        if (guide != 0) Game.GlobalTip.ShowTipsNoClose(Game.Text(guide));
    }

    static class Txt
    {
        public const int AfterFirstGame = 104200;
        public const int AfterSecondGame = 104201;
        public const int Explanation = 765670;
    }

    static class GameCommonTxt
    {
        public const int Title = 43169;
        public static readonly TextRange Qualities = new(43016, 6);
    }
}
