using LanternStreet.Core.Data;
using LanternStreet.Core.Rules;
using LanternStreet.Core.State;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>Four Walls Estates, and the landlady who rings when the rent is due.</summary>
static class Agent
{
    const int RentRemind = DataManager.GuidedRemind;

    /// <summary>The landlady's call, every second week from the second month on.</summary>
    public static void Call(DataManager life)
    {
        var isFirstMonth = life.PlayerData is { year: 1999, month: 1 };
        if (life.PlayerData.day is 8 or 22 && !isFirstMonth) life.PlayerData.payRent = false;
    }

    public static bool OwesRent(DataManager life) => life.PlayerData is { hasHome: false, payRent: false };

    /// <summary>Pays what is due. Who has waited too long must rent the home again.</summary>
    public static bool PayRent(DataManager life)
    {
        var first = life.GameData.AllHouses[0];
        if (life.PlayerData.delayDay > 6) return Rent(life, first);
        var home = life.GameData.AllHouses.Find(life.PlayerData.myHouse.id) ?? first;
        if (life.PlayerData.money < home.price) return false;
        Pay(life, home.price);
        (life.PlayerData.payRent, life.PlayerData.delayDay) = (true, 0);
        return true;
    }

    public static bool Rent(DataManager life, House house)
    {
        if (life.PlayerData.money < house.price + house.servicePrice) return false;
        life.PlayerData.rentHome = true;
        life.PlayerData.myHouse = new MyHouse { id = house.id };
        Pay(life, house.price + house.servicePrice);
        life.ChangeDate(0, 0, 0, house.costTime, 0);
        (life.PlayerData.payRent, life.PlayerData.delayDay) = (true, 0);
        return true;
    }

    /// <summary>What the next home costs today, the old one taken back at four fifths.</summary>
    public static int PriceOf(DataManager life, House house)
    {
        var own = life.PlayerData.hasHome ? life.GameData.AllHouses.Find(life.PlayerData.myHouse.id)?.price ?? 0 : 0;
        return house.price + house.servicePrice - (int)(own * 0.8f);
    }

    public static void Buy(DataManager life, House house)
    {
        Pay(life, PriceOf(life, house));
        (life.PlayerData.hasHome, life.PlayerData.rentHome, life.PlayerData.delayDay) = (true, false, 0);
        life.PlayerData.myHouse = new MyHouse { id = house.id };
        life.RemoveRemindByType(RentRemind);
        life.ChangeDate(0, 0, 0, 1, 0);
    }

    static void Pay(DataManager life, int sum)
    {
        life.ChangePlayerPro(-sum);
        life.Book(sum, static (flow, amount) => flow.rent += amount);
    }
}
