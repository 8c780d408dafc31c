using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>What is worth knowing of a life afterwards.</summary>
sealed class Diary
{
    readonly Dictionary<string, int> firsts = [];
    readonly List<Page> pages = [];

    /// <summary>Where the role stood at the end of a day.</summary>
    public sealed record Page(long Cash, long Wealth, int Attributes);

    public int Days => pages.Count;
    public int TasksThisWeek { get; set; }
    public int Evenings { get; private set; }
    public int GoodEvenings { get; private set; }
    public int MissedShifts { get; set; }
    public int Breakdowns { get; set; }
    public long? OwnShare { get; set; }
    public int NightsWithoutHome { get; private set; }

    /// <summary>Notes something that can be for the first time only once.</summary>
    public void Note(string what) => firsts.TryAdd(what, Days + 1);

    /// <summary>The day on which it was for the first time, counted from 1.</summary>
    public int? DayOf(string what) => firsts.TryGetValue(what, out var day) ? day : null;

    public Page? After(int days) => pages.ElementAtOrDefault(days - 1);

    public long LowestCash(int days) => pages.Take(days).Min(page => page.Cash);

    /// <summary>The most days on end on which the purse did not even hold the fare to work.</summary>
    public int LongestWithoutFare(int days)
    {
        var (longest, running) = (0, 0);
        foreach (var page in pages.Take(days))
        {
            running = page.Cash < 2 ? running + 1 : 0;
            longest = Math.Max(longest, running);
        }
        return longest;
    }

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
        pages.Add(new Page(role.money, role.money + role.bankAccount + role.myInvests.Sum(invest => (long)invest.cost),
            (role.leader + role.passion + role.foresight + role.social + role.iq) / 5));
    }
}
