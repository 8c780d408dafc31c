namespace LanternStreet.Game.Career.Market;

/// <summary>
/// A line of work from the lowest rung to the highest: what each asks, what it pays, and for whoever has no job the way in.
/// </summary>
public sealed class JobInfoPanel : HeaderSheet
{
    const int Busy = 82003;
    const int NotYet = 16001;

    readonly GameStage game;
    readonly Employer employer;
    readonly Column details = new(Gap.Block) { FixedHeight = 200, Justify = Alignment.Center };

    /// <summary>The line of the job that the role has.</summary>
    public JobInfoPanel(GameStage game) : this(game, Employer.Of(game.PlayerData.job!.jobType)) { }

    internal JobInfoPanel(GameStage game, Employer employer)
        : base(new Booth(employer, .52f).FixedWidth(230).FixedHeight(170), employer.Name(game), game.Text(employer.WorkText),
            employer.Color)
    {
        this.game = game;
        this.employer = employer;
        var stairs = new Stairs(game, employer, Show);
        Add(stairs);
        Add(details);
        var rungs = employer.Rungs(game.GameData).ToArray();
        var works = game.PlayerData is { isEmployee: true, job: { } job } && job.jobType == employer.Line;
        // Whoever works here wants to know what comes next.
        stairs.Choose(works ? rungs.FirstOrDefault(rung => rung.id > game.PlayerData.job!.id, rungs[^1]) : rungs[0], Show);
        // On the first day the way leads on to another stall.
        if (game.PlayerData.gameStatus == FirstDayStep.FindWork && game.DataManager.Hiring.RefusalOf(rungs[0]) != 0)
            CloseButton!.Name = "market.jobs";
    }

    void Show(Job rung)
    {
        details.Clear();
        foreach (var part in rung.jobLevel == 1 ? Entry(rung) : [new PromotionCard(game, rung)]) details.Add(part);
    }

    IEnumerable<Element> Entry(Job job)
    {
        var refusal = game.DataManager.Hiring.RefusalOf(job);
        yield return new Grid(5, Gap.Edge).WithChildren(Demand.Of(game.PlayerData, job).Select(demand => new StatBar(
            game.Text(demand.Talent.Name).Trim(), demand.Talent.Icons[0], demand.IsMet ? Theme.Good : Theme.Bad,
            demand.Share, $"{demand.Has}/{demand.Asked}")));
        yield return new Row(Gap.Block)
        {
            Papers.Of(game, job).Grow(),
            refusal is Busy or NotYet
                ? new Label(game.Text(refusal), TextStyle.Body.Strong, Theme.Soft)
                : new Button(game.Text(68970))
                {
                    Name = refusal == 0 && game.PlayerData.gameStatus == FirstDayStep.FindWork ? "market.interview" : null,
                    Large = true,
                    Icon = "chat",
                    Pressed = () => new InterviewPanel(game, employer, job) { Left = Close }.Open(),
                },
        };
    }
}
