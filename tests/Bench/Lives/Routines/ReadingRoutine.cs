/*
 * Picks an attribute goal, spends whole hours on the library book that gains most for it, and then
 * may roll a reading buff of the same kind.
 */
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Reads the most useful book in the library, for longer while a promotion asks for it.</summary>
sealed class ReadingRoutine : IDailyRoutine
{
    const int MinEnergy = 39;

    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        var goal = AttributeGoals.Choose(sim);
        var isAsked = AttributeGoals.IsPromotionTaskOpen(life, TaskId.Promotion.ReadingHours);
        // With 1.5 hours of reading and a Care of 0.5, an open promotion task gives 2.5, which
        // becomes 2 or 3 with equal chance.
        var hours = sim.RoundRandomly(sim.Style.HoursOfReading + (isAsked ? sim.Style.Care * 2 : 0));
        if (hours == 0 || !TripActions.CanArriveInTime(life, PlaceId.Library, 1)) return;

        TripActions.GoTo(life, PlaceId.Library);
        var book = life.Reading.LibraryBooks.MaxBy(goal.GainFrom)!;
        while (hours-- > 0 && life.PlayerData.energy > MinEnergy && StudyActions.CanRead(life, book))
            life.Reading.ReadInLibrary(book);

        // With 2000 in cash and a Care of 0.5, the buff must cost less than 50.
        var isCheap = life.ReadingBuffs.GetCost(goal.Kind) < life.PlayerData.money * sim.Style.Care / 20;
        if (isCheap) life.ReadingBuffs.Roll(goal.Kind);
    }
}
