using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;

namespace LanternStreet.Game.Career.Work;

/// <summary>What there is to do, below a title, with a mark for what is done.</summary>
sealed class TaskList : Column
{
    public TaskList(string title) : base(Gap.Tight) => Add(new Label(title, TextStyle.Note.Strong, Role.Soft));

    public void Add(string name, bool isDone, string amount) => Add(new Row(Gap.Inner)
    {
        new Tile(isDone ? "check" : "right", 30, isDone ? Role.Good : Role.Soft, round: true),
        new Label(name, TextStyle.Body).Fitted().Wide(),
        new Label(amount, TextStyle.Body.Strong, isDone ? Role.Good : Role.Soft),
    });
}
