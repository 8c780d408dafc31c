using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Team;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.GameCompany;

/// <summary>The employees at their desks. They type while something is being made; their mood shows in how they do it.</summary>
sealed class StudioTeamView : Node
{
    const float SecondsBetweenBugs = .21f;
    const float BugSize = 44;

    readonly GameStage game;
    readonly RoomView room;
    readonly Dictionary<int, PersonView> figures = [];
    readonly Dictionary<int, StaffEventBtn> bubbles = [];

    /// <summary>Called when the player presses an employee.</summary>
    public Action<GameCompanyStaff>? PersonPressed { get; init; }

    /// <summary>Called when the player presses the bubble of an employee who wants to talk.</summary>
    public Action<GameCompanyStaff>? BubblePressed { get; init; }

    public StudioTeamView(GameStage game, RoomView room)
    {
        this.game = game;
        this.room = room;
    }

    /// <summary>The figure of the employee at a desk, or null.</summary>
    public PersonView? At(int desk) => figures.GetValueOrDefault(desk);

    /// <summary>Shows who is at work now, and in which mood.</summary>
    public void Refresh()
    {
        var atWork = game.PlayerData.gameCompanyBase.staffs.Where(staff => staff.onWork).ToDictionary(staff => staff.stationId);
        foreach (var desk in figures.Keys.Where(desk => !atWork.ContainsKey(desk)).ToArray())
        {
            figures[desk].Remove();
            figures.Remove(desk);
        }
        foreach (var bubble in bubbles.Values) bubble.Remove();
        bubbles.Clear();
        foreach (var (desk, staff) in atWork)
        {
            if (!figures.ContainsKey(desk)) figures[desk] = room.AddPerson(game.PersonOf(staff), $"desk{desk}", isBehind: true);
            figures[desk].Name = $"desk.{staff.Id}";
            figures[desk].Pressed = () => PersonPressed?.Invoke(staff);
            var animation = AnimationOf(staff);
            if (figures[desk].Figure.CurrentAnimation != animation) figures[desk].Play(animation);
            if (StaffTalkRules.BubbleOf(staff) is { } kind) AddBubble(staff, kind);
        }
    }

    void AddBubble(GameCompanyStaff staff, StaffTalkKind kind)
    {
        var bubble = new StaffEventBtn(figures[staff.stationId], kind)
        {
            Name = $"bubble.{staff.Id}",
            Pressed = () => BubblePressed?.Invoke(staff),
        };
        bubbles[staff.stationId] = room.AddChild(bubble);
    }

    /// <summary>Lets the day's bugs fly from the desks to the counter.</summary>
    public void ShowDay(StudioDay day, CompanyPlate plate)
    {
        Refresh();
        Run(SendBugs());

        IEnumerable<Wait> SendBugs()
        {
            foreach (var desk in day.BuggyDesks)
            {
                if (At(desk) is { } maker)
                {
                    var target = plate.ReadoutOf("bug");
                    maker.SendSprites(target, ParticleShapes.Icon("bug"), Theme.BrightBad, 1, BugSize, landed: () => target.Pop(.08f));
                }
                yield return SecondsBetweenBugs;
            }
        }
    }

    string AnimationOf(GameCompanyStaff staff) => staff.mp switch
    {
        _ when game.DataManager.Studio.Work == StudioWork.None => "stand",
        < StaffRules.LowMood => "doze",
        _ => "type",
    };
}
