namespace LanternStreet.Game.GameCompany;

/// <summary>
/// Shows how many points a game's quality earns in the reviews: three ranges, one after another, with the quality that each of
/// them begins at.
/// </summary>
sealed class QualityScale : Row
{
    const float BarHeight = 16;

    static readonly int[] Points = [ScoreSheet.LeastQualityPoints, ScoreSheet.GoodQualityPoints, ScoreSheet.GreatQualityPoints];
    static readonly SKColor[] RangeColors = [Theme.BrightBad, Theme.Gold, Theme.BrightGood];

    readonly Meter[] meters;
    readonly Label[] pointLabels;
    readonly int[] goals;

    public QualityScale(GameStage game, GameSize size, double quality) : base(Gap.Tiny)
    {
        goals = [0, size.GoodQuality, size.GreatQuality];
        meters = [.. RangeColors.Select(color => new Meter(0, color, BarHeight))];
        pointLabels = [.. Points.Select(points => new Label(string.Format(game.Text(Txt.Points), points), TextStyle.Tiny.Strong))];
        for (var i = 0; i < goals.Length; i++)
        {
            var start = new Label($"{goals[i]:#,0}", TextStyle.Tiny, Theme.Soft);
            Add(new Column(2) { pointLabels[i].Centered(), meters[i], start }.Grow());
        }
        Show(quality);
    }

    public void Show(double quality)
    {
        for (var i = 0; i < meters.Length; i++)
        {
            var isLast = i == meters.Length - 1;
            var isReached = quality >= goals[i];
            meters[i].Value = isLast ? isReached ? 1 : 0 : (float)((quality - goals[i]) / (goals[i + 1] - goals[i]));
            pointLabels[i].Color = isReached && (isLast || quality < goals[i + 1]) ? Theme.Text : Theme.Soft;
        }
    }

    static class Txt
    {
        public const int Points = 765115;
    }
}
