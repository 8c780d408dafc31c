namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Stands in for buying reading buffs in the library. Delete it when the game has that rule.</summary>
static class ReadingBuffStandIn
{
    const int ChanceStep = 10;

    public static long PriceOf(DataManager life, int buff) => 1000 * (long)Math.Pow(10, life.PlayerData.ReadingBuffs[buff]);

    /// <summary>Pays for one try at the next level. Each failure raises the chance of the next try.</summary>
    public static void Roll(DataManager life, int buff)
    {
        var chances = life.PlayerData.ReadingBuffPro;
        life.ChangePlayerPro(-PriceOf(life, buff));
        var succeeds = chances[buff] >= life.Random.Next(1, 101);
        if (succeeds) life.PlayerData.ReadingBuffs[buff]++;
        chances[buff] = succeeds ? ChanceStep : Math.Min(chances[buff] + ChanceStep, 100);
    }
}
