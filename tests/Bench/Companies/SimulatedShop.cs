using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Companies;

/// <summary>
/// A founded online shop whose owner works every week from Monday to Friday. It follows the steps that the office's screens follow,
/// and calls the same rules. There is no overtime and no boost.
/// </summary>
sealed class SimulatedShop
{
    const int WeeksPerYear = 16;
    const int FirstWeeks = 3 * WeeksPerYear;
    const int WeeksPerMonth = 4;
    const int Seasons = 8;
    const int FewestKinds = 4;

    /// <summary>How many of the goods that everybody wants an attentive owner guesses.</summary>
    const int GuessedWishes = 2;

    /// <summary>How many times the usual orders a good gets at its lowest price.</summary>
    const int CheapFactor = 5;

    /// <summary>How many of ten thousand visitors buy a good at its market price.</summary>
    const int BuyersOfTenThousand = 65;
    const int Wealth = 100_000_000;

    /// <summary>The part of the funds that one advert, or one week's goods, may cost.</summary>
    const int Caution = 4;

    // The same for one advert, while the owner saves for the second office and later.
    const int AdvertCautionAtFirst = 8;
    const int AdvertCaution = 3;

    /// <summary>The spins of the wheel that a patient owner makes in a week.</summary>
    const int SpinsPerWeek = 3;

    static readonly Attributes Founder = new(Leader: 1400, Social: 1200, Foresight: 1400, Passion: 1000, Iq: 1400);

    readonly bool growsActively;
    readonly bool adapts;
    readonly OwnerLife outside;

    /// <summary>The goods that were on sale in each week.</summary>
    readonly List<HashSet<int>> shelves = [];

    int postage;

    public DataManager Life { get; }

    /// <summary>The weeks that have been worked.</summary>
    public int Weeks { get; private set; }

    /// <summary>For each <see cref="BusinessSupply.dailyOrders"/>, the week in which its goods were offered.</summary>
    public Dictionary<int, int> WeeksOfNewGoods { get; } = [];

    /// <summary>For each company task, the week in which its reward could be claimed.</summary>
    public Dictionary<int, int> WeeksOfTasks { get; } = [];

    /// <summary>The most weeks in the first three years in which the company has reached no new task.</summary>
    public int LongestWaitForTask
    {
        get
        {
            var weeks = WeeksOfTasks.Values.Where(week => week < FirstWeeks).Append(0).Append(FirstWeeks).Order().ToList();
            return weeks.Zip(weeks.Skip(1), (earlier, later) => later - earlier).Max();
        }
    }

    /// <summary>The seasons of the first two years in which the shop has reached nothing new: no goods, office, investor or task.</summary>
    public int EmptySeasons => Seasons - new[] { WeekOfSecondOffice, WeekOfLargestOffice, WeekOfSecondInvestor, WeekOfThirdInvestor }
        .Concat(WeeksOfNewGoods.Values)
        .Concat(WeeksOfTasks.Values)
        .Where(week => week is > 0 and <= Seasons * WeeksPerMonth)
        .Select(week => (week - 1) / WeeksPerMonth)
        .Distinct()
        .Count();

    // The week in which each was reached, or 0.
    public int WeekOfAllGoods { get; private set; }
    public int WeekOfWealth { get; private set; }
    public int WeekOfSecondOffice { get; private set; }
    public int WeekOfLargestOffice { get; private set; }
    public int WeekOfCheapestPostage { get; private set; }
    public int WeekOfSecondInvestor { get; private set; }
    public int WeekOfThirdInvestor { get; private set; }

    public long FundsAfterYear { get; private set; }

    /// <summary>What the shop has earned in its first year, without the money of founder and investors.</summary>
    public long EarnedInFirstYear { get; private set; }

    /// <summary>The goods that were on sale at some time in the first three years.</summary>
    public int GoodsEverOnSale => shelves.Take(FirstWeeks).SelectMany(shelf => shelf).Distinct().Count();

    /// <summary>The part of the goods on sale that were others a month before, on average over the first year, in percent.</summary>
    public long MonthlyChangeOfShelf => (long)shelves.Take(WeeksPerYear).Zip(shelves.Take(WeeksPerYear).Skip(WeeksPerMonth))
        .Where(months => months.Second.Count > 0)
        .Select(months => 100.0 * months.Second.Except(months.First).Count() / months.Second.Count)
        .DefaultIfEmpty()
        .Average();

    /// <summary>The parcels of the last day that was worked.</summary>
    public long Parcels => Shop.LastDailyOrderCompleted;

    BusinessCompanyBase Shop => Life.PlayerData.businessCompanyBase;

    /// <summary>Founds a shop in the second year of a new life.</summary>
    /// <param name="growsActively">Whether the owner advertises and looks for investors.</param>
    /// <param name="tables">The game's tables.</param>
    /// <param name="seed">The seed of all random numbers.</param>
    /// <param name="adapts">Whether the owner chooses the goods anew each week. Others sell the same ones for ever.</param>
    public SimulatedShop(bool growsActively, GameData tables, int seed, bool adapts = true)
        : this(growsActively, OwnerLife.Create(tables, seed, Founder, money: 2_100_000, CertificateId.OnlineShopLicence), adapts)
    {
        if (Life.Founding.Found(CompanyType.OnlineShop) == null) throw new InvalidOperationException("The shop could not be founded.");
    }

    /// <summary>Goes on with a life that has a shop.</summary>
    public SimulatedShop(bool growsActively, DataManager life, bool adapts = true)
    {
        this.adapts = adapts;
        this.growsActively = growsActively;
        Life = life;
        outside = new OwnerLife(growsActively ? PlayStyle.Careful : PlayStyle.Average, life);
    }

    /// <summary>Works for some years, or until the shop is lost.</summary>
    public SimulatedShop WorkYears(int years)
    {
        while (Life.OnlineShop.IsOpen && Weeks < years * WeeksPerYear) WorkWeek();
        return this;
    }

    public void WorkWeek()
    {
        Life.senceNow = Life.GameData.AllSences.Find(PlaceId.OnlineShop)!;
        var visit = Life.OnlineShop.BeginVisit();
        visit.Arrive();
        PlayEvents();
        while (visit.Next is not (ShopStep.WeekOver or ShopStep.Closed) && TakeStep(visit)) PlayEvents();
        Weeks++;
        shelves.Add([.. Life.ShopStock.LinesOnSale.Select(line => line.Id)]);
        if (Weeks == WeeksPerYear)
        {
            FundsAfterYear = Shop.funds;
            EarnedInFirstYear = Shop.funds - FoundingRules.CapitalFor(CompanyType.OnlineShop) - FinancingRound.All.Take(Shop.FinancingProgress).Sum(round => round.Funds);
        }
        foreach (var orders in Life.GameData.AllBusinessSupplys.Where(Life.ShopStock.IsOffered).Select(supply => supply.dailyOrders))
            WeeksOfNewGoods.TryAdd(orders, Weeks);
        foreach (var task in Life.CompanyTasks.Tasks.Where(Life.CompanyTasks.CanClaim)) WeeksOfTasks.TryAdd(task.id, Weeks);
        WeekOfAllGoods = WeekOf(WeekOfAllGoods, Life.GameData.AllBusinessSupplys.All(Life.ShopStock.IsOffered));
        WeekOfWealth = WeekOf(WeekOfWealth, Shop.funds >= Wealth);
        WeekOfSecondOffice = WeekOf(WeekOfSecondOffice, Shop.officeLevel > 1);
        WeekOfLargestOffice = WeekOf(WeekOfLargestOffice, Shop.officeLevel == CompanyEventEffects.LargestOffice);
        WeekOfCheapestPostage = WeekOf(WeekOfCheapestPostage, postage == Shop.ExpressPrices[^1]);
        WeekOfSecondInvestor = WeekOf(WeekOfSecondInvestor, Shop.FinancingProgress > 1);
        WeekOfThirdInvestor = WeekOf(WeekOfThirdInvestor, Shop.FinancingProgress > 2);

        Life.senceNow = Life.GameData.AllSences.Find(PlaceId.Street)!;
        outside.LiveUntilMonday(PlaceId.OnlineShop);
    }

    /// <summary>The week in which something was reached: an earlier one, this one, or 0.</summary>
    int WeekOf(int earlierWeek, bool isReached) => earlierWeek == 0 && isReached ? Weeks : earlierWeek;

    /// <summary>Does what the shop waits for. Returns false if nothing more can be done this week.</summary>
    bool TakeStep(ShopVisit visit)
    {
        switch (visit.Next)
        {
            case ShopStep.Hire:
                Life.ShopStaff.Hire(Life.ShopStaff.MissingKinds.First());
                return true;
            case ShopStep.OfferServer:
                EventActions.Play(Life, visit.OfferServer(), _ => 0);
                return true;
            case ShopStep.StartApp:
                Life.ShopApp.StartVersion();
                return true;
            case ShopStep.BuyGoods:
                Prepare();
                return Life.ShopStock.GetAllGoodsAmount() > 0;
            case ShopStep.ChooseSchedule:
                visit.ChooseSchedule(growsActively ? LongestWeek : WorkSchedule.FiveDays);
                if (growsActively) Life.ShopBoosts.Buy(ShopBoost.Parcels);
                Prepare();
                return true;
            case ShopStep.Work:
                if (!growsActively || !ImpressInvestor(visit)) visit.WorkDay();
                return true;
            case ShopStep.ReadReport:
                postage = Life.OnlineShop.PostageFor(Shop.weekOrderCompleted);
                visit.EndWeek();
                return true;
            default:
                return false;
        }
    }

    /// <summary>The most days for which the owner has leadership to spare.</summary>
    WorkSchedule LongestWeek => WorkSchedule.All.Last(schedule => Life.WorkWeek.RefusalOfSchedule(schedule) == null);

    void PlayEvents() => EventActions.PlayDue(Life, OwnerAnswers.AnswerTo);

    void Prepare()
    {
        Life.ShopApp.StartVersion();
        if (growsActively)
        {
            FindInvestor();
            Advertise();
        }
        HirePackers();
        BuyServers();
        BuyGoods();
    }

    void FindInvestor()
    {
        for (var spin = 0; spin < SpinsPerWeek && Life.ShopFinancing.RefusalOfRound() == null && !Life.ShopFinancing.HasOffer; spin++)
            Life.ShopFinancing.Spin();
        Life.ShopFinancing.Accept();
    }

    /// <summary>
    /// Works a day with all goods at their lowest prices, if that brings the orders which the next investor wants to see. A boost and the
    /// loudest advert of a day may help. Then asks the investor for as long as it takes. Returns false if the day would not suffice.
    /// </summary>
    bool ImpressInvestor(ShopVisit visit)
    {
        if (Life.ShopFinancing.Next == null || Life.ShopFinancing.RefusalOfRound() == null) return false;
        Life.ShopStock.BeginCheapSale();
        var isEnough = AttractOrders(Life.ShopFinancing.RequiredOrders);
        if (isEnough)
        {
            visit.WorkDay();
            while (Life.ShopFinancing.RefusalOfRound() == null && !Life.ShopFinancing.HasOffer) Life.ShopFinancing.Spin();
            Life.ShopFinancing.Accept();
        }
        Life.ShopStock.EndCheapSale();
        return isEnough;
    }

    /// <summary>Buys what brings so many orders on the next day. Returns false, and buys nothing, if that is not possible.</summary>
    bool AttractOrders(long required)
    {
        const double Boosted = 1.5;
        var canBoost = Life.ShopBoosts.RefusalOf(ShopBoost.Orders) == null;
        var advert = ShopAdvert.All.Where(each => each.Days == 1).MaxBy(each => each.MinVisitors)!;
        var canAdvertise = Life.ShopAdverts.Current == null && advert.Price * 2L < Shop.funds;
        var orders = Life.ShopDays.Outlook.NewOrders * (canBoost ? Boosted : 1);
        if (orders < required)
        {
            if (!canAdvertise || orders + Life.ShopDays.ExpectedOrdersOf(advert) * (canBoost ? Boosted : 1) < required) return false;
            Life.ShopAdverts.Buy(advert);
        }
        if (canBoost) Life.ShopBoosts.Buy(ShopBoost.Orders);
        return true;
    }

    /// <summary>Buys visitors, of whom some stay as fans, for as long as there are investors who want to see more orders.</summary>
    void Advertise()
    {
        if (Life.ShopFinancing.Next == null) return;
        var caution = Shop.officeLevel == 1 ? AdvertCautionAtFirst : AdvertCaution;
        var advert = ShopAdvert.All.Where(each => (long)each.Price * caution < Shop.funds).MaxBy(each => (long)each.MaxVisitors * each.Days);
        if (advert != null) Life.ShopAdverts.Buy(advert);
    }

    void HirePackers()
    {
        while (IsStuckAtPacking() && Life.GameData.AllBusinessStaffs.FirstOrDefault(CanHirePacker) is { } kind) Life.ShopStaff.Hire(kind);
        while (IsStuckAtPacking() && Life.ShopStaff.Packers.FirstOrDefault(packers => ShopStaffRules.RefusalOfRaise(packers) == null) is { } next)
            ShopStaffRules.Raise(next);

        bool CanHirePacker(BusinessStaff kind) => kind.jobId == ShopJob.Packer && Life.ShopStaff.RefusalOfHiring(kind) == null;
    }

    bool IsStuckAtPacking() =>
        Life.ShopDays.Outlook is var outlook && outlook.MaxParcels < outlook.Demand && Life.ShopStaff.MonthlyPay * Caution < Shop.funds;

    void BuyServers()
    {
        // The load is kept below four fifths, because adverts bring more visitors on some days.
        var needed = Life.ShopDays.Outlook.Visitors * 5 / 4 / ShopCapacityRules.VisitorsPerServer + 1;
        Life.ShopCapacity.BuyServers((int)Math.Min(needed - Shop.Servers, Life.ShopCapacity.MaxNewServers / Caution));
    }

    /// <summary>Buys what the week needs: of the goods that earn most now, or of those that were sold last week.</summary>
    void BuyGoods()
    {
        var parcels = Life.ShopStaff.GetDailyCostOrders() * Life.OnlineShop.Schedule.Days;
        var room = parcels * 3 / 2 + Life.ShopStock.GetAllGoodsAmount() - Shop.stores;
        if (room > 0) Life.ShopCapacity.AddStorage((int)room + ShopCapacityRules.StorageStep);
        if (adapts || !Life.ShopStock.LinesOnSale.Any()) ChooseGoods();
        Life.ShopStock.Buy(Life.ShopRestock.CreateOrder());
    }

    /// <summary>Puts the goods that earn most on sale, as many as keep the packers busy, and takes all others off.</summary>
    void ChooseGoods()
    {
        var ordersOfOne = Math.Max(Life.ShopDays.Outlook.Visitors * BuyersOfTenThousand / 10_000, 1);

        // Who never chooses again sells everything that earns at first, which is best later.
        var parcels = Life.ShopStaff.GetDailyCostOrders();
        var kindsAtFullPrice = parcels * Life.OnlineShop.Schedule.Days / ShopMarketRules.ParcelsForEverybody + 1;
        var kinds = adapts ? (int)Math.Max(Math.Max(parcels / ordersOfOne + 1, kindsAtFullPrice), FewestKinds) : int.MaxValue;
        var guessed = adapts ? Life.ShopMarket.Wishes.Take(GuessedWishes).Select(wish => wish.Supply.id).ToHashSet() : [];
        var best = Life.GameData.AllBusinessSupplys
            .Where(supply => Life.ShopStock.IsOffered(supply) && Life.ShopStock.MarginOf(supply, ShopStockRules.MaxUnits) > 0)
            .OrderByDescending(supply => guessed.Contains(supply.id))
            .ThenByDescending(supply => Life.ShopMarket.PriceOf(supply))
            .Take(kinds)
            .ToList();
        var seeksInvestor = growsActively && Life.ShopFinancing.Next != null
            && ordersOfOne * CheapFactor * Shop.goods.Count > Life.ShopFinancing.RequiredOrders;
        var order = new SupplyOrder(Life);
        foreach (var supply in best.Where(supply => Life.ShopStock.LineOf(supply) == null)) order.SetUnits(supply, ShopStockRules.LotSize);
        Life.ShopStock.Buy(order);
        foreach (var line in Shop.goods)
        {
            // Cheap offers bring the orders that an investor wants to see.
            var isStocked = best.Exists(supply => supply.id == line.Id);
            ShopStockRules.SetPrice(line, isStocked ? line.mPrice : ShopStockRules.LowestPriceOf(line));
            ShopStockRules.SetOnSale(line, isStocked || (seeksInvestor && line.amount < ShopStockRules.LotSize));
        }
    }
}
