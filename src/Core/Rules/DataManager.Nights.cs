namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    const int Morning = 7;

    /// <summary>How long a sleep lasts that begins now. Whoever lies down at seven sleeps round the clock.</summary>
    public int HoursToMorning => PlayerData.hour < Morning ? Morning - PlayerData.hour : 24 + Morning - PlayerData.hour;

    /// <summary>
    /// Sleeps until seven in the morning. What the night does to the role is told with the hours it has lasted, and the day is
    /// saved when that is done.
    /// </summary>
    public void SleepUntilMorning(Action<int> wake)
    {
        var hours = HoursToMorning;
        ChangeDate(0, 0, 0, hours, 0);
        wake(hours);
        SaveDay();
    }
}
