namespace LanternStreet.Core.Events;

/// <summary>
/// Says when an event that can wait may begin, so that they leave some of the player's ways free, and last for years. Those that cannot
/// wait always begin, and the others make room for them.
/// </summary>
sealed class EventPace(DataManager life)
{
    /// <summary>Keeps the next two ways free. After a way to work, the next event comes on a way home, and the other way round.</summary>
    const int HoursBetween = 33;

    /// <summary>Half a day less than a week, for the same reason.</summary>
    const int HoursOfWeek = 156;

    /// <summary>The most events in a week of the first year, of the second, and so on. The last one holds for all later years.</summary>
    static readonly int[] MostInWeek = [3, 2, 2, 2, 1];

    /// <summary>The most events of a week together with the visits that are still to come in it.</summary>
    const int MostWithVisits = 5;

    /// <summary>The most events from Monday to Friday while the player has a company.</summary>
    const int MostInWorkingWeek = 2;

    PlayerData Player => life.PlayerData;

    int Now => life.Today * DataManager.HoursPerDay + Player.hour;

    /// <summary>Whether an event that can wait may begin now.</summary>
    public bool HasRoom => Now - Player.lastEventHour >= HoursBetween && !IsWeekFull;

    public bool HasEventToday => Player.lastEventHour / DataManager.HoursPerDay == life.Today;

    bool IsWeekFull
    {
        get
        {
            var isWorkingWeek = Player.myCompanyType != CompanyType.None && Player.week < WeekdayId.Saturday;
            var firstHour = isWorkingWeek ? (life.Today - Player.week + 1) * DataManager.HoursPerDay : Now - HoursOfWeek;
            var most = isWorkingWeek ? MostInWorkingWeek : MostInWeek[Math.Min(Player.year - DataManager.FirstYear, MostInWeek.Length - 1)];
            var told = Player.eventHours.Count(hour => hour > firstHour);
            return told >= most || told + life.MainEvents.VisitsToCome >= MostWithVisits;
        }
    }

    /// <summary>Notes that an event begins. One that comes again and again, such as a festival, only keeps the next ways free.</summary>
    public void Note(EventStart start)
    {
        Player.lastEventHour = Now;
        if (ComesAgain(start)) return;
        Player.eventHours.RemoveAll(hour => hour <= Now - DataManager.DaysPerWeek * DataManager.HoursPerDay);
        Player.eventHours.Add(Now);
    }

    bool ComesAgain(EventStart start) => start.Kind switch
    {
        EventKind.Story => life.GameData.AllEventControls.Find(start.TriggerId) is { repeatTrigger: 1 },
        EventKind.Main => start.StepId == MainEventId.InsuranceOffer,
        EventKind.Company => start.TriggerId == BaseEventControlId.HomeRent,
        _ => false,
    };
}
