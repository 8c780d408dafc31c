namespace LanternStreet.Game.Career.Market;

/// <summary>An employer's stall at the job market: the boss above a counter that shows the lowest job's wage and hours.</summary>
sealed class EmployerStallView : Pressable
{
    readonly BoothView booth;

    /// <param name="game">The stage.</param>
    /// <param name="employer">The owner of the stall.</param>
    /// <param name="isLarge">Whether the stall is drawn in the larger of its two sizes.</param>
    /// <param name="closedNotice">The text on the shutter if the employer does not hire yet; otherwise null.</param>
    /// <param name="status">The badge that says whether the employer would hire the player, or null.</param>
    public EmployerStallView(GameStage game, Employer employer, bool isLarge, string? closedNotice, Badge? status)
    {
        FixedHeight = isLarge ? 456 : 400;
        CornerRadius = Corner.Card;
        booth = new BoothView(employer, isLarge ? .64f : .5f, closedNotice).Grow();
        Add(new Column { booth, CreateCounter(game, employer, isLarge, status) }.Grow().AlignSelf(Alignment.Stretch));
    }

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        booth.SetHovered(over);
    }

    static Column CreateCounter(GameStage game, Employer employer, bool isLarge, Badge? status)
    {
        var job = employer.Jobs(game.GameData).First();
        var nameStyle = isLarge ? TextStyle.Lead : TextStyle.Note.Strong;
        var counter = new Column(Gap.Tiny)
        {
            new Label(employer.Name(game), nameStyle, employer.Color.ForText()).Centered().ShrinkToFit(),
            Fact("coin", Theme.Gold, new Label(JobText.DailyWage(game, job), TextStyle.Body.Strong, Theme.Price)),
            Fact("clock", Theme.Soft, new Label(JobText.ShiftTime(job), TextStyle.Note.Strong, Theme.Soft)),
            status?.AlignSelf(Alignment.Center),
        };
        return counter
            .WithSurface(BoothView.CounterSurface(employer.Color), new Padding(18, 28, 18, Gap.Block))
            .FixedHeight(isLarge ? 200 : 192);
    }

    static Row Fact(string icon, SKColor color, Label label) =>
        new Row(Gap.Tight) { new Icon(icon, 24, color), label }.AlignSelf(Alignment.Center);
}
