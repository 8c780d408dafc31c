namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Chooses the attribute to improve: first what the next promotion needs, then what founding a company needs.</summary>
static class AttributeGoals
{
    /// <summary>An attribute, and the kind of promotion task that asks for it.</summary>
    public sealed record AttributeGoal(AttributeKind Kind, int PromotionTaskKind)
    {
        public int Value(PlayerData player) => player.Attributes[Kind];

        public int GainFrom(Book book) => book.Gains[Kind];
    }

    static readonly AttributeGoal[] Goals =
    [
        new(AttributeKind.Leader, JobTaskKind.ReachLeader),
        new(AttributeKind.Passion, JobTaskKind.ReachPassion),
        new(AttributeKind.Iq, JobTaskKind.ReachIq),
        new(AttributeKind.Foresight, JobTaskKind.ReachForesight),
        new(AttributeKind.Social, JobTaskKind.ReachSocial),
    ];

    public static AttributeGoal Choose(SimulatedPlayer sim)
    {
        var life = sim.Life;
        if (!sim.Chance(0.2 + sim.Style.Care * 0.8)) return Goals[life.Random.Next(Goals.Length)];
        var plansCompany = !life.Founding.HasAttributesFor(CompanyType.GameCompany) && life.PlayerData.job?.jobLevel >= 4;
        if (plansCompany && sim.Chance(0.5)) return NeededForFounding(life);
        return NeededForPromotion(life) ?? NeededForFounding(life);
    }

    /// <summary>Whether the current job has this promotion task and it is not finished.</summary>
    public static bool IsPromotionTaskOpen(DataManager life, int jobTask) =>
        life.PlayerData.job?.JobTaskStates.Find(task => task.id == jobTask)?.current < life.GetJobTaskLimit(jobTask);

    public static void SpendPoints(SimulatedPlayer sim)
    {
        var life = sim.Life;
        while (life.PlayerData.point > 0) life.ChangePro(Choose(sim).Kind);
    }

    static AttributeGoal? NeededForPromotion(DataManager life) => life.PlayerData.job?.JobTaskStates
        .Select(state => life.GetJobTaskById(state.id)!)
        .Select(task => Array.Find(Goals, goal =>
            goal.PromotionTaskKind == task.para1 && goal.Value(life.PlayerData) < task.para2))
        .FirstOrDefault(goal => goal is not null);

    static AttributeGoal NeededForFounding(DataManager life)
    {
        var asked = life.Founding.AttributesFor(CompanyType.GameCompany)!.Value;
        return Goals.MinBy(goal => goal.Value(life.PlayerData) - asked[goal.Kind])!;
    }
}
