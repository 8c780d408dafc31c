using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>What somebody wants to become better at: first what the boss asks for, then what a founder needs.</summary>
static class Ambition
{
    /// <summary>An attribute, the kind of promotion task that asks for it, and the index of its reading buff.</summary>
    public sealed record Talent(AttributeKind Kind, int JobTask, int Buff)
    {
        public int Value(PlayerData player) => player.Attributes[Kind];

        public int Lesson(Book book) => book.Gains[Kind];
    }

    static readonly Talent[] Talents =
    [
        new(AttributeKind.Leader, 3, 0),
        new(AttributeKind.Passion, 4, 2),
        new(AttributeKind.Iq, 5, 4),
        new(AttributeKind.Foresight, 6, 1),
        new(AttributeKind.Social, 7, 3),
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
        while (life.PlayerData.point > 0) life.ChangePro(Attribute(who).Kind);
    }

    static Talent? ForTheBoss(DataManager life) => life.PlayerData.job?.JobTaskStates
        .Select(state => life.GetJobTaskById(state.id)!)
        .Select(task => Array.Find(Talents, talent => talent.JobTask == task.para1 && talent.Value(life.PlayerData) < task.para2))
        .FirstOrDefault(talent => talent is not null);

    static Talent ForTheCompany(DataManager life)
    {
        var asked = Registry.Demands(life);
        return Talents.MinBy(talent => talent.Value(life.PlayerData) - asked[talent.Kind])!;
    }
}
