/*
 * Handles a day's investments in two independent steps. Friends' proposals come first and ask for
 * neither energy nor time. The newspaper then allows at most one deal, and only if energy, hours
 * and the wish to trade suffice. A sale goes before a purchase, so an offer is considered only
 * when no buyer can be served.
 */
namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Accepts friends' proposals, sells investments that have a buyer, and buys what the newspaper offers.</summary>
sealed class InvestmentRoutine : IDailyRoutine
{
    const int EnergyOfADeal = 8;

    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        HearProposals(sim);
        if (life.PlayerData.energy < EnergyOfADeal || !sim.HasTime(NewspaperRules.HoursOfDeal) || !WantsToTrade(sim)) return;
        var paper = life.Newspaper;
        if (paper.RefusalOfReading() != null) return;
        paper.Read();
        if (paper.Wanted.Count > 0 && paper.RefusalOfSale() == null)
        {
            InvestmentSeller.Sell(life, paper.VisitBuyer()[0], LampAim.Blind, sim.CanSpareDiamonds,
                () => sim.TryWatchClip(ClipReward.InvestmentSale));
            paper.LeaveBuyer();
        }
        else if (paper is { Offer: not null, CanPayOffer: true } && paper.RefusalOfOffer() == null && WantsToBuy(sim))
        {
            paper.VisitOffer();
            paper.buyInvestSuccess();
        }
    }

    // The first purchase and sale belong to the tutorial. Later, trading competes with reading for the evening.
    static bool WantsToTrade(SimulatedPlayer sim)
    {
        if (sim.Statistics.Days < 3) return true;
        // With an InvestShare of 0.4, the player trades on 40% of days, or on 20% while a
        // promotion asks for reading hours.
        if (!sim.Chance(sim.Style.InvestShare)) return false;
        return !AttributeGoals.IsPromotionTaskOpen(sim.Life, TaskId.Promotion.ReadingHours) || sim.Chance(0.5);
    }

    static bool WantsToBuy(SimulatedPlayer sim) => !IsSavingForCompany(sim) && CanStillPayRent(sim);

    // Stops buying once selling everything would pay for a company.
    static bool IsSavingForCompany(SimulatedPlayer sim) => sim.Life.Founding.HasAttributesFor(CompanyType.GameCompany)
        && sim.Life.getCompanyInvest() + sim.Life.PlayerData.myInvests.Sum(invest => invest.cost) > DataManager.funds;

    /// <summary>
    /// The rent kept back grows with Care: at 0.5, 350 must remain, so an offer of 1000 needs at
    /// least 1350.
    /// </summary>
    static bool CanStillPayRent(SimulatedPlayer sim) =>
        sim.Life.PlayerData.money - sim.Life.Newspaper.OfferAmount >= 700 * sim.Style.Care;

    static void HearProposals(SimulatedPlayer sim)
    {
        // Saving for a company stops proposals as well as newspaper purchases, but Run can still
        // sell.
        if (IsSavingForCompany(sim)) return;
        var life = sim.Life;
        foreach (var friend in life.PlayerData.npcs)
        {
            if (life.Proposals.startInvestDia(friend) is not { } talk) continue;
            while (talk.HasLines) talk.NextLine();
            // The lines must be played out before the options are looked at. A plan costing 500 is
            // accepted only with more than 1000 in cash.
            if (talk.Options is [{ Purchase: { } plan }, ..] && life.PlayerData.money > plan.costMoney * 2) talk.Choose(0);
        }
    }
}
