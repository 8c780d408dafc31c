namespace LanternStreet.Core.Companies;

/// <summary>
/// Applies the effects of the step on which a company event ends. It changes the records, whether or not an office is shown.
/// </summary>
public sealed class CompanyEventEffects(DataManager life)
{
    /// <summary>The event tables give company money in thousands.</summary>
    public const long FundsUnit = 1000;

    /// <summary>The unit of <see cref="MyCompanyInvest.cost"/>.</summary>
    public const long StartUpCostUnit = 10_000;

    const int RentPerStorageUnit = 10;
    const int DonationDivisor = 10;
    public const int LargestOffice = 3;

    /// <summary>The <see cref="GameCompanyBase.rentCost"/> of an office that the company owns.</summary>
    const int NoRent = -1;

    internal enum RewardType { None, Fans, StartUp, GoodsOnSale, Goods, Leadership, Certificate }

    PlayerData Player => life.PlayerData;
    GameCompanyBase Studio => Player.gameCompanyBase;
    BusinessCompanyBase Shop => Player.businessCompanyBase;
    bool HasStudio => Player.myCompanyType == CompanyType.GameCompany;
    bool HasShop => Player.myCompanyType == CompanyType.OnlineShop;

    /// <summary>What the move to the next larger warehouse costs. 0 in the largest one.</summary>
    public long PriceOfNextWarehouse => Shop.officeLevel switch
    {
        1 => PriceOf(BaseEventId.RentSecondWarehouse),
        2 => PriceOf(BaseEventId.RentThirdWarehouse),
        _ => 0,
    };

    /// <summary>Applies all effects of a step.</summary>
    /// <returns>Tells how the player has lost the company; null if it is not lost.</returns>
    public string? rewardLogic(BaseEvent step)
    {
        DilutedSharesLogic(step.dilutedShares);
        if (step.money != 0)
        {
            life.Book(Math.Abs(step.money), step.money > 0 ? Booking.Wages : Booking.Mishap);
            life.ChangePlayerProBank(step.money);
        }
        ChangeFunds(step);
        var lossText = ChangeEquity(step.changeEquity);
        if (step.changeStaff is [var loyalty, var hp, var mp]) life.Staff.ChangeStaffLogic(loyalty, hp, mp);
        foreach (var staffId in step.addStaff) life.Staff.AddStaffById(staffId);
        if (step.id is BaseEventId.OfficeRentPaid or BaseEventId.OfficeRentPaidAfterHaggling) PayOfficeRent();
        if (step.RecruitTip == 1) Shop.RecruitTip = true;
        GiveReward((RewardType)step.rewardType, step.rewardValue);
        ApplyFixedEffect(step.id);
        return lossText;
    }

    /// <param name="investors">Pairs of a share in percent and a contact.</param>
    void DilutedSharesLogic(int[] investors)
    {
        if (!HasStudio || investors.Length is not (2 or 4)) return;
        foreach (var pair in investors.Chunk(2)) life.Shareholders.DilutedSharesLogicBase(npcId: pair[1], holding: pair[0]);
    }

    string? ChangeEquity(int[] change)
    {
        if (!HasStudio) return null;
        switch (change)
        {
            case [-1, -100]:
                life.Shareholders.LoseCompany();
                return life.GetCommonContentById(Txt.CompanyTaken);
            case [> 0 and var npcId, var percent]:
                var keepsCompany = life.Shareholders.ChangeShareHolding(npcId, percent);
                return keepsCompany ? null : life.GetCommonContentById(Txt.NoSharesLeft);
            default:
                return null;
        }
    }

    /// <summary>What a step adds to the company's funds, or takes from them.</summary>
    internal static long FundsChangeOf(BaseEvent step) => step.funds * FundsUnit;

    /// <summary>What each answer of a step takes from the company's funds.</summary>
    internal IEnumerable<long> PricesAfter(int stepId) => life.GameData.AllBaseEvents.Find(stepId)?.nextEventId.Select(PriceOf) ?? [];

    long PriceOf(int stepId) => life.GameData.AllBaseEvents.Find(stepId) is { } step ? -FundsChangeOf(step) : 0;

    void ChangeFunds(BaseEvent step)
    {
        var amount = FundsChangeOf(step);
        if (amount == 0 || Player.myCompanyType == CompanyType.None) return;
        if (amount > 0) BookIncome(step, amount);
        else if ((RewardType)step.rewardType == RewardType.StartUp) life.CompanyAccount.BookInvestment(-amount);
        else BookCost(step.id, -amount);

        // Last, because the new funds can queue events that ask for the office level, and can close the company.
        life.CompanyAccount.RefreshFunds(amount);
    }

    void BookIncome(BaseEvent step, long amount)
    {
        life.CompanyAccount.BookOtherIncome(amount);
        if (HasStudio && step.dilutedShares.Length > 0) life.StudioAccount.ThisMonth().investorFunds += amount;
    }

    void BookCost(int stepId, long cost)
    {
        switch (stepId)
        {
            case BaseEventId.RentSecondStudio or BaseEventId.RentSunnySecondStudio or BaseEventId.RentThirdStudio:
                MoveStudio((int)cost);
                Studio.payRentDate = [Player.month, Player.day];
                life.StudioAccount.ThisMonth().rentCost += cost;
                break;
            case BaseEventId.BuyThirdStudio:
                MoveStudio(NoRent);
                life.CompanyAccount.BookOtherCost(cost);
                break;
            case BaseEventId.RentSecondWarehouse or BaseEventId.RentThirdWarehouse:
                MoveShop((int)cost);
                break;
            case BaseEventId.FirstServer:
                life.ShopAccount.Book(cost, account => ref account.devCost, report: null);
                break;
            default:
                life.CompanyAccount.BookOtherCost(cost);
                break;
        }
    }

    void MoveStudio(int yearlyRent)
    {
        Studio.officeLevel++;
        Studio.rentCost = yearlyRent;
        Studio.payRent = true;
        life.CompanyEventQueue.DropEventsOfFormerOffice();
        life.CompanyTasks.Check();
        if (Studio.officeLevel == LargestOffice) life.DoneMyTaskFollow_Once(TaskId.Guided.ReachOfficeLevel, LargestOffice, 0);
    }

    // The storage adds to a later rent, but not to the price of the move.
    void MoveShop(int price)
    {
        Shop.officeLevel++;
        Shop.rentCost = price + RentPerStorageUnit * Shop.stores;
        Shop.payRent = true;
        Shop.payRentDate = [Player.month, Player.day];
        life.CompanyEventQueue.DropEventsOfFormerOffice();
        life.CompanyTasks.Check();
        life.ShopAccount.BookRent(price);
    }

    void PayOfficeRent()
    {
        if (HasStudio)
        {
            Studio.payRent = true;
            life.StudioAccount.ThisMonth().rentCost += Studio.rentCost;
            life.CompanyAccount.RefreshFunds(-Studio.rentCost);
        }
        else if (HasShop)
        {
            Shop.payRent = true;
            life.ShopAccount.BookRent(Shop.rentCost);
            life.CompanyAccount.RefreshFunds(-Shop.rentCost);
        }
    }

    void GiveReward(RewardType type, int value)
    {
        switch (type)
        {
            case RewardType.Fans:
                if (HasStudio) life.Studio.RefreshFansByPer(value);
                if (HasShop) life.OnlineShop.RefreshFans((long)Shop.fans * value / 100);
                break;
            case RewardType.StartUp:
                InvestInStartUp(value);
                break;
            case RewardType.GoodsOnSale:
                PutOnSale(value);
                break;
            case RewardType.Goods:
                life.GiveGoods(value, 1);
                PutOnSale(value);
                break;
            case RewardType.Leadership:
                ChangeLeadership(value);
                break;
            case RewardType.Certificate:
                life.GetCerById(value);
                break;
        }
    }

    /// <summary>Records a company's investment, which the step's funds have paid for.</summary>
    internal void InvestInStartUp(int id)
    {
        if (life.GameData.AllMyCompanyInvests.Find(id) is not { sellWeek: [var minWeeks, var maxWeeks] }) return;
        var lockedDays = DataManager.DaysPerWeek * life.Random.Next(minWeeks, maxWeeks + 1);
        life.CompanyInvests.MyCompanyInvests.Add(new MyCompanyInvestData { id = id, daysLimit = lockedDays });
        life.AutoSave();
    }

    void PutOnSale(int goodsId)
    {
        foreach (var goods in Player.shopGoods.Where(goods => goods.id == goodsId)) goods.onSale = DataManager.OnSale;
    }

    /// <summary>Changes the player's leadership. A loss stops at the value that the company requires of its founder.</summary>
    void ChangeLeadership(int change)
    {
        var required = life.GetPlayerAttrsInCompany()?.Leader ?? 0;
        var maxLoss = Math.Max(Player.Attributes.Leader - required, 0);
        life.ChangePlayerPro(new StatChange(Attributes: new Attributes(Leader: Math.Max(change, -maxLoss))));
    }

    void ApplyFixedEffect(int stepId)
    {
        switch (stepId)
        {
            case BaseEventId.TaxPaid when HasStudio:
                life.CompanyTax.PayTax();
                break;
            case BaseEventId.Donation when HasStudio:
                var donation = Math.Max(Studio.funds, 0) / DonationDivisor;
                life.CompanyAccount.PayOther(donation);
                break;
            case BaseEventId.ListingPostponed:
                Player.waitingBaseEvents.Add(BaseEventControlId.Listing);
                break;
            case BaseEventId.FirstServer:
                Shop.Servers = 1;
                break;
            case BaseEventId.RentSecondWarehouse:
                Shop.RecruitTip = true;
                break;
            case BaseEventId.HomeRentPaid:
                life.Homes.PayRent();
                break;
        }
    }

    static class Txt
    {
        public const int NoSharesLeft = 90001;
        public const int CompanyTaken = 90002;
    }
}
