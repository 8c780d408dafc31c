namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>A note with nothing to do on it.</summary>
sealed class BlankNote : TaskNote
{
    public BlankNote(string words, int place) : base(place, "smile", Role.Good)
    {
        Justify = Place.Middle;
        Add(new Icon("pen", 54, Role.Soft));
        Add(Paper.Print(words, 25).Centered());
    }
}
