using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>Hours in the library, with the book that helps most; more of them when the boss asks for it.</summary>
sealed class Study : IDeed
{
    const int TiredAt = 30;

    public void Do(Player who)
    {
        var life = who.Life;
        var wish = Ambition.Attribute(who);
        var isAsked = Ambition.IsAskedFor(life, School.ReadingTask);
        var hours = who.About(who.Habits.HoursOfReading + (isAsked ? who.Habits.Care * 2 : 0));
        if (hours == 0 || !Street.IsOpen(life, Street.Library, 1)) return;

        Street.GoTo(life, Street.Library);
        var book = life.GameData.AllBooks.MaxBy(book => Ambition.Gain(book, wish))!;
        for (; hours > 0 && School.CanRead(life, book) && life.PlayerData.energy > TiredAt - book.energy; hours--) School.ReadAnHour(life, book);
        if (School.PriceOfBuff(life, wish.Buff) < life.PlayerData.money * who.Habits.Care / 20) School.RollForBuff(life, wish.Buff);
    }
}
