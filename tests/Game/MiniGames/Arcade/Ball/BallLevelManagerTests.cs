using LanternStreet.Core.MiniGames.Ball;
using LanternStreet.Game.MiniGames.Arcade.Ball;

namespace LanternStreet.Tests.MiniGames.Arcade.Ball;

public class BallLevelManagerTests
{
    readonly GameStage game = TestGame.Create();
    readonly List<string> results = [];

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_ball_clears_a_level_in_the_same_way_at_every_frame_rate(int framesPerSecond)
    {
        var screen = Open(ContentFolder.PathOf(LevelLoader.Folder));
        var jumps = BallSolver.Solve(LevelLoader.Load(screen.LevelFolder, 1))!;
        Press();
        for (var jump = 0; !screen.Ball.IsOver; game.Advance(1.0 / framesPerSecond))
        {
            if (jump >= jumps.Count || jumps[jump] > screen.Ball.Steps) continue;
            Press();
            jump++;
        }

        Assert.True(screen.Ball.IsAtGoal);
        Assert.Equal((2, 20), (game.PlayerData.BallEscapeLevel, game.DataManager.workValue));
        game.Advance(1);
        game.Press("ball.end");
        Assert.Equal(["0 hours, 20 points, type 7"], results);
    }

    [Fact]
    public void A_ball_that_dies_pays_nothing_and_starts_again_with_the_same_key()
    {
        var screen = Open(ContentFolder.PathOf(LevelLoader.Folder));
        game.Advance(1);
        Assert.Equal(0, screen.Ball.Steps);
        Press();
        game.Advance(4);
        Assert.True(screen.Ball.IsDead);

        Press();
        Assert.Equal((0, 1, 0), (screen.Ball.Steps, game.PlayerData.BallEscapeLevel, game.DataManager.workValue));
        game.Advance(.5);
        Press();
        game.Advance(.5);
        Assert.InRange(screen.Ball.Steps, 1, 40);
    }

    [Fact]
    public void A_level_without_a_file_is_named_and_can_be_left_out()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        File.Copy(Path.Combine(ContentFolder.PathOf(LevelLoader.Folder), "Level3.tmx"), Path.Combine(folder, "Level2.tmx"));
        var screen = Open(folder);
        Assert.Contains("Level1.tmx", game.Front().Texts());

        game.Press("ball.skip");
        Press();
        game.Advance(.5);

        Assert.Equal((2, 0), (game.PlayerData.BallEscapeLevel, game.DataManager.workValue));
        Assert.True(screen.Ball.Steps > 0);
        Directory.Delete(folder, recursive: true);
    }

    void Press() => game.PressKey(Key.Space, thenWait: 0);

    BallLevelManager Open(string folder)
    {
        game.LoadScene(SceneName.Map);
        var screen = new BallLevelManager(game)
        {
            LevelFolder = folder,
            ShowsRulesAtFirstPlay = false,
            WorkResult = (hours, points, _, gameType) => results.Add($"{hours} hours, {points} points, type {gameType}"),
        };
        screen.Open();
        game.Advance(.5);
        return screen;
    }
}
