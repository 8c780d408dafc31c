namespace LanternStreet.Core.Ecommerce;

/// <summary>One working day in the online shop: visitors, orders, parcels and complaints.</summary>
public sealed class ShopDayRules(DataManager life)
{
    // The visitors whom neither fans nor adverts bring.
    const int MinStrangers = 8_000;
    const int MaxStrangers = 9_999;

    /// <summary>Enough fans to tell what each of them brings, in spite of rounding.</summary>
    const int FansInSample = 1000;

    /// <summary>How often each fan visits the shop in a day.</summary>
    const int VisitorsPerFan = 15;

    const int AverageStrangers = (MinStrangers + MaxStrangers) / 2;

    // The part of the visitors, without those whom the fans bring, who become fans. They visit the shop on the same day.
    const int MaxNewFansPercent = 4;
    const double AverageNewFansPercent = (1 + MaxNewFansPercent) / 2.0;

    public const int MinLostFansPercent = 5;
    public const int MaxLostFansPercent = 15;

    // The share of the visitors who look at a good.
    const int MinLookersPercent = 50;
    const int MaxLookersPercent = 80;

    /// <summary>The part of the lookers who buy a good at its market price.</summary>
    const double BuyersPerLooker = .01;

    const double BoostedOrders = 1.5;
    const double WarningLoad = .95;
    const int PatientOrders = 100;

    /// <summary>The kinds of goods that customers expect from a week on, the latest first.</summary>
    static readonly (int FromWeek, int Kinds)[] ExpectedKinds = [(12, 30), (8, 20), (4, 10)];

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The next day, as far as it can be known.</summary>
    public ShopOutlook Outlook
    {
        get
        {
            var visitors = ExpectedVisitors;
            var lookers = AverageLookers(visitors);
            var lines = life.ShopStock.LinesOnSale.Select(line => (line.amount, Orders: line.orders + OrdersFor(line, lookers))).ToList();
            var ordersInStock = lines.Select(line => Math.Min(line.Orders, line.amount)).ToList();
            var toPutOnSale = life.ShopStock.LinesToPutOnSale.ToList();
            var maxParcels = life.ShopStaff.GetDailyCostOrders();
            return new ShopOutlook
            {
                IsToday = life.OnlineShop.IsWorking || life.WorkWeek.WeekdayAfterDay(life.OnlineShop.Schedule) == life.PlayerData.week,
                Visitors = visitors,
                MostVisitors = MostVisitorsWith(life.ShopAdverts.Current, Shop.ADEffectDays),
                MaxVisitors = life.ShopCapacity.VisitorsPerDay,
                NewOrders = ExpectedOrders(visitors),
                LostOrdersPercent = (int)Math.Round(100 * (1 - life.ShopComplaints.rateBuff())),
                LosesFans = life.ShopComplaints.CountForNextDay > ShopComplaintRules.ManyComplaints,
                WaitingOrders = life.ShopStock.GetAllGoodsOrders(),
                OrdersInStock = ordersInStock.Sum(),
                StockOnSale = life.ShopStock.GetAllGoodsStores(),
                StockOffSale = life.ShopStock.GetAllGoodsAmount() - life.ShopStock.GetAllGoodsStores(),
                GoodsOffSale = toPutOnSale.Count,
                NewGoodsOffSale = toPutOnSale.Count(ShopStockRules.IsWaitingForSale),
                OrdersOffSale = toPutOnSale.Sum(line => Math.Min(line.orders, line.amount)),
                GoodsInTheWay = life.ShopShelves.LinesInTheWay.Count,
                MaxParcels = maxParcels,
                Parcels = PackInRounds(ordersInStock, maxParcels).Sum(),
                ParcelsWithFullStock = PackInRounds([.. lines.Select(line => line.Orders)], maxParcels).Sum(),
                ParcelsAfterRestocking = ExpectedParcels(1).Sum(good => good.Parcels),
                LacksUnprofitableGoods = life.ShopRestock.LinesLeftOut.Any(),
                CanHirePackers = life.ShopStaff.CanHirePackers,
                CanRaisePackers = life.ShopStaff.CanRaisePackers,
                DoPackersPay = life.ShopStaff.DoPackersPay,
                CanBossHelp = life.ShopBoosts.RefusalOf(ShopBoost.Parcels) == null,
                HasLargestOffice = Shop.officeLevel == CompanyEventEffects.LargestOffice,
                HasBestGoods = life.ShopShelves.HasBestGoods,
            };
        }
    }

    /// <summary>The orders of the last working day, in percent of its visitors.</summary>
    public double LastOrderRate => Shop.DailyVisitors == 0 ? 0 : 100d * Shop.DailyOrders / Shop.DailyVisitors;

    /// <summary>The new orders that a day could bring at the lowest prices, and what the owner can add to them.</summary>
    public ShopRecordDay RecordDay
    {
        get
        {
            var running = life.ShopAdverts.Current;
            var advert = ShopAdvert.All.Where(each => each.Days == 1 && life.ShopAccount.CanPay(each.Price)).MaxBy(each => each.MinVisitors);

            // The louder of the two counts. Otherwise, the sum would fall whenever a quieter advert runs.
            if (running != null && running.AverageVisitors >= (advert?.AverageVisitors ?? 0)) advert = null;
            var views = AverageStrangers + (advert == null ? life.ShopAdverts.ExpectedVisitors : 0);
            var newGoods = life.GameData.AllBusinessSupplys
                .Where(supply => life.ShopStock.IsOffered(supply) && life.ShopStock.LineOf(supply) == null)
                .ToList();
            var rate = life.ShopStock.Lines.Sum(line => OrderRateAt(ShopStockRules.MostBuyersOf(line)));
            var rateWithNewGoods = rate + newGoods.Sum(supply => OrderRateAt(ShopStockRules.MostBuyersAt(supply.price)));
            var lookers = AverageLookers(ExpectedVisitorsFor(views));
            var lookersWithAdvert = AverageLookers(ExpectedVisitorsFor(views + (advert?.AverageVisitors ?? 0)));
            var orders = (long)(rateWithNewGoods * lookersWithAdvert);
            var boost = life.ShopBoosts.Works(ShopBoost.Orders) ? 1 : BoostedOrders;
            var missingPoints = life.BossBoosts.MissingPointsOf(ShopBoostRules.AttributeOf(ShopBoost.Orders));
            return new ShopRecordDay
            {
                OrdersAtLowestPrices = (long)(rate * lookers),
                NewGoods = newGoods.Count,
                OrdersForNewGoods = (long)(rateWithNewGoods * lookers) - (long)(rate * lookers),
                Advert = advert,
                IsAdvertLater = advert != null && running != null,
                OrdersThroughAdvert = orders - (long)(rateWithNewGoods * lookers),
                OrdersThroughBoost = (long)(orders * (boost - 1)),
                MissingPointsForBoost = missingPoints,
                IsBoostLater = life.ShopBoosts.IsWeekTooShort,
                OrdersPerFan = rateWithNewGoods * (missingPoints == 0 ? boost : 1)
                    * AverageLookers(WithMarketing(VisitorsPerFan * FansInSample)) / FansInSample,
            };
        }
    }

    /// <summary>The orders that a campaign adds in a day, with average luck and the goods that are on sale now.</summary>
    public long ExpectedOrdersOf(ShopAdvert advert) => ExpectedOrders(WithMarketing(WithNewFans(advert.AverageVisitors)));

    /// <summary>The visitors on the busiest day that is left to work if a campaign is bought now, unless luck is very good.</summary>
    public long MostVisitorsWith(ShopAdvert advert) => MostVisitorsWith(advert, advert.Days);

    /// <summary>The orders that the next day brings for each good at its market price, with average luck.</summary>
    public long ExpectedOrdersOfGood => (long)(OrderRateAt(priceFactor: 1) * AverageLookers(ExpectedVisitors));

    /// <summary>The orders for a good that wait or come in this many days, with average luck.</summary>
    internal long OrdersIn(int days, BusinessCompanyGoods line) =>
        line.orders + ExpectedVisitorsOfDays(days).Sum(visitors => OrdersFor(line, AverageLookers(visitors)));

    /// <summary>The parcels that must leave on each day that is left this week, so that no order waits at its end, with average luck.</summary>
    public long ParcelsToSend => ParcelsToSendOf(life.ShopStock.LinesOnSale);

    /// <summary>As <see cref="ParcelsToSend"/>, without those that earn less than their wages.</summary>
    /// <param name="monthlyPay">What it costs in a month to send one more parcel on each working day.</param>
    internal long ParcelsWorth(double monthlyPay)
    {
        var workdays = DataManager.DaysPerMonth / DataManager.DaysPerWeek * life.OnlineShop.Schedule.Days;
        var postage = life.OnlineShop.PostageOfBusyWeek;
        return ParcelsToSendOf(life.ShopStock.LinesOnSale.Where(line => (ShopStockRules.GainOf(line) - postage) * workdays > monthlyPay));
    }

    long ParcelsToSendOf(IEnumerable<BusinessCompanyGoods> lines)
    {
        var days = Math.Max(life.OnlineShop.CertainDaysToWork, 1);
        return (lines.Sum(line => OrdersIn(days, line)) + days - 1) / days;
    }

    /// <summary>The new orders of the next working days together, with average luck.</summary>
    internal long ExpectedOrdersIn(int days) => ExpectedVisitorsOfDays(days).Sum(ExpectedOrders);

    long ExpectedVisitors => ExpectedVisitorsOfDays(1).Single();

    /// <summary>The visitors on each of the next working days, with average luck. An advert ends after its days, but its fans stay.</summary>
    IEnumerable<long> ExpectedVisitorsOfDays(int days)
    {
        var earlierViews = 0L;
        for (var day = 1; day <= days; day++)
        {
            var views = AverageStrangers + (day <= Shop.ADEffectDays ? life.ShopAdverts.ExpectedVisitors : 0);
            var earlierFans = (long)(earlierViews * AverageNewFansPercent / 100);
            yield return ExpectedVisitorsFor(views, earlierFans);
            earlierViews += views;
        }
    }

    /// <summary>The parcels that can leave in this many days, with average luck.</summary>
    public long ExpectedParcelsIn(int days) => ExpectedParcels(days).Sum(good => good.Parcels);

    /// <summary>
    /// The parcels of each good that could leave in this many days, with average luck, if the shop buys as much stock as is worth it and takes
    /// off sale what would be in its way.
    /// </summary>
    internal IEnumerable<(BusinessCompanyGoods Line, long Parcels)> ExpectedParcels(int days)
    {
        var worthBuying = life.ShopRestock.LinesWorthBuying;
        return ParcelsOf(life.ShopShelves.BestOf([.. life.ShopShelves.InStock.Union(worthBuying)], worthBuying), days, worthBuying);
    }

    /// <summary>The parcels of each good that leave in this many days, with average luck, if only these goods are on sale.</summary>
    /// <param name="lines">The goods.</param>
    /// <param name="days">The number of days.</param>
    /// <param name="restocked">The goods that will not run out.</param>
    /// <param name="capacity">The parcels that the packers send in a day, or null for those of today's packers.</param>
    internal IEnumerable<(BusinessCompanyGoods Line, long Parcels)> ParcelsOf(
        IReadOnlyList<BusinessCompanyGoods> lines, int days, IReadOnlyCollection<BusinessCompanyGoods> restocked, long? capacity = null)
    {
        var newOrders = ExpectedVisitorsOfDays(days).Select(AverageLookers)
            .Select(lookers => lines.Select(line => OrdersFor(line, lookers)).ToList());
        return lines.Zip(PackDays(
            newOrders, [.. lines.Select(line => line.orders)],
            [.. lines.Select(line => restocked.Contains(line) ? long.MaxValue : line.amount)],
            capacity ?? life.ShopStaff.GetDailyCostOrders()));
    }

    /// <summary>The parcels of each good that leave in some days. A good that runs out leaves its part of the day to the others.</summary>
    /// <param name="newOrders">For each day, the new orders for each good.</param>
    /// <param name="ordered">The orders that wait for each good.</param>
    /// <param name="stock">What there is of each good.</param>
    /// <param name="capacity">The parcels that the packers can send in a day.</param>
    static long[] PackDays(IEnumerable<List<long>> newOrders, long[] ordered, long[] stock, long capacity)
    {
        var sent = new long[ordered.Length];
        foreach (var ordersOfDay in newOrders)
        {
            ordered = [.. ordered.Zip(ordersOfDay, (before, orders) => before + orders)];
            var wanted = sent.Select((parcels, i) => Math.Min(ordered[i], stock[i]) - parcels).ToList();
            sent = [.. sent.Zip(PackInRounds(wanted, capacity), (before, parcels) => before + parcels)];
        }
        return sent;
    }

    /// <summary>
    /// How many fans a campaign wins in all its days, unless its luck is very good or bad. They stay when it is over. The more days,
    /// the more their luck evens out.
    /// </summary>
    public static (long Fewest, long Most) ExpectedFansOf(ShopAdvert advert)
    {
        var visitors = (long)advert.AverageVisitors * advert.Days;
        var deviation = DeviationOfNewFans(advert.Days);
        return (FansOf(AverageNewFansPercent - deviation), FansOf(AverageNewFansPercent + deviation));

        long FansOf(double percent) => (long)Math.Round(visitors * Math.Round(percent, 1) / 100);
    }

    /// <summary>Counts one day. It does not move the clock.</summary>
    public ShopDay Run()
    {
        var views = life.Random.Next(MinStrangers, MaxStrangers + 1) + life.ShopAdverts.DrawVisitors();
        var newFans = views * life.Random.Next(1, MaxNewFansPercent + 1) / 100;
        life.OnlineShop.RefreshFans(newFans);
        var visitors = VisitorsFor(views);
        var lostFans = LoseFans();
        TakeOrders(visitors);

        var complaintsBefore = Shop.complains.Count;
        Shop.complainBarrages.Clear();
        var isOverloaded = visitors >= life.ShopCapacity.VisitorsPerDay;
        var stocked = life.ShopStock.LinesOnSale.Where(line => line.amount > 0).ToList();
        if (!isOverloaded) ComplainAboutShop();
        var parcels = ShipParcels(isOverloaded);
        if (isOverloaded)
        {
            ComplainAboutShop();
            life.ShopComplaints.AddBurst(ComplaintKind.App);
        }
        var isWarning = !isOverloaded && !Shop.warnTip && visitors >= WarningLoad * life.ShopCapacity.VisitorsPerDay;
        Shop.warnTip |= isWarning;
        Shop.DailyVisitors = visitors;
        var hadAdvert = life.ShopAdverts.Current != null;
        life.ShopAdverts.PassDay();
        return new ShopDay
        {
            Visitors = visitors,
            NewFans = newFans,
            HadAdvert = hadAdvert,
            LostFans = lostFans,
            Orders = Shop.DailyOrders,
            Parcels = parcels ?? 0,
            NewComplaints = Shop.complains.Count - complaintsBefore,
            IsOverloaded = isOverloaded,
            IsNearlyOverloaded = isWarning,
            HadNothingToSend = parcels == null,
            SoldOut = [.. stocked.Where(line => line.amount == 0).Select(line => line.Id)],
        };
    }

    /// <summary>By how much the <see cref="AverageNewFansPercent"/> of some days can be missed, unless their luck is very good or bad.</summary>
    static double DeviationOfNewFans(int days) => (AverageNewFansPercent - 1) / Math.Sqrt(days);

    long MostVisitorsWith(ShopAdvert? advert, int advertDays)
    {
        var (earlierViews, most) = (0L, 0L);
        for (var day = 1; day <= Math.Max(life.OnlineShop.CertainDaysToWork, 1); day++)
        {
            // A day may bring the most, but not all those before it, too.
            var advertOfDay = day <= advertDays ? advert : null;
            var views = MaxStrangers + (advertOfDay?.MaxVisitors ?? 0);
            var newFans = (long)((earlierViews + views) * (AverageNewFansPercent + DeviationOfNewFans(day)) / 100);
            most = Math.Max(most, WithMarketing((Shop.fans + newFans) * VisitorsPerFan + views));
            earlierViews += AverageStrangers + (advertOfDay?.AverageVisitors ?? 0);
        }
        return most;
    }

    /// <summary>The visitors of a day with average luck. Some of them become fans, who visit the shop as well.</summary>
    /// <param name="views">The visitors whom no fans bring.</param>
    /// <param name="earlierFans">The fans whom the days before it will win.</param>
    long ExpectedVisitorsFor(int views, long earlierFans = 0) =>
        WithMarketing((Shop.fans + earlierFans) * VisitorsPerFan + WithNewFans(views));

    static long WithNewFans(int views) => (long)(views * (1 + AverageNewFansPercent / 100 * VisitorsPerFan));

    long VisitorsFor(int views) => WithMarketing((long)Shop.fans * VisitorsPerFan + views);

    long WithMarketing(long visitors) => (long)(visitors * (1 + life.ShopStaff.GetMarketingEffect(forOrders: false)));

    /// <summary>The orders of this many visitors, with average luck.</summary>
    long ExpectedOrders(long visitors)
    {
        var lookers = AverageLookers(visitors);
        return life.ShopStock.LinesOnSale.Sum(line => OrdersFor(line, lookers));
    }

    static long AverageLookers(long visitors) => visitors * (MinLookersPercent + MaxLookersPercent) / 2 / 100;

    int LoseFans()
    {
        if (Shop.complains.Count <= ShopComplaintRules.ManyComplaints) return 0;
        var lost = (int)((long)Shop.fans * life.Random.Next(MinLostFansPercent, MaxLostFansPercent + 1) / 100);
        life.OnlineShop.RefreshFans(-lost);
        return lost;
    }

    void TakeOrders(long visitors)
    {
        Shop.DailyOrders = 0;
        foreach (var line in life.ShopStock.LinesOnSale)
        {
            var lookers = life.Random.Next(MinLookersPercent, MaxLookersPercent + 1) * visitors / 100;
            var orders = OrdersFor(line, lookers);
            line.orders += orders;
            line.orderRate = OrderRateOf(line) * 100;
            Shop.DailyOrders += orders;
        }
        Shop.TopDailyOrders = Math.Max(Shop.TopDailyOrders, Shop.DailyOrders);
    }

    long OrdersFor(BusinessCompanyGoods line, long lookers) => (long)(OrderRateOf(line) * lookers);

    /// <summary>The part of the lookers who order a good.</summary>
    double OrderRateOf(BusinessCompanyGoods line) => OrderRateAt(ShopStockRules.PriceFactorAt(line, ShopStockRules.PriceOnSale(line)));

    double OrderRateAt(int priceFactor)
    {
        var rate = life.ShopComplaints.rateBuff() * priceFactor * BuyersPerLooker;
        if (life.ShopBoosts.Works(ShopBoost.Orders)) rate *= BoostedOrders;
        return rate * (1 + life.ShopStaff.GetMarketingEffect(forOrders: true));
    }

    /// <summary>
    /// Sends what the packers can pack: in rounds, one parcel of each good that is ordered and in stock. Returns null if there is
    /// no such good.
    /// </summary>
    long? ShipParcels(bool isOverloaded)
    {
        Shop.LastDailyOrderCompleted = 0;
        var lines = life.ShopStock.LinesOnSale.Where(line => line is { orders: > 0, amount: > 0 }).ToList();
        if (lines.Count == 0) return null;
        var capacity = life.ShopStaff.GetDailyCostOrders();

        // With one parcel for each good, an overloaded shop sends only what it could send completely.
        if (isOverloaded && capacity == lines.Count)
        {
            lines.RemoveAll(line => line.amount < line.orders);
            capacity = lines.Count;
        }
        var wanted = lines.Select(line => Math.Min(line.orders, line.amount)).ToList();
        long revenue = 0;
        foreach (var (line, sent) in lines.Zip(PackInRounds(wanted, capacity)))
        {
            revenue += ShopStockRules.Send(line, sent);
            Shop.LastDailyOrderCompleted += sent;
        }
        Shop.weekOrderCompleted += Shop.LastDailyOrderCompleted;
        Shop.weekSaleFlow += revenue;
        life.ShopAccount.Earn(revenue, account => ref account.sellIncome, report => ref report.saleIncome);
        return Shop.LastDailyOrderCompleted;
    }

    /// <summary>The parcels of each good that leave, if each gets the same part of the packers' day. What it does not need is lost.</summary>
    /// <param name="wanted">For each good, the orders that are in stock.</param>
    /// <param name="capacity">The parcels that the packers can send.</param>
    static IEnumerable<long> PackInRounds(List<long> wanted, long capacity)
    {
        var goods = wanted.Count(orders => orders > 0);
        var (rounds, rest) = Math.DivRem(capacity, Math.Max(goods, 1));
        foreach (var orders in wanted)
        {
            var sent = Math.Min(orders, rounds);
            if (sent < orders && rest > 0)
            {
                sent++;
                rest--;
            }
            yield return sent;
        }
    }

    void ComplainAboutShop()
    {
        var expectedKinds = ExpectedKinds.FirstOrDefault(step => Shop.weeks >= step.FromWeek).Kinds;
        if (life.ShopStock.GetAllGoodsOrders() > PatientOrders) life.ShopComplaints.AddBurst(ComplaintKind.Waiting);
        if (life.ShopStock.GetTypeNumByGoodsAmount() < expectedKinds) life.ShopComplaints.complainsLogic(ComplaintKind.Range);
    }
}
