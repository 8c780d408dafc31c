using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Tests.Life.Days;

/// <summary>
/// A saved life that goes on with random input. The game is closed or killed now and then, and continues from its last save.
/// </summary>
sealed class RandomLife
{
    const int InputsPerDay = 70;
    const int InputsPerTextCheck = 7;
    const int MeanInputsPerQuit = 300;
    const double RideSeconds = 4;
    const int Slot = 1;

    readonly LifeStage stage;
    readonly int seed;
    readonly Random random;
    GameStage game = null!;
    RandomPlayer player = null!;
    DayNavigator navigator = null!;
    BookkeepingCheck books = null!;
    CompanyBookkeepingCheck companyBooks = null!;

    public RandomLife(LifeStage stage, int seed)
    {
        this.stage = stage;
        this.seed = seed;
        random = new Random(seed);
    }

    /// <summary>Plays some days. Returns a description of the first fault, or null.</summary>
    public string? Live(int days)
    {
        var folder = Directory.CreateTempSubdirectory("lantern");
        var day = 0;
        try
        {
            new SaveSlots(folder.FullName, new MemorySettings()).Write(Slot, LifeStages.PlayerAt(stage));
            Start(folder.FullName);
            for (; day < days; day++)
            {
                if (LiveDay(folder.FullName, day) is { } fault) return Describe(fault);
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
            $"Seed {seed} on day {day + 1} ({game?.DataManager.gameDate}, {game?.PlayerData.hour}:{game?.PlayerData.minute:00}, "
            + $"{game?.PlayerData.money} coins, energy {game?.PlayerData.energy}): {fault}\n{string.Join("\n", player?.RecentActions.TakeLast(8) ?? [])}";
    }

    /// <summary>Starts the game and loads the life.</summary>
    void Start(string folder)
    {
        game = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()), seed: random.Next());
        game.SetLanguage((Language)(seed % 3 + 1));
        if (game.DataManager.LoadByJson(Slot) != LoadResult.Loaded) throw new InvalidDataException("The save does not load.");
        game.LoadingPanel.CheckToSence();
        game.Advance(RideSeconds);
        player = new RandomPlayer(game, random.Next());
        navigator = new DayNavigator(game);
        books = new BookkeepingCheck(game.PlayerData);
        companyBooks = new CompanyBookkeepingCheck(game);
    }

    string? LiveDay(string folder, int day)
    {
        var companyType = game.PlayerData.myCompanyType;
        var office = companyType == CompanyType.OnlineShop ? PlaceId.OnlineShop : PlaceId.GameCompany;
        var isAtCompany = companyType != CompanyType.None && day % 3 != 2;
        navigator.GoOut(isAtCompany ? office : BuildingInfo.All[(seed + day) % BuildingInfo.All.Count].Id);
        for (var input = 0; input < InputsPerDay; input++)
        {
            player.Play(1);
            game.Advance(.1);
            if (FindFault(checksTexts: input % InputsPerTextCheck == 0) is { } fault) return fault;
            if (navigator.HasLeftStreet || random.Next(MeanInputsPerQuit) == 0) Restart(folder);
        }
        game.Advance(RideSeconds);
        if (navigator.HasLeftStreet) Restart(folder);
        if (navigator.TryEndDay()) return null;
        if (!navigator.HasLeftStreet) return $"the day does not end: {string.Join(", ", navigator.Steps.TakeLast(12))}";

        // An online shop that does not survive its month ends the game.
        Restart(folder);
        return null;
    }

    /// <summary>Closes the window or, half the time, kills the game.</summary>
    void Restart(string folder)
    {
        if (random.Next(2) == 0) game.SaveProgress();
        Start(folder);
    }

    string? FindFault(bool checksTexts)
    {
        if (books.UnbookedAmount() is not 0 and var lost) return $"{lost} coins not booked";
        if (companyBooks.UnbookedAmount() is not 0 and var funds) return $"{funds} coins of the company not booked";
        if (!books.IsEveryAmountNamed) return "coins booked under no line";
        return checksTexts ? StageAudit.FindTruncatedTexts(game).FirstOrDefault() : null;
    }
}
