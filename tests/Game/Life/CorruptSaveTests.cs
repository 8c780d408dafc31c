using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Tests.Life.Days;

namespace LanternStreet.Tests.Life;

/// <summary>Plays on with lives whose saved values were changed. Either the save is refused, or the life can be played.</summary>
public class CorruptSaveTests
{
    const int Slot = 1;
    const int Inputs = 30;
    const double RideSeconds = 4;

    /// <summary>
    /// How many saves of each stage are changed and then played on the screen, by <c>./test --years</c>. The other runs only let a month
    /// pass, because a screen would report unknown people and pictures, and the audits in the same process would find that.
    /// </summary>
    static readonly string? SavesOnScreen = Environment.GetEnvironmentVariable("SAVES");

    static readonly int Saves = int.Parse(SavesOnScreen ?? "60");

    [Theory]
    [InlineData(LifeStage.SecondYear)]
    [InlineData(LifeStage.ListedStudio)]
    [InlineData(LifeStage.RichShop)]
    public void A_save_with_any_value_is_refused_or_playable(LifeStage stage)
    {
        var seeds = Enumerable.Range(1, Saves).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism);
        var faults = seeds.Select(seed => FindFault(stage, seed, ChangeOne)).OfType<string>().ToList();
        Assert.True(faults.Count == 0, $"{faults.Count} of {Saves} lives went wrong:\n{string.Join("\n\n", faults)}");

        static string ChangeOne(PlayerData player, Random random)
        {
            var fields = SavedValue.AllIn(player).GroupBy(value => value.Name).ToList();
            var values = fields[random.Next(fields.Count)].ToList();
            var changed = values[random.Next(values.Count)];
            return $"{changed.Name} = {changed.Corrupt(random)}";
        }
    }

    [Theory]
    [InlineData(LifeStage.SecondYear)]
    [InlineData(LifeStage.ListedStudio)]
    [InlineData(LifeStage.RichShop)]
    public void A_save_that_names_only_unknown_rows_is_playable(LifeStage stage)
    {
        const int NoRow = 424_242;
        var fault = FindFault(stage, seed: 1, (player, _) =>
        {
            player.journey = new Journey { days = 1 };
            player.runningEvent = new RunningEvent { kind = EventKind.Staff };
            foreach (var value in SavedValue.AllIn(player).Where(value => value.NamesRow)) value.Set(NoRow);
            return "unknown rows";
        });
        Assert.True(fault == null, fault);
    }

    /// <summary>Changes a life, loads it and plays on. Returns a description of the first fault, or null.</summary>
    static string? FindFault(LifeStage stage, int seed, Func<PlayerData, Random, string> change)
    {
        var folder = Directory.CreateTempSubdirectory("lantern");
        var slots = new SaveSlots(folder.FullName, new MemorySettings());
        var changed = "";
        try
        {
            slots.Write(Slot, LifeStages.PlayerAt(stage));
            var player = slots.Read(Slot)!;
            changed = change(player, new Random(seed));
            slots.Write(Slot, player);

            var game = TestGame.Create(slots: slots, seed: seed);
            if (game.DataManager.LoadByJson(Slot) != LoadResult.Loaded) return null;
            if (SavesOnScreen == null) LiveMonth(game.DataManager);
            else if (PlayDay(game, seed) is { } fault) return $"Seed {seed}, {changed}: {fault}";
            return null;
        }
        catch (Exception error)
        {
            return $"Seed {seed}, {changed}: {error}";
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static void LiveMonth(DataManager life)
    {
        for (var week = 0; week < 4; week++)
        {
            if (life.Studio.IsOpen) life.Studio.BeginVisit().Arrive();
            if (life.OnlineShop.IsOpen) life.OnlineShop.BeginVisit().Arrive();
            life.ChangeDate(0, 0, DataManager.DaysPerWeek, 0, 0);
        }
    }

    static string? PlayDay(GameStage game, int seed)
    {
        game.LoadingPanel.CheckToSence();
        game.Advance(RideSeconds);
        new RandomPlayer(game, seed).Play(Inputs);
        var navigator = new DayNavigator(game);
        if (navigator.HasLeftStreet || navigator.TryEndDay() || navigator.HasLeftStreet) return null;
        return $"the day does not end: {string.Join(", ", navigator.Steps.TakeLast(12))}";
    }
}
