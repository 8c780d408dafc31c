namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// One stay of the player in the online shop, during which one week can be worked. A week that has begun is saved, and goes on in
/// the next visit if the game was closed.
/// </summary>
/// <param name="life">The life.</param>
/// <param name="isResumed">Whether the visit goes on after loading.</param>
public sealed class ShopVisit(DataManager life, bool isResumed = false)
{
    /// <summary>The panel of the servers always shows the overload, so the warning need not come often.</summary>
    const int WeeksBetweenWarnings = 6;

    /// <summary>The index in <see cref="PlayerData.writingFans"/> of the readers who follow the player into the shop.</summary>
    const int FollowingReaders = 0;

    bool hasArrived = isResumed;
    bool wasServerOffered;

    /// <summary>The questions that the player has answered with "not now" since the last working day.</summary>
    bool skippedShelvesToday;
    bool skippedRestockingToday;

    /// <summary>
    /// The goods that the last working day has opened, until the player was told. After loading, these are all new ones if that day had the
    /// most orders so far.
    /// </summary>
    IReadOnlyList<BusinessSupply> openedGoods =
        isResumed && life.PlayerData.businessCompanyBase.DailyOrders == life.ShopStock.BestDay ? [.. life.ShopNewGoods.All] : [];

    /// <summary>The financing round that the player was told about since the last working day, or 0.</summary>
    int announcedRound;

    /// <summary>Whether the player was told during this stay that fans leave because of complaints.</summary>
    bool wasToldOfComplaints;

    /// <summary>Whether the report of the week that was worked during this stay has been read.</summary>
    public bool IsWeekOver { get; private set; } = isResumed && life.OnlineShop.IsAfterWork;

    /// <summary>Whether the player has just decided to buy servers for an overloaded shop.</summary>
    public bool WantsServers { get; set; }

    /// <summary>Whether the player does not want to buy more goods now. Who could send far more is asked again on each day.</summary>
    public bool SkipsRestocking
    {
        get => field && (skippedRestockingToday || SendsMost);
        set => field = skippedRestockingToday = value;
    }

    /// <summary>Whether the player leaves what is on sale as it is. Who could send far more is asked again on each day.</summary>
    public bool SkipsShelves
    {
        get => field && (skippedShelvesToday || SendsMost);
        set => field = skippedShelvesToday = value;
    }

    /// <summary>Whether at least half of the parcels can leave that would leave with full shelves.</summary>
    bool SendsMost => life.ShopDays.Outlook is { Parcels: > 0 } outlook && outlook.Parcels * 2 >= outlook.ParcelsWithFullStock;

    /// <summary>Whether the player has decided to work this week without trying a financing round.</summary>
    public bool SkipsInvestors { get; set; }

    /// <summary>
    /// Whether the hours of this week were chosen, and the player was not asked about its goods since. The question comes once: afterwards,
    /// only what the next day would lose is a reason to ask again.
    /// </summary>
    public bool IsPreparing { get; set; }

    /// <summary>
    /// Whether to ask the player to sell other goods: because nothing is on sale, because new ones were forgotten, or because those on sale
    /// have run out and more would earn nothing.
    /// </summary>
    public bool ShouldOfferShelves
    {
        get
        {
            if (SkipsShelves || Next != ShopStep.Work) return false;
            if (!life.ShopStock.LinesOnSale.Any()) return true;

            // Who begins a week with a sale at the lowest prices wants the orders, not the parcels.
            if (IsPreparing && life.ShopStock.IsCheapSale) return false;
            var outlook = life.ShopDays.Outlook;

            // Buying more makes room, too.
            if (outlook.IsHeldUp) return !ShouldOfferGoods;
            return outlook.Bottleneck is ShopBottleneck.OffSale or ShopBottleneck.Unprofitable
                && (outlook.Parcels < outlook.Demand || (IsPreparing && outlook.NewGoodsOffSale > 0));
        }
    }

    /// <summary>
    /// Whether to ask the player to buy more of the goods on sale: before the first day if they will not last for the hours that were
    /// chosen, and later if the next day will send less for lack of them.
    /// </summary>
    public bool ShouldOfferGoods
    {
        get
        {
            if (SkipsRestocking || Next != ShopStep.Work) return false;
            return (IsPreparing || life.ShopDays.Outlook is { Bottleneck: ShopBottleneck.Stock or ShopBottleneck.OffSale } or { IsHeldUp: true })
                && life.ShopRestock.RefusalOf(life.ShopRestock.CreateOrder()) == null;
        }
    }

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    public ShopStep Next => Shop switch
    {
        _ when !life.OnlineShop.IsOpen => ShopStep.Closed,
        { weekState: ShopWeekState.ReportDue } => ShopStep.ReadReport,
        { weekState: ShopWeekState.Working } => ShopStep.Work,
        _ when life.ShopStaff.MustHire => ShopStep.Hire,
        _ when IsWeekOver => ShopStep.WeekOver,
        { Servers: 0 } when !wasServerOffered && life.ShopCapacity.MaxNewServers > 0 => ShopStep.OfferServer,
        _ when life.ShopApp.NeedsFirstVersion => ShopStep.StartApp,
        _ when life.ShopStock.GetAllGoodsAmount() == 0 => ShopStep.BuyGoods,
        _ => ShopStep.ChooseSchedule,
    };

    /// <summary>Does everything that has waited for the player, once. Returns null if that was done before.</summary>
    public ShopArrival? Arrive()
    {
        if (hasArrived) return null;
        hasArrived = true;

        life.CompanyAccount.RefreshFunds(0);
        var readers = life.PlayerData.writingFans;
        var arrival = new ShopArrival(!Shop.initFans, readers[FollowingReaders]);
        if (!life.OnlineShop.IsOpen) return arrival;
        life.ShopReports.KeepFirstLevels();
        Shop.initFans = true;
        life.OnlineShop.RefreshFans(arrival.FansOfNovels);
        readers[FollowingReaders] = 0;
        return arrival;
    }

    /// <summary>Returns the event that offers the first server. The player can decline.</summary>
    public EventStart OfferServer()
    {
        wasServerOffered = true;
        return BaseEventController.triggerBuyServerEvent();
    }

    /// <summary>
    /// Returns the event that asks what to do about overloaded servers, or null if the player was asked a short time ago. A shop without
    /// a server is offered its first one.
    /// </summary>
    public EventStart? NoticeOverload()
    {
        if (life.PlayerData.weeks < Shop.nextOverloadWeek) return null;
        Shop.nextOverloadWeek = life.PlayerData.weeks + WeeksBetweenWarnings;
        return Shop.Servers == 0 ? OfferServer() : BaseEventController.triggerServerWarnEvent();
    }

    /// <summary>
    /// Returns the financing round that the next working day could close again, so that the running week stops for it. Null if there
    /// is none, or if the player knows of it.
    /// </summary>
    public FinancingRound? NoticeInvestor()
    {
        if (SkipsInvestors || Next != ShopStep.Work) return null;
        if (life.ShopFinancing.UrgentRound is not { } round || round.Number == announcedRound) return null;
        announcedRound = round.Number;
        return round;
    }

    /// <summary>
    /// Whether there are so many complaints that the next working day loses fans, so that the running week stops for them. True once.
    /// </summary>
    public bool NoticeComplaints()
    {
        if (wasToldOfComplaints || Next != ShopStep.Work || Shop.complains.Count <= ShopComplaintRules.ManyComplaints) return false;
        return wasToldOfComplaints = true;
    }

    /// <summary>Returns the goods that were opened since the player was told of any, the last one first.</summary>
    public IReadOnlyList<BusinessSupply> NoticeNewGoods()
    {
        var opened = openedGoods.Where(life.ShopNewGoods.IsNew).ToList();
        openedGoods = [];
        return life.OnlineShop.IsOpen ? opened : [];
    }

    /// <summary>Begins the week with a schedule that <see cref="WorkWeekRules.RefusalOfSchedule"/> allows.</summary>
    public void ChooseSchedule(WorkSchedule schedule)
    {
        if (Next != ShopStep.ChooseSchedule || life.WorkWeek.RefusalOfSchedule(schedule) != null) return;
        life.WorkWeek.Pay(schedule);
        Shop.schedule = schedule.Id;
        Shop.weekState = ShopWeekState.Working;
        IsPreparing = true;
    }

    /// <summary>Works one day. Does nothing unless <see cref="Next"/> is <see cref="ShopStep.Work"/>.</summary>
    public ShopDay? WorkDay()
    {
        if (Next != ShopStep.Work) return null;

        IsPreparing = false;
        skippedShelvesToday = false;
        skippedRestockingToday = false;
        announcedRound = 0;
        var schedule = life.OnlineShop.Schedule;
        var newGoods = life.ShopNewGoods.All.ToList();
        var day = life.ShopDays.Run();
        openedGoods = [.. life.ShopNewGoods.All.Except(newGoods), .. openedGoods];
        if (life.OnlineShop.IsOpen && life.WorkWeek.WeekdayAfterDay(schedule) >= schedule.Days) life.ShopReports.SettleWeek();

        // Last, because the day is saved here and must include the work.
        if (life.OnlineShop.IsOpen) life.WorkWeek.PassDay(schedule);
        return day;
    }

    /// <summary>Ends the week after its report was read.</summary>
    public void EndWeek()
    {
        if (Next != ShopStep.ReadReport) return;
        life.ShopReports.CloseWeek();
        IsWeekOver = true;
    }
}
