using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Team;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.GameCompany;

/// <summary>The employees at their desks. They type while something is being made; their mood shows in how they do it.</summary>
sealed class StudioTeamView : Node
{
    const string Typing = "type";
    const float SecondsBetweenBugs = .21f;
    const float BugSize = 44;
    const float BusyTypingSpeed = 1.8f;
    const float CheerSeconds = 2.4f;

    readonly GameStage game;
    readonly RoomView room;
    readonly Dictionary<int, PersonView> figures = [];
    readonly Dictionary<int, DeskGauge> gauges = [];
    readonly Dictionary<int, StaffEventBtn> bubbles = [];
    PersonView? assistant;
    int assistantId;
    bool isCheering;

    /// <summary>Called when the player presses an employee.</summary>
    public Action<GameCompanyStaff>? PersonPressed { get; init; }

    /// <summary>Called when the player presses the bubble of an employee who wants to talk.</summary>
    public Action<GameCompanyStaff>? BubblePressed { get; init; }

    public StudioTeamView(GameStage game, RoomView room)
    {
        this.game = game;
        this.room = room;
        Add(new OfficeRemarks(game, room, At));
    }

    /// <summary>The figure of the employee at a desk, or null.</summary>
    public PersonView? At(int desk) => figures.GetValueOrDefault(desk);

    /// <summary>Shows who is at work now, and how they are. On a day off, the desks are empty.</summary>
    public void Refresh()
    {
        RefreshAssistant();
        var isWorkingDay = game.DataManager.Studio.Visit.IsTeamPresent;
        var atWork = game.PlayerData.gameCompanyBase.staffs.Where(staff => staff.onWork && isWorkingDay).ToDictionary(staff => staff.stationId);
        foreach (var desk in figures.Keys.Where(desk => atWork.GetValueOrDefault(desk) != gauges[desk].Staff).ToArray()) ClearDesk(desk);
        foreach (var staff in atWork.Values) ShowAtDesk(staff);
        RefreshBubbles([.. atWork.Values]);
    }

    void ClearDesk(int desk)
    {
        figures[desk].Remove();
        figures.Remove(desk);
        gauges[desk].Remove();
        gauges.Remove(desk);
    }

    void ShowAtDesk(GameCompanyStaff staff)
    {
        var slot = $"desk{staff.stationId}";
        if (!figures.TryGetValue(staff.stationId, out var figure))
        {
            figure = figures[staff.stationId] = room.AddPerson(game.PersonOf(staff), slot, isBehind: true);
            figure.Name = $"desk.{staff.Id}";
            figure.Pressed = () => PersonPressed?.Invoke(staff);
            gauges[staff.stationId] = room.AddChild(new DeskGauge(game, staff, room.Slot(slot)) { Pressed = figure.Pressed });
        }
        var animation = AnimationOf(staff);
        if (figure.Figure.CurrentAnimation != animation && !isCheering) figure.Play(animation);
        figure.TimeScale = animation == Typing && staff.mp > StaffRules.HighMood ? BusyTypingSpeed : 1;
    }

    /// <summary>Shows the boss's assistant, who comes and goes with the company's events.</summary>
    void RefreshAssistant()
    {
        var id = game.DataManager.Studio.AssistantId;
        if (id == assistantId) return;
        assistant?.Remove();
        assistant = null;
        assistantId = id;
        if (id == 0) return;
        assistant = room.AddPerson(ContactAppearance.Of(id), "assistant");
        assistant.TooltipText = string.Format(game.Text(Txt.Assistant), game.DataManager.GetContactNameById(id));
        assistant.Pressed = () => assistant.Say(game.TextInTurn([Txt.AboutAssistant, .. Txt.AssistantRemarks.Ids]));
    }

    /// <summary>Lets the boss's assistant say something. Returns false if the boss has none.</summary>
    public bool SayByAssistant(string text)
    {
        assistant?.Say(text);
        return assistant != null;
    }

    void RefreshBubbles(List<GameCompanyStaff> atWork)
    {
        foreach (var (id, bubble) in bubbles.ToArray())
        {
            if (atWork.Exists(staff => staff.Id == id && StaffTalkRules.BubbleOf(staff) == bubble.Kind)) continue;
            bubble.Remove();
            bubbles.Remove(id);
        }
        foreach (var staff in atWork.Where(staff => !bubbles.ContainsKey(staff.Id)))
        {
            if (StaffTalkRules.BubbleOf(staff) is not { } kind) continue;
            figures[staff.stationId].StopSpeaking();
            bubbles[staff.Id] = room.AddChild(new StaffEventBtn(figures[staff.stationId], kind)
            {
                Name = $"bubble.{staff.Id}",
                Pressed = () => BubblePressed?.Invoke(staff),
            });
        }
    }

    /// <summary>Lets everybody at a desk cheer for a moment.</summary>
    void Cheer()
    {
        isCheering = true;
        foreach (var figure in figures.Values)
        {
            figure.TimeScale = 1;
            figure.Play("cheer");
        }
        After(CheerSeconds, () =>
        {
            isCheering = false;
            Refresh();
        });
    }

    /// <summary>Lets the day's bugs fly from the desks to the counter.</summary>
    public void ShowDay(StudioDay day, CompanyPlate plate)
    {
        Refresh();
        if (day.IsFinished) Cheer();
        Run(SendBugs(day.BuggyDesks, plate, SecondsBetweenBugs));
    }

    /// <summary>Lets a bug fly to the counter from each of these desks in turn.</summary>
    public IEnumerable<Wait> SendBugs(IEnumerable<int> desks, CompanyPlate plate, float interval)
    {
        foreach (var desk in desks)
        {
            if (At(desk) is { } maker) SendBug(maker, plate);
            yield return interval;
        }
    }

    public static void SendBug(PersonView maker, CompanyPlate plate)
    {
        var target = plate.ReadoutOf("bug");
        maker.SendSprites(target, ParticleShapes.Icon("bug"), Theme.BrightBad, 1, BugSize, landed: () => target.Pop(.08f));
    }

    string AnimationOf(GameCompanyStaff staff) => staff.mp switch
    {
        _ when game.DataManager.Studio.Work == StudioWork.None => "stand",
        < StaffRules.LowMood => "doze",
        _ => Typing,
    };

    static class Txt
    {
        public const int Assistant = 765006;
        public const int AboutAssistant = 765007;
        public static readonly TextRange AssistantRemarks = new(769905, 4);
    }
}
