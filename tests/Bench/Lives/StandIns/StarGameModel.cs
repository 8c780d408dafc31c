namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Estimates what a player scores in the star game. <c>./test --games stars</c> compares it with boards that are played.</summary>
static class StarGameModel
{
    // The first board has one kind of star less, so its groups are larger.
    const double FirstLevelFactor = 1.6;

    /// <summary>The average score in a level of a player who reaches <paramref name="skill"/> in most levels.</summary>
    public static double ScoreOf(int level, int skill) => level == 1 ? FirstLevelFactor * skill : skill;

    /// <summary>Plays some levels. Returns the attributes gained.</summary>
    public static Attributes Play(DataManager life, int levels, int skill)
    {
        var gains = new int[5];
        for (; levels > 0 && life.PopStar.CanPlay; levels--)
        {
            var level = life.PopStar.StartLevel();
            for (var point = level == 1 ? 16 : 11; point > 0; point--) gains[life.Random.Next(5)]++;
            life.PlayerData.PopStarScore += (int)(ScoreOf(level, skill) * (0.75 + life.Random.NextDouble() / 2));
            life.PopStar.SettleLevel();
        }
        return new Attributes(Social: gains[0], Foresight: gains[1], Passion: gains[2], Iq: gains[3], Leader: gains[4]);
    }
}
