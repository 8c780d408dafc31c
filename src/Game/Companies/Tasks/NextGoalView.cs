namespace LanternStreet.Game.Companies.Tasks;

/// <summary>The task of the company whose goal is nearest, and how near it is.</summary>
sealed class NextGoalView : Row
{
    const float MeterWidth = 200;
    const float IconSize = 30;

    NextGoalView(string text, double nearness) : base(Gap.Inner)
    {
        this.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));
        Add(new Icon("flag", IconSize, Theme.Main));
        Add(new Label(text, TextStyle.Note.Strong).Grow());
        Add(new Meter((float)nearness, Theme.BrightGood).FixedWidth(MeterWidth));
    }

    /// <summary>Creates the view, or returns null if no goal can be reached now.</summary>
    public static NextGoalView? Create(GameStage game)
    {
        var tasks = game.DataManager.CompanyTasks;
        if (tasks.Nearest is not { } task) return null;
        var nearness = tasks.NearnessOf(task);
        var goal = game.Text(tasks.RowOf(task).desID);
        var text = nearness < 1 ? string.Format(game.Text(Txt.NextGoal), (int)(100 * nearness), goal) : string.Format(game.Text(Txt.ReadyGoal), goal);
        return new NextGoalView(text, nearness);
    }

    static class Txt
    {
        public const int NextGoal = 764206;
        public const int ReadyGoal = 764207;
    }
}
