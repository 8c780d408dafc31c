using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Market;

/// <summary>
/// The jobs of one career line, with the requirements and the wage of each. The lowest job has the button for the interview.
/// </summary>
public sealed class JobInfoPanel : HeaderSheet
{
    const float PanelWidth = 1520;

    readonly GameStage game;
    readonly Employer employer;
    readonly Column details = new(Gap.Block) { FixedHeight = 260, Justify = Alignment.Center };

    /// <summary>Shows the career line of the player's job.</summary>
    public JobInfoPanel(GameStage game) : this(game, Employer.OfPlayer(game)) { }

    internal JobInfoPanel(GameStage game, Employer employer)
        : base(BoothView.ForHeader(employer), employer.Name(game), game.Text(employer.WorkText), employer.Color)
    {
        this.game = game;
        this.employer = employer;
        FixedWidth = PanelWidth;
        var stairs = new CareerStairsView(game, employer, Show);
        Add(stairs);
        Add(details);
        var jobs = employer.Jobs(game.GameData).ToArray();
        stairs.Select(NextJobOfPlayer(jobs));

        // The tutorial points at the node with this name, to lead the player on to an employer that would hire.
        var canBeHired = Life.Hiring.RefusalOf(jobs[0]) == null || Life.Hiring.WouldHireAfterSpendingPoints(jobs[0]);
        if (IsFindWorkStep && !canBeHired) CloseButton!.Name = "market.back";
    }

    DataManager Life => game.DataManager;

    bool IsFindWorkStep => game.PlayerData.gameStatus == FirstDayStep.FindWork;

    /// <summary>The job above the player's (or the highest) if the player works in this line; otherwise the lowest.</summary>
    Job NextJobOfPlayer(Job[] jobs)
    {
        if (!Life.Work.IsEmployedIn(employer.Line)) return jobs[0];
        return Life.Career.JobAfter(game.PlayerData.job!) ?? jobs[^1];
    }

    /// <summary>Shows the details of the selected job.</summary>
    void Show(Job job)
    {
        details.Clear();
        if (job.jobLevel != HiringRules.EntryLevel)
        {
            details.Add(new PromotionCard(game, job));
            return;
        }
        var bars = AttributeRequirement.Of(game.PlayerData, job).Select(RequirementBar);
        details.Add(new Grid(Attributes.Kinds.Count, Gap.Inner).WithChildren(bars));
        var energyCosts = EffectCaption.ForVitals(game, job.ShiftHours * job.costEnergy, health: 0, pressure: 0);
        details.Add(new Row(Gap.Tight)
        {
            RequiredCertificates.Chips(game, job).Grow(),
            HealthChip(),
            new Label(string.Format(game.Text(Txt.EachShift), JobText.ShiftTime(job)), TextStyle.Note.Strong, Theme.Soft),
            DurationText.HoursChip(game, job.ShiftHours),
        }.WithChildren(energyCosts.Select(cost => cost.ToChip())));
        details.Add(ApplicationRow(job));
    }

    /// <summary>The health that every shift needs. An applicant may have less.</summary>
    Chip HealthChip()
    {
        var isHealthy = game.PlayerData.healthy >= WorkRules.MinHealth;
        return new Chip(string.Format(game.Text(Txt.NeedsHealth), WorkRules.MinHealth), isHealthy ? Theme.Good : Theme.Bad, "heart");
    }

    StatBar RequirementBar(AttributeRequirement requirement)
    {
        var color = requirement.IsMet ? Theme.Good : Theme.Bad;
        return new StatBar(requirement.Name(game), requirement.Icon, color, requirement.Progress, requirement.ProgressText);
    }

    /// <summary>Says whether the player would be hired, beside the buttons that can change it.</summary>
    Row ApplicationRow(Job job)
    {
        if (Life.Work.IsEmployedIn(employer.Line))
            return new Row { new Label(game.Text(SharedTxt.YouWorkHere), TextStyle.Body.Strong, Theme.Soft) };
        var isEmployed = game.PlayerData.isEmployee;
        var refusal = Life.Hiring.RefusalOfApplicant(job);
        var lacksAttributes = !game.PlayerData.Attributes.Meets(job.RequiredAttributes);
        var mustResign = isEmployed && refusal == null;
        var canApply = !isEmployed && refusal != HiringRules.BarNotHiringYet;
        return new Row(Gap.Block)
        {
            Verdict(job).Grow(),
            lacksAttributes ? SpendPointsButton(job) : null,
            !Life.FirstDay.IsRunning && Life.Courses.MissingFor(job) is { } course ? WayToCourse(course) : null,
            mustResign ? WayToWorkplace() : null,
            canApply ? ApplyButton(job, wouldBeHired: refusal == null) : null,
        };
    }

    /// <summary>Says what the player must do first to get a job. Resigning comes last, when nothing else is missing.</summary>
    Label Verdict(Job job)
    {
        if (Life.Hiring.RefusalOf(job) == null) return new Label(game.Text(Txt.MeetsRequirements), TextStyle.Body.Strong, Theme.Good);
        var obstacle = Life.Hiring.RefusalOfApplicant(job) ?? HiringRules.AlreadyEmployed;
        var missing = RequiredCertificates.Of(game, job).Where(certificate => !certificate.IsHeld).Select(certificate => certificate.Name).ToArray();
        var courses = string.Join(game.Text(SharedTxt.ListSeparator), missing);
        var text = obstacle == HiringRules.NotQualified && missing.Length > 0
            ? string.Format(game.Text(game.PlayerData.Attributes.Meets(job.RequiredAttributes) ? Txt.TakeCoursesFirst : Txt.TakeCoursesAndGrow), courses)
            : game.Text(obstacle);
        return new Label(text, TextStyle.Body.Strong, Theme.Soft);
    }

    /// <summary>Opens the attributes. The tutorial points here if the free points are enough for the job.</summary>
    FreePointsButton SpendPointsButton(Job job) => new(game, () => Show(job), job.RequiredAttributes)
    {
        Name = IsFindWorkStep && Life.Hiring.WouldHireAfterSpendingPoints(job) ? "market.points" : null,
    };

    /// <summary>Leads to the present workplace, where the player can resign. While it is closed, the button names its hours.</summary>
    Column WayToWorkplace()
    {
        var workplace = game.PlayerData.job!.sceneId;
        return Way(workplace, new Button(game.Text(Txt.GoToWorkplace))
        {
            Name = "market.resign",
            Icon = "bike",
            IsCostly = true,
            RefusalText = MapNavigation.HoursIfClosed(game, workplace),
            Pressed = () => MapNavigation.GoTo(game, workplace, toWork: true),
        });
    }

    /// <summary>Leads to the college, which then shows the course.</summary>
    Column WayToCourse(Certificate course) => Way(PlaceId.College, new Button(game.Text(Txt.GoToCollege))
    {
        Name = "market.course",
        Kind = ButtonKind.Secondary,
        Icon = "cap",
        IsCostly = true,
        Pressed = () =>
        {
            Life.Courses.Goal = course;
            MapNavigation.GoTo(game, PlaceId.College);
        },
    });

    Column Way(int placeId, Button button) => new(Gap.Tiny) { button, new FareView(game, placeId) };

    Button ApplyButton(Job job, bool wouldBeHired) => new(game.Text(Txt.Apply))
    {
        Name = wouldBeHired && IsFindWorkStep ? "market.interview" : null,
        Kind = wouldBeHired ? ButtonKind.Main : ButtonKind.Secondary,
        IsCostly = wouldBeHired,
        Large = true,
        Icon = "chat",
        Pressed = () => new InterviewPanel(game, employer, job) { LeaveRequested = Close }.Open(),
    };

    public static class Txt
    {
        public const int Apply = 68970;
        public const int GoToWorkplace = 730058;
        public const int EachShift = 730043;
        public const int MeetsRequirements = 730044;
        public const int TakeCoursesFirst = 730045;
        public const int TakeCoursesAndGrow = 730062;
        public const int GoToCollege = 730063;
        public const int NeedsHealth = 730047;
    }
}
