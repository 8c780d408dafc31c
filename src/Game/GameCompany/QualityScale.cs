namespace LanternStreet.Game.GameCompany;

/// <summary>
/// Shows what a game's quality is worth: three ranges, one after another, with the quality that each of them begins at, and the points or
/// the highest score that it brings.
/// </summary>
sealed class QualityScale : Row
{
    const float BarHeight = 16;

    static readonly int[] Points = [ScoreSheet.LeastQualityPoints, ScoreSheet.GoodQualityPoints, ScoreSheet.GreatQualityPoints];
    static readonly SKColor[] RangeColors = [Theme.BrightBad, Theme.Gold, Theme.BrightGood];

    readonly Meter[] meters;
    readonly Label[] scoreLabels;
    readonly int[] goals;

    public QualityScale(GameStage game, GameSize size, double quality, bool showsPoints = false) : base(Gap.Tiny)
    {
        goals = [0, size.GoodQuality, size.GreatQuality];
        meters = [.. RangeColors.Select(color => new Meter(0, color, BarHeight))];
        scoreLabels = [.. Points.Select(points => new Label(Describe(points), TextStyle.Tiny.Strong))];
        for (var i = 0; i < goals.Length; i++)
        {
            var start = new Label($"{goals[i]:#,0}", TextStyle.Tiny, Theme.Soft);
            Add(new Column(2) { scoreLabels[i].Centered(), meters[i], start }.Grow());
        }
        Show(quality);

        string Describe(int points) => showsPoints
            ? string.Format(game.Text(Txt.Points), points)
            : string.Format(game.Text(Txt.BestScore), ScoreSheet.BestScoreWith(points));
    }

    public void Show(double quality)
    {
        for (var i = 0; i < meters.Length; i++)
        {
            var isLast = i == meters.Length - 1;
            var isReached = quality >= goals[i];
            meters[i].Value = isLast ? isReached ? 1 : 0 : (float)((quality - goals[i]) / (goals[i + 1] - goals[i]));
            scoreLabels[i].Color = isReached && (isLast || quality < goals[i + 1]) ? Theme.Text : Theme.Soft;
        }
    }

    static class Txt
    {
        public const int BestScore = 765115;
        public const int Points = 769893;
    }
}
