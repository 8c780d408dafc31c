namespace LanternStreet.Core.Career;

/// <summary>
/// The lessons of a life that was saved with <see cref="PlayerData.isStudent"/>. They cost diamonds and time; those of all
/// other players are free.
/// </summary>
public sealed class StudentLessonRules(DataManager life)
{
    public const int DiamondCost = 2;
    public const int HoursPerLesson = 1;

    const int ClosingHour = 22;

    PlayerData Player => life.PlayerData;

    /// <summary>The reason why the student cannot start a class now, or null.</summary>
    public Refusal? RefusalOfClass()
    {
        if (RefusalOfNextLesson() is { } refusal) return refusal;
        return Player.Diamonds < DiamondCost ? Refusal.NoDiamonds : null;
    }

    /// <summary>The reason why a class that is paid cannot go on with another lesson, or null.</summary>
    public Refusal? RefusalOfNextLesson()
    {
        if (Player.energy <= 0) return Refusal.TooTired;
        return Player.hour >= ClosingHour ? Refusal.ClosingTime : null;
    }

    /// <summary>Pays for a class of one or more lessons in a row.</summary>
    public void StartClass() => life.changeDiamonds(-DiamondCost);

    /// <summary>Passes the time of a lesson whose puzzle was solved.</summary>
    public void FinishLesson() => life.ChangeDate(0, 0, 0, HoursPerLesson, 0);
}
