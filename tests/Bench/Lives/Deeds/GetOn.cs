using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>The steps of a life: talent, certificates, the next job, a home, a company.</summary>
sealed class GetOn : IDeed
{
    const int CertificateTask = 1;

    public void Do(SimulatedPlayer who)
    {
        Ambition.SpendPoints(who);
        TakeCourses(who);
        if (who.Life.Career.Promote()) who.Diary.Note($"rung {who.Life.PlayerData.job!.jobLevel}");
        BuyHome(who);
        if (Registry.IsFit(who.Life)) who.Diary.Note("fit to found");
        if (!Registry.TryFound(who.Life)) return;
        who.Diary.Note("company");
        who.Diary.OwnShare = 100 - who.Life.PlayerData.npcs.Sum(npc => npc.Shares);
    }

    static void TakeCourses(SimulatedPlayer who)
    {
        var life = who.Life;
        foreach (var state in life.PlayerData.job?.JobTaskStates ?? [])
        {
            if (life.GetJobTaskById(state.id) is not { para1: CertificateTask, para2: var id } || life.CheckCerById(id)) continue;
            if (life.PlayerData.money > life.GameData.AllCertificates.Find(id)!.costMoney + 300) School.TakeCourse(life, id);
        }
    }

    static void BuyHome(SimulatedPlayer who)
    {
        if (who.Life.PlayerData.hasHome) return;
        var first = who.Life.GameData.AllHouses[1];
        if (who.Life.PlayerData.money < who.Life.Homes.PriceOf(first) * who.Habits.HomeAt) return;
        who.Life.Homes.useMoney(first);
        who.Diary.Note("own home");
    }
}
