namespace LanternStreet.Core.Finance;

/// <summary>What the player's personal investments are worth, what they pay, and when they can be sold.</summary>
public sealed class InvestmentRules(DataManager life)
{
    /// <summary>The <see cref="Invest.type"/> of the investments that pay a dividend every few days.</summary>
    const int PaysRegularly = 1;

    /// <summary>The share of its cost with which an investment counts among a week's assets.</summary>
    const float BookValueShare = .9f;

    PlayerData Player => life.PlayerData;

    /// <summary>
    /// The investments to list: first those that can be sold now, then those that pay or can be sold soonest. One that is sold from
    /// the list is left out after its sale has failed.
    /// </summary>
    public IEnumerable<MyInvest> Listed => Player.myInvests
        .Where(invest => invest.state != InvestState.SaleFailed || RowOf(invest).sellType != InvestSellType.FromList)
        .OrderByDescending(invest => SaleStatusOf(invest) == SaleStatus.Ready)
        .ThenBy(DaysUntilMoney);

    /// <summary>What the player has paid for the investments that are not lost.</summary>
    public long TotalCost => Player.myInvests.Where(invest => SaleStatusOf(invest) != SaleStatus.NoBuyer).Sum(invest => (long)invest.cost);

    /// <summary>The value of all investments in the weekly account book.</summary>
    public long BookValue => Player.myInvests.Sum(invest => (long)(invest.cost * BookValueShare));

    /// <summary>The dividends that the next midnight pays.</summary>
    public long PayoutAtMidnight => Player.myInvests
        .Where(invest => invest.rewardDayTemp <= 1 && IsHeldTomorrow(invest))
        .Sum(invest => (long)(DividendOf(invest) ?? 0));

    /// <summary>Whether the guide to the first investment points at the sell button.</summary>
    public bool IsGuideAtSaleList => Player.FirstNewsInvest == NewsLessonStep.ChooseSale;

    /// <summary>Whether yesterday brought the player's first investment, which the guide asks for.</summary>
    public bool WasFirstMadeYesterday =>
        Player is { isSellInvest: false, myInvests.Count: 1, previousDayCashFlow.investCost: > 0 };

    /// <summary>The amount invested. A record without one counts with the amount in the table.</summary>
    public int CostOf(MyInvest invest) => invest.cost > 0 ? invest.cost : RowOf(invest).costMoney;

    /// <summary>The table row of an investment; an empty row if the table has none.</summary>
    public Invest RowOf(MyInvest invest) => life.GameData.AllInvests.Find(invest.id) ?? new Invest();

    /// <summary>The amount of each dividend of an investment; null if it pays none.</summary>
    public int? DividendOf(MyInvest invest) =>
        RowOf(invest) is { type: PaysRegularly } row ? (int)((float)row.per * invest.cost) : null;

    /// <param name="hasTip">Whether the player follows a newspaper tip that names the investment.</param>
    public SaleStatus SaleStatusOf(MyInvest invest, bool hasTip = false) => RowOf(invest).sellType switch
    {
        not InvestSellType.Newspaper when invest.state == InvestState.SaleFailed => SaleStatus.NoBuyer,
        _ when invest.state != InvestState.Held => SaleStatus.TriedToday,
        _ when hasTip => SaleStatus.Ready,
        InvestSellType.Newspaper or InvestSellType.NewspaperOnce => SaleStatus.WaitsForTip,
        _ => invest.sellDays > 0 ? SaleStatus.Maturing : SaleStatus.Ready,
    };

    /// <summary>Begins an attempt to sell an investment. Returns null unless it is <see cref="SaleStatus.Ready"/>.</summary>
    public PersonalSale? StartSale(MyInvest invest, bool hasTip = false)
    {
        if (!Player.myInvests.Contains(invest) || SaleStatusOf(invest, hasTip) != SaleStatus.Ready) return null;
        if (IsGuideAtSaleList) Player.FirstNewsInvest = NewsLessonStep.Roulette;
        return new PersonalSale(life, invest);
    }

    /// <summary>After loading: ends the sale in which the program was closed, as leaving it does.</summary>
    internal void EndInterruptedSale()
    {
        if (Player.saleAttempt is not { } attempt) return;
        Player.saleAttempt = null;
        InvestmentSale? sale = attempt.isOfCompany
            ? life.CompanyInvests.MyCompanyInvests.Find(held => held.id == attempt.investId) is { } startUp
                ? new CompanySale(life, startUp, attempt)
                : null
            : Player.myInvests.Find(held => held.id == attempt.investId) is { } invest
                ? new PersonalSale(life, invest, attempt)
                : null;
        if (sale != null) life.Progress.RecordQuitSettlement(sale.QuitNoticeTextId, sale.Leave);
    }

    /// <summary>Ends the guide to the first investment.</summary>
    public void EndGuide() => Player.FirstNewsInvest = NewsLessonStep.None;

    internal void EndGuideAtRoulette()
    {
        if (Player.FirstNewsInvest == NewsLessonStep.Roulette) EndGuide();
    }

    /// <summary>The record of a new investment, with the amount in the table.</summary>
    internal static MyInvest CreateInvest(Invest row) =>
        new() { id = row.id, cost = row.costMoney, sellDays = row.sellDay, rewardDayTemp = row.rewardDay };

    /// <summary>Daily: allows a new try to sell, and advances the investments that are held.</summary>
    internal void PassDay()
    {
        foreach (var invest in Player.myInvests)
        {
            if (!IsHeldTomorrow(invest)) continue;
            invest.state = InvestState.Held;
            AdvanceInvestment(invest);
        }
    }

    /// <summary>The days until an investment pays its next dividend or can be sold; the largest number if neither is known.</summary>
    int DaysUntilMoney(MyInvest invest)
    {
        var daysToDividend = IsHeldTomorrow(invest) && DividendOf(invest) != null ? invest.rewardDayTemp : int.MaxValue;
        var daysToSale = SaleStatusOf(invest) == SaleStatus.Maturing ? invest.sellDays : int.MaxValue;
        return Math.Min(daysToDividend, daysToSale);
    }

    /// <summary>Whether an investment is held or, after an attempt to sell it, can be offered again from tomorrow on.</summary>
    bool IsHeldTomorrow(MyInvest invest) => invest.state switch
    {
        InvestState.Held or InvestState.SaleGivenUp => true,
        InvestState.SaleFailed => RowOf(invest).sellType == InvestSellType.Newspaper,
        _ => false,
    };

    /// <summary>Counts down the days to an investment's sale and to its next payout, and pays that when it is due.</summary>
    void AdvanceInvestment(MyInvest invest)
    {
        if (invest.sellDays > 0) invest.sellDays--;
        if (DividendOf(invest) is not { } payout) return;
        invest.rewardDayTemp--;
        if (invest.rewardDayTemp > 0) return;

        invest.rewardDayTemp = RowOf(invest).rewardDay;
        life.Earn(payout, Booking.InvestmentPayout);
    }
}
