using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The game of a shift, by its results: what a player of some skill scores on boards of ten by ten stars.</summary>
static class StarGame
{
    const int LevelsADay = 3, LastLevel = 22, PointsOfALevel = 10;

    /// <summary>Plays some levels. Returns the gains: social, foresight, passion, IQ, leadership.</summary>
    public static int[] Play(DataManager life, int levels, int skill)
    {
        var state = life.PlayerData;
        var gains = new int[5];
        for (; levels > 0 && state.PopStarLevelsByDay < LevelsADay; levels--)
        {
            // The first board has one kind of star less, so its groups are larger.
            var isFirst = state.PopStarLevel == 1;
            for (var point = isFirst ? 16 : 11; point > 0; point--) gains[life.Random.Next(5)]++;
            state.PopStarScore += (int)(skill * (isFirst ? 1.4 : 1) * (0.75 + life.Random.NextDouble() / 2));
            state.PopStarLevelsByDay++;

            var place = state.PopStarLevel - 1;
            var isWon = state.PopStarScore >= place * (place * 40 + 2000) + 1000;
            if (isWon) life.workValue += PointsOfALevel;
            if (isWon && state.PopStarLevel < LastLevel) state.PopStarLevel++;
            else (state.PopStarLevel, state.PopStarScore) = (1, 0);
        }
        return gains;
    }
}
