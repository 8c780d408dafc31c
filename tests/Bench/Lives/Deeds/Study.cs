using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>Hours in the library, with the book that helps most; more of them when the boss asks for it.</summary>
sealed class Study : IDeed
{
    const int TiredAt = 39;

    public void Do(SimulatedPlayer who)
    {
        var life = who.Life;
        var wish = Ambition.Attribute(who);
        var isAsked = Ambition.IsAskedFor(life, School.ReadingTask);
        var hours = who.About(who.Habits.HoursOfReading + (isAsked ? who.Habits.Care * 2 : 0));
        if (hours == 0 || !StreetTrips.IsOpen(life, StreetTrips.Library, 1)) return;

        StreetTrips.GoTo(life, StreetTrips.Library);
        var book = life.GameData.AllBooks.MaxBy(wish.Lesson)!;
        while (hours-- > 0 && life.PlayerData.energy > TiredAt && School.CanRead(life, book)) School.ReadAnHour(life, book);

        var isCheap = School.PriceOfBuff(life, wish.Buff) < life.PlayerData.money * who.Habits.Care / 20;
        if (isCheap) School.RollForBuff(life, wish.Buff);
    }
}
