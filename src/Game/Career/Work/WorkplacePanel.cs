using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Work;

/// <summary>The player's workplace, with the boss, the job's card and today's shift.</summary>
public sealed class WorkplacePanel : VenuePanel
{
    const float DialogueDelaySeconds = .8f;

    readonly Employer employer;

    public WorkplacePanel(GameStage game) : this(game, Employer.OfPlayer(game), game.PlayerData.job!.sceneId) { }

    WorkplacePanel(GameStage game, Employer employer, int placeId)
        : base(game, placeId, employer.BossId, SpotOf(employer, placeId), employer.Name(game)) =>
        this.employer = employer;

    public override bool IsForStaff => true;

    /// <summary>
    /// The boss's greeting before a shift, or a remark about one that was missed. There is none if a dismissal or a story is about to
    /// be told.
    /// </summary>
    protected override string WelcomeLine()
    {
        if (!Life.Work.HasShiftToday || HasDialogueDue) return "";
        return Game.TextInTurn(Life.Work.TakeMissedShift() ? employer.MissedShiftRemarks : employer.ShiftGreetings);
    }

    bool HasDialogueDue => Life.Work.IsDismissed || Life.WorkStories.NextDue() != null;

    /// <summary>Whether the employer has only one floor of the building.</summary>
    bool SharesBuilding => BuildingInfo.Of(Sence.id).ArtName != employer.Art;

    /// <summary>Whether the player works in a building.</summary>
    public static bool IsPlayersWorkplace(GameStage game, int placeId) =>
        game.PlayerData is { isEmployee: true, job: { } job } && job.sceneId == placeId;

    public override void Close()
    {
        base.Close();
        Life.FirstEvening.LeaveWork();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        StartDialogueIfDue();
    }

    void StartDialogueIfDue()
    {
        if (!HasDialogueDue) return;

        // The sheet makes way for the dialogue, whose box would lie on it.
        SlideControls(hide: true);
        After(DialogueDelaySeconds, () =>
        {
            if (Game.Popups.Top == this) workDialogue.StartIfDue(Game, Host!, OnDialogueEnded);
            else OnDialogueEnded();
        });
    }

    protected override IEnumerable<Element?> Fill()
    {
        if (!Game.PlayerData.isEmployee)
        {
            yield return new FormerJobCard(Game, leave: Close).Grow();
            yield return new Row { CustomerButton() };
            yield break;
        }
        // Up here, no click too many after a dialogue hits it.
        yield return new JobCard(Game, corner: new resignBtn(Game, Host!) { Resigned = Refresh }).Grow();
        yield return new WorkBtn(Game, this);

        if (Life.Work.IsFirstShift)
        {
            // A beginner has only the shift to decide on, or comes as a customer.
            yield return new Row { CustomerButton() };
            yield break;
        }
        yield return new Row(Gap.Inner)
        {
            JobButton(),
            SecondaryButton(Txt.CareerLadder, "book", () => new JobInfoPanel(Game).Open(Game)),
            CustomerButton(),
        };
    }

    /// <summary>Opens the job's panel, which lists the promotion tasks, or promotes the player there as soon as that is possible.</summary>
    Button JobButton()
    {
        var canBePromoted = Life.Career.RefusalOfPromotion() == null;
        var tasks = Life.Career.UpdatePromotionTasks();
        var caption = canBePromoted ? ToWork.PromotionCaption(Game)
            : tasks.Count == 0 ? Game.Text(CareerTxt.Job)
            : string.Format(Game.Text(Txt.PromotionTasks), tasks.Count(task => task.IsDone), tasks.Count);
        return new Button(caption)
        {
            Name = canBePromoted ? "work.up" : "work.job",
            Kind = canBePromoted ? ButtonKind.Main : ButtonKind.Secondary,
            Icon = "rise",
            IsCostly = canBePromoted,
            Pressed = canBePromoted ? AskForPromotion : () => OpenJobPanel(),
        };
    }

    /// <summary>Promotes the player in the job's panel, which shows the new job.</summary>
    public void AskForPromotion() => OpenJobPanel().UpLogic();

    /// <summary>Opens the job's panel. After a promotion there, the boss has something to say.</summary>
    JobRemindPanel OpenJobPanel()
    {
        var levelBefore = Game.PlayerData.job!.jobLevel;
        var panel = new JobRemindPanel(Game, isAtWorkplace: true)
        {
            Closed = () =>
            {
                Refresh();
                if (Game.PlayerData.CurrentJob?.jobLevel > levelBefore) StartDialogueIfDue();
            },
        };
        panel.Open(Game);
        return panel;
    }

    static BuildingInfo SpotOf(Employer employer, int placeId) =>
        new(placeId, employer.Art, employer.Icon, employer.Color, employer.BossId);

    /// <summary>The button that leads to the building's public part, or null while it is closed.</summary>
    Button? CustomerButton() => Sence.id switch
    {
        _ when SharesBuilding => SecondaryButton(Txt.TakeTheLift, "up", EnterAsCustomer),
        _ when !OpeningHours.IsOpen(Sence, Game.PlayerData) => null,
        PlaceId.Cinema => SecondaryButton(Txt.SeeFilm, "film", EnterAsCustomer),
        PlaceId.Bar => SecondaryButton(Txt.HaveDrink, "soda", EnterAsCustomer),
        _ => SecondaryButton(Txt.UseTheBank, "bank", EnterAsCustomer),
    };

    Button SecondaryButton(int textId, string icon, Action pressed) =>
        new(Game.Text(textId)) { Kind = ButtonKind.Secondary, Icon = icon, Pressed = pressed };

    void EnterAsCustomer()
    {
        Close();
        Game.Doors.Enter(Sence.id, asCustomer: true);

        // Who takes the lift has left the workplace; a customers' part is only a room further on.
        if (!SharesBuilding && Game.Popups.Top is VenuePanel customersPart) customersPart.Left = () => new WorkplacePanel(Game).Open();
    }

    /// <summary>Brings the sheet back, or closes it if the dialogue was a dismissal.</summary>
    void OnDialogueEnded()
    {
        if (!Game.PlayerData.isEmployee)
        {
            Close();
            return;
        }
        Refresh();
        SlideControls(hide: false);
    }

    static class Txt
    {
        public const int CareerLadder = 14178;
        public const int UseTheBank = 69055;
        public const int TakeTheLift = 69560;
        public const int SeeFilm = 735504;
        public const int HaveDrink = 735505;

        /// <summary>{0} is the number of finished tasks, {1} that of all.</summary>
        public const int PromotionTasks = 734538;
    }
}
