namespace LanternStreet.Core.Companies;

/// <summary>The funds of the player's company, of either kind. Without funds it closes.</summary>
public sealed class CompanyAccountRules(DataManager life)
{
    PlayerData Player => life.PlayerData;
    bool IsStudio => Player.myCompanyType == CompanyType.GameCompany;
    bool IsShop => Player.myCompanyType == CompanyType.OnlineShop;

    /// <summary>The company's funds; 0 without a company.</summary>
    public long Funds
    {
        get => Player.myCompanyType switch
        {
            CompanyType.OnlineShop => Player.businessCompanyBase.funds,
            CompanyType.GameCompany => Player.gameCompanyBase.funds,
            _ => 0,
        };
        private set
        {
            if (IsShop) Player.businessCompanyBase.funds = value;
            if (IsStudio) Player.gameCompanyBase.funds = value;
        }
    }

    /// <summary>The yearly rent of the company's office; 0 or less if it pays none.</summary>
    public int Rent => Player.myCompanyType switch
    {
        CompanyType.OnlineShop => Player.businessCompanyBase.rentCost,
        CompanyType.GameCompany => Player.gameCompanyBase.rentCost,
        _ => 0,
    };

    /// <summary>With exactly 0 a game company can still work, but a shop cannot buy goods.</summary>
    int LeastFunds => IsStudio ? 0 : 1;

    internal bool IsInOwnOffice =>
        Player.myCompanyType != CompanyType.None && life.senceNow.id == CompanyType.PlaceOf(Player.myCompanyType);

    /// <summary>
    /// Adds to the company's funds. Without funds it closes, but only while the player is in its office. The life ends with a shop, unless
    /// an event has taken the funds: that one leads to the street.
    /// </summary>
    public void RefreshFunds(long change)
    {
        if (Player.myCompanyType == CompanyType.None) return;
        Funds += change;
        life.CompanyEventQueue.CheckWaitingBaseEvents(
            IsStudio ? CompanyEventTrigger.GameCompanyFunds : CompanyEventTrigger.OnlineShopFunds, Funds);

        if (Funds >= LeastFunds || !IsInOwnOffice) return;
        var endsLife = IsShop && Player.runningEvent is not { IsBetweenLines: true };
        CloseCompany();
        if (endsLife) life.Progress.EndLifeWithShop();
    }

    /// <summary>How much the funds lack to pay a sum without closing the company; 0 if they are enough.</summary>
    public long MissingFor(long cost) => cost > 0 ? Math.Max(cost + LeastFunds - Funds, 0) : 0;

    /// <summary>Pays a sum into the funds and books it as other income.</summary>
    public void EarnOther(long amount)
    {
        BookOtherIncome(amount);
        RefreshFunds(amount);
    }

    /// <summary>Takes a sum from the funds and books it as other costs. It can close the company.</summary>
    public void PayOther(long amount)
    {
        BookOtherCost(amount);
        RefreshFunds(-amount);
    }

    /// <summary>
    /// Adds the funds that a reward gives or takes. Outside the office, the amount is booked as a reduction of the month's rent.
    /// </summary>
    internal void ApplyReward(long amount)
    {
        if (!IsInOwnOffice && IsStudio) life.StudioAccount.ThisMonth().rentCost -= amount;
        if (!IsInOwnOffice && IsShop) life.ShopAccount.ThisMonth().rentCost -= amount;
        RefreshFunds(amount);
    }

    /// <summary>
    /// The account of the month that is booked now. After a long time step this can be a past month, also one of last year.
    /// </summary>
    internal T BookedMonthOf<T>(List<T> thisYear, List<T> lastYear) where T : class
    {
        var (year, month, _) = life.BookingDate;
        var pastMonth = year < Player.year ? lastYear.ElementAtOrDefault(month - 1) : thisYear[month - 1];
        return pastMonth ?? thisYear[Player.month - 1];
    }

    internal void BookOtherIncome(long amount)
    {
        if (IsShop) life.ShopAccount.Book(amount, month => ref month.otherIncome, report => ref report.otherIncome);
        else if (IsStudio) life.StudioAccount.ThisMonth().otherIncome += amount;
    }

    internal void BookOtherCost(long amount)
    {
        if (IsShop) life.ShopAccount.Book(amount, month => ref month.otherCost, report => ref report.otherCost);
        else if (IsStudio) life.StudioAccount.ThisMonth().otherCost += amount;
    }

    internal void BookInvestment(long amount)
    {
        if (IsShop) life.ShopAccount.Book(amount, month => ref month.investCost, report => ref report.investCost);
        else if (IsStudio) life.StudioAccount.ThisMonth().investCost += amount;
    }

    internal void CloseCompany()
    {
        Funds = 0;
        Player.myCompanyType = CompanyType.None;
        life.Stocks.RemoveMyCompanyStock();

        // The landlady still asks for the rent of the player's room, and tells each of her stories once.
        Player.waitingBaseEvents.RemoveAll(ruleId => !BaseEventControlId.IsFromLandlady(ruleId));
        Player.triggeredBaseEventControlID.RemoveAll(ruleId => !BaseEventControlId.IsFromLandlady(ruleId));
        Player.triggeredBaseEventTrends.RemoveAll(trend => trend.id != BaseEventId.HomeRentPaid);
        life.GuidedTasks.Update();
    }
}
