namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>A note with nothing to do on it.</summary>
sealed class BlankNote : TaskNote
{
    public BlankNote(string words, int place) : base(place, "smile", Theme.Good)
    {
        Justify = Alignment.Center;
        Add(new Icon("pen", 54, Theme.Soft));
        Add(Paper.PrintedLabel(words, 25).Centered());
    }
}
