/*
 * Clears two Ball Escape levels on a fresh test life and checks the saved level, the work value
 * and what is left of the shift.
 */
namespace LanternStreet.Tests.Core.MiniGames.Ball;

public class BallEscapeRulesTests
{
    [Theory]
    [InlineData(7, 9)]
    [InlineData(99, 100)]
    [InlineData(100, 100)]
    public void Each_cleared_level_adds_to_the_shift_until_it_is_full(int level, int levelAfterTwo)
    {
        var life = TestLife.CreateLife();
        life.PlayerData.BallEscapeLevel = level;

        life.BallEscape.ClearLevel();
        life.BallEscape.ClearLevel();

        // The level stops at 100, yet a clear there still counts as work.
        Assert.Equal((levelAfterTwo, 40, 1), (life.PlayerData.BallEscapeLevel, life.workValue, ShiftGame.Ball.LevelsLeft(life)));
    }
}
