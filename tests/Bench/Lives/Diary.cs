using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>What is worth knowing of a life afterwards.</summary>
sealed class Diary
{
    readonly Dictionary<string, int> firsts = [];
    readonly List<Page> pages = [];

    /// <summary>Where the role stood at the end of a day.</summary>
    public sealed record Page(long Cash, long Wealth, int Attributes, int Pressure);

    public int Days => pages.Count;
    public int TasksThisWeek { get; set; }
    public int Evenings { get; private set; }
    public int GoodEvenings { get; private set; }
    public int MissedShifts { get; set; }
    public int Breakdowns { get; set; }
    public int DaysStuck { get; private set; } // nothing left that would take the role to work
    public long? OwnShare { get; set; }
    public int NightsWithoutHome { get; private set; }

    /// <summary>Pressure on an average evening.</summary>
    public double Pressure => pages.Average(page => page.Pressure);

    /// <summary>Notes something that can be for the first time only once.</summary>
    public void Note(string what) => firsts.TryAdd(what, Days + 1);

    /// <summary>The day on which it was for the first time, counted from 1.</summary>
    public int? DayOf(string what) => firsts.TryGetValue(what, out var day) ? day : null;

    public Page? After(int days) => pages.ElementAtOrDefault(days - 1);

    public long LowestCash(int days) => pages.Take(days).Min(page => page.Cash);

    public void NoteEvening(int choices)
    {
        Evenings++;
        if (choices >= 2) GoodEvenings++;
    }

    public void Close(DataManager life)
    {
        var role = life.PlayerData;
        foreach (var hearts in (int[])[3, 5])
        {
            if (life.getNpcNumByCloseLevel(hearts) > 0) Note($"{hearts} hearts");
        }
        if (role.myHouse.id == 0) NightsWithoutHome++;
        if (!StreetTrips.CanPayFare(life)) DaysStuck++;
        pages.Add(new Page(role.money, role.money + role.bankAccount + role.myInvests.Sum(invest => (long)invest.cost),
            (role.leader + role.passion + role.foresight + role.social + role.iq) / 5, role.press));
    }
}
