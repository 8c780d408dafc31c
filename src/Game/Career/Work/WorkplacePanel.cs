using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Guide;

namespace LanternStreet.Game.Career.Work;

/// <summary>Where the role works: the boss is there already, and there is one thing to do.</summary>
public sealed class WorkplacePanel : VenuePanel
{
    const int Morning = 69000;
    const int AboutTheJob = 14178;
    const int MyJob = 14168;
    const int Customer = 69055;
    const int Lift = 69560;
    const float BeforeWords = .8f;

    readonly Employer employer;

    public WorkplacePanel(GameStage game) : this(game, Employer.Of(game.PlayerData.job!.jobType)) { }

    WorkplacePanel(GameStage game, Employer employer) : base(game, game.PlayerData.job!.sceneId, employer.Boss,
        new Spot(game.PlayerData.job.sceneId, employer.Art, employer.Icon, employer.Color, employer.Boss), employer.Name(game)) =>
        this.employer = employer;

    /// <summary>Whether the role works in a building.</summary>
    public static bool IsIn(GameStage game, int senceId) =>
        game.PlayerData is { isEmployee: true, job: { } job } && job.sceneId == senceId;

    protected override string Welcome => Game.DataManager is { Work: { HasShiftToday: true, IsDismissed: false } } life
        && life.WorkStories.Next() == null ? Game.Text(Morning + employer.Line) : "";

    public override void Close()
    {
        base.Close();
        FirstEvening.LeaveWork(Game);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(BeforeWords, () => workDialogue.Begin(Game, Host!, ComeBack));
    }

    /// <summary>The boss has said what there was to say; for whoever was dismissed that was all.</summary>
    void ComeBack()
    {
        if (Game.PlayerData.isEmployee) Refresh();
        else Close();
    }

    /// <summary>Whoever works here has no other hour in which to be served.</summary>
    bool ClosesWithShift => Game.DataManager.Work.HasShiftToday && Sence.senceEndTime == Game.PlayerData.job!.EndWorkHour * 100;

    /// <summary>Whether the firm has only a floor of the building, and others are above and below it.</summary>
    bool HasNeighbours => Spot.Of(Sence.id).Art != employer.Art;

    void BeCustomer()
    {
        Close();
        Game.Doors.Enter(Sence.id, asCustomer: true);
    }

    protected override IEnumerable<Element?> Fill()
    {
        // Whoever has just resigned stands here for a moment more.
        if (!Game.PlayerData.isEmployee) yield break;
        yield return new JobCard(Game);
        yield return new WorkBtn(Game, this);
        yield return new Row(Gap.Block)
        {
            Quiet(MyJob, "rise", () => new JobRemindPanel(Game) { Closed = Refresh }.Open(Game)),
            Quiet(AboutTheJob, "book", () => new JobInfoPanel(Game).Open(Game)),
            HasNeighbours ? Quiet(Lift, "up", BeCustomer) : ClosesWithShift ? Quiet(Customer, "bag", BeCustomer) : null,
            new Space(),
            new resignBtn(Game, Host!) { Resigned = Refresh },
        };
    }

    Button Quiet(int text, string icon, Action pressed) =>
        new(Game.Text(text)) { Kind = ButtonKind.Secondary, Icon = icon, Pressed = pressed };
}
