namespace LanternStreet.Game.Career.Market;

/// <summary>An employer's stall at the job market: the boss above a counter that shows the lowest job's wage and hours.</summary>
sealed class EmployerStallView : Pressable
{
    readonly BoothView booth;

    /// <param name="game">The stage.</param>
    /// <param name="employer">The owner of the stall.</param>
    /// <param name="isFrontRow">Stalls in the front row are drawn larger.</param>
    /// <param name="closedNotice">The text on the shutter if the employer does not hire yet; otherwise null.</param>
    /// <param name="badge">An icon to show over the booth, or null.</param>
    public EmployerStallView(GameStage game, Employer employer, bool isFrontRow, string? closedNotice, Element? badge)
    {
        FixedHeight = isFrontRow ? 464 : 376;
        CornerRadius = Corner.Card;
        booth = new BoothView(employer, isFrontRow ? .68f : .5f, closedNotice).Grow();
        Add(new Column
        {
            badge == null ? booth : new ZStack { booth, badge.AlignSelf(Alignment.End) }.Grow(),
            CreateCounter(game, employer, isFrontRow),
        }.Grow().AlignSelf(Alignment.Stretch));
    }

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        booth.SetHovered(over);
    }

    static Column CreateCounter(GameStage game, Employer employer, bool isFrontRow)
    {
        var job = employer.Jobs(game.GameData).First();
        var nameStyle = isFrontRow ? TextStyle.Head : TextStyle.Lead;
        var counter = new Column(Gap.Tiny)
        {
            new Label(employer.Name(game), nameStyle, employer.Color.Darken(.2f)).Centered().ShrinkToFit(),
            new Label(game.Text(employer.WorkText), isFrontRow ? TextStyle.Body : TextStyle.Note).Centered(),
            new Space(),
            new Row(Gap.Tight)
            {
                new Icon("coin", 20, Theme.Gold),
                new Label(JobText.DailyWage(game, job), TextStyle.Note.Strong, Theme.Price),
                new Icon("clock", 19, Theme.Soft),
                new Label($"{job.StartWorkHour}–{job.EndWorkHour}", TextStyle.Note.Strong, Theme.Soft),
            }.AlignSelf(Alignment.Center),
        };
        return counter
            .WithSurface(BoothView.CounterSurface(employer.Color), new Padding(Gap.Edge, 26, Gap.Edge, 18))
            .FixedHeight(isFrontRow ? 182 : 168);
    }
}
