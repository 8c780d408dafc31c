using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.App;
using LanternStreet.Game.Exam.Choice;
using LanternStreet.Game.Start.Channels;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Exam.Birth;

/// <summary>
/// Strangers who touch whatever they see, from the first start to the first step on the street. Now and then they close the
/// window in the middle of something, come back, and go on with the life that they had begun.
/// </summary>
public class BirthTests
{
    const int Patience = 15_000;

    /// <summary>A few in each run of the tests; <c>./test --births</c> asks for a thousand.</summary>
    static readonly int Births = int.Parse(Environment.GetEnvironmentVariable("BIRTHS") ?? "9");

    [Fact]
    public void Every_stranger_gets_to_the_street()
    {
        var strangers = Enumerable.Range(1, Births).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism);
        var lost = strangers.Select(Live).Where(end => end != null).ToList();
        Assert.True(lost.Count == 0, $"{lost.Count} of {Births} did not arrive:\n{string.Join("\n\n", lost.Take(5))}");
    }

    /// <summary>Half of them sit the exam, and have it in them: luck alone would show nobody the university.</summary>
    static void Strive(GameStage game)
    {
        switch (game.PlayerData.station)
        {
            case BirthStation.Choice when game.Screen.Subtree().OfType<ChooseModeTips>().FirstOrDefault() is { } sit:
                game.Click(sit);
                break;
            case BirthStation.Retake when game.PlayerData.examScore < 500:
                game.PlayerData.examScore = 620;
                break;
        }
    }

    /// <summary>Nothing if the life arrived, else what stood in its way.</summary>
    static string? Live(int seed)
    {
        var folder = Directory.CreateTempSubdirectory();
        var language = (Language)(seed % 3 + 1);
        var settings = new Settings();
        var dice = new Random(seed);
        var game = Start();
        var player = new RandomPlayer(game, seed);
        try
        {
            for (var step = 0; step < Patience; step++)
            {
                if (seed % 2 == 0) Strive(game);
                player.Play(1);
                game.Advance(.15);
                if (game.Screen.Children.LastOrDefault() is MapScene) return CheckArrival();
                if (!game.Quits && dice.Next(400) > 0) continue;
                game = Start();
                if (game.DataManager.LoadByJson(SaveSlots.BirthSlot) == 0) game.LoadScene("Choose");
                player = new RandomPlayer(game, dice.Next());
            }
            return $"Seed {seed} is still at {game.PlayerData.station} after {Patience} touches: {Diary()}";
        }
        catch (Exception fault)
        {
            return $"Seed {seed} at {game.PlayerData.station}: {fault}\n{Diary()}";
        }
        finally
        {
            folder.Delete(recursive: true);
        }

        GameStage Start()
        {
            var slots = new SaveSlots(folder.FullName, new SlotCaptions(settings));
            var platforms = ThisMachine.CreatePlatforms(new EventLog(new DataFolder(folder.FullName), new StoppedClock()));
            var stage = TestGame.Create(settings, slots, seed, platforms);
            stage.Speak(language);
            stage.Show(() => StartScreen.Of(stage));
            return stage;
        }

        string? CheckArrival()
        {
            var life = game.PlayerData;
            var whole = life is { station: BirthStation.Born, money: >= 3000, point: >= 1, dressData.Count: 7, universities.Count: 1 }
                && game.DataManager.Slots!.Read(game.DataManager.saveNum)?.name == life.name;
            return whole ? null : $"Seed {seed} arrived as {life.name} with {life.money} coins, {life.point} points, {life.universities.Count} universities.";
        }

        string Diary() => string.Join("\n", player.RecentActions);
    }
}
