namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The landlady, who rings when the rent is due, and whoever pays it.</summary>
static class Agent
{
    /// <summary>The landlady's call, every second week from the second month on.</summary>
    public static void Call(DataManager life)
    {
        var isFirstMonth = life.PlayerData is { year: 1999, month: 1 };
        if (life.PlayerData.day is 8 or 22 && !isFirstMonth) life.PlayerData.payRent = false;
    }

    public static bool OwesRent(DataManager life) => life.PlayerData is { hasHome: false, payRent: false };

    /// <summary>Pays what is due. Who has waited too long must rent the home again.</summary>
    public static bool PayRent(DataManager life) =>
        life.PlayerData.delayDay > 6 ? life.Homes.dealRent(life.GameData.AllHouses[0]) : life.Homes.PayRent();
}
