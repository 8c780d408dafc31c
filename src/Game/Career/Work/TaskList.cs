namespace LanternStreet.Game.Career.Work;

/// <summary>What there is to do, below a title, with a mark for what is done. The rest can lead to where it is done.</summary>
sealed class TaskList : Column
{
    readonly Action<int>? lead;

    /// <param name="title">What it is for.</param>
    /// <param name="lead">Shows a building to whoever presses a task; without it nothing can be pressed.</param>
    public TaskList(string title, Action<int>? lead) : base(Gap.Tight)
    {
        this.lead = lead;
        Add(new Label(title, TextStyle.Note.Strong, Theme.Soft));
    }

    public void Add(string name, bool isDone, string amount, int place)
    {
        var leads = !isDone && place != 0 && lead != null;
        var row = leads ? new Pressable(Gap.Inner) { Pressed = () => lead!(place) } : new Row(Gap.Inner);
        row.Add(new IconTile(isDone ? "check" : "right", 30, isDone ? Theme.Good : leads ? Theme.Main : Theme.Soft, round: true));
        row.Add(new Label(name, TextStyle.Body).ShrinkToFit().Grow());
        row.Add(new Label(amount, TextStyle.Body.Strong, isDone ? Theme.Good : Theme.Soft));
        Add(row);
    }
}
