using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>What somebody wants to become better at: first what the boss asks for, then what a founder needs.</summary>
static class Ambition
{
    /// <summary>An attribute: the promotion task that asks for it, its place among a founder's, and its reading buff.</summary>
    public sealed record Talent(int JobTask, int Founder, int Buff, Func<PlayerData, int> Value, Func<Book, int> Lesson);

    static readonly Talent[] Talents =
    [
        new(3, 0, 0, role => role.leader, book => book.leader),
        new(4, 3, 2, role => role.passion, book => book.passion),
        new(5, 4, 4, role => role.iq, book => book.iq),
        new(6, 2, 1, role => role.foresight, book => book.foresight),
        new(7, 1, 3, role => role.social, book => book.social),
    ];

    public static Talent Attribute(SimulatedPlayer who)
    {
        var life = who.Life;
        if (!who.Fancies(0.2 + who.Habits.Care * 0.8)) return Talents[life.Random.Next(Talents.Length)];
        if (!Registry.IsFit(life) && life.PlayerData.job?.jobLevel >= 4 && who.Fancies(0.5)) return ForTheCompany(life);
        return ForTheBoss(life) ?? ForTheCompany(life);
    }

    /// <summary>Whether the boss wants to see more of something, such as hours in the library.</summary>
    public static bool IsAskedFor(DataManager life, int jobTask) =>
        life.PlayerData.job?.JobTaskStates.Find(task => task.id == jobTask)?.current < life.GetJobTaskLimit(jobTask);

    public static void SpendPoints(SimulatedPlayer who)
    {
        var life = who.Life;
        while (life.PlayerData.point > 0)
        {
            var points = Math.Min(life.PlayerData.point, 10);
            var talent = Attribute(who);
            int Share(int jobTask) => talent.JobTask == jobTask ? points : 0;
            life.changePlayerPoint(-points);
            life.ChangePlayerPro(0, 0, leader: Share(3), passion: Share(4), iq: Share(5), foresight: Share(6), social: Share(7));
        }
    }

    static Talent? ForTheBoss(DataManager life) => life.PlayerData.job?.JobTaskStates
        .Select(state => life.GetJobTaskById(state.id)!)
        .Select(task => Array.Find(Talents, talent => talent.JobTask == task.para1 && talent.Value(life.PlayerData) < task.para2))
        .FirstOrDefault(talent => talent is not null);

    static Talent ForTheCompany(DataManager life)
    {
        var asked = Registry.Demands(life);
        return Talents.MinBy(talent => talent.Value(life.PlayerData) - asked[talent.Founder])!;
    }
}
