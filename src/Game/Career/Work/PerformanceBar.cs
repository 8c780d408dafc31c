namespace LanternStreet.Game.Career.Work;

/// <summary>A meter of the job performance that a promotion requires. What goes beyond it is not shown, because it counts for nothing.</summary>
sealed class PerformanceBar : Column
{
    const float MeterHeight = 22;
    const float GainDelaySeconds = .7f;

    readonly Meter meter;
    readonly float share;

    /// <param name="game">The stage.</param>
    /// <param name="job">The player's job, to which another one follows.</param>
    /// <param name="gained">What a shift has just added, by which the meter then grows. Null outside of a payslip.</param>
    public PerformanceBar(GameStage game, Job job, int? gained = null) : base(Gap.Tight)
    {
        TooltipText = game.Text(Txt.HowItRises);
        var required = job.PerformanceForPromotion;
        var performance = Math.Min(job.value, required);
        var isEnough = performance == required;
        share = (float)performance / required;
        meter = new Meter(Math.Min(1, (float)(job.value - (gained ?? 0)) / required), isEnough ? Theme.BrightGood : Theme.BrightMain, MeterHeight);
        var color = isEnough ? Theme.Good.Darken(.1f) : Theme.Text;
        Add(new Row(Gap.Tight)
        {
            new Label(game.Text(Txt.ForPromotion), TextStyle.Body),
            // If it was enough before, more counts for nothing.
            gained == null || job.value - gained >= required
                ? null
                : new Label($"+{gained}", TextStyle.Body.Strong, gained > 0 ? Theme.Good.Darken(.1f) : Theme.Soft),
            new Space(),
            new Label($"{performance:#,0}/{required:#,0}", TextStyle.Body.Strong, color),
        });
        Add(meter);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (meter.Value < share) After(GainDelaySeconds, () => meter.Value = share);
    }

    static class Txt
    {
        public const int HowItRises = 730097;
        public const int ForPromotion = 734536;
    }
}
