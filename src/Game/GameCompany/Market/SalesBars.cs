namespace LanternStreet.Game.GameCompany.Market;

/// <summary>The days of a game's sales as small bars. The first day fills four fifths of the height.</summary>
sealed class SalesBars : Element
{
    /// <summary>With more bars than this, all become narrower.</summary>
    const int FullWidthBars = 16;

    const float BarShare = .75f;
    const float FirstDayShare = .8f;
    const float GrowSeconds = .5f;

    readonly OnSaleProject game;
    readonly float height;

    /// <summary>The growth of the last bar, from 0 to 1.</summary>
    float growth = 1;

    public SalesBars(OnSaleProject game, float height)
    {
        this.game = game;
        this.height = height;
    }

    /// <summary>Lets the bar of the newest day grow.</summary>
    public void ShowNewDay() => Animate(GrowSeconds, progress => SetAndRedraw(ref growth, progress), Ease.OutCubic);

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 160 : width, height);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, Height - 2, Width, 2, SKColors.White.Fade(.35f));
        var days = game.salesList;
        var spacing = Width / Math.Max(days.Count, FullWidthBars);
        var fullHeight = Math.Max(game.salesList.FirstOrDefault(), 1) / FirstDayShare;
        for (var i = 0; i < days.Count; i++)
        {
            var isNewest = i == days.Count - 1;
            var barHeight = Math.Max(Math.Min(days[i] / fullHeight, 1) * Height * (isNewest ? growth : 1), 2);
            var color = isNewest ? Theme.Gold : Theme.BrightGood;
            canvas.Box(i * spacing, Height - barHeight, spacing * BarShare, barHeight, color, Math.Min(2, spacing / 4));
        }
    }
}
