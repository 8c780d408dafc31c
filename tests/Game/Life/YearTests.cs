using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Tests.Life.Days;

namespace LanternStreet.Tests.Life;

/// <summary>
/// Days of people who touch whatever they see, and go to bed when they have had enough. Whatever they have done, another day
/// comes, no coin is lost, and no text is cut off.
/// </summary>
public class YearTests
{
    const int TouchesADay = 70;
    const double Ride = 4;

    /// <summary>Some days of a few lives in each run of the tests; <c>./test --years</c> asks for whole years.</summary>
    static readonly int Lives = Number("LIVES", 4);
    static readonly int DaysEach = Number("DAYS", 5);

    [Fact]
    public void Whatever_one_does_another_day_comes()
    {
        var lives = Enumerable.Range(1, Lives).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism);
        var faults = lives.Select(Live).OfType<string>().ToList();
        Assert.True(faults.Count == 0, $"{faults.Count} of {Lives} lives went wrong:\n{string.Join("\n\n", faults.Take(5))}");
    }

    static string? Live(int seed)
    {
        var folder = Directory.CreateTempSubdirectory("lantern");
        var language = (Language)(seed % 3 + 1);
        var slots = new SaveSlots(folder.FullName, new MemorySettings());
        var game = TestGame.Create(slots: slots, seed: seed);
        game.SetLanguage(language);
        var player = new RandomPlayer(game, seed);
        var homebody = new Homebody(game);
        var cash = new Cash(game.PlayerData);
        var day = 0;
        try
        {
            Begin(game);
            for (; day < DaysEach; day++)
            {
                homebody.GoOut(BuildingInfo.All[(seed + day) % BuildingInfo.All.Count].Id);
                for (var touch = 0; touch < TouchesADay; touch++)
                {
                    player.Play(1);
                    game.Advance(.1);
                    if (HasLeft(game)) Return(game);
                    if (cash.Unbooked() is not 0 and var lost) return Tell($"{lost} coins are in no book");
                    if (StageAudit.FindTruncatedTexts(game).FirstOrDefault() is { } text) return Tell(text);
                }
                game.Advance(Ride);
                if (HasLeft(game)) Return(game);
                if (!homebody.EndsDay()) return Tell($"the day does not end: {string.Join(", ", homebody.Way.TakeLast(12))}");
            }
            return null;
        }
        catch (Exception fault)
        {
            return Tell(fault.ToString());
        }
        finally
        {
            folder.Delete(recursive: true);
        }

        string Tell(string fault) =>
            $"Seed {seed} on day {day + 1} ({game.PlayerData.hour}:{game.PlayerData.minute:00}, {game.PlayerData.money} coins, "
            + $"energy {game.PlayerData.energy}): {fault}\n{string.Join("\n", player.RecentActions.TakeLast(8))}";
    }

    static bool HasLeft(GameStage game) =>
        game.QuitRequested || !game.Curtain.IsDown && game.Screen.Children.LastOrDefault() is not HudScene;

    /// <summary>The first morning after the first day.</summary>
    static void Begin(GameStage game)
    {
        var life = game.DataManager;
        life.PlayerData.money = 3000;
        life.PlayerData.point = 50;
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.OpenCashFlow();
        life.Homes.dealRent(life.GameData.AllHouses[0]);
        life.Hiring.Employ(life.GameData.AllJobs[0]);
        life.StartMyTaskFollow();
        life.Birth.MoveToStreet(1);
        game.LoadScene("Home");
        game.Advance(1);
    }

    /// <summary>Whoever has left the street comes back to the life that was saved there, or to a new one.</summary>
    static void Return(GameStage game)
    {
        if (game.DataManager.LoadByJson(1) != 0)
        {
            game.DataManager.initPlayerData();
            Begin(game);
        }
        game.LoadScene("Map");
        game.Advance(1);
    }

    static int Number(string name, int usual) => int.Parse(Environment.GetEnvironmentVariable(name) ?? $"{usual}");
}
