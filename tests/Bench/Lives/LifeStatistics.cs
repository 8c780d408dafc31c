namespace LanternStreet.Tests.Bench.Lives;

/// <summary>The figures of one simulated life.</summary>
sealed class LifeStatistics
{
    public const int DaysOfFirstMonth = 28;
    public const int DaysOfFirstYear = 104;
    const int DaysOfYear = 112;

    readonly Dictionary<string, int> milestones = [];
    readonly List<DaySummary> days = [];
    int refusedInARow;

    /// <summary>The player's state at the end of a day.</summary>
    public sealed record DaySummary(long Cash, long Wealth, int Diamonds, int MeanAttribute, int Pressure);

    public int Days => days.Count;

    /// <summary>The diamonds that the player has been given on each day, without those that the life begins with.</summary>
    public List<int> DiamondsByDay { get; } = [];

    public int TasksThisWeek { get; set; }
    public int Evenings { get; private set; }
    public int GoodEvenings { get; private set; }
    public int MissedShifts { get; private set; }
    public int MostRefusedInARow { get; private set; } // shifts of the first month
    public int Breakdowns { get; set; }
    public int ClipsForFare { get; set; } // without a coin and a diamond for the ride to work
    public long? OwnShare { get; set; }
    public long? DiamondsAtFounding { get; set; }
    public int NightsWithoutHome { get; private set; }
    public int NightsWithLateRent { get; private set; }

    /// <summary>Pressure on an average evening.</summary>
    public double Pressure => days.Average(day => day.Pressure);

    /// <summary>What each source has brought in each year, counted from 1. What it has cost is taken off.</summary>
    public Dictionary<(int Year, string Source), Belongings> Gains { get; } = [];

    /// <summary>The stories and weekly visits that the player has seen. Weeks are counted from 0 in the first year, days from 0 in the life.</summary>
    public List<(int Week, int Day, int Hour, EventStart Story)> Stories { get; } = [];

    /// <summary>All attributes and the free points together.</summary>
    public static int PointsOf(PlayerData player) => player.point + Attributes.Kinds.Sum(kind => player.Attributes[kind]);

    public void RecordGain(string source, Belongings gain)
    {
        var key = (Year: Days < DaysOfFirstYear ? 1 : 2 + (Days - DaysOfFirstYear) / DaysOfYear, source);
        Gains[key] = Gains.GetValueOrDefault(key) + gain;
    }

    /// <summary>Records the day on which something first happened.</summary>
    public void RecordMilestone(string milestone) => milestones.TryAdd(milestone, Days + 1);

    /// <summary>The day of a milestone, counted from 1; null if it was not reached.</summary>
    public int? DayOf(string milestone) => milestones.TryGetValue(milestone, out var day) ? day : null;

    public DaySummary? After(int dayCount) => days.ElementAtOrDefault(dayCount - 1);

    /// <summary>The diamonds that a week has brought on average, of these days.</summary>
    public double WeeklyDiamonds(int dayCount) =>
        (double)DataManager.DaysPerWeek * DiamondsByDay.Take(dayCount).Sum() / Math.Min(dayCount, Days);

    public long LowestCash(int dayCount) => days.Take(dayCount).Min(day => day.Cash);

    public void RecordEvening(int choices)
    {
        Evenings++;
        if (choices >= 2) GoodEvenings++;
    }

    public void RecordShift(bool worked)
    {
        refusedInARow = worked ? 0 : refusedInARow + 1;
        if (!worked) MissedShifts++;
        if (Days < DaysOfFirstMonth) MostRefusedInARow = Math.Max(MostRefusedInARow, refusedInARow);
    }

    public void RecordStory(DataManager life, EventStart story)
    {
        var player = life.PlayerData;
        var week = ((player.year - DataManager.FirstYear) * 4 + player.month - 1) * 4 + life.weeksOfMonth() - 1;
        if (story.Kind is EventKind.Main or EventKind.Story) Stories.Add((week, Days, player.hour, story));
    }

    public void RecordDay(DataManager life)
    {
        var player = life.PlayerData;
        foreach (var hearts in (int[])[3, 5])
        {
            if (life.getNpcNumByCloseLevel(hearts) > 0) RecordMilestone($"{hearts} hearts");
        }
        if (player.myHouse.id == 0) NightsWithoutHome++;
        if (player.delayDay > 0) NightsWithLateRent++;
        var wealth = Belongings.Of(player).Money;
        var meanAttribute = (int)Attributes.Kinds.Average(kind => player.Attributes[kind]);
        days.Add(new DaySummary(player.money, wealth, player.Diamonds, meanAttribute, player.press));
    }
}
