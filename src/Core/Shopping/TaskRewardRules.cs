using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Core.Shopping;

/// <summary>The tasks on show: which one is next, where it leads, and claiming the rewards of week tasks and guided tasks.</summary>
public sealed class TaskRewardRules(DataManager life)
{
    /// <summary>The factor on a week task's reward after a sponsor clip.</summary>
    public const int TimesAfterClip = 5;

    /// <summary>The <see cref="TaskFollow.senceId"/> of tasks that are done at the player's workplace.</summary>
    public const int Workplace = -1;

    /// <summary>The reward of a week task starts at this amount and grows by it every week.</summary>
    const int RewardPerWeek = 100;

    const int DiamondChanceInTen = 2;
    const int ReceiptSeconds = 5;

    // What the long-term goals ask for.
    const int LevelOfLicence = 4;
    const int HeartsOfBacker = 4;

    /// <summary>What nobody loses when they start or close a company.</summary>
    static readonly LongTermGoal[] LastingGoals =
        [LongTermGoal.OwnHome, LongTermGoal.TopOfEmployer, LongTermGoal.StreetLamp, LongTermGoal.SignedAuthor];

    static readonly LongTermGoal[] CommonGoals = [LongTermGoal.OwnHome, LongTermGoal.TopOfEmployer, LongTermGoal.Friends];

    /// <summary>The cash that a finished task of this week pays.</summary>
    public int WeekTaskReward => (life.PlayerData.weeks + 1) * RewardPerWeek;

    /// <summary>The chance, in percent, that a finished week task also brings a diamond.</summary>
    public static int DiamondChancePercent => DiamondChanceInTen * 10;

    /// <summary>The current guided task; null during the tutorial, and when none is left that can be done.</summary>
    public (TaskFollow Row, bool IsDone)? GuidedTask
    {
        get
        {
            // A task can be done during the tutorial. Its reward waits, because the chain starts from the first task afterwards.
            if (life.FirstDay.IsRunning) return null;
            if (life.GuidedTasks.Current is not { status: GuidedTaskStatus.Done or GuidedTaskStatus.Running } task) return null;
            if (life.GameData.AllTaskFollows.Find(task.id) is not { } row) return null;
            return (row, IsDone: task.status == GuidedTaskStatus.Done);
        }
    }

    /// <summary>Today's task, or null if it cannot be done any more today. Nobody meets the player twice a day.</summary>
    public TaskDaily? DailyTaskWithinReach =>
        life.OpenDailyTask is { } task && IsWithinReach(task) && life.GetNpcById(task.npcId) is not { Interacted: true } ? task : null;

    /// <summary>Whether the rest of the day is long enough for a task of the day. A manuscript that is not begun takes longer.</summary>
    internal bool IsWithinReach(TaskDaily task) =>
        (task.id != TaskId.Daily.HandInManuscript || life.PlayerData.WritingStatus != ManuscriptStatus.None)
        && life.Trips.IsStillOpenToday(task.senceId)
        && (task.npcId != 0 || !life.Services.IsTooLateFor(task.senceId));

    /// <summary>Whether a task of the day would take time from today's shift now, but not after it. The boss can be met at work.</summary>
    internal bool IsBetterAfterWork(TaskDaily task)
    {
        var isForContact = task.npcId != 0;
        if (isForContact && life.PlayerData.job?.sceneId == task.senceId) return false;
        var hours = task.id is TaskId.Daily.BuyLotteryTicket or TaskId.Daily.HandInManuscript ? 0 : WorkRules.HoursOfVisit(isForContact);
        return life.GameData.AllSences.Find(task.senceId) is { } place && life.Work.IsBetterAfterShift(place, hours);
    }

    /// <summary>
    /// Where a guided task leads now, as a <see cref="TaskFollow.senceId"/>: to its next step, or home to bed at night if that is over
    /// for today. 0 if nothing can be done for it now.
    /// </summary>
    public int DestinationOf(TaskFollow task)
    {
        if (RefusalOfHour(task) == null) return PlaceOfNextStep(task);
        return life.IsNight ? PlaceId.Home : 0;
    }

    /// <summary>What the player must do before a guided task, or null.</summary>
    public Refusal? FirstStepOf(TaskFollow task) => task.action switch
    {
        _ when NeedsMoreWords(task) => Refusal.Of(Txt.WriteFirst).With(life.PlayerData.WritingNumber),
        TaskId.Guided.BuyStallGoods when !life.StallStock.IsUnlocked => life.BuildingLocks.RefusalOf(PlaceId.NightStall),
        _ when NeedsGoods(task) && life.Backpack.IsFull => Refusal.Of(Txt.MakeRoomFirst),
        TaskId.Guided.OpenStall when life.BuildingLocks.RefusalOf(PlaceId.NightStall) is { } refusal => refusal,
        TaskId.Guided.OpenStall when NeedsGoods(task) => Refusal.Of(BuildingLockRules.Txt.StallNeedsStock),
        TaskId.Guided.ReadAtHome when HasNoBook => HomeReadingRules.NoBooks,
        TaskId.Guided.Call => life.Calls.RefusalOfTask(task),
        _ when NeedsStaff(task) => life.Studio.RefusalOfStaff(),
        TaskId.Guided.PlaceAdvert when life.PlayerData.gameCompanyBase.onSaleProjects.Count == 0 => Refusal.Of(Txt.SellGameFirst),
        TaskId.Guided.BuyInvestment when life.Newspaper is { HasOffer: true, CanWaitForEndOfShift: true } => Refusal.Of(Txt.WorkFirst),
        _ when life.Entry.RefusalOf(task.senceId) is { } refusal => refusal,
        _ when RefusalOfHour(task) is { } refusal => refusal,
        TaskId.Guided.TakeCommission when HasManuscript => Refusal.Of(Txt.HandInFirst),
        TaskId.Guided.GivePresent when life.GetNpcLevel(task.actionPara1) == 0 =>
            Refusal.Of(Txt.WinHeartFirst).With(life.GetContactNameById(task.actionPara1)),
        TaskId.Guided.GivePresent when NeedsGoods(task) => Refusal.Of(Txt.BuyPresentFirst),
        _ => null,
    };

    /// <summary>What the player must do before a week task, or null.</summary>
    public Refusal? FirstStepOf(WeekTask task) => task.id switch
    {
        TaskId.Week.OpenStall or TaskId.Week.BuyStallGoods or TaskId.Week.BuyManyStallGoods when !life.StallStock.IsUnlocked =>
            life.BuildingLocks.RefusalOf(PlaceId.NightStall),
        _ => null,
    };

    /// <summary>The good that the current guided task needs next from the shop. Null if it needs none, or a book or stall goods.</summary>
    public Shop? GoodForGuidedTask => GuidedTask is not (var task, false) ? null : task.action switch
    {
        TaskId.Guided.BuyGood => life.GetGoodsDataById(task.actionPara1),
        TaskId.Guided.BuyKindOfGoods => life.Purchases.CheapestOf(task.actionPara1),
        TaskId.Guided.GivePresent when NeedsGoods(task) => life.Purchases.CheapestOf(GoodsKind.Present, lovedBy: task.actionPara1),
        TaskId.Guided.Call when !life.checkPhone() => life.Purchases.CheapestOf(GoodsKind.Phone),
        _ => null,
    };

    /// <summary>Whether the library's editor would do now what the current guided task asks for.</summary>
    public bool NeedsEditor => GuidedTask is (var task, false) && task.action switch
    {
        TaskId.Guided.TakeCommission => life.Manuscripts.RefusalOfCommission() == null || life.Manuscripts.RefusalOfHandIn() == null,
        TaskId.Guided.HandInManuscript => life.Manuscripts.RefusalOfHandIn() == null,
        TaskId.Guided.EarnCertificate =>
            WriterTitle.All.Any(title => title.CerId == task.actionPara1 && life.Manuscripts.RefusalOfTitle(title) == null),
        _ => false,
    };

    /// <summary>The coins that the player lacks for what the current guided task asks to buy, and for the ride there, or 0.</summary>
    public long CoinsMissing => PriceOfGuidedTask is > 0 and var price
        ? Math.Max(0, price + life.Trips.CostOfRide.Coins - life.PlayerData.money)
        : 0;

    int PriceOfGuidedTask => GuidedTask switch
    {
        ({ action: TaskId.Guided.BuyShares }, false) when !life.PlayerData.stockAccount => StockRules.AccountPrice,
        ({ action: TaskId.Guided.Box }, false) => BoxingRules.EntrancePrice,
        ({ action: TaskId.Guided.EarnCertificate, actionPara1: var course }, false) when life.Gym.PriceOfLessonFor(course) is > 0 and var price => price,
        ({ action: TaskId.Guided.EarnCertificate, actionPara1: var course }, false) when life.PlayerData.cer == null =>
            life.GameData.AllCertificates.Find(course)?.costMoney ?? 0,
        ({ action: TaskId.Guided.BuyBook }, false) => PriceOfBook,
        ({ action: TaskId.Guided.ReadAtHome }, false) when HasNoBook => PriceOfBook,
        ({ action: TaskId.Guided.BuyStallGoods or TaskId.Guided.OpenStall } task, false) when NeedsGoods(task) =>
            life.Purchases.CheapestOf(GoodsKind.StallStock)?.shopPrice ?? 0,
        ({ action: TaskId.Guided.TreatToMidnightSnack }, false) => life.Outings.TermsOf(OutingKindId.MidnightSnack).Price,
        (var task, false) when GoodForGuidedTask == null => life.Services.LeastPriceFor(task),
        _ => GoodForGuidedTask is { costDiamonds: 0 } good ? good.shopPrice : 0,
    };

    int PriceOfBook => life.Bookshelf.BooksForSale.Select(book => book.money).DefaultIfEmpty().Min();

    /// <summary>The good that today's task asks for, or null.</summary>
    public Shop? GoodForDailyTask => life.PlayerData.myTaskDaily.id == TaskId.Daily.BuyLotteryTicket ? life.Lottery.TicketGood : null;

    int PlaceOfNextStep(TaskFollow task) => task.action switch
    {
        _ when NeedsMoreWords(task) => 0,
        TaskId.Guided.BuyStallGoods or TaskId.Guided.OpenStall when !life.StallStock.IsUnlocked => 0,
        _ when NeedsGoods(task) => life.Backpack.IsFull ? 0 : PlaceId.Shop,
        TaskId.Guided.ReadAtHome when HasNoBook => PlaceId.Shop,
        TaskId.Guided.Call when !life.checkPhone() => PlaceId.Shop,
        TaskId.Guided.BuyInvestment when !life.Newspaper.HasOffer => 0,
        TaskId.Guided.BuyInvestment when life.Newspaper.CanWaitForEndOfShift => Workplace,
        _ when NeedsStaff(task) => PlaceId.JobMarket,
        _ when life.Entry.RefusalOf(task.senceId) != null => task.senceId == PlaceId.Home ? PlaceId.EstateAgent : 0,
        _ => task.senceId,
    };

    bool HasNoBook => !life.Bookshelf.OwnedBooks.Any();

    /// <summary>Whether the next step of a task is to buy something that the backpack must hold.</summary>
    bool NeedsGoods(TaskFollow task) => task.action switch
    {
        TaskId.Guided.BuyStallGoods or TaskId.Guided.BuyKindOfGoods or TaskId.Guided.BuyGood => true,
        TaskId.Guided.OpenStall => life.Stall.NextPlace == PlaceId.Shop,
        TaskId.Guided.GivePresent => life.GetNpcLevel(task.actionPara1) > 0 && !life.Backpack.Presents.Any(),
        _ => false,
    };

    /// <summary>Whether a task of the game company has to wait until somebody was hired, which is possible today.</summary>
    bool NeedsStaff(TaskFollow task) => task.senceId == PlaceId.GameCompany && life.StaffMarket.ComesFirst;

    /// <summary>Whether a task needs a meeting with somebody whom the player has met today. Nobody meets the player twice a day.</summary>
    bool HasMetContact(TaskFollow task) => task.action is TaskId.Guided.Greet or TaskId.Guided.GivePresent or TaskId.Guided.ReachHearts
        && !NeedsGoods(task) && life.GetNpcById(task.actionPara1) is { Interacted: true };

    bool HasManuscript => life.PlayerData.WritingStatus != ManuscriptStatus.None;

    /// <summary>Whether the manuscript on the player's desk must grow before the editor takes it, and so before this guided task.</summary>
    bool NeedsMoreWords(TaskFollow task) => life.Manuscripts.RefusalOfHandIn() != null
        && (task.action == TaskId.Guided.HandInManuscript || (task.action == TaskId.Guided.TakeCommission && HasManuscript));

    /// <summary>Why the next step of a guided task is over for today, or null. A building that only opens later is no reason.</summary>
    Refusal? RefusalOfHour(TaskFollow task)
    {
        if (task.action == TaskId.Guided.Write) return life.Writing.RefusalOfHour();
        if (HasMetContact(task)) return Refusal.Of(Txt.MetToday).With(life.GetContactNameById(task.actionPara1));
        if (task.action == TaskId.Guided.ReadNewspaper && !life.Newspaper.IsWithinReach) return NewspaperRules.NotReadingHours;
        var placeId = PlaceOfNextStep(task);
        var way = placeId == Workplace ? life.WayToWork.Next : null;
        if (way?.Refusal is { } refusal) return refusal;
        if (life.GameData.AllSences.Find(way?.PlaceId ?? placeId) is not { } place) return null;
        var isTooLate = life.Computers.IsTooLateToPlayAt(place)
            || (task.action is TaskId.Guided.SeeFilm or TaskId.Guided.DrinkAtBar && life.Services.IsTooLateFor(place.id));
        if (!isTooLate && !life.Trips.IsClosedForToday(place)) return null;
        return Refusal.Of(life.IsNight ? Txt.SleepFirst : Txt.OpensTomorrow).With(life.GetPlaceName(place));
    }

    /// <summary>
    /// The player's long-term goals, in the order in which they are shown. What was begun before the company, or reached, stays at the end.
    /// </summary>
    public IEnumerable<LongTermGoal> LongTermGoals => GoalsOfThisLife.Union(LastingGoals.Where(goal => IsBegun(goal) || IsReached(goal)));

    /// <summary>Whether the player is on the way to a goal that a company does not end.</summary>
    bool IsBegun(LongTermGoal goal) => goal switch
    {
        LongTermGoal.StreetLamp => life.PlayerData.hasHome,
        LongTermGoal.SignedAuthor => life.PlayerData.writingSubmissions > 0,
        _ => false,
    };

    /// <summary>The goals that the player can go for now. Half of them depend on the player's company.</summary>
    LongTermGoal[] GoalsOfThisLife => life.PlayerData.myCompanyType switch
    {
        // An owner rarely looks for an employer, so that goal comes last.
        CompanyType.GameCompany =>
            [LongTermGoal.OwnHome, LongTermGoal.Friends, LongTermGoal.Company, LongTermGoal.ListingAndMarriage, LongTermGoal.TopOfEmployer],
        CompanyType.OnlineShop =>
            [LongTermGoal.OwnHome, LongTermGoal.Friends, LongTermGoal.Company, LongTermGoal.LargestWarehouse, LongTermGoal.AllInvestors],
        _ when life.PlayerData.hasHome => [.. CommonGoals[1..], LongTermGoal.SignedAuthor, LongTermGoal.StreetLamp, LongTermGoal.Company],
        _ => [.. CommonGoals, LongTermGoal.SignedAuthor, LongTermGoal.Company],
    };

    /// <summary>The first long-term goal that the player has not reached, or null.</summary>
    public LongTermGoal? NextGoal => GoalsOfThisLife.Where(goal => !IsReached(goal)).Cast<LongTermGoal?>().FirstOrDefault();

    /// <summary>Whether the player has reached a long-term goal. It brings no reward of its own.</summary>
    public bool IsReached(LongTermGoal goal) => goal switch
    {
        LongTermGoal.OwnHome => life.PlayerData.hasHome,
        LongTermGoal.TopOfEmployer => life.PlayerData.TopJobLevel >= LevelOfLicence,
        LongTermGoal.Friends => HeartsOfClosestNeighbour >= HeartsOfBacker,
        LongTermGoal.Company => life.PlayerData.createCompanys > 0,
        LongTermGoal.ListingAndMarriage => HasListedCompany && life.CheckMarried(),
        LongTermGoal.AllInvestors => life.ShopFinancing.Next == null,
        LongTermGoal.LargestWarehouse => life.PlayerData.businessCompanyBase.officeLevel >= CompanyEventEffects.LargestOffice,
        LongTermGoal.SignedAuthor => life.GetWritingCerId() >= CertificateId.SignedAuthor,
        LongTermGoal.StreetLamp => life.CheckCerById(CertificateId.HonoraryResident),
        _ => false,
    };

    /// <summary>The most hearts of anybody whom the player has come to know in the street.</summary>
    int HeartsOfClosestNeighbour =>
        life.PlayerData.npcs.Where(npc => !life.ContactBook.IsAlwaysClose(npc)).Select(npc => npc.Level).DefaultIfEmpty().Max();

    /// <summary>Half of <see cref="LongTermGoal.ListingAndMarriage"/>.</summary>
    public bool HasListedCompany => life.PlayerData.gameCompanyBase.Listing;

    /// <summary>How far the player is with a long-term goal, or null for a goal without anything to count.</summary>
    public GoalProgress? ProgressOf(LongTermGoal goal)
    {
        var player = life.PlayerData;
        return goal switch
        {
            LongTermGoal.OwnHome when life.Homes.NextHome is { } home => new GoalProgress(life.Homes.PriceOf(home), player.money),
            LongTermGoal.TopOfEmployer => new GoalProgress(LevelOfLicence, player.TopJobLevel),
            LongTermGoal.Friends => new GoalProgress(HeartsOfBacker, HeartsOfClosestNeighbour),
            LongTermGoal.Company => new GoalProgress(
                FoundingRules.CapitalFor(CompanyType.GameCompany), life.Founding.AvailableCapitalFor(CompanyType.GameCompany)),
            LongTermGoal.ListingAndMarriage => new GoalProgress(2, (HasListedCompany ? 1 : 0) + (life.CheckMarried() ? 1 : 0)),
            _ => null,
        };
    }

    /// <summary>
    /// Advances the week tasks that ask for hearts. Call it when a heart is won, and before showing tasks, because a new task can
    /// ask for hearts that the player has.
    /// </summary>
    public void CheckNpcHeartWeekTask()
    {
        foreach (var task in life.GameData.AllWeekTasks)
        {
            if (task.hearts > 0 && life.GetNpcLevel(task.npcId) >= task.hearts) life.SyncMyWeekTaskById(task.id, 1);
        }
    }

    /// <summary>
    /// Pays a finished week task <paramref name="times"/> times and removes it. Returns the diamonds that came with it by
    /// chance, or null if the task is not finished.
    /// </summary>
    public int? GetReward(int taskId, int times)
    {
        int? diamonds = null;
        life.Career.ShowPerformanceGainOf(() => diamonds = Pay(taskId, times));
        if (diamonds != null) life.AutoSave();
        return diamonds;
    }

    int? Pay(int taskId, int times)
    {
        if (!life.CheckMyWeekTaskFinished(taskId)) return null;
        life.RemoveMyWeekTaskById(taskId);
        life.Earn(WeekTaskReward * times, Booking.TaskReward);
        life.AddTaskPerformance();
        if (life.Random.Next(10) >= DiamondChanceInTen) return 0;
        life.changeDiamonds(times);
        life.AddTaskPerformance();
        return times;
    }

    /// <summary>What the next midnight pays for finished tasks. It pays only at the end of a week.</summary>
    internal long PayoutAtMidnight => life.DaysLeftInWeek > 0
        ? 0
        : life.PlayerData.myWeekTasks.Count(task => life.CheckMyWeekTaskFinished(task.id)) * (long)WeekTaskReward;

    /// <summary>Weekly: pays the finished tasks that the player has not claimed, before new ones take their place.</summary>
    internal void PayUnclaimed()
    {
        var performanceBefore = life.PlayerData.CurrentJob?.value ?? 0;
        var paid = life.PlayerData.myWeekTasks.ToArray().Count(task => Pay(task.id, times: 1) != null);
        if (paid == 0) return;
        var performance = (life.PlayerData.CurrentJob?.value ?? 0) - performanceBefore;
        var textId = performance > 0 ? Txt.PaidAtWeekEndWithPerformance : Txt.PaidAtWeekEnd;
        var receipt = string.Format(life.GetCommonContentById(textId), paid * WeekTaskReward, performance);
        life.Shell.showTips(receipt, ReceiptSeconds);
    }

    /// <summary>Pays the current guided task and begins the next. Returns false if it is not done.</summary>
    public bool ClaimGuidedTask()
    {
        if (GuidedTask is not (var row, true)) return false;
        life.Earn(row.reward, Booking.TaskReward);
        life.RefuseMyTaskFollow();
        return true;
    }

    public static class Txt
    {
        public const int SellGameFirst = 747721;
        public const int WorkFirst = 749140;
        public const int WriteFirst = 749152;
        public const int HandInFirst = 749153;

        /// <summary>{0} is the contact.</summary>
        public const int MetToday = 749154;
        public const int WinHeartFirst = 745213;
        public const int PaidAtWeekEnd = 749502;
        public const int PaidAtWeekEndWithPerformance = 749503;
        public const int OpensTomorrow = 749150;
        public const int SleepFirst = 749151;
        public const int MakeRoomFirst = 749910;
        public const int BuyPresentFirst = 745034;
        public const int AfterWork = 749931;
    }
}
