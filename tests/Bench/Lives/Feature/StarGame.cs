namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The game of a shift, by its results: what a player of some skill scores on boards of ten by ten stars.</summary>
static class StarGame
{
    /// <summary>Plays some levels. Returns the gains: social, foresight, passion, IQ, leadership.</summary>
    public static int[] Play(DataManager life, int levels, int skill)
    {
        var gains = new int[5];
        for (; levels > 0 && life.CanPlayPopStar; levels--)
        {
            // The first board has one kind of star less, so its groups are larger.
            var isFirst = life.PlayerData.PopStarLevel == 1;
            for (var point = isFirst ? 16 : 11; point > 0; point--) gains[life.Random.Next(5)]++;
            life.PlayerData.PopStarScore += (int)(skill * (isFirst ? 1.4 : 1) * (0.75 + life.Random.NextDouble() / 2));
            life.SettlePopStar();
        }
        return gains;
    }
}
