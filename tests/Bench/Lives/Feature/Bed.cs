using LanternStreet.Core.Data;
using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The night, and the black-out of those who would not rest.</summary>
static class Bed
{
    public static void Sleep(DataManager life)
    {
        var hour = life.PlayerData.hour;
        var hours = hour <= 6 ? 7 - hour : 31 - hour;
        life.senceNow = life.GameData.AllSences.Find(Street.Home)!;
        life.ChangeDate(0, 0, 0, hours, 0);

        var home = life.GameData.AllHouses.Find(life.PlayerData.myHouse.id) ?? new House();
        var least = (int)((life.PlayerData.healthy + 20) * 0.7);
        life.ChangePlayerPro(0, 0, press: home.press * Math.Min(hours, 8), energy: Math.Max(home.enegy * hours, least));
        var yesterday = life.PlayerData.previousDayCashFlow;
        if (yesterday.income < yesterday.outlay) life.ChangePlayerPro(0, 0, press: 10);
    }

    /// <summary>Whether the pressure was too much. The role wakes up rested, and weaker.</summary>
    public static bool BreaksDown(DataManager life)
    {
        if (life.PlayerData.press < life.PlayerData.healthy / 10 + 100) return false;
        life.ChangePlayerPro(0, -10, press: -300, energy: 10_000);
        return true;
    }
}
