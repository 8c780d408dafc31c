using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>Sells what has a buyer, buys what the newspaper offers, and listens to friends with plans.</summary>
sealed class MakeMoney : IDeed
{
    const int HoursOfADeal = 4;
    const int EnergyOfADeal = 8;

    public void Do(SimulatedPlayer who)
    {
        var life = who.Life;
        HearProposals(who);
        if (life.PlayerData.energy < EnergyOfADeal || !who.HasTime(HoursOfADeal) || !Wants(who)) return;
        if (Newspaper.WantedToday(life) is [var wanted, ..]) Newspaper.MeetBuyer(life, wanted, who.PayDiamonds);
        else if (!IsSaving(who) && KeepsTheRent(who) && Newspaper.OfferOfToday(life) is { } offer) Newspaper.Buy(life, offer);
    }

    // The first purchase and the first sale are part of the guide. Later on there is a library, too.
    static bool Wants(SimulatedPlayer who) => who.Diary.Days < 3
        || who.Fancies(who.Habits.Invests) && (!Ambition.IsAskedFor(who.Life, School.ReadingTask) || who.Fancies(0.5));

    // Whoever will have the money for a company once everything is sold buys nothing more.
    static bool IsSaving(SimulatedPlayer who) => Registry.IsFit(who.Life)
        && who.Life.getCompanyInvest() + who.Life.PlayerData.myInvests.Sum(invest => invest.cost) > DataManager.funds;

    static bool KeepsTheRent(SimulatedPlayer who) => who.Life.PlayerData.money - who.Life.GetInvestAmount() >= 700 * who.Habits.Care;

    static void HearProposals(SimulatedPlayer who)
    {
        if (IsSaving(who)) return;
        var life = who.Life;
        foreach (var friend in life.PlayerData.npcs)
        {
            if (Proposals.Of(life, friend) is not { } plan) continue;
            if (life.PlayerData.money > plan.costMoney * 2) Proposals.Accept(life, friend, plan);
        }
    }
}
