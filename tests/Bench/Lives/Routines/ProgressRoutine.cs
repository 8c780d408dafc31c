/*
 * Turns what the player has earned into lasting progress, in a fixed order within the day. Points
 * and courses come before the request for promotion, so that it sees their results. The home is
 * bought before the company is tried, so both draw on the same day's money in that order. Each
 * step checks its own conditions and does nothing if they fail.
 */
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Spends attribute points, takes courses, asks for promotion, buys a home and founds a company.</summary>
sealed class ProgressRoutine : IDailyRoutine
{
    const int CashReserve = 300;

    public void Run(SimulatedPlayer sim)
    {
        AttributeGoals.SpendPoints(sim);
        TakeCourses(sim);
        if (sim.Life.Career.Promote()) sim.Statistics.RecordMilestone($"rung {sim.Life.PlayerData.job!.jobLevel}");
        BuyHome(sim);
        if (sim.Life.Founding.HasAttributesFor(CompanyType.GameCompany)) sim.Statistics.RecordMilestone("fit to found");
        if (sim.FoundsCompany) FoundCompany(sim);
    }

    static void FoundCompany(SimulatedPlayer sim)
    {
        var founding = sim.Life.Founding;
        var refusal = founding.RefusalOfFounding(CompanyType.GameCompany);
        // Too few diamonds is the one refusal that does not end the attempt. The clip may still
        // leave too few, which is why the result of Found is checked for null below.
        if (refusal == FoundingRules.TooFewDiamonds) sim.WatchClipForDiamonds();
        else if (refusal != null) return;
        if (!TripActions.TryGoTo(sim.Life, PlaceId.EstateAgent)) return;

        // Read before founding, so that the statistic shows the balance without the fee taken off.
        var diamonds = sim.Life.PlayerData.Diamonds;
        if (founding.Found(CompanyType.GameCompany) is not { } founded) return;
        sim.Statistics.RecordMilestone("company");
        sim.Statistics.OwnShare = founded.OwnShare;
        sim.Statistics.DiamondsAtFounding = diamonds;
    }

    static void TakeCourses(SimulatedPlayer sim)
    {
        var life = sim.Life;
        foreach (var course in life.GameData.AllCertificates.Where(life.Courses.IsNeededForPromotion))
        {
            if (life.PlayerData.money > course.costMoney + CashReserve) StudyActions.TakeCourse(life, course);
        }
    }

    static void BuyHome(SimulatedPlayer sim)
    {
        if (sim.Life.PlayerData.hasHome) return;
        var first = sim.Life.GameData.AllHouses[1];
        // The factor demands a cushion: a home for 50,000 with a factor of 1.5 waits until the
        // player has 75,000.
        if (sim.Life.PlayerData.money < sim.Life.Homes.PriceOf(first) * sim.Style.HomePriceFactor) return;
        if (!TripActions.TryGoTo(sim.Life, PlaceId.EstateAgent)) return;
        sim.Life.Homes.useMoney(first);
        sim.Statistics.RecordMilestone("own home");
    }
}
