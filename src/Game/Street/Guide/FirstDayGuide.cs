using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Street.Guide;

/// <summary>
/// Leads a new life through its first day. It points at the one thing that leads on, wherever the player has gone instead,
/// and never stands in the way: what counts is how far the day is (<c>PlayerData.gameStatus</c>), not how one got there.
/// </summary>
public sealed class FirstDayGuide(GameStage game) : Node
{
    const float LookEvery = .25f;

    /// <summary>The name of the street's left edge, which is there while the second page is shown.</summary>
    public const string BackToPage1 = "map.back";

    /// <summary>
    /// For each step of the day the names of the nodes that lead on, the nearest to the goal first, and what is said about them.
    /// </summary>
    static readonly Dictionary<FirstDayStep, (string Name, int Text)[]> Steps = new()
    {
        [FirstDayStep.FindRoom] = [("agent.rent", 68001), ("home.exit", 68010), ("leave", 68011), ("map.12", 68002)],
        [FirstDayStep.GoHome] = [("leave", 68011), ("map.1", 68003)],
        [FirstDayStep.CleanRoom] = [("home.clean", 68012), ("leave", 68011), ("map.1", 68003)],
        [FirstDayStep.WriteHome] = [("home.letters", 68004), ("leave", 68011), ("map.1", 68003)],
        [FirstDayStep.SeeAttributes] = [("radar.close", 68013), ("hud.radar", 68005), ("leave", 68011)],
        [FirstDayStep.SeeTasks] = [("tasks.close", 68013), ("hud.tasks", 68006), ("leave", 68011)],
        [FirstDayStep.PostAndPaper] =
            [("shop.letters", 68014), ("shop.news", 68015), ("leave", 68011), ("home.exit", 68010), ("map.6", 68007)],
        [FirstDayStep.FindWork] =
        [
            ("market.interview", 68018), ("market.job", 68017), ("market.jobs", 68016), ("leave", 68011), ("home.exit", 68010),
            ("map.2", 68008),
        ],
        [FirstDayStep.LeaveMarket] = [("leave", 68011), ("home.exit", 68010), ("map.2", 68008)],
        [FirstDayStep.SeeMap] = [("leave", 68011), ("home.exit", 68010)],
    };

    Pointer? pointer;
    float wait;

    protected override void Update(float seconds)
    {
        wait -= seconds;
        if (wait > 0) return;
        wait = LookEvery;
        Point();
    }

    void Point()
    {
        var (next, text) = Find();
        if (next == pointer?.Target) return;
        pointer?.Remove();
        pointer = null;
        if (next == null) return;
        pointer = new Pointer(next, game.Text(text));
        pointer.Show(game);
    }

    (Node? Next, int Text) Find()
    {
        if (!Steps.TryGetValue(game.PlayerData.gameStatus, out var signs)) return default;
        var all = (game.Popups.Top ?? game.Screen).Subtree().ToList();
        // One thing after the other: first it is spring.
        if (all.Exists(node => node is SeasonCard)) return default;
        var shown = all.Where(node => node is { Name: not null, Visible: true }).ToLookup(node => node.Name);
        foreach (var (name, text) in signs)
            if (shown[name].FirstOrDefault() is { } node) return (IsInSight(node) ? node : shown[BackToPage1].FirstOrDefault(), text);
        return default;
    }

    /// <summary>All errands of the day lie on the first page of the street; somebody may have slid to the other.</summary>
    static bool IsInSight(Node node) => node.StageCenter is { X: > 0 and < Engine.Scene.Stage.Width };
}
