namespace LanternStreet.Game.Career.Work;

/// <summary>A meter of the job performance, with a flag at the value that a promotion requires.</summary>
sealed class PerformanceBar : Column
{
    const float MeterHeight = 22;

    /// <param name="game">The stage.</param>
    /// <param name="job">The player's job.</param>
    /// <param name="showsOffer">Whether to say what diamonds buy while the performance is too low. That needs a wide bar.</param>
    public PerformanceBar(GameStage game, Job job, bool showsOffer = false) : base(Gap.Tight)
    {
        var required = job.PerformanceForPromotion;
        var isEnough = job.value >= required;
        var meterColor = isEnough ? Theme.BrightGood : Theme.BrightMain;
        var status = isEnough ? game.Text(Txt.EnoughForPromotion) : string.Format(game.Text(Txt.PromotionNeeds), required);
        var hasPromotion = !game.DataManager.CheckTopWork(job);
        var performanceOnSale = showsOffer && hasPromotion && !isEnough ? game.DataManager.Career.PerformanceOnSale : 0;
        var offer = string.Format(game.Text(Txt.CanBeBought), CareerRules.PerformancePrice, performanceOnSale);
        Add(new Row(Gap.Tight)
        {
            new Label(game.Text(CareerTxt.Performance), TextStyle.Body.Strong),
            performanceOnSale > 0 ? new Label(offer, TextStyle.Note, Theme.Soft) : null,
            new Space(),
            new Label($"{job.value:#,0}/{job.limitValue:#,0}", TextStyle.Body.Strong, Theme.Soft),
            hasPromotion ? new Badge(status, isEnough ? Theme.Good : Theme.Soft) : null,
        });
        Add(new ZStack
        {
            new Meter((float)job.value / job.limitValue, meterColor, MeterHeight).AlignSelf(Alignment.Stretch),
            hasPromotion ? new ThresholdMarker((float)required / job.limitValue).AlignSelf(Alignment.Stretch) : null,
        }.FixedHeight(MeterHeight));
    }

    /// <summary>A flag at a position from 0 (left) to 1 (right).</summary>
    sealed class ThresholdMarker(float position) : Element
    {
        protected override void Draw(SKCanvas canvas)
        {
            var x = Width * position;
            canvas.Box(x - 2, -6, 4, Height + 12, Theme.Text, 2);
            canvas.Polygon(Theme.Gold, x, -6, x + 22, 1, x, 8);
        }
    }

    static class Txt
    {
        public const int EnoughForPromotion = 14164;
        public const int PromotionNeeds = 14165;
        public const int CanBeBought = 734290;
    }
}
