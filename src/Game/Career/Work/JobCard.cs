namespace LanternStreet.Game.Career.Work;

/// <summary>The role's job at a glance: the chair, what it is called, what it pays, and how well it is done.</summary>
sealed class JobCard : Row
{
    const int Day = 68981;
    const int ToMoveUp = 14160;

    /// <param name="game">Whose job it is.</param>
    /// <param name="news">What is said to whoever has just been promoted to it.</param>
    /// <param name="more">Something that belongs below.</param>
    /// <param name="lead">Shows the building in which something is done that is still missing for the next job.</param>
    public JobCard(GameStage game, string news = "", Element? more = null, Action<int>? lead = null) : base(Gap.Wide)
    {
        var job = game.PlayerData.job!;
        Add(new RaisedChair(game, job, rises: news != ""));
        Add(new Column(Gap.Edge)
        {
            Justify = Alignment.Center,
        }.WithChildren(
        [
            news == "" ? null : new Label(news, TextStyle.Lead, Theme.Good),
            new Label(game.DataManager.GetJobName(job), TextStyle.Title).ShrinkToFit(),
            new Row(Gap.Edge)
            {
                Fact("coin", Theme.Gold, $"{job.money:#,0}/{game.Text(Day)}"),
                Fact("clock", Theme.Info, $"{job.StartWorkHour}:00 – {job.EndWorkHour}:00"),
            },
            new PerformanceBar(game, job),
            job.JobTaskStates.Count == 0 ? null : Tasks(game, job, lead),
            more,
        ]).Grow());
    }

    static TaskList Tasks(GameStage game, Job job, Action<int>? lead)
    {
        var life = game.DataManager;
        var list = new TaskList(game.Text(ToMoveUp), lead);
        foreach (var state in job.JobTaskStates)
        {
            life.CheckUpTask(state.id);
            var limit = life.GetJobTaskLimit(state.id);
            list.Add(life.GeJobTaskNameById(state.id), state.current >= limit, $"{state.current}/{limit}",
                TaskPlace.Of(life.GetJobTaskById(state.id)));
        }
        return list;
    }

    static Row Fact(string icon, SKColor color, string text) =>
        new(Gap.Tight) { new Icon(icon, 28, color), new Label(text, TextStyle.Lead) };
}
