using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Market;

/// <summary>
/// The job market, with one stall for each employer. Those in the front row hire beginners; those in the back row require a
/// certificate.
/// </summary>
public sealed class TalentMarketPanel(GameStage game) : VenuePanel(game, PlaceId.JobMarket, ContactId.JobMarketHost)
{
    const float BadgeSize = 40;
    const float GreetingDelaySeconds = .6f;

    static readonly int[] BackRow = [JobLine.Bar, JobLine.GameStudio, JobLine.Newspaper, JobLine.Design];
    static readonly int[] FrontRow = [JobLine.Bank, JobLine.Cinema, JobLine.Logistics];

    readonly bool wasEmployedOnEntry = game.PlayerData.isEmployee;

    bool WasHiredDuringVisit => !wasEmployedOnEntry && Game.PlayerData.isEmployee;

    bool IsFindWorkStep => Game.PlayerData.gameStatus == FirstDayStep.FindWork;

    /// <summary>Leaves the market. After the first day, the map then points at a new workplace.</summary>
    public override void Close()
    {
        Life.FirstDay.Complete(FirstDayStep.LeaveMarket);
        base.Close();
        if (!WasHiredDuringVisit || Game.PlayerData.gameStatus != FirstDayStep.Over) return;
        var map = Game.Screen.Subtree().OfType<MapRoot>().FirstOrDefault();
        map?.PointAt(Game.PlayerData.job!.sceneId, SharedTxt.YouWorkHere);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (IsFindWorkStep) Game.Shell.TrackEvent("#TalentMarket");
        After(GreetingDelaySeconds, () => ShowHostLine(Game.Text(Txt.Greetings[Game.Random.Next(Txt.Greetings.Count)])));
    }

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Grid(BackRow.Length, Gap.Block).WithChildren(BackRow.Select(line => Stall(line, isFrontRow: false)));
        yield return new Grid(FrontRow.Length, Gap.Wide).WithChildren(FrontRow.Select(line => Stall(line, isFrontRow: true)));
    }

    EmployerStallView Stall(int line, bool isFrontRow)
    {
        var employer = Employer.Of(line);
        var refusal = Life.Hiring.RefusalOf(employer.Jobs(Game.GameData).First());
        var closedNotice = refusal == HiringRules.Txt.BarNotHiringYet ? Game.Text(Txt.HiringLater) : null;
        var (badge, tooltip) = StatusOf(worksHere: Life.Work.IsEmployedIn(line), wouldHire: refusal == 0);
        return new EmployerStallView(Game, employer, isFrontRow, closedNotice, badge)
        {
            Name = IsFindWorkStep && refusal == 0 ? "market.job" : null,
            TooltipText = tooltip,
            Pressed = () => new JobInfoPanel(Game, employer) { Closed = OnJobInfoClosed }.Open(Game),
        };
    }

    (IconTile? Badge, string? Tooltip) StatusOf(bool worksHere, bool wouldHire)
    {
        if (worksHere) return (new IconTile("user", BadgeSize, Theme.Gold, round: true), Game.Text(SharedTxt.YouWorkHere));
        if (wouldHire) return (new IconTile("check", BadgeSize, Theme.Good, round: true), Game.Text(Txt.WouldHireYou));
        return (null, null);
    }

    void OnJobInfoClosed()
    {
        Refresh();
        if (WasHiredDuringVisit) ShowHostLine(Game.Text(Txt.Congratulation));
    }

    static class Txt
    {
        public const int Congratulation = 68965;
        public const int HiringLater = 68973;
        public const int WouldHireYou = 68977;
        public static readonly TextRange Greetings = new(68960, 5);
    }
}
