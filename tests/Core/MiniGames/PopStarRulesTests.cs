namespace LanternStreet.Tests.Core.MiniGames;

public class PopStarRulesTests
{
    [Theory]
    [InlineData(0, 1000, 2, 1000, 10)]          // a life that has never played is at the first level
    [InlineData(1, 999, 1, 0, 0)]
    [InlineData(2, 3040, 3, 3040, 10)]          // the score runs on
    [InlineData(10, 22_239, 1, 0, 0)]
    [InlineData(21, 57_000, 22, 57_000, 10)]
    [InlineData(22, 60_640, 1, 0, 10)]          // after the last one it starts over
    public void A_run_goes_on_as_long_as_its_targets_are_reached(int level, int score, int nextLevel, int nextScore, int value)
    {
        var life = SmallStreet.CreateLife();
        life.PlayerData.PopStarLevel = level;
        life.PlayerData.PopStarScore = score;
        Assert.Equal(value > 0, life.PopStar.SettleLevel());
        Assert.Equal((nextLevel, nextScore, value), (life.PlayerData.PopStarLevel, life.PlayerData.PopStarScore, life.workValue));
    }

    [Fact]
    public void Three_levels_are_enough_for_a_day()
    {
        var life = SmallStreet.CreateLife();
        for (var level = 1; level <= 3; level++)
        {
            Assert.True(life.PopStar.CanPlay);
            life.PopStar.SettleLevel();
        }
        Assert.False(life.PopStar.CanPlay);
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.True(life.PopStar.CanPlay);
    }
}
