namespace LanternStreet.Game.Career.Work;

/// <summary>A meter of the job performance, with a flag at the value that a promotion requires.</summary>
sealed class PerformanceBar : Column
{
    const float MeterHeight = 22;
    const float GainDelaySeconds = .7f;

    readonly Meter meter;
    readonly float share;

    /// <param name="game">The stage.</param>
    /// <param name="job">The player's job.</param>
    /// <param name="showsOffer">
    /// Whether to say what diamonds buy while the performance is too low, and then that a promotion uses it up. That needs a wide bar.
    /// </param>
    /// <param name="gained">What a shift has just added, by which the meter then grows. Null outside of a payslip.</param>
    public PerformanceBar(GameStage game, Job job, bool showsOffer = false, int? gained = null) : base(Gap.Tight)
    {
        share = (float)job.value / job.limitValue;
        TooltipText = game.Text(Txt.HowItRises);
        var required = job.PerformanceForPromotion;
        var isEnough = job.value >= required;
        var meterColor = isEnough ? Theme.BrightGood : Theme.BrightMain;
        var status = isEnough ? game.Text(Txt.EnoughForPromotion) : string.Format(game.Text(Txt.PromotionNeeds), required);
        var hasPromotion = !game.DataManager.CheckTopWork(job);
        var performanceOnSale = showsOffer && hasPromotion && !isEnough ? game.DataManager.Career.PerformanceOnSale : 0;
        var note = performanceOnSale > 0 ? string.Format(game.Text(Txt.CanBeBought), CareerRules.PerformancePrice, performanceOnSale)
            : showsOffer && hasPromotion && isEnough ? game.Text(Txt.StartsAgain)
            : "";
        // At the maximum, "+0" would look as if the shift had been worth nothing.
        var isFull = gained == 0 && job.value >= job.limitValue;
        meter = new Meter((float)(job.value - (gained ?? 0)) / job.limitValue, meterColor, MeterHeight);
        Add(new Row(Gap.Tight)
        {
            new Label(game.Text(CareerTxt.Performance), TextStyle.Body.Strong),
            gained == null || isFull ? null : new Label($"+{gained}", TextStyle.Body.Strong, gained > 0 ? Theme.Good.Darken(.1f) : Theme.Soft),
            note == "" ? null : new Label(note, TextStyle.Note, Theme.Soft),
            new Space(),
            new Label($"{job.value:#,0}/{job.limitValue:#,0}", TextStyle.Body.Strong, Theme.Soft),
            hasPromotion ? new Badge(status, isEnough ? Theme.Good : Theme.Soft) : null,
        });
        Add(new ZStack
        {
            meter.AlignSelf(Alignment.Stretch),
            hasPromotion ? new ThresholdMarker((float)required / job.limitValue).AlignSelf(Alignment.Stretch) : null,
        }.FixedHeight(MeterHeight));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (meter.Value < share) After(GainDelaySeconds, () => meter.Value = share);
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
        public const int HowItRises = 730097;
        public const int StartsAgain = 734494;
    }
}
