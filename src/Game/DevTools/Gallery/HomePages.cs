using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.DevTools;

/// <summary>The five homes by day and by night, and the panels that open there.</summary>
sealed class HomePages : IGalleryPageSet
{
    // Rows of the table Shop.
    const int ProfessorTheCat = 73;
    const int PotOfMint = 77;
    const int LemonTree = 78;
    const int SteadyTable = 91;
    const int RockingChair = 93;
    const int StarryMural = 95;
    const int CloudSheet = 97;
    const int MeadowRug = 99;

    const int SampleLetter = 3;

    // A row of the table StoryEvent.
    const int NightCall = 80201;

    const int DayHour = 11;
    const int NightHour = 22;

    static readonly int[] DayAndNightHours = [DayHour, NightHour];

    /// <summary>Days on whose evenings the first home looks most unlike the others.</summary>
    static readonly int[] EveningsWithSomethingNew = [6, 8];

    public IEnumerable<GalleryPage> Pages =>
    [
        new("home-untidy", game => Home(game, home: 1, hour: 9, FirstDayStep.CleanRoom)),
        new("home-write", game => Home(game, home: 1, hour: 9, FirstDayStep.WriteHome)),
        new("home-letters", game => Home(game, home: 1, hour: 9, FirstDayStep.WriteHome), game =>
            new WritingPage(game, game.PlayerData.sentLetter[0])),
        new("home-tasks", game => Home(game, home: 1, hour: 9, FirstDayStep.SeeTasks)),
        Post("home-post", letter => letter.id == SampleLetter),
        .. SampleScenes.PicturesIn("letter").Select(name => Post($"letter-{name}", letter => letter.picture == name)),
        new("home-gifts", WithDadsGifts),
        new("home-morning", Morning),
        new("home-morning-invested", MorningAfterInvesting),
        new("home-morning-owner", MorningOfOwner),
        new("home-morning-day-off", game =>
        {
            var home = MorningOfOwner(game);
            (game.PlayerData.sleepsThroughDaysOff, game.PlayerData.week) = (true, WeekdayId.Saturday);
            home.TimeScale = 3; // the captions are gone in the screenshot
            return home;
        }),
        new("home-morning-weekend", game =>
        {
            game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Cinema));
            return HudPages.AtWeekend(game, Morning(game));
        }),
        new("home-rest", Resting),
        new("home-rain", InRain),
        .. from home in SampleScenes.Homes
           from hour in DayAndNightHours
           select new GalleryPage($"home-{home}-{(hour == DayHour ? "day" : "night")}", game => Home(game, home, hour)),
        .. from day in EveningsWithSomethingNew select new GalleryPage($"home-evening-{day}", game => Evening(game, day)),
        .. SampleScenes.Homes.Select(home => new GalleryPage($"home-married-{home}", game => Married(game, home))),
        new("home-call", CallDuringTalk),
        new("home-furnished", Furnished),
        new("home-bed", game => Focusing(game, AfterCostlyDay(game), "home.bed")),
        new("home-bed-savings", game => Focusing(game, AfterQuietDay(game), "home.bed")),
        new("home-bed-shift", InBedBeforeShift),
        new("home-bed-weekend", game =>
        {
            var home = Home(game, home: 2, hour: 10);
            SampleStudio.New(game);
            (game.PlayerData.sleepsThroughDaysOff, game.PlayerData.week) = (true, WeekdayId.Saturday);
            return Focusing(game, home, "home.bed");
        }),
        new("home-bed-warnings", game => Focusing(game, WithAllWarnings(game), "home.bed")),
    ];

    static GalleryPage Post(string name, Func<Letter, bool> isShown) => new(name, game => Home(game, home: 2, hour: 9), game =>
    {
        var letter = game.GameData.AllLetters.First(isShown);
        return new LetterPage(game, letter, ContactAppearance.Of(letter.formNpcId));
    });

    static HomeScene Evening(GameStage game, int day)
    {
        game.PlayerData.day = day;
        return Home(game, home: 1, hour: 20);
    }

    static HomeScene WithDadsGifts(GameStage game)
    {
        BringDadsGifts(game);
        return Home(game, home: 1, hour: 10);
    }

    static void BringDadsGifts(GameStage game)
    {
        game.PlayerData.mode = Mode.平民;
        game.PlayerData.UnlockStall = UnlockState.FirstVisit;
    }

    static HomeScene InRain(GameStage game)
    {
        SampleScenes.AnnounceRain(game);
        return Home(game, home: 4, DayHour);
    }

    static HomeScene Focusing(GameStage game, HomeScene home, string hotspotName)
    {
        home.After(.1f, () => game.MoveFocus(home.Find(hotspotName)));
        return home;
    }

    static HomeScene AfterCostlyDay(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        var player = game.PlayerData;
        player.minute = 30;
        player.energy = 69;
        player.press = 40;
        player.money = 1240;
        player.dayCashFlow.outlay = 386;
        return Home(game, home: 1, hour: 21);
    }

    /// <summary>A day without income, after which the player has much cash and no savings.</summary>
    static HomeScene AfterQuietDay(GameStage game)
    {
        game.PlayerData.money = 600_000;
        return Home(game, home: 3, hour: 21);
    }

    static HomeScene InBedBeforeShift(GameStage game)
    {
        game.PlayerData.triggerEventList.Clear(); // nobody visits
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        var home = Home(game, home: 1, hour: 11);
        home.After(.1f, home.ConfirmSleep);
        return home;
    }

    /// <summary>The longest caption of the bed: overspending, an unclaimed reward, two starving pets and a neglected partner.</summary>
    static HomeScene WithAllWarnings(GameStage game)
    {
        var player = game.PlayerData;
        player.week = WeekdayId.Sunday;
        player.myWeekTasks = [new MyWeekTask { id = TaskId.Week.Greet, currValue = 1, maxValue = 1 }];
        (player.bankLoanTurn, player.bankLoanEachTurn) = (4, 632);
        player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = 1, status = PetStatus.Hungry };
        player.pet_cat = new MyPet { id = ProfessorTheCat, type = GoodsKind.Cat, hp = 1, status = PetStatus.Hungry };
        var partner = game.DataManager.GetNpcById(ContactId.TravelGuide)!;
        (partner.gfState, partner.gfDays) = (RomanceState.Together, ClosenessRules.DaysUntilBreakUp - 1);
        return AfterCostlyDay(game);
    }

    static HomeScene Furnished(GameStage game)
    {
        var player = game.PlayerData;
        player.table_id = SteadyTable;
        player.chair_id = RockingChair;
        player.sheet_id = CloudSheet;
        player.rug_id = MeadowRug;
        player.mural_id = StarryMural;
        player.flowerpot1_id = PotOfMint;
        player.flowerpot2_id = LemonTree;
        game.DataManager.AddProp2(GoodsId.AlarmClock, 1);
        foreach (var book in game.GameData.AllBooks.Take(5)) game.DataManager.buyBookById(book.id);
        player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = PetRules.MaxHearts };
        player.pet_cat = new MyPet { id = ProfessorTheCat, type = GoodsKind.Cat, hp = PetRules.MaxHearts };
        return Home(game, home: 3, hour: 17);
    }

    static HomeScene Married(GameStage game, int home)
    {
        BringDadsGifts(game);
        game.DataManager.GetNpcById(ContactId.TravelGuide)!.gfState = RomanceState.Married;
        game.PlayerData.chair_id = RockingChair;
        game.PlayerData.flowerpot2_id = LemonTree;
        var scene = Home(game, home, NightHour);
        scene.After(.1f, () => ((PersonView)scene.Find("home.spouse")!).Pressed!());
        return scene;
    }

    /// <summary>The phone rings while the spouse is saying something.</summary>
    static HomeScene CallDuringTalk(GameStage game)
    {
        var home = Married(game, home: 3);
        home.After(.2f, () => game.Events.Start(new EventStart(EventKind.Story, NightCall)));
        return home;
    }

    static HomeScene Resting(GameStage game)
    {
        game.PlayerData.chair_id = RockingChair;
        game.PlayerData.triggerEventList.Clear(); // nobody visits
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        var home = Home(game, home: 4, hour: 14);
        home.After(.1f, home.Rest);
        return home;
    }

    static HomeScene Morning(GameStage game)
    {
        game.PlayerData.previousDayCashFlow = new MoneyFlu
        {
            income = 702,
            borrow = 300,
            pay = 240,
            bankRest = 12,
            investBonus = 150,
            outlay = 311,
            lifeCost = 4,
            coffeeCost = 24,
            shopCost = 281,
            newspaperCost = 2,
        };
        game.DataManager.showSleepPanel = true;
        return Home(game, home: 2, hour: 7);
    }

    /// <summary>The owner of a rich shop, who has paid only for a quiet day, and not earned anything.</summary>
    static HomeScene MorningOfOwner(GameStage game)
    {
        SampleShop.Mature(game);
        game.PlayerData.triggerEventList.Clear();
        game.PlayerData.money = 600_000;
        game.PlayerData.previousDayCashFlow = new MoneyFlu { outlay = 24, lifeCost = 20, phoneCost = 4 };
        game.DataManager.showSleepPanel = true;
        return Home(game, home: 1, hour: 7);
    }

    static HomeScene MorningAfterInvesting(GameStage game)
    {
        game.PlayerData.day = 20;
        game.PlayerData.previousDayCashFlow = new MoneyFlu { income = 432, pay = 432, outlay = 2043, lifeCost = 43, investCost = 2000 };
        game.DataManager.showSleepPanel = true;
        return Home(game, home: 1, hour: 7);
    }

    static HomeScene Home(GameStage game, int home, int hour, FirstDayStep step = FirstDayStep.Over)
    {
        var player = game.PlayerData;
        player.gameStatus = step;
        player.hour = hour;
        player.myHouse.id = home;
        player.hasHome = true;
        return new HomeScene(game);
    }
}
