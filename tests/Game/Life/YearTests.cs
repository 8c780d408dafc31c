using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Companies;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Tests.Life.Days;

namespace LanternStreet.Tests.Life;

/// <summary>
/// Plays days with random input. After any input the next day can be reached, all money is booked, and no text is cut off.
/// </summary>
public class YearTests
{
    const int InputsPerDay = 70;
    const double RideSeconds = 4;

    /// <summary>Some days of a few lives in each run of the tests; <c>./test --years</c> asks for whole years.</summary>
    static readonly int Lives = SettingOrDefault("LIVES", 4);
    static readonly int DaysEach = SettingOrDefault("DAYS", 7);

    [Theory]
    [InlineData(CompanyType.None)]
    [InlineData(CompanyType.GameCompany)]
    [InlineData(CompanyType.OnlineShop)]
    public void Random_play_always_reaches_the_next_day(int companyType)
    {
        var lives = Enumerable.Range(1, Lives).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism);
        var faults = lives.Select(seed => Live(seed, companyType)).OfType<string>().ToList();
        Assert.True(faults.Count == 0, $"{faults.Count} of {Lives} lives went wrong:\n{string.Join("\n\n", faults.Take(5))}");
    }

    static string? Live(int seed, int companyType)
    {
        var folder = Directory.CreateTempSubdirectory("lantern");
        var language = (Language)(seed % 3 + 1);
        var slots = new SaveSlots(folder.FullName, new MemorySettings());
        var game = TestGame.Create(slots: slots, seed: seed);
        game.SetLanguage(language);
        var randomPlayer = new RandomPlayer(game, seed);
        var navigator = new DayNavigator(game);
        var bookkeeping = new BookkeepingCheck(game.PlayerData);
        var companyBooks = new CompanyBookkeepingCheck(game);
        var day = 0;
        try
        {
            PrepareFirstMorning(game, companyType);
            for (; day < DaysEach; day++)
            {
                var isAtCompany = companyType != CompanyType.None && day % 3 != 2;
                var office = companyType == CompanyType.OnlineShop ? PlaceId.OnlineShop : PlaceId.GameCompany;
                navigator.GoOut(isAtCompany ? office : BuildingInfo.All[(seed + day) % BuildingInfo.All.Count].Id);
                for (var touch = 0; touch < InputsPerDay; touch++)
                {
                    randomPlayer.Play(1);
                    game.Advance(.1);
                    if (HasLeftStreet(game)) ReturnToStreet(game, companyType);
                    if (bookkeeping.UnbookedAmount() is not 0 and var lost) return Describe($"{lost} coins not booked");
                    if (companyBooks.UnbookedAmount() is not 0 and var funds) return Describe($"{funds} coins of the company not booked");
                    if (!bookkeeping.IsEveryAmountNamed) return Describe("coins booked under no line");
                    if (StageAudit.FindTruncatedTexts(game).FirstOrDefault() is { } text) return Describe(text);
                }
                game.Advance(RideSeconds);
                if (HasLeftStreet(game)) ReturnToStreet(game, companyType);
                if (!navigator.TryEndDay())
                    return Describe($"the day does not end: {string.Join(", ", navigator.Steps.TakeLast(12))}");
            }
            return null;
        }
        catch (Exception error)
        {
            return Describe(error.ToString());
        }
        finally
        {
            folder.Delete(recursive: true);
        }

        string Describe(string fault) =>
            $"Seed {seed} on day {day + 1} ({game.PlayerData.hour}:{game.PlayerData.minute:00}, {game.PlayerData.money} coins, "
            + $"energy {game.PlayerData.energy}): {fault}\n{string.Join("\n", randomPlayer.RecentActions.TakeLast(8))}";
    }

    static bool HasLeftStreet(GameStage game) =>
        game.QuitRequested || !game.Curtain.IsDown && game.Screen.Children.LastOrDefault() is not (HudScene or OfficeScene);

    /// <summary>Sets up the morning after the tutorial, or one in the life of a company's owner.</summary>
    static void PrepareFirstMorning(GameStage game, int companyType)
    {
        var life = game.DataManager;
        life.PlayerData.money = 3000;
        life.PlayerData.point = 50;
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.OpenCashFlow();
        life.Homes.dealRent(life.GameData.AllHouses[0]);
        life.Hiring.Employ(life.GameData.AllJobs[0]);
        life.StartMyTaskFollow();
        if (companyType == CompanyType.GameCompany)
        {
            SampleStudio.New(game);
            life.PlayerData.UnlockGameCompany = UnlockState.Open;
        }
        if (companyType == CompanyType.OnlineShop)
        {
            SampleShop.New(game);
            SampleShop.AddGoods(game, kinds: 3);
            life.PlayerData.UnlockBusinessCompany = UnlockState.Open;
        }
        life.Birth.MoveToStreet(1);
        game.LoadScene(SceneName.Home);
        game.Advance(1);
    }

    /// <summary>After random input has left the game, loads the saved life or begins a new one.</summary>
    static void ReturnToStreet(GameStage game, int companyType)
    {
        if (game.DataManager.LoadByJson(1) != 0)
        {
            game.DataManager.initPlayerData();
            PrepareFirstMorning(game, companyType);
        }
        game.LoadScene(SceneName.Map);
        game.Advance(1);
    }

    static int SettingOrDefault(string name, int fallback) =>
        int.Parse(Environment.GetEnvironmentVariable(name) ?? $"{fallback}");
}
