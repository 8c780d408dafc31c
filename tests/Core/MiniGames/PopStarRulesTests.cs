namespace LanternStreet.Tests.Core.MiniGames;

public class PopStarRulesTests
{
    [Theory]
    [InlineData(0, 1000, 2, 1000, 10)]          // a saved level of 0 counts as level 1
    [InlineData(1, 999, 1, 0, 0)]
    [InlineData(2, 3040, 3, 3040, 10)]          // the score carries over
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
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.True(life.PopStar.CanPlay);
    }

    [Fact]
    public void A_high_score_does_not_win_the_next_level_before_it_begins()
    {
        var life = TestLife.CreateLife();
        life.PlayerData.PopStarScore = 4660;
        Assert.True(life.PopStar.SettleLevel());
        Assert.Equal((4660, 5660), (life.PlayerData.PopStarScore, life.PopStar.Target));

        life.PlayerData.PopStarScore = 5659;
        Assert.False(life.PopStar.SettleLevel());
        Assert.Equal((0, 1000), (life.PlayerData.PopStarScore, life.PopStar.Target));

        // A shift that ended with the target reached, but groups left on the board.
        life.PlayerData.PopStarScore = 1200;
        life.PopStar.StartLevel();
        Assert.Equal(2200, life.PopStar.Target);
    }
}
