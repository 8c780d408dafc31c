using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Life.Days;

/// <summary>Days without a screen, as those who reckon with the rules live them.</summary>
sealed class DaysByTheRules(DataManager life) : IDays
{
    public void Work() => Assert.True(Workplace.Work(life, levels: 0, skill: 0, answer: _ => 0));

    public void Train(int service)
    {
        StreetTrips.GoTo(life, StreetTrips.Gym);
        life.Services.Serve(life.GameData.AllServices.Find(service)!);
    }

    public void Read(int hours)
    {
        StreetTrips.GoTo(life, StreetTrips.Library);
        for (; hours > 0; hours--) School.ReadAnHour(life, life.Reading.LibraryBooks.First());
    }

    public void Shop()
    {
        StreetTrips.GoTo(life, StreetTrips.Shop);
        Assert.True(VenueVisits.Eat(life, life.GameData.AllGoods.First(good => good.shopType == GoodsKind.Food).shopId));
    }

    public void Sleep() => Bed.Sleep(life);
}
