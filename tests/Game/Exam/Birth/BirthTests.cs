using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.App;
using LanternStreet.Game.Exam.Choice;
using LanternStreet.Game.Start.Channels;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Exam.Birth;

/// <summary>
/// Random players press whatever they see, from the first start of the game to the street. At random moments the game is
/// restarted and continues from its last save.
/// </summary>
public class BirthTests
{
    /// <summary>Far more than anybody needs, because random players often return to the title and begin anew.</summary>
    const int MaxSteps = 40_000;

    const int MeanStepsPerRestart = 400;

    /// <summary>The number of random players. <c>./test --births</c> raises it to a thousand.</summary>
    static readonly int RunCount = int.Parse(Environment.GetEnvironmentVariable("BIRTHS") ?? "9");

    [Fact]
    public void Every_random_player_reaches_the_street()
    {
        var seeds = Enumerable.Range(1, RunCount).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism);
        var failures = seeds.Select(PlayToStreet).Where(failure => failure != null).ToList();
        var examples = string.Join("\n\n", failures.Take(5));
        Assert.True(failures.Count == 0, $"{failures.Count} of {RunCount} did not arrive:\n{examples}");
    }

    /// <summary>Takes the exam and raises a low score. Random answers alone would never reach the university.</summary>
    static void SteerToUniversity(GameStage game)
    {
        switch (game.PlayerData.station)
        {
            case BirthStation.Choice when game.Screen.All<ChooseModeTips>().FirstOrDefault() is { } takeExamCard:
                game.Click(takeExamCard);
                break;
            case BirthStation.Retake when game.PlayerData.examScore < TestManager.MinScoreForUniversity:
                game.PlayerData.examScore = 620;
                break;
        }
    }

    /// <summary>Plays one random player. Returns null on success, otherwise a description of the failure.</summary>
    static string? PlayToStreet(int seed)
    {
        var folder = Directory.CreateTempSubdirectory();
        var language = (Language)(seed % 3 + 1);
        var settings = new Settings();
        var dice = new Random(seed);
        var game = StartGame();
        var randomPlayer = new RandomPlayer(game, seed);
        try
        {
            for (var step = 0; step < MaxSteps; step++)
            {
                if (seed % 2 == 0) SteerToUniversity(game);
                randomPlayer.Play(1);
                game.Advance(.15);
                if (game.Screen.Children.LastOrDefault() is MapScene) return CheckArrival();
                if (!game.QuitRequested && dice.Next(MeanStepsPerRestart) > 0) continue;
                game = StartGame();
                if (game.DataManager.LoadByJson(SaveSlots.BirthSlot) == 0) game.LoadScene(SceneName.Choose);
                randomPlayer = new RandomPlayer(game, dice.Next());
            }
            return $"Seed {seed} is still at {game.PlayerData.station} after {MaxSteps} steps: {RecentActions()}";
        }
        catch (Exception error)
        {
            return $"Seed {seed} at {game.PlayerData.station}: {error}\n{RecentActions()}";
        }
        finally
        {
            folder.Delete(recursive: true);
        }

        GameStage StartGame()
        {
            var slots = new SaveSlots(folder.FullName, new CoreSettingsAdapter(settings));
            var platforms = LocalPlatform.CreatePlatforms(new EventLog(new DataFolder(folder.FullName), new StoppedClock()));
            var newGame = TestGame.Create(settings, slots, seed, platforms);
            newGame.SetLanguage(language);
            newGame.ShowScene(() => StartScreen.ForChannel(newGame));
            return newGame;
        }

        string? CheckArrival()
        {
            var life = game.DataManager;
            var player = game.PlayerData;
            var isComplete = player is
            {
                station: BirthStation.Born, money: >= 3000, point: >= 1, dressData.Count: 7, universities.Count: 1,
            };
            if (isComplete && life.Slots!.Read(life.saveNum)?.name == player.name) return null;
            return $"Seed {seed} arrived as {player.name} with {player.money} coins, {player.point} points, "
                + $"{player.universities.Count} universities.";
        }

        string RecentActions() => string.Join("\n", randomPlayer.RecentActions);
    }
}
