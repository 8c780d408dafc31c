using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>The steps of a life: talent, certificates, the next job, a home, a company.</summary>
sealed class GetOn : IDeed
{
    const int CertificateTask = 1;

    public void Do(Player who)
    {
        Ambition.SpendPoints(who);
        TakeCourses(who);
        if (Workplace.TryPromotion(who.Life)) who.Diary.Note($"rung {who.Life.PlayerData.job!.jobLevel}");
        BuyHome(who);
        if (Registry.IsFit(who.Life)) who.Diary.Note("fit to found");
        if (!Registry.TryFound(who.Life)) return;
        who.Diary.Note("company");
        who.Diary.OwnShare = 100 - who.Life.PlayerData.npcs.Sum(npc => npc.Shares);
    }

    static void TakeCourses(Player who)
    {
        foreach (var state in who.Life.PlayerData.job?.JobTaskStates ?? [])
        {
            if (who.Life.GetJobTaskById(state.id) is not { para1: CertificateTask, para2: var certificate } || who.Life.CheckCerById(certificate)) continue;
            if (who.Life.PlayerData.money > who.Life.GameData.AllCertificates.Find(certificate)!.costMoney + 300) School.TakeCourse(who.Life, certificate);
        }
    }

    static void BuyHome(Player who)
    {
        if (who.Life.PlayerData.hasHome) return;
        var first = who.Life.GameData.AllHouses[1];
        if (who.Life.PlayerData.money < Agent.PriceOf(who.Life, first) * who.Habits.HomeAt) return;
        Agent.Buy(who.Life, first);
        who.Diary.Note("own home");
    }
}
