namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>A note with a message in place of a task.</summary>
sealed class MessageNote : TaskNote
{
    public MessageNote(string message, int index) : base(index, "smile", Theme.Good)
    {
        Justify = Alignment.Center;
        Add(new Icon("lantern", 54, Theme.Soft));
        Add(Paper.PrintedLabel(message, TextStyle.Lead.Size).Centered());
    }
}
