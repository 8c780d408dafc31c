using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Companies;

/// <summary>
/// A founded online shop whose owner works every week from Monday to Friday. It follows the steps that the office's screens follow,
/// and calls the same rules. Only a skilled owner pays for overtime and boosts.
/// </summary>
sealed class SimulatedShop
{
    const int WeeksPerYear = 16;
    const int FewestKinds = 4;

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

    /// <summary>What a skilled owner has beyond the attributes that the founding asks for.</summary>
    const int SpareAttributes = 100;

    readonly ShopOwner owner;
    readonly OwnerLife outside;
    readonly List<int> weeksOfNews = [];

    int postage;
    int openedBefore;

    public DataManager Life { get; }

    /// <summary>The weeks that have been worked.</summary>
    public int Weeks { get; private set; }

    /// <summary>The best day of orders and the funds after each week.</summary>
    public List<(long BestDay, long Funds)> Growth { get; } = [];

    /// <summary>For each <see cref="BusinessSupply.dailyOrders"/>, the week in which its goods were offered.</summary>
    public Dictionary<int, int> WeeksOfNewGoods { get; } = [];

    /// <summary>The most weeks of the first year in a row that have opened no good, no office and no investor.</summary>
    public int LongestWaitInFirstYear
    {
        get
        {
            var weeks = weeksOfNews.Where(week => week <= WeeksPerYear).Prepend(0).Append(WeeksPerYear + 1).ToList();
            return weeks.Zip(weeks.Skip(1), (earlier, later) => later - earlier - 1).Max();
        }
    }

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

    /// <summary>The parcels of the last day that was worked.</summary>
    public long Parcels => Shop.LastDailyOrderCompleted;

    BusinessCompanyBase Shop => Life.PlayerData.businessCompanyBase;

    /// <summary>Founds a shop in the second year of a new life.</summary>
    public SimulatedShop(ShopOwner owner, GameData tables, int seed)
        : this(owner, OwnerLife.Create(tables, seed, AttributesOf(owner, tables), money: 2_100_000, CertificateId.OnlineShopLicence))
    {
        if (Life.Founding.Found(CompanyType.OnlineShop) == null) throw new InvalidOperationException("The shop could not be founded.");
    }

    /// <summary>Goes on with a life that has a shop.</summary>
    public SimulatedShop(ShopOwner owner, DataManager life)
    {
        this.owner = owner;
        Life = life;
        outside = new OwnerLife(owner.HasSpareAttributes ? PlayStyle.Careful : PlayStyle.Average, life);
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
        Growth.Add((Life.ShopStock.BestDay, Shop.funds));
        if (Weeks == WeeksPerYear)
        {
            FundsAfterYear = Shop.funds;
            EarnedInFirstYear = Shop.funds - FoundingRules.CapitalFor(CompanyType.OnlineShop) - FinancingRound.All.Take(Shop.FinancingProgress).Sum(round => round.Funds);
        }
        foreach (var orders in Life.GameData.AllBusinessSupplys.Where(Life.ShopStock.IsOffered).Select(supply => supply.dailyOrders))
            WeeksOfNewGoods.TryAdd(orders, Weeks);
        WeekOfAllGoods = WeekOf(WeekOfAllGoods, Life.GameData.AllBusinessSupplys.All(Life.ShopStock.IsOffered));
        WeekOfWealth = WeekOf(WeekOfWealth, Shop.funds >= Wealth);
        WeekOfSecondOffice = WeekOf(WeekOfSecondOffice, Shop.officeLevel > 1);
        WeekOfLargestOffice = WeekOf(WeekOfLargestOffice, Shop.officeLevel == CompanyEventEffects.LargestOffice);
        WeekOfCheapestPostage = WeekOf(WeekOfCheapestPostage, postage == Shop.ExpressPrices[^1]);
        WeekOfSecondInvestor = WeekOf(WeekOfSecondInvestor, Shop.FinancingProgress > 1);
        WeekOfThirdInvestor = WeekOf(WeekOfThirdInvestor, Shop.FinancingProgress > 2);

        if (CountOpened() is var opened && opened > openedBefore) weeksOfNews.Add(Weeks);
        openedBefore = opened;

        Life.senceNow = Life.GameData.AllSences.Find(PlaceId.Street)!;
        outside.LiveUntilMonday(PlaceId.OnlineShop);
    }

    /// <summary>The goods, offices and investors that the shop has.</summary>
    int CountOpened() => Life.GameData.AllBusinessSupplys.Count(Life.ShopStock.IsOffered) + Shop.officeLevel + Shop.FinancingProgress;

    static Attributes AttributesOf(ShopOwner owner, GameData tables)
    {
        var required = tables.AllCompanyAttrs.Find(CompanyType.OnlineShop)!.RequiredAttributes;
        var spare = owner.HasSpareAttributes ? SpareAttributes : 0;
        return new Attributes(
            required.Leader + spare, required.Social + spare, required.Foresight + spare, required.Passion + spare, required.Iq + spare);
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
                visit.ChooseSchedule(owner.HasSpareAttributes ? LongestWeek : WorkSchedule.FiveDays);
                if (owner.HasSpareAttributes) Life.ShopBoosts.Buy(ShopBoost.Parcels);
                Prepare();
                return true;
            case ShopStep.Work:
                if (!owner.Advertises || !(ImpressInvestor(visit) || OpenGoods(visit))) visit.WorkDay();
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
        if (owner.Advertises)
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

    /// <summary>
    /// Works a day with all goods at their lowest prices, if that opens the next good. Who has impressed an investor like this knows that it
    /// works. Returns false if the day would not suffice.
    /// </summary>
    bool OpenGoods(ShopVisit visit)
    {
        const int ImpressedInvestors = 2;
        if (Shop.FinancingProgress < ImpressedInvestors) return false;
        if (Life.ShopProspects.All.FirstOrDefault(prospect => prospect.Kind == ShopProspectKind.Goods) is not { } next) return false;
        Life.ShopStock.BeginCheapSale();
        var isEnough = AttractOrders(next.Required);
        if (isEnough) visit.WorkDay();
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
        if (owner.ChoosesGoods || !Life.ShopStock.LinesOnSale.Any()) ChooseGoods();
        if (owner.BuysNewGoods && Life.ShopNewGoods.Best is { } good) Life.ShopNewGoods.BuyAndSell(Life.ShopNewGoods.CreateOrder([good]));
        Life.ShopRestock.Buy(Life.ShopRestock.CreateOrder());
    }

    /// <summary>Puts the goods that earn most on sale, as many as keep the packers busy, and takes all others off.</summary>
    void ChooseGoods()
    {
        var ordersOfOne = Math.Max(Life.ShopDays.Outlook.Visitors * BuyersOfTenThousand / 10_000, 1);

        var kinds = (int)Math.Max(Life.ShopStaff.GetDailyCostOrders() / ordersOfOne + 1, FewestKinds);
        var best = Life.GameData.AllBusinessSupplys
            .Where(supply => Life.ShopStock.IsOffered(supply) && Life.ShopStock.MarginOf(supply, ShopStockRules.MaxUnits) > 0)
            .OrderByDescending(supply => supply.price)
            .Take(kinds)
            .ToList();
        var seeksInvestor = owner.Advertises && Life.ShopFinancing.Next != null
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
