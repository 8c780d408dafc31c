namespace LanternStreet.Game.Career.Work;

/// <summary>A titled list of tasks with check marks. Pressing an open task leads to the building where it is done.</summary>
sealed class TaskChecklist : Column
{
    readonly Action<int>? goToPlace;

    /// <param name="title">The heading.</param>
    /// <param name="goToPlace">Called with the building of a pressed task. Without it, tasks cannot be pressed.</param>
    public TaskChecklist(string title, Action<int>? goToPlace) : base(Gap.Tight)
    {
        this.goToPlace = goToPlace;
        Add(new Label(title, TextStyle.Note.Strong, Theme.Soft));
    }

    /// <param name="name">The description of the task.</param>
    /// <param name="isDone">Whether it gets a check mark.</param>
    /// <param name="detail">The text at the right, such as the progress.</param>
    /// <param name="placeId">The building where the task is done, or 0.</param>
    public void AddTask(string name, bool isDone, string detail, int placeId)
    {
        var isPressable = !isDone && placeId != 0 && goToPlace != null;
        var iconColor = isDone ? Theme.Good : isPressable ? Theme.Main : Theme.Soft;
        var row = isPressable ? new Pressable(Gap.Inner) { Pressed = () => goToPlace!(placeId) } : new Row(Gap.Inner);
        row.Add(new IconTile(isDone ? "check" : "right", 30, iconColor, round: true));
        row.Add(new Label(name, TextStyle.Body).ShrinkToFit().Grow());
        row.Add(new Label(detail, TextStyle.Body.Strong, isDone ? Theme.Good : Theme.Soft));
        Add(row);
    }
}
