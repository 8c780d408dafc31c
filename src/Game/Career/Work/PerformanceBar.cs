namespace LanternStreet.Game.Career.Work;

/// <summary>How well the role does its job, with a flag where that is good enough for the next one.</summary>
sealed class PerformanceBar : Column
{
    const int Title = 14163;
    const int Ready = 14164;
    const int NotYet = 14165;

    public PerformanceBar(GameStage game, Job job) : base(Gap.Tight)
    {
        var enough = job.PerformanceForPromotion;
        var isReady = job.value >= enough;
        var color = isReady ? Theme.Good : Theme.Main;
        Add(new Row(Gap.Tight)
        {
            new Label(game.Text(Title), TextStyle.Body.Strong).Grow(),
            new Label($"{job.value}/{job.limitValue}", TextStyle.Body.Strong, Theme.Soft),
            new Badge(game.Text(isReady ? Ready : NotYet), isReady ? Theme.Good : Theme.Soft),
        });
        Add(new ZStack
        {
            new Meter((float)job.value / job.limitValue, color, 22).AlignSelf(Alignment.Stretch),
            new Flag((float)enough / job.limitValue).AlignSelf(Alignment.Stretch),
        }.FixedHeight(22));
    }

    sealed class Flag(float at) : Element
    {
        protected override void Draw(SKCanvas canvas)
        {
            var x = Width * at;
            canvas.Box(x - 2, -6, 4, Height + 12, Theme.Text, 2);
            canvas.Polygon(Theme.Gold, x, -6, x + 22, 1, x, 8);
        }
    }
}
