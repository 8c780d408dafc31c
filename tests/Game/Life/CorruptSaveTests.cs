using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Tests.Life.Days;

namespace LanternStreet.Tests.Life;

/// <summary>Changes one saved value at random, and plays on. The save is refused, or the life can be played.</summary>
public class CorruptSaveTests
{
    const int Slot = 1;
    const int Inputs = 30;
    const double RideSeconds = 4;

    static readonly int Saves = int.Parse(Environment.GetEnvironmentVariable("SAVES") ?? "12");

    [Theory]
    [InlineData(LifeStage.SecondYear)]
    [InlineData(LifeStage.ListedStudio)]
    [InlineData(LifeStage.RichShop)]
    public void A_save_with_any_value_is_refused_or_playable(LifeStage stage)
    {
        var seeds = Enumerable.Range(1, Saves).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism);
        var faults = seeds.Select(seed => FindFault(stage, seed)).OfType<string>().ToList();
        Assert.True(faults.Count == 0, $"{faults.Count} of {Saves} lives went wrong:\n{string.Join("\n\n", faults)}");
    }

    /// <summary>Returns a description of the first fault, or null.</summary>
    static string? FindFault(LifeStage stage, int seed)
    {
        var random = new Random(seed);
        var folder = Directory.CreateTempSubdirectory("lantern");
        var slots = new SaveSlots(folder.FullName, new MemorySettings());
        var change = "";
        try
        {
            slots.Write(Slot, LifeStages.PlayerAt(stage));
            var player = slots.Read(Slot)!;
            var values = SavedValue.AllIn(player).GroupBy(value => value.Name).ToList();
            var field = values[random.Next(values.Count)].ToList();
            var value = field[random.Next(field.Count)];
            change = $"{value.Name} = {value.Corrupt(random)}";
            slots.Write(Slot, player);

            var game = TestGame.Create(slots: slots, seed: seed);
            if (game.DataManager.LoadByJson(Slot) != LoadResult.Loaded) return null;
            game.LoadingPanel.CheckToSence();
            game.Advance(RideSeconds);
            new RandomPlayer(game, seed).Play(Inputs);
            var navigator = new DayNavigator(game);
            return navigator.HasLeftStreet || navigator.TryEndDay() || navigator.HasLeftStreet ? null : $"Seed {seed}, {change}: the day does not end.";
        }
        catch (Exception error)
        {
            return $"Seed {seed}, {change}: {error}";
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
