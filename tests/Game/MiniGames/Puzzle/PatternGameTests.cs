using LanternStreet.Core.MiniGames.Pattern;
using LanternStreet.Game.MiniGames.Puzzle.Pattern;

namespace LanternStreet.Tests.MiniGames.Puzzle;

public class PatternGameTests
{
    const int Level = 30;

    readonly GameStage game = TestGame.Create();
    readonly IReadOnlyList<int> solution = PatternSolver.Solve(PatternLevel.Load(ContentFolder.PathOf(PatternLevel.Folder), Level))!;

    PatternBoardView Board => game.Root.All<PatternBoardView>().Last();

    public PatternGameTests()
    {
        game.PlayerData.PatternLevel = Level;
        new PatternGameManager(game) { ShowsRulesAtFirstPlay = false }.Open();
        game.Advance(.5);
    }

    [Fact]
    public void Rollers_that_follow_each_other_quickly_leave_the_right_colours()
    {
        game.Press("pattern.check");
        Assert.Equal(Level, game.PlayerData.PatternLevel);

        foreach (var roller in solution) PressRoller(roller);
        Assert.True(Board.IsMatching);
        game.Advance(1);
        var pattern = PatternLevel.Load(ContentFolder.PathOf(PatternLevel.Folder), Level).PatternTiles;
        Assert.Equal(pattern, Board.ShownTiles);

        game.Press("pattern.check", thenWait: 2);
        Assert.Equal((Level + 1, DataManager.gameMoney), (game.PlayerData.PatternLevel, game.DataManager.gameGetMoney));
        game.Press("puzzle.next");
        Assert.False(Board.IsMatching);
    }

    void PressRoller(int roller)
    {
        var point = Board.ToStage(Board.CenterOf(roller));
        game.PointerPressed(point);
        game.PointerReleased(point);
        game.Advance(.06);
    }
}
