using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Guide;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Street.Guide;

/// <summary>The tutorial of the first day, played through the screens.</summary>
public sealed class FirstDayTests : IDisposable
{
    const int RandomClicks = 400;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>The number of random plays. <c>./test --births</c> asks for more.</summary>
    static readonly int RandomRuns = int.Parse(Environment.GetEnvironmentVariable("WANDERERS") ?? "4");

    /// <summary>All steps but the tasks, which a player who goes out has passed over.</summary>
    static IEnumerable<FirstDayStep> PointedSteps => Enum.GetValues<FirstDayStep>().Skip(1).Where(step => step != FirstDayStep.SeeTasks);

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.Traditional)]
    [InlineData(Language.English)]
    public void Following_the_pointer_completes_every_step(Language language)
    {
        var game = StartFirstDay(language);
        var steps = PointerFollower.Follow(game);
        Assert.Equal(PointedSteps, steps);
        Assert.True(game.PlayerData is { gameStatus: FirstDayStep.Over, isEmployee: true, rentHome: true });
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.English)]
    public void The_pointers_caption_covers_no_text(Language language)
    {
        var game = StartFirstDay(language);
        var covered = new List<string>();
        PointerFollower.Follow(game, pointing: pointer =>
        {
            game.Advance(1);
            if (!pointer.OnStage || pointer.Children.SingleOrDefault()?.StageBounds is not { } caption) return;
            var front = game.Popups.Top ?? game.Screen;
            var labels = front.AllVisible<Label>().Where(label => label.Text != "" && !IsFadedOut(label));
            covered.AddRange(labels.Where(label => label.StageBounds.IntersectsWith(caption)).Select(label => label.Text));
        });
        Assert.Empty(covered);
    }

    [Fact]
    public void The_card_of_a_hovered_building_keeps_clear_of_the_pointers_frame()
    {
        var game = StartFirstDay(Language.Simplified);
        game.PlayerData.gameStatus = FirstDayStep.PostAndPaper;
        game.Advance(5);
        var pointer = game.Notices.Children.OfType<Pointer>().Single();
        game.PointerMoved(game.Get(BuildingView.NodeNameOf(PlaceId.JobMarket)).StageCenter);
        game.Advance(.5);
        var card = game.Screen.All<DoorCard>().Single().Children.Single();
        Assert.False(card.StageBounds.IntersectsWith(pointer.Target.StageBounds));
    }

    [Fact]
    public void The_tutorial_resumes_after_a_reload_at_each_step()
    {
        var game = StartFirstDay(Language.English, seed: 5);
        var steps = PointerFollower.Follow(game, stepStarted: () =>
        {
            Assert.True(game.SaveProgress());
            game.DataManager.initPlayerData();
            Assert.Equal(LoadResult.Loaded, game.DataManager.LoadByJson(1));
            game.LoadingPanel.CheckToSence();
        });
        Assert.Equal(PointedSteps, steps);
        Assert.True(game.PlayerData is { gameStatus: FirstDayStep.Over, isEmployee: true, rentHome: true, startMainEvent: true });
    }

    [Fact]
    public void The_hand_leads_out_of_the_attributes_without_spending_points()
    {
        var game = StartFirstDay(Language.English);
        game.PlayerData.gameStatus = FirstDayStep.SeeAttributes;
        game.Advance(5);
        game.Press("hud.radar");
        Assert.Equal("radar.close", ShownPointer(game).Target.Name);
    }

    [Fact]
    public void Visiting_the_workplace_at_the_last_step_ends_the_tutorial()
    {
        var game = StartFirstDay(Language.English, seed: 6);
        game.PlayerData.gameStatus = FirstDayStep.SeeMap;
        game.DataManager.Hiring.Employ(TestGame.Tables.AllJobs[0]);
        game.Advance(5);
        while (!game.Root.Subtree().OfType<Label>().Any(label => label.Text == game.Text(GameGuidePanel.Txt.Farewell)))
        {
            game.Click(game.Root.Subtree().OfType<Button>().Last());
            game.Advance(.5);
        }
        game.Click(game.Notices.Subtree().OfType<Pointer>().Single().Target);
        Assert.Equal(FirstDayStep.Over, game.PlayerData.gameStatus);
    }

    [Fact]
    public void The_tour_can_be_left_at_once_and_still_shows_the_workplace()
    {
        var game = StartFirstDay(Language.English);
        game.PlayerData.gameStatus = FirstDayStep.SeeMap;
        game.DataManager.Hiring.Employ(TestGame.Tables.AllJobs[0]);
        game.Press("guide.skip", thenWait: 2);
        Assert.Equal(FirstDayStep.Over, game.PlayerData.gameStatus);
        Assert.Equal($"map.{PlaceId.Bank}", ShownPointer(game).Target.Name);
    }

    [Theory]
    [InlineData(SceneName.Map, "hud.diamonds")]
    [InlineData(SceneName.Home, "home.books")]
    public void A_pastime_says_when_it_opens(string scene, string control)
    {
        var game = StartFirstDay(Language.English);
        game.PlayerData.gameStatus = FirstDayStep.WriteHome;
        game.LoadScene(scene);
        game.Advance(6);
        game.Press(control, thenWait: 1.5);
        Assert.Contains(game.DataManager.FirstDay.RefusalOfLeisure()!.Value.TextFrom(game.DataManager), game.Toasts());
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void A_shift_during_the_tutorial_gives_no_bedtime_hint_and_its_task_pays_once_afterwards()
    {
        var life = StartFirstDay(Language.English).DataManager;
        life.PlayerData.gameStatus = FirstDayStep.SeeMap;
        life.Hiring.Employ(TestGame.Tables.AllJobs[0]);
        life.Work.SettleShift(hours: 1, points: 0, default, WorkRules.NoGame);
        life.FirstEvening.LeaveWork();
        life.FirstEvening.LeaveShop();
        Assert.Null(life.FirstEvening.HintFor(PlaceId.Home));
        Assert.False(life.TaskRewards.ClaimGuidedTask());

        life.FirstDay.Finish();

        Assert.True(life.TaskRewards.ClaimGuidedTask());
        Assert.False(life.TaskRewards.ClaimGuidedTask());
    }

    [Fact]
    public void A_hint_at_a_building_covers_the_name_of_none()
    {
        var game = StartFirstDay(Language.English);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.LoadScene(SceneName.Map);
        game.Advance(1);

        game.Root.All<MapRoot>().Single().PointAt(PlaceId.Cinema, game.Text(SharedTxt.YouWorkHere));
        game.Advance(2);

        var caption = ShownPointer(game).Children.OfType<Column>().Single().StageBounds;
        var names = game.Root.All<TextArea>().ToArray();
        Assert.NotEmpty(names);
        Assert.DoesNotContain(names, name => name.StageBounds.IntersectsWith(caption));
    }

    [Fact]
    public void The_first_evening_points_at_the_reward_then_at_the_shop_the_cinema_and_from_anywhere_home()
    {
        var game = StartFirstDay(Language.English);
        var life = game.DataManager;
        life.PlayerData.gameStatus = FirstDayStep.SeeMap;
        life.Hiring.Employ(TestGame.Tables.AllJobs[0]);
        life.FirstDay.Finish();
        life.Work.SettleShift(hours: 1, points: 0, default, WorkRules.NoGame);
        game.Root.All<MapRoot>().Single().ChangeBg(MapRoot.RightPage);
        life.FirstEvening.LeaveWork();
        game.Advance(5);
        Assert.Equal("follow.claim", ShownPointer(game).Target.Name);
        Assert.Equal(MapRoot.LeftPage, life.mapIndex);

        game.Press("follow.claim", thenWait: 1);
        Assert.Equal($"map.{PlaceId.Shop}", ShownPointer(game).Target.Name);
        Assert.Equal(PlaceId.Shop, life.TaskRewards.GuidedTask?.Row.senceId);

        life.PlayerData.hour = 17;
        life.PlayerData.press = life.MinPressure + 1; // otherwise a film relieves nothing
        life.FirstEvening.LeaveShop();
        game.Advance(1);
        Assert.Equal($"map.{PlaceId.Cinema}", ShownPointer(game).Target.Name);

        var library = new LibraryPanel(game);
        library.Open();
        library.Close();
        game.Advance(1);
        Assert.Equal($"map.{PlaceId.Home}", ShownPointer(game).Target.Name);
    }

    [Fact]
    public void The_tutorials_hand_is_hidden_while_the_map_points_at_a_building()
    {
        var game = StartFirstDay(Language.English);
        game.Advance(6);
        game.DataManager.Trips.PointAt(PlaceId.Gym);
        game.Advance(1);
        Assert.Equal($"map.{PlaceId.Gym}", ShownPointer(game).Target.Name);
        game.Advance(10);
        Assert.Equal($"map.{PlaceId.EstateAgent}", ShownPointer(game).Target.Name);
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.English)]
    public void The_caption_keeps_clear_of_the_dock_when_the_attribute_bar_takes_its_place(Language language)
    {
        var game = StartFirstDay(language);
        game.Advance(6);
        game.DataManager.ChangePlayerPro(new StatChange(Attributes: new Attributes { Iq = 1 }));
        game.Advance(2);
        var caption = ShownPointer(game).Children.Single().StageBounds;
        var dockButtons = game.Screen.Find("hud.radar")!.Parent!.Children.Where(button => button.Visible);
        Assert.DoesNotContain(dockButtons, button => button.StageBounds.IntersectsWith(caption));
    }

    [Fact]
    public void Letters_can_be_posted_as_soon_as_they_are_written()
    {
        var game = StartFirstDay(Language.English);
        game.PlayerData.gameStatus = FirstDayStep.WriteHome;
        game.DataManager.Letters.WriteAll();
        game.Advance(6);
        game.Doors.Enter(PlaceId.Shop);
        game.Advance(2);
        game.Press("shop.letters");
        Assert.Empty(game.PlayerData.letters);

        PointerFollower.Follow(game);
        Assert.Equal(FirstDayStep.Over, game.PlayerData.gameStatus);
    }

    [Fact]
    public void The_tutorial_can_be_finished_after_random_play()
    {
        var failures = Enumerable.Range(1, RandomRuns).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism)
            .Select(PlayRandomlyThenFollow).Where(failure => failure != null).ToList();
        Assert.True(failures.Count == 0,
            $"{failures.Count} of {RandomRuns} did not finish:\n{string.Join("\n\n", failures.Take(4))}");
    }

    /// <summary>Plays randomly, with reloads, then follows the pointer. Returns a description of the failure, or null.</summary>
    string? PlayRandomlyThenFollow(int seed)
    {
        var game = StartFirstDay((Language)(seed % 3 + 1), seed);
        var randomPlayer = new RandomPlayer(game, seed);
        try
        {
            for (var click = 0; click < RandomClicks; click++)
            {
                randomPlayer.Play(1);
                game.Advance(.1);
                if (game.QuitRequested || game.Screen.Children.LastOrDefault() is not HudScene && click % 40 == 0)
                    ReloadOnMap(game);
            }
            ReloadOnMap(game);
            var before = game.PlayerData.gameStatus;
            PointerFollower.Follow(game);
            var after = game.PlayerData.gameStatus;
            return after == FirstDayStep.Over ? null : $"Seed {seed} came from step {before} to {after}: {DescribeState(game)}";
        }
        catch (Exception error)
        {
            return $"Seed {seed} at step {game.PlayerData.gameStatus}: {error}\n{string.Join("\n", randomPlayer.RecentActions)}";
        }
    }

    static Pointer ShownPointer(GameStage game) => Assert.Single(game.Notices.All<Pointer>(), pointer => pointer.Opacity > 0);

    static bool IsFadedOut(Node node) => node.Opacity < .05f || node.Parent != null && IsFadedOut(node.Parent);

    static void ReloadOnMap(GameStage game)
    {
        game.DataManager.LoadByJson(1);
        game.LoadScene(SceneName.Map);
        game.Advance(1);
    }

    static string DescribeState(GameStage game) =>
        $"{game.PlayerData.hour}:{game.PlayerData.minute:00}, {game.PlayerData.money} coins, energy {game.PlayerData.energy}, "
        + $"{game.Screen.Children.LastOrDefault()}, {game.Popups.Top}, "
        + $"{game.Notices.Subtree().OfType<Pointer>().LastOrDefault()?.Target}";

    GameStage StartFirstDay(Language language, int seed = 1)
    {
        var slots = new SaveSlots(folder.CreateSubdirectory(seed.ToString()).FullName, new MemorySettings());
        var game = TestGame.Create(slots: slots, seed: seed);
        game.SetLanguage(language);
        game.PlayerData.money = 3000;
        game.PlayerData.point = 50;
        game.DataManager.Birth.MoveToStreet(1);
        game.LoadScene(SceneName.Map);
        return game;
    }
}
