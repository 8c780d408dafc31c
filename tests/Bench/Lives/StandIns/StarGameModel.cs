namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Estimates what a player scores in the star game, without playing a board.</summary>
static class StarGameModel
{
    /// <summary>Plays some levels. Returns the attributes gained.</summary>
    public static Attributes Play(DataManager life, int levels, int skill)
    {
        var gains = new int[5];
        for (; levels > 0 && life.PopStar.CanPlay; levels--)
        {
            // The first board has one kind of star less, so its groups are larger.
            var isFirst = life.PlayerData.PopStarLevel == 1;
            for (var point = isFirst ? 16 : 11; point > 0; point--) gains[life.Random.Next(5)]++;
            life.PlayerData.PopStarScore += (int)(skill * (isFirst ? 1.4 : 1) * (0.75 + life.Random.NextDouble() / 2));
            life.PopStar.SettleLevel();
        }
        return new Attributes(Social: gains[0], Foresight: gains[1], Passion: gains[2], Iq: gains[3], Leader: gains[4]);
    }
}
