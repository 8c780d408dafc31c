using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Market;

/// <summary>
/// The job market, with one stall for each employer. Those in the upper row hire beginners; those in the lower row require a
/// certificate or open later.
/// </summary>
public sealed class TalentMarketPanel : VenuePanel
{
    const float GreetingDelaySeconds = .6f;

    static readonly int[] UpperRow = [JobLine.Bank, JobLine.Cinema, JobLine.Logistics];
    static readonly int[] LowerRow = [JobLine.Bar, JobLine.GameStudio, JobLine.Newspaper, JobLine.Design];

    readonly bool wasEmployedOnEntry;

    public TalentMarketPanel(GameStage game) : base(game, PlaceId.JobMarket, ContactId.JobMarketHost)
    {
        wasEmployedOnEntry = game.PlayerData.isEmployee;
        Add(new FreePointsButton(game, Refresh).InRoomCorner());
        if (Life.Studio.IsOpen) Add(game.Views.CreateRecruitingOffer().Dock(Alignment.End, Alignment.End).Margin(Gap.Edge));
    }

    bool WasHiredDuringVisit => !wasEmployedOnEntry && Game.PlayerData.isEmployee;

    bool IsFindWorkStep => Game.PlayerData.gameStatus == FirstDayStep.FindWork;

    /// <summary>Leaves the market. After the first day, the map then points at a new workplace.</summary>
    public override void Close()
    {
        Life.FirstDay.Complete(FirstDayStep.LeaveMarket);
        base.Close();
        if (!WasHiredDuringVisit || Game.PlayerData.gameStatus != FirstDayStep.Over) return;
        var map = Game.Screen.Subtree().OfType<MapRoot>().FirstOrDefault();
        map?.PointAt(Game.PlayerData.job!.sceneId, Game.Text(SharedTxt.YouWorkHere));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (IsFindWorkStep) Game.Shell.TrackEvent("#TalentMarket");
        After(GreetingDelaySeconds, Greet).Named(nameof(Greet));
    }

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Grid(UpperRow.Length, Gap.Wide).WithChildren(UpperRow.Select(line => Stall(line, isLarge: true)));
        yield return new Grid(LowerRow.Length, Gap.Tight).WithChildren(LowerRow.Select(line => Stall(line, isLarge: false)));
    }

    EmployerStallView Stall(int line, bool isLarge)
    {
        var employer = Employer.Of(line);
        var job = employer.Jobs(Game.GameData).First();
        var closedNotice = Life.Hiring.IsHiring(line) ? null : Game.Text(Txt.HiringLater);
        return new EmployerStallView(Game, employer, isLarge, closedNotice, StatusOf(job))
        {
            Name = HintNameOf(job),
            Pressed = () => ShowJobs(employer),
        };
    }

    /// <summary>The name by which the tutorial finds the best stall that hires the player, at once or after spending free points.</summary>
    string? HintNameOf(Job job)
    {
        if (!IsFindWorkStep) return null;
        if (job == Life.Hiring.BestOffer) return "market.job";
        return job == Life.Hiring.BestOfferAfterSpendingPoints ? "market.job.points" : null;
    }

    /// <summary>The badge that says whether the player would get a job, or what is missing.</summary>
    Badge? StatusOf(Job job)
    {
        if (Life.Work.IsEmployedIn(job.jobType)) return new Badge(Game.Text(SharedTxt.YouWorkHere), Theme.Gold);
        var refusal = Life.Hiring.RefusalOfApplicant(job);
        if (refusal == null) return new Badge(Game.Text(Game.PlayerData.isEmployee ? Txt.ResignFirst : Txt.WouldHireYou), Theme.Good);
        if (refusal == HiringRules.CreditTooLow) return new Badge(Game.Text(Txt.NeedsCredit), Theme.Soft);
        if (refusal != HiringRules.NotQualified) return null;
        var lacksAttributes = !Game.PlayerData.Attributes.Meets(job.RequiredAttributes);
        var missing = Life.Hiring.HasCertificatesFor(job) ? Txt.NeedsAttributes : lacksAttributes ? Txt.NeedsBoth : Txt.NeedsCourse;
        return new Badge(Game.Text(missing), Theme.Soft);
    }

    /// <summary>Opens the list of an employer's jobs.</summary>
    internal void ShowJobs(Employer employer)
    {
        // The panel would cover half of the host's speech bubble.
        StopMotions(nameof(Greet));
        Host!.StopSpeaking();
        new JobInfoPanel(Game, employer) { Closed = OnJobInfoClosed }.Open(Game);
    }

    void Greet() => ShowHostLine(Game.TextInTurn(Txt.Greetings));

    void OnJobInfoClosed()
    {
        Refresh();
        if (WasHiredDuringVisit) ShowHostLine(Game.Text(Txt.Congratulation));
    }

    public static class Txt
    {
        public const int Congratulation = 68965;
        public const int HiringLater = 68973;
        public const int WouldHireYou = 68977;
        public const int NeedsCourse = 730040;
        public const int NeedsAttributes = 730041;
        public const int NeedsBoth = 730061;
        public const int NeedsCredit = 730042;
        public const int ResignFirst = 730100;
        public static readonly int[] Greetings = [.. new TextRange(68960, 5).Ids, .. new TextRange(733830, 8).Ids];
    }
}
