/*
 * Checks what a won pipe puzzle pays and which level comes next. Both tests set the player's data
 * first, call SettleWin, and read the result from the same life, which xUnit creates anew for each
 * case.
 */
namespace LanternStreet.Tests.Core.MiniGames;

public class PipeOutRulesTests
{
    static readonly PipeOutReward Reward = new(Diamonds: 2, Points: 7);

    readonly DataManager life = TestLife.CreateLife();

    PlayerData Player => life.PlayerData;

    /// <summary>
    /// Work pays its own 10 of work value and ignores the reward, while a certificate adds a lesson
    /// to it.
    /// </summary>
    [Theory]
    [InlineData(PipeOutType.Event, 2, 7, 0, 0)]
    [InlineData(PipeOutType.Certificate, 2, 7, 0, 1)]
    [InlineData(PipeOutType.Work, 0, 0, 10, 0)]
    public void The_opener_decides_what_a_win_pays(PipeOutType type, int diamonds, int points, int workValue, int lessons)
    {
        Player.Diamonds = 0;
        Player.point = 0;
        Player.cer = new Certificate();

        life.PipeOut.SettleWin(type, Reward);

        Assert.Equal((diamonds, points, workValue, lessons), (Player.Diamonds, Player.point, life.workValue, Player.cer.levels));
    }

    /// <summary>
    /// After level 250 the player goes back to 150, not to 1.
    /// </summary>
    [Theory]
    [InlineData(249, 250)]
    [InlineData(250, 150)]
    public void The_levels_repeat_after_the_last_one(int level, int nextLevel)
    {
        Player.PipeOutLevel = level;

        life.PipeOut.SettleWin(PipeOutType.Company, Reward);

        Assert.Equal(nextLevel, life.PipeOut.StartLevel());
    }
}
