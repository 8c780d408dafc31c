/*
 * Checks how the PopStar rules settle a finished level and how often they allow play in a day.
 * SettleLevel reads level and score from the player data, writes the next ones back and adds 10 to
 * the work value if the target was reached. CanPlay turns false after three settled levels and
 * true again on the next day.
 */
namespace LanternStreet.Tests.Core.MiniGames;

public class PopStarRulesTests
{
    /// <summary>
    /// The first two rows enclose the target of level 1: 1000 points reach it and 999 do not.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, 2, 1000, 10)]          // a saved level of 0 counts as level 1
    [InlineData(1, 999, 1, 0, 0)]
    [InlineData(2, 3040, 3, 3040, 10)]          // the score carries over
    [InlineData(2, 4660, 3, 4660, 10)]          // points of earlier levels can be enough
    [InlineData(10, 22_239, 1, 0, 0)]
    [InlineData(21, 57_000, 22, 57_000, 10)]
    [InlineData(22, 60_640, 1, 0, 10)]          // the last level resets level and score
    public void Reaching_the_target_advances_the_level_and_missing_it_resets(
        int level, int score, int nextLevel, int nextScore, int workValue)
    {
        var life = TestLife.CreateLife();
        var player = life.PlayerData;
        player.PopStarLevel = level;
        player.PopStarScore = score;
        Assert.Equal(workValue > 0, life.PopStar.SettleLevel());
        Assert.Equal((nextLevel, nextScore, workValue), (player.PopStarLevel, player.PopStarScore, life.workValue));
    }

    [Fact]
    public void Only_three_levels_can_be_played_in_a_day()
    {
        var life = TestLife.CreateLife();
        for (var level = 1; level <= 3; level++)
        {
            Assert.True(life.PopStar.CanPlay);
            life.PopStar.SettleLevel();
        }
        Assert.False(life.PopStar.CanPlay);
        // The third argument is the number of days.
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.True(life.PopStar.CanPlay);
    }
}
