using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.App;
using LanternStreet.Game.Companies;
using LanternStreet.Game.Social;
using LanternStreet.Game.Start.Channels;
using LanternStreet.Game.Start.Opening;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;
using LanternStreet.Tests.Bench.Companies;
using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Life.Days;
using LanternStreet.Tests.Social;
using LanternStreet.Tests.Street.Guide;

namespace LanternStreet.Tests;

/// <summary>
/// One life, from the first start of the game to a listed company and a wedding. Its turning points are played on the screens, and the
/// weeks between them by the rules. After each chapter the game is closed, and the next one continues from the title.
/// </summary>
public sealed class WholeLifeTests : IDisposable
{
    const int Seed = 5;
    const int Slot = 1;
    const int Beloved = ContactId.Librarian;

    // Far more than a careful player needs.
    const int MaxClicksToStreet = 15_000;
    const int MaxDaysToCompany = 500;
    const int MaxWeeksToListing = 160;
    const int MaxDaysOfCourtship = 200;
    const int MaxVisits = 20;

    const double SecondsToArrive = 6;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");
    readonly Settings settings = new();
    readonly PlayerClock clock = new();

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void A_life_leads_from_the_first_start_to_a_listed_company_and_a_wedding()
    {
        BeBorn();
        PlayChapter(game => PointerFollower.Follow(game));
        SkipDays(LiveUntilFounding);
        PlayChapter(FoundCompany);
        SkipDays(WorkUntilListing);
        PlayChapter(ListCompany);
        SkipDays(CourtLibrarian);
        PlayChapter(Marry);

        PlayChapter(game =>
        {
            Assert.True(game.PlayerData is { myCompanyType: CompanyType.GameCompany, myCompanyName: "Ducks", gameCompanyBase.Listing: true });
            Assert.Equal(RomanceState.Married, game.DataManager.GetNpcById(Beloved)!.gfState);
        });
    }

    GameStage StartGame()
    {
        var slots = new SaveSlots(folder.FullName, new CoreSettingsAdapter(settings));
        var platforms = LocalPlatform.CreatePlatforms(new EventLog(new DataFolder(folder.FullName), new StoppedClock()));
        var game = TestGame.Create(settings, slots, Seed, platforms);
        game.ShowScene(() => StartScreen.ForChannel(game));
        return game;
    }

    /// <summary>Starts the game for the first time, and presses whatever there is until the bus stops in the street.</summary>
    void BeBorn()
    {
        var game = StartGame();
        var player = new RandomPlayer(game, Seed);
        for (var click = 0; game.Screen.Children.LastOrDefault() is not MapScene; click++)
        {
            Assert.True(click < MaxClicksToStreet, game.Describe());
            player.Play(1);
            game.Advance(.15);
            if (!game.QuitRequested) continue;
            game = StartGame();
            if (game.DataManager.LoadByJson(SaveSlots.BirthSlot) == LoadResult.Loaded) game.LoadScene(SceneName.Choose);
            player = new RandomPlayer(game, click);
        }
        Assert.True(game.SaveProgress());
    }

    /// <summary>Continues the life from the title, plays on the screens, and closes the game.</summary>
    void PlayChapter(Action<GameStage> play)
    {
        var game = StartGame();
        game.WaitUntil(() => game.Screen.Children.LastOrDefault() is TitleScreen);
        game.Press<Button>(button => button.Icon == "play");
        game.WaitUntil(() => game.Screen.Children.LastOrDefault() is HudScene or OfficeScene);
        play(game);
        Assert.True(game.SaveProgress());
    }

    /// <summary>Continues the life without a screen, and saves it.</summary>
    void SkipDays(Action<DataManager> live)
    {
        var slots = new SaveSlots(folder.FullName, new CoreSettingsAdapter(settings));
        var life = DataManager.NewLife(TestGame.Tables, new SilentShell(), clock, new Random(Seed), slots);
        Assert.Equal(LoadResult.Loaded, life.LoadByJson(Slot));
        live(life);
        Assert.True(life.SaveByJson(SaveLabel.Date));
    }

    static void LiveUntilFounding(DataManager life)
    {
        var player = new SimulatedPlayer(PlayStyle.Careful, life) { FoundsCompany = false };
        while (life.Founding.RefusalOfFounding(CompanyType.GameCompany) != null)
        {
            Assert.True(player.Statistics.Days < MaxDaysToCompany);
            player.LiveDay();
        }
    }

    static void FoundCompany(GameStage game)
    {
        VisitUntil(game, PlaceId.EstateAgent, "agent.found");
        game.Press("agent.found");
        ((TextField)game.Get("founding.name")).Text = "Ducks";
        game.Press("founding.register");
        game.Press("founding.confirm");
        game.Press("licence.hang");
        new DayNavigator(game).ClosePopups(until: () => game.Root.Find("opening.cut") != null);
        game.Press("opening.cut", thenWait: 3);
        new DayNavigator(game).ClosePopups();
    }

    static void WorkUntilListing(DataManager life)
    {
        var studio = new SimulatedStudio(StudioOwner.Careful, life) { EventToStopAt = BaseEventControlId.Listing };
        for (var week = 0; !studio.HasStopped; week++)
        {
            Assert.True(week < MaxWeeksToListing && life.Studio.IsOpen);
            studio.WorkWeek();
        }

        // The office lets nobody in who is ill or tired.
        var player = new SimulatedPlayer(PlayStyle.Careful, life);
        do player.LiveDay();
        while (life.PlayerData is { isSick: true } or { week: not 1 });

        // The rent of these days must not leave less than the listing asks for.
        life.PlayerData.gameCompanyBase.funds += 5_000_000;
    }

    static void ListCompany(GameStage game)
    {
        const int ListNow = 769112;
        VisitUntil(game, PlaceId.GameCompany, () => game.Front().Texts().Contains(game.Text(ListNow)));
        game.PressLabel(game.Text(ListNow));
        new DayNavigator(game).ClosePopups(until: () => game.Root.Find("listing.strike") != null);
        for (var strike = 1; strike <= 3; strike++) game.Press("listing.strike");
        new DayNavigator(game).ClosePopups();
    }

    static void CourtLibrarian(DataManager life)
    {
        var beloved = life.GetNpcById(Beloved)!;
        var player = new SimulatedPlayer(PlayStyle.Careful, life) { Favourite = beloved };
        do player.LiveDay();
        while (beloved.Level < ClosenessRules.MaxHearts && player.Statistics.Days < MaxDaysOfCourtship);

        while (life.getInventoryNums() >= life.getInventoryMax()) life.Backpack.Discard(life.PlayerData.propList[0].propId);
        Assert.True(life.Purchases.Buy(life.GameData.AllGoods.Find(GoodsId.LanternForTwo)!));
    }

    static void Marry(GameStage game)
    {
        // Whoever is asked may want to think about it for another day.
        while (game.DataManager.GetNpcById(Beloved)!.gfState == RomanceState.None)
        {
            VisitUntil(game, PlaceId.Library, $"host.{ActionName.Love}");
            game.Press($"host.{ActionName.Love}");
            if (game.Root.Find("prompt.yes") != null) game.Press("prompt.yes", thenWait: 3);
            if (game.Popups.Top is MeetingScene) game.ReadMeeting();
            Assert.True(new DayNavigator(game).TryEndDay());
        }
        VisitUntil(game, PlaceId.Library, $"host.{ActionName.Marry}");
        game.Press($"host.{ActionName.Marry}");
        game.Press("wedding.yes");
        game.ReadMeeting();
    }

    /// <summary>Goes to a building every day until it shows this node.</summary>
    static void VisitUntil(GameStage game, int place, string node) => VisitUntil(game, place, () => game.Root.Find(node) != null);

    /// <summary>Goes to a building every day until something is there. A story or a closed door may come first.</summary>
    static void VisitUntil(GameStage game, int place, Func<bool> isThere)
    {
        var navigator = new DayNavigator(game);
        navigator.ClosePopups();
        for (var visits = 0; !isThere(); visits++)
        {
            Assert.True(visits < MaxVisits, game.Describe());
            if (visits > 0) Assert.True(navigator.TryEndDay());
            navigator.GoOut(place);
            game.Advance(SecondsToArrive);
            navigator.ClosePopups(until: isThere);
        }
    }
}
