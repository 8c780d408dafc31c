using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Street.Guide;

/// <summary>
/// Shows the pointer of the first day's tutorial. It points at the next thing to press on the current screen and never blocks
/// input. It follows the current <see cref="FirstDayStep"/>.
/// </summary>
public sealed class FirstDayGuide(GameStage game) : Node
{
    const float PollSeconds = .25f;

    /// <summary>The node name of the map's button that scrolls back to the left page.</summary>
    public const string LeftPageButtonName = "map.back";

    static readonly Hint LeaveBuilding = new("leave", Txt.LeaveBuilding);
    static readonly Hint LeaveHome = new("home.exit", Txt.LeaveHome);
    static readonly Hint GoHome = new(BuildingView.NodeNameOf(PlaceId.Home), Txt.GoHome);
    static readonly Hint GoToAgent = new(BuildingView.NodeNameOf(PlaceId.EstateAgent), Txt.FindRoom);
    static readonly Hint GoToShop = new(BuildingView.NodeNameOf(PlaceId.Shop), Txt.GoToShop);
    static readonly Hint CloseAttributes = new("radar.close", Txt.KeepPoints);
    static readonly Hint PostLetters = new("shop.letters");
    static readonly Hint GoToJobMarket = new(BuildingView.NodeNameOf(PlaceId.JobMarket), Txt.GoToJobMarket);

    /// <summary>The hints of each step, nearest to the goal first. The first one whose node is visible is shown.</summary>
    static readonly Dictionary<FirstDayStep, Hint[]> HintsByStep = new()
    {
        [FirstDayStep.FindRoom] = [new("agent.rent"), LeaveHome, LeaveBuilding, GoToAgent],
        [FirstDayStep.GoHome] = [new("agent.home"), LeaveBuilding, GoHome],
        [FirstDayStep.CleanRoom] = [new("home.clean", Txt.CleanRoom), LeaveBuilding, GoHome],
        [FirstDayStep.WriteHome] = [new("home.letters", Txt.WriteLetters), LeaveBuilding, GoHome],
        [FirstDayStep.SeeAttributes] = GoOutOrOpen("hud.radar"),
        [FirstDayStep.SeeTasks] = GoOutOrOpen("hud.tasks"),
        [FirstDayStep.PostAndPaper] = [PostLetters, new("shop.news"), LeaveBuilding, LeaveHome, GoToShop],
        [FirstDayStep.FindWork] =
        [
            new("market.interview"), new("market.points", Txt.SpendPointsForJob), new("market.job"), new("market.job.points"),
            new("market.back", Txt.TryAnotherEmployer), new("shop.market"), LeaveBuilding, LeaveHome, GoToJobMarket,
        ],
        [FirstDayStep.LeaveMarket] = [LeaveBuilding, LeaveHome, GoToJobMarket],
        [FirstDayStep.SeeMap] = [LeaveBuilding, LeaveHome],
    };

    Pointer? pointer;
    float secondsToPoll;

    /// <summary>
    /// At home, the attributes and tasks are only mentioned, because the street comes first. Whoever opens them is shown how to go on.
    /// </summary>
    /// <param name="dockButton">The button to point at for a player who is on the street already.</param>
    static Hint[] GoOutOrOpen(string dockButton) =>
    [
        CloseAttributes, new("tasks.close"), PostLetters,
        new(LeaveHome.NodeName, Txt.PanelsAreBelow), LeaveBuilding, new(dockButton),
    ];

    protected override void Update(float seconds)
    {
        secondsToPoll -= seconds;
        if (secondsToPoll > 0) return;
        secondsToPoll = PollSeconds;
        UpdatePointer();
    }

    void UpdatePointer()
    {
        var (target, textId) = FindTarget();
        if (target == pointer?.Target) return;
        pointer?.Remove();
        pointer = null;
        if (target == null) return;
        pointer = new Pointer(target, textId == 0 ? "" : game.Text(textId)) { HasLowPriority = true };
        pointer.Show(game);
    }

    (Node? Target, int TextId) FindTarget()
    {
        if (!HintsByStep.TryGetValue(game.PlayerData.gameStatus, out var hints)) return default;
        var nodes = (game.Popups.Top ?? game.Screen).Subtree().ToList();
        // No hint is shown until the season card has gone.
        if (nodes.Exists(node => node is SeasonCard)) return default;
        var visibleByName = nodes.Where(node => node is { Name: not null, Visible: true }).ToLookup(node => node.Name);
        foreach (var hint in hints)
        {
            if (visibleByName[hint.NodeName].FirstOrDefault() is not { } node) continue;
            var target = IsOnScreen(node) ? node : visibleByName[LeftPageButtonName].FirstOrDefault();
            return (target, TextOf(hint));
        }
        return default;
    }

    int TextOf(Hint hint) => game.PlayerData switch
    {
        { letters.Count: 0 } when hint == GoToShop => Txt.GoForNewspaper,
        { point: 0 } when hint == CloseAttributes => 0,
        _ => hint.TextId,
    };

    /// <summary>False for a building of the tutorial while the map is scrolled to the right page.</summary>
    static bool IsOnScreen(Node node) => node.StageCenter is { X: > 0 and < Engine.Scene.Stage.Width };

    /// <summary>What to point at, and the sentence that explains it. A button whose caption says everything has none.</summary>
    readonly record struct Hint(string NodeName, int TextId = 0);

    static class Txt
    {
        public const int FindRoom = 68002;
        public const int GoHome = 68003;
        public const int WriteLetters = 68004;
        public const int GoToShop = 68007;
        public const int GoToJobMarket = 68008;
        public const int LeaveHome = 68010;
        public const int LeaveBuilding = 68011;
        public const int CleanRoom = 68012;
        public const int TryAnotherEmployer = 68016;
        public const int GoForNewspaper = 725060;
        public const int PanelsAreBelow = 729301;
        public const int SpendPointsForJob = 728120;
        public const int KeepPoints = 729302;
    }
}
