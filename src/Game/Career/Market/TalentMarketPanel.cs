using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Market;

/// <summary>
/// The Hundred Trades Market: seven stalls that hire. In front stand those who take beginners, behind them those who ask for a
/// certificate first. Uncle Bai guards the door and sees a talent in everyone, wrongly.
/// </summary>
public sealed class TalentMarketPanel : VenuePanel
{
    const int Building = 2;
    const int Bai = 41;
    const int FirstTalent = 68960;
    const int Talents = 5;
    const int ToldYou = 68965;
    const int NotYet = 16001;
    const int WorkHere = 68133;
    const float MarkSize = 40;

    static readonly int[] Back = [2, 5, 7, 8];
    static readonly int[] Front = [1, 4, 6];

    readonly bool hadWork;

    public TalentMarketPanel(GameStage game) : base(game, Building, Bai) => hadWork = game.PlayerData.isEmployee;

    bool FoundWork => !hadWork && Game.PlayerData.isEmployee;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (Game.PlayerData.gameStatus == FirstDayStep.FindWork) Game.Shell.TrackEvent("#TalentMarket");
        After(.6f, () => Say(Game.Text(FirstTalent + Game.Random.Next(Talents))));
    }

    protected override IEnumerable<Element?> Fill()
    {
        yield return new Grid(Back.Length, Gap.Block).WithChildren(Back.Select(line => StallOf(line, isNear: false)));
        yield return new Grid(Front.Length, Gap.Wide).WithChildren(Front.Select(line => StallOf(line, isNear: true)));
    }

    Stall StallOf(int line, bool isNear)
    {
        var employer = Employer.Of(line);
        var job = employer.Rungs(Game.GameData).First();
        var works = Game.PlayerData is { isEmployee: true } life && life.job!.jobType == line;
        var refusal = Game.DataManager.Hiring.RefusalOf(job);
        return new Stall(Game, employer, isNear, refusal == NotYet ? Game.Text(68973) : null,
            works ? new IconTile("user", MarkSize, Theme.Gold, round: true)
            : refusal == 0 ? new IconTile("check", MarkSize, Theme.Good, round: true) : null)
        {
            Name = Game.PlayerData.gameStatus == FirstDayStep.FindWork && refusal == 0 ? "market.job" : null,
            TooltipText = works ? Game.Text(WorkHere) : refusal == 0 ? Game.Text(68977) : null,
            Pressed = () => new JobInfoPanel(Game, employer) { Closed = ComeBack }.Open(Game),
        };
    }

    void ComeBack()
    {
        Refresh();
        if (FoundWork) Say(Game.Text(ToldYou));
    }

    /// <summary>Whoever has found work sees where it is; on the first day all of the street is explained.</summary>
    public override void Close()
    {
        Game.DataManager.FirstDay.Complete(FirstDayStep.LeaveMarket);
        base.Close();
        if (FoundWork && Game.PlayerData.gameStatus == 0)
            Game.Screen.Subtree().OfType<MapRoot>().FirstOrDefault()?.PointAt(Game.PlayerData.job!.sceneId, WorkHere);
    }
}
