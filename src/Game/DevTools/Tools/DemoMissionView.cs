/*
 * Runs a demo mission from the frame updates and mirrors it in a meter and two rows of chips.
 * Start puts a new mission in place, also while one is running, and Update steps it until it is
 * over. The stored scores are read when the view is built and again when a mission ends, not in
 * between.
 */
using LanternStreet.Core.DevTools;

namespace LanternStreet.Game.DevTools.Tools;

/// <summary>Plays the <see cref="DemoMission"/>, lights its achievements while they hold, and shows the stored scores.</summary>
sealed class DemoMissionView : Column
{
    static readonly string[] Statistics = ["score", "superScore", "coins", "level"];

    readonly GameStage game;
    readonly Meter progress = new(0, Theme.BrightInfo);
    readonly Row achievements = new(Gap.Inner);
    readonly Row statistics = new(Gap.Inner);
    DemoMission? mission;

    public DemoMissionView(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        Add(progress);
        Add(achievements);
        Add(statistics);
        Add(new Button(game.Say("开始演示", "開始示範", "Start the demo")) { Pressed = Start }.AlignSelf(Alignment.Start));
        ShowStatistics();
    }

    protected override void Update(float seconds)
    {
        // Leaves both when there is no mission yet and when it is over, so the last chips stay on
        // show.
        if (mission is not { IsOver: false }) return;
        mission.Step(seconds);
        progress.Value = (float)mission.Time / DemoMission.Seconds;
        achievements.Clear();
        foreach (var achievement in mission.Achievements)
            achievements.Add(new Chip(achievement.Name, achievement.Test() ? Theme.Good : Theme.Soft, achievement.Test() ? "check" : "hourglass"));
        if (mission.IsOver) ShowStatistics();
    }

    void Start() => mission = new DemoMission(game.CoreSettings, game.Random);

    void ShowStatistics()
    {
        statistics.Clear();
        // The format has parts for positive, negative and zero: 5 gives 05, -5 gives -05 and 0
        // gives a dash.
        foreach (var name in Statistics) statistics.Add(new Chip($"{name} {game.CoreSettings.GetNumber(name):00;-00;-}", Theme.Info));
    }
}
