using LanternStreet.Core.DevTools;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Wiring;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The HUD, the black-out screens, and the panels that show the player's state.</summary>
sealed class HudPages : IGalleryPageSet
{
    const int WakeUpAtHome = 1;

    const int LossOfYear = 324_500;

    // Rows of the table TaskFollow.
    const int Commission = 14;
    const int DoctorsFriend = 28;

    // A row of the table BaseEventControl.
    const int MeetingAfterLoss = 53000;

    // Rows of the table WeekTaskConfig.
    const int EarlyWeek = 2;
    const int WeekWithLongestNames = 6;

    static readonly (int Income, int Outlay)[] SampleWeeks = [(400, 620), (900, 540), (1320, 410)];

    public IEnumerable<GalleryPage> Pages =>
    [
        new("hud", Street),
        new("hud-full", game => Fullest(game, () => new MapScene(game))),
        new("hud-full-home", game => Fullest(game, () => new HomeScene(game))),
        new("hud-full-early", game => Fullest(game, () =>
        {
            // The bank opens with the shift, so that the way to work includes a wait.
            game.PlayerData.job = game.GameData.AllJobs.Last(job => job.jobType == JobLine.Bank) with { };
            game.PlayerData.hour = 7;
            return new MapScene(game);
        })),
        new("hud-full-late", game => FullestAtBedtime(game, Commission)),
        new("hud-full-late-done", game => FullestAtBedtime(game, Commission, isTaskDone: true)),
        new("hud-full-late-way", game => FullestAtBedtime(game, DoctorsFriend)),
        new("hud-goal", game => Fullest(game, () =>
        {
            // The task of the day is longer than any other goal, and only matters below the top.
            game.PlayerData.job = game.GameData.AllJobs[0] with { };
            game.PlayerData.myTaskFollows.Clear();
            return new MapScene(game);
        })),
        new("hud-late", game =>
        {
            (game.PlayerData.hour, game.PlayerData.minute) = (23, 40);
            (game.PlayerData.rentHome, game.PlayerData.myHouse.id) = (true, HouseId.BoxRoom);
            return Street(game);
        }),
        new("hud-late-shift", game =>
        {
            game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Cinema));
            game.PlayerData.hour = 13;
            return Street(game);
        }),
        new("hud-changes", game => WithChanges(game, Street(game))),
        new("hud-early", BeforeWork),
        new("hud-weekend", game => AtWeekend(game, BeforeWork(game))),
        new("hud-weekend-writer", game =>
        {
            game.PlayerData.writingSubmissions = 1;
            return AtWeekend(game, BeforeWork(game));
        }),
        new("hud-owner", game => BeforeOwnCompany(game, weekday: 1)),
        new("hud-owner-weekend", game => BeforeOwnCompany(game, weekday: 6)),
        new("hud-owner-meeting", BeforeAnnualMeeting),
        new("hud-owner-ill", game =>
        {
            (game.PlayerData.isSick, game.PlayerData.sick) = (true, game.GameData.AllSicks[0]);
            return BeforeOwnCompany(game, weekday: 7);
        }),
        new("hud-ill", game => Pressing("hud.illness", AfterSomeWeeks(game))),
        new("hud-energy", game =>
        {
            game.PlayerData.MyNpcRelationBuffs.Add(new() { Id = game.GameData.AllNpcRelationBuffs[0].Id, status = RelationBuffStatus.Active });
            return PointingAtVitals(game, ^3);
        }),
        new("hud-pressure", game => PointingAtVitals(game, ^1)),
        new("hud-guide", game => Street(game, FirstDayStep.SeeAttributes)),
        new("dark-pressure", game => BlackOut(game, dark => dark.ShowPressDarkPanel())),
        new("dark-home", game => BlackOut(game, dark => dark.showEnergyOverPanel(PlaceId.Home))),
        new("dark-street", game => BlackOut(game, dark =>
            dark.showDarkPanelNoTip(game.Text(Txt.OnlyYouAndACat) + "\n" + game.Text(Txt.BothGoHome), WakeUpAtHome))),
        new("dark-story", game => BlackOut(game, dark => dark.showDarkPanelWithVideo(game.Text(Txt.AsleepInTheNoodles)))),
        new("dark-library", game => BlackOut(game, dark => dark.showEnergyOverPanel(PlaceId.Library))),
        new("dark-opening", game => BlackOut(game, dark => dark.showCompanyTip(Txt.FirstEvening))),
        new("dark-company", game => BlackOut(game, dark => dark.ShowCompanyClosed())),
        new("state", AfterSomeWeeks, game => new PlayerState(game)),
        new("state-owner", AfterSomeWeeks, game =>
        {
            new CheatRules(game.DataManager).ListGameCompany();
            game.PlayerData.myCompanyName = "Moonlight Games";
            game.DataManager.GetNpcById(ContactId.CafeOwner)!.gfState = RomanceState.Married;
            return new PlayerState(game);
        }),
        new("pressure", Street, game => new PressInfoPanel(game)),
        new("reminders", AfterSomeWeeks, game =>
        {
            game.DataManager.ResetTaskDaily();
            return new RemindPanel(game);
        }),
        new("reminder-salaries", WarnShopOwner, game => new RemindPanel(game)),
        new("reminder-meeting", BeforeAnnualMeeting, game => new RemindPanel(game)),
        new("reminder-losses", BeforeLosses, game => new RemindPanel(game)),
        new("reminder-closed", BeforeClosedDoors, game => new RemindPanel(game)),
        new("reminder-weekend", game => AtWeekend(game, BeforeWork(game)), game => new RemindPanel(game)),
        new("no-reminders", Street, game => new RemindPanel(game)),
        new("hud-venue", game =>
        {
            var street = WithChanges(game, Street(game));
            street.After(0, () => new AgentPanel(game).Open());
            return street;
        }),
    ];

    static Node Street(GameStage game) => Street(game, FirstDayStep.Over);

    static Node Street(GameStage game, FirstDayStep step)
    {
        var player = game.PlayerData;
        player.gameStatus = step;
        player.money = 1250;
        player.energy = 72;
        player.healthy = 86;
        player.press = 24;
        player.point = 35;
        BeginWeek(game, EarlyWeek);
        return new MapScene(game);
    }

    /// <summary>Gives the player the tasks of a week, of which the first is done.</summary>
    static void BeginWeek(GameStage game, int week)
    {
        game.PlayerData.weeks = week;
        game.DataManager.InitMyWeekTask();
        var first = game.PlayerData.myWeekTasks[0];
        first.currValue = first.maxValue;
    }

    /// <summary>The HUD with every button, the widest figures, and the guided task with the longest description.</summary>
    static Node Fullest(GameStage game, Func<Node> createScene)
    {
        game.PlayerData.myCompanyName = "Glowworm";
        var player = game.PlayerData;
        var data = game.GameData;
        LiveSomeWeeks(game);
        player.triggerEventList.Clear(); // no story covers the page
        player.job = data.AllJobs.MaxBy(job => job.money)! with { };
        player.money = 88_888_888;
        player.Diamonds = 8888;
        player.point = 888;
        player.healthy = 100;
        player.energy = 120;
        player.press = 100;
        player.overstressWaring = true;
        player.year += 11;
        player.month = 3;
        player.day = 24;
        player.week = 3;
        player.myTaskFollows[player.myTaskFollowIndex].id = data.AllTaskFollows.MaxBy(task => task.des_eng.Length)!.id;
        player.myTaskDaily = new MyTaskDaily { id = data.AllTaskDailies.MaxBy(task => task.des_eng.Length)!.id };
        game.DataManager.ResetNews();
        var lastingTasks = data.AllWeekTasks.Where(row => !DataManager.HasDeadline(row.id));
        player.myWeekTasks = [.. lastingTasks.Select(row => new MyWeekTask { id = row.id, maxValue = 1 })];
        BeginWeek(game, WeekWithLongestNames);
        return createScene();
    }

    /// <summary>The dock at its widest, which leaves the least room for the guided task.</summary>
    static Node FullestAtBedtime(GameStage game, int task, bool isTaskDone = false) => Fullest(game, () =>
    {
        (game.PlayerData.hour, game.PlayerData.minute) = (23, 30);
        game.PlayerData.myTaskFollows[game.PlayerData.myTaskFollowIndex].id = task;
        if (isTaskDone) game.DataManager.DoneMyTaskFollow();
        return new MapScene(game);
    });

    /// <summary>The morning of an owner who still has a job. The button for the way to work says which of the two it leads to.</summary>
    static Node BeforeOwnCompany(GameStage game, int weekday)
    {
        game.PlayerData.myCompanyName = SampleStudio.SampleName(game);
        game.PlayerData.myCompanyType = CompanyType.GameCompany;
        var street = BeforeWork(game);
        game.PlayerData.week = weekday;
        return street;
    }

    /// <summary>The morning of the annual meeting after a loss.</summary>
    internal static Node BeforeAnnualMeeting(GameStage game)
    {
        game.PlayerData.gameCompanyBase.agedInfo = [0, LossOfYear, -LossOfYear, 0, 0];
        game.PlayerData.waitingBaseEvents.Add(MeetingAfterLoss);
        var street = BeforeOwnCompany(game, WeekdayId.Monday);
        game.PlayerData.remindList.Add(new Remind { type = RemindType.AnnualMeeting });
        return street;
    }

    /// <summary>Hours before the shift, which the button for the way to work says.</summary>
    static Node BeforeWork(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Cinema));
        game.PlayerData.hour = SleepRules.WakeUpHour;
        game.DataManager.ResetTaskDaily();
        return Street(game);
    }

    /// <summary>Saturday morning, with a friend who is near the next heart.</summary>
    internal static Node AtWeekend(GameStage game, Node scene)
    {
        game.PlayerData.week = WeekdayId.Saturday;
        game.PlayerData.UnlockGym = UnlockState.Open;
        var friend = game.DataManager.GetNpcById(ContactId.Coach)!;
        friend.sayHello = true;
        friend.close = game.DataManager.Closeness.HeartSize(friend) - 4;
        return scene;
    }

    /// <summary>The tooltip of one of the three pills, of which the energy is the first.</summary>
    static Node PointingAtVitals(GameStage game, Index pill)
    {
        var street = Street(game);
        street.After(.1f, () => game.PointerMoved(street.Subtree().OfType<VitalsView>().First().Children[pill].StageCenter));
        return street;
    }

    static Node AfterSomeWeeks(GameStage game)
    {
        LiveSomeWeeks(game);
        return Street(game);
    }

    /// <summary>Gives the player a job, certificates, an illness and three weeks of accounts.</summary>
    static void LiveSomeWeeks(GameStage game)
    {
        var player = game.PlayerData;
        var data = game.GameData;
        var life = game.DataManager;
        player.name = "Willow Lan";
        player.isEmployee = true;
        player.job = data.AllJobs[0] with { };
        player.universities = [data.AllUniversities[0]];
        player.professions = [data.AllProfessions[0]];
        player.cers = [.. data.AllCertificates.Where(cer => cer.jobType != 0).Take(5)];
        player.isSick = true;
        player.sick = data.AllSicks[0];
        player.libraryHour = 12;
        player.writingSubmissions = 2;
        player.moneyFluList = [.. SampleWeeks.Select((week, number) => new MoneyFlu
        {
            date = life.SetMoneyFluDate(number + 1),
            income = week.Income,
            outlay = week.Outlay,
        })];
        player.rentHome = true;
        player.myHouse.id = HouseId.BoxRoom;
        player.myInsurance = new Insurance { days = 12, amount = 300, pay = 3000 };
        life.StartMyTaskFollow();
        life.ResetWorkRemind();
        life.ResetSickRemind();
        life.ResetUpRemind();
    }

    /// <summary>A street whose player has a starving dog without food, a neglected partner and a missed loan payment.</summary>
    static Node BeforeLosses(GameStage game)
    {
        var street = Street(game);
        var player = game.PlayerData;
        player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = 2, status = PetStatus.Hungry };
        (player.rentHome, player.payRent, player.myHouse.id) = (true, true, HouseId.BoxRoom);
        var partner = game.DataManager.GetNpcById(ContactId.CafeOwner)!;
        (partner.gfState, partner.gfDays) = (RomanceState.Together, ClosenessRules.DaysUntilBreakUp - 4);
        (player.bankLoan, player.bankLoanTurn, player.bankLoanEachTurn, player.bankLoanDelayTimes) = (10_000, 8, 900, 1);
        game.DataManager.ChangeDate(0, 0, 1, 0, 0);
        return street;
    }

    /// <summary>The same late on Sunday, when the shop and the bank have closed, and so has the agent on the last day for the rent.</summary>
    static Node BeforeClosedDoors(GameStage game)
    {
        var street = BeforeLosses(game);
        var player = game.PlayerData;
        (player.payRent, player.delayDay) = (false, HomeRules.MaxDaysOverdue);
        player.remindList.Add(new Remind { type = RemindType.Rent, infoID = HomeRules.Txt.LastDayToPay });
        (player.week, player.hour) = (WeekdayId.Sunday, 22);
        return street;
    }

    /// <summary>A street whose player owns a shop that cannot pay its next salaries.</summary>
    static Node WarnShopOwner(GameStage game)
    {
        var street = Street(game);
        SampleShop.New(game).funds = 12_000;
        game.PlayerData.remindList.Add(new Remind { type = RemindType.Salaries });
        return street;
    }

    static Node BlackOut(GameStage game, Action<IDarkPanel> show)
    {
        game.PlayerData.rentHome = true;
        game.PlayerData.myHouse.id = 1;
        game.PlayerData.createCompanys = 2;
        game.PlayerData.myCompanyName = game.Say("纸船游戏", "紙船遊戲", "PaperBoat");
        show(game.DarkPanel);
        return Street(game);
    }

    static Node Pressing(string buttonName, Node scene)
    {
        scene.After(.1f, () => ((Pressable)scene.Find(buttonName)!).Pressed!());
        return scene;
    }

    static Node WithChanges(GameStage game, Node scene)
    {
        // Late, so that the flying coins have not reached a building's sign when the page is audited.
        scene.After(.6f, () => ChangeEverything(game));
        return scene;
    }

    /// <summary>Changes money, attributes, diamonds and time at once, so that the HUD animates all of them.</summary>
    static void ChangeEverything(GameStage game)
    {
        game.DataManager.ChangePlayerPro(360, -2, press: 12, leader: 4, iq: 8, energy: -20);
        game.DataManager.changeDiamonds(3);
        game.DataManager.ChangeDate(0, 0, 0, 3, 0);
    }

    static class Txt
    {
        public const int FirstEvening = 14010;
        public const int OnlyYouAndACat = 25003;
        public const int AsleepInTheNoodles = 25004;
        public const int BothGoHome = 25012;
    }
}
