using LanternStreet.Core.Rules;
using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>Sells what has a buyer, buys what the newspaper offers, and listens to friends with plans.</summary>
sealed class MakeMoney : IDeed
{
    const int HoursOfADeal = 4, EnergyOfADeal = 8;

    public void Do(Player who)
    {
        HearProposals(who);
        if (Ambition.IsAskedFor(who.Life, School.ReadingTask) && who.Fancies(0.5)) return;
        if (who.Life.PlayerData.energy < EnergyOfADeal || !who.HasTime(HoursOfADeal) || !who.Fancies(who.Habits.Invests)) return;
        if (Newspaper.WantedToday(who.Life) is { Length: > 0 } wanted) Newspaper.MeetBuyer(who.Life, wanted[0], who.PayDiamonds);
        else if (!IsSaving(who) && Newspaper.OfferOfToday(who.Life) is { } offer && KeepsTheRent(who)) Newspaper.Buy(who.Life, offer);
    }

    // Whoever will have the money for a company once everything is sold buys nothing more.
    static bool IsSaving(Player who) => Registry.IsFit(who.Life)
        && who.Life.getCompanyInvest() + who.Life.PlayerData.myInvests.Sum(invest => invest.cost) > DataManager.funds;

    static bool KeepsTheRent(Player who) => who.Life.PlayerData.money - who.Life.GetInvestAmount() >= 700 * who.Habits.Care;

    static void HearProposals(Player who)
    {
        if (IsSaving(who)) return;
        foreach (var friend in who.Life.PlayerData.npcs)
        {
            if (Proposals.Of(who.Life, friend) is { } plan && who.Life.PlayerData.money > plan.costMoney * 2) Proposals.Accept(who.Life, friend, plan);
        }
    }
}
