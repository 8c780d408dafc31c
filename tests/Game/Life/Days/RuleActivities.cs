using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Life.Days;

/// <summary>Performs the activities by calling the rules, as the simulated players do.</summary>
sealed class RuleActivities(DataManager life) : IDayActivities
{
    public void Work() => Assert.True(WorkActions.Work(life, levels: 0, skill: 0, answer: _ => 0));

    public void Train(int service)
    {
        TripActions.GoTo(life, PlaceId.Gym);
        life.Services.Serve(life.GameData.AllServices.Find(service)!);
    }

    public void Read(int hours)
    {
        TripActions.GoTo(life, PlaceId.Library);
        for (; hours > 0; hours--) life.Reading.ReadInLibrary(life.Reading.LibraryBooks.First());
    }

    public void Shop()
    {
        TripActions.GoTo(life, PlaceId.Shop);
        Assert.True(VenueActions.Eat(life, life.GameData.AllGoods.First(good => good.shopType == GoodsKind.Food).shopId));
    }

    public void Sleep() => SleepActions.Sleep(life);
}
