using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Companies;

/// <summary>The evenings and weekends of a company's owner, who lives them like any other player.</summary>
sealed class OwnerLife(PlayStyle style, DataManager life)
{
    const int Monday = 1;
    const int Friday = 5;

    readonly SimulatedPlayer person = new(style with { ShiftsAWeek = 0 }, life) { FoundsCompany = false };

    /// <summary>Creates a person in the second year of a life, who has a home and can found a company.</summary>
    public static DataManager Create(GameData tables, int seed, Attributes attributes, int money, int licence, int season = 4)
    {
        var life = DataManager.NewLife(tables, new SilentShell(), new PlayerClock(), new Random(seed));
        NewLifeActions.Begin(life, PlayStyle.Average.ExamScore);
        var player = life.PlayerData;
        var home = life.GameData.AllHouses[1];
        player.money = money + life.Homes.PriceOf(home);
        life.Homes.useMoney(home);
        (player.year, player.month, player.day, player.week, player.weeks, player.hour) = (2000, season, 1, Monday, 28, 10);
        (player.leader, player.social, player.foresight) = (attributes.Leader, attributes.Social, attributes.Foresight);
        (player.passion, player.iq) = (attributes.Passion, attributes.Iq);
        player.Diamonds = 20;
        player.myCompanyName = "Ducks";
        player.propList2.Add(new Prop { propId = GoodsId.BrickPhone, propHeld = 1 });
        life.GetCerById(licence);
        return life;
    }

    /// <summary>Lives until the next Monday, or longer if the office would not let the owner in.</summary>
    public void LiveUntilMonday(int office)
    {
        var player = life.PlayerData;
        do person.LiveDay();
        while (player.week != Monday);
        while (player.isSick || player.week > Friday || life.Entry.IsTooTiredFor(office)) person.LiveDay();
    }
}
