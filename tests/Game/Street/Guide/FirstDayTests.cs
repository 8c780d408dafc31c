using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Tests.Street.Guide;

/// <summary>The first day on the street, from the bus to the evening.</summary>
public sealed class FirstDayTests : IDisposable
{
    const int Patience = 1500;
    const int Touches = 400;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>A few wanderers in each run of the tests; <c>./test --births</c> asks for more.</summary>
    static readonly int Wanderers = int.Parse(Environment.GetEnvironmentVariable("WANDERERS") ?? "4");

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.Traditional)]
    [InlineData(Language.English)]
    public void Who_follows_the_hand_gets_through_it(Language language)
    {
        var game = Arrive(language);
        var steps = Follow(game);
        Assert.Equal(Enum.GetValues<FirstDayStep>().Skip(1), steps);
        Assert.True(game.PlayerData is { gameStatus: 0, isEmployee: true, rentHome: true });
    }

    [Fact]
    public void Who_closes_the_game_at_each_step_goes_on_where_they_were()
    {
        var game = Arrive(Language.English, seed: 5);
        var steps = Follow(game, begun: () =>
        {
            Assert.True(game.KeepLife());
            game.DataManager.initPlayerData();
            Assert.Equal(0, game.DataManager.LoadByJson(1));
            game.LoadingPanel.CheckToSence();
        });
        Assert.Equal(Enum.GetValues<FirstDayStep>().Skip(1), steps);
        Assert.True(game.PlayerData is { gameStatus: 0, isEmployee: true, rentHome: true, startMainEvent: true });
    }

    [Fact]
    public void Who_goes_where_the_hand_points_at_last_needs_no_goodbye()
    {
        const int farewell = 140008;
        var game = Arrive(Language.English, seed: 6);
        game.PlayerData.gameStatus = FirstDayStep.SeeMap;
        game.DataManager.Hiring.Employ(TestGame.Tables.AllJobs[0]);
        game.Advance(5);
        while (!game.Root.Subtree().OfType<Label>().Any(label => label.Text == game.Text(farewell)))
        {
            game.Click(game.Root.Subtree().OfType<Button>().Last());
            game.Advance(.5);
        }
        game.Click(game.Notices.Subtree().OfType<Pointer>().Single().Target);
        Assert.Equal(FirstDayStep.Over, game.PlayerData.gameStatus);
    }

    [Fact]
    public void Who_wanders_off_can_still_finish_it()
    {
        var lost = Enumerable.Range(1, Wanderers).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism)
            .Select(Wander).Where(end => end != null).ToList();
        Assert.True(lost.Count == 0, $"{lost.Count} of {Wanderers} were lost:\n{string.Join("\n\n", lost.Take(4))}");
    }

    /// <summary>Touches whatever there is, leaves and comes back, and follows the hand at last. Nothing if that led on.</summary>
    string? Wander(int seed)
    {
        var game = Arrive((Language)(seed % 3 + 1), seed);
        var player = new RandomPlayer(game, seed);
        try
        {
            for (var touch = 0; touch < Touches; touch++)
            {
                player.Play(1);
                game.Advance(.1);
                if (game.Quits || game.Screen.Children.LastOrDefault() is not HudScene && touch % 40 == 0) Return(game);
            }
            Return(game);
            var before = game.PlayerData.gameStatus;
            Follow(game);
            return game.PlayerData.gameStatus == 0 ? null : $"Seed {seed} came from step {before} to {game.PlayerData.gameStatus}: {Look(game)}";
        }
        catch (Exception fault)
        {
            return $"Seed {seed} at step {game.PlayerData.gameStatus}: {fault}\n{string.Join("\n", player.RecentActions)}";
        }
    }

    static void Return(GameStage game)
    {
        game.DataManager.LoadByJson(1);
        game.LoadScene("Map");
        game.Advance(1);
    }

    static string Look(GameStage game) =>
        $"{game.PlayerData.hour}:{game.PlayerData.minute:00}, {game.PlayerData.money} coins, energy {game.PlayerData.energy}, "
        + $"{game.Screen.Children.LastOrDefault()}, {game.Popups.Top}, {game.Notices.Subtree().OfType<Pointer>().LastOrDefault()?.Target}";

    /// <summary>Goes where the hand points until the day is over, and answers its steps.</summary>
    static List<FirstDayStep> Follow(GameStage game, Action? begun = null)
    {
        var steps = new List<FirstDayStep>();
        for (var touch = 0; touch < Patience && game.PlayerData.gameStatus != 0; touch++)
        {
            if (steps.LastOrDefault() != game.PlayerData.gameStatus)
            {
                steps.Add(game.PlayerData.gameStatus);
                begun?.Invoke();
            }
            game.Advance(.4);
            if (game.Notices.Subtree().OfType<Pointer>().LastOrDefault(hand => hand.Opacity > 0) is { } hand) game.Click(hand.Target);
            else if (game.Root.Subtree().OfType<Button>().LastOrDefault(button => button.Kind == ButtonKind.Main) is { } next) game.Click(next);
            else game.Click(game.Root.StageCenter);
        }
        return steps;
    }

    GameStage Arrive(Language language, int seed = 1)
    {
        var slots = new SaveSlots(folder.CreateSubdirectory(seed.ToString()).FullName, new MemorySettings());
        var game = TestGame.Create(slots: slots, seed: seed);
        game.Speak(language);
        game.PlayerData.money = 3000;
        game.PlayerData.point = 50;
        game.DataManager.Birth.MoveToStreet(1);
        game.LoadScene("Map");
        return game;
    }
}
