namespace LanternStreet.Core.Companies;

/// <summary>
/// Founding a company of a <see cref="CompanyType"/>. The founder needs attributes, a licence and capital, which friends can
/// share. The new company rents its office at once.
/// </summary>
public sealed class FoundingRules(DataManager life)
{
    public static readonly Refusal TooFewDiamonds = Refusal.Of(Txt.TooFewDiamonds);
    public static readonly Refusal NotEnoughCapital = Refusal.Of(Txt.NotEnoughCapital);

    /// <summary>The hours that the agent needs to close a company.</summary>
    public const int HoursToClose = 1;

    const int OnlineShopCapital = 2_000_000;
    const int OnlineShopFee = 15;
    const int OnlineShopRent = 220_000;
    const int GameCompanyFee = 10;
    const int GameCompanyRent = 120_000;

    PlayerData Player => life.PlayerData;

    /// <summary>The companies that can be founded in this build.</summary>
    public IEnumerable<int> OfferedTypes =>
        life.BusinessCompanyMode ? [CompanyType.GameCompany, CompanyType.OnlineShop] : [CompanyType.GameCompany];

    /// <summary>The reason why the registration desk turns the player away, or null.</summary>
    public Refusal? RefusalOfRegistration()
    {
        if (Player.myCompanyType != CompanyType.None) return Refusal.Of(Txt.HasCompany);
        return HasCapitalFor(CompanyType.GameCompany) ? null : NotEnoughCapital;
    }

    /// <summary>The reason why this company cannot be founded now, or null.</summary>
    public Refusal? RefusalOfFounding(int companyType)
    {
        var isOnlineShop = companyType == CompanyType.OnlineShop;
        if (RefusalOfRegistration() is { } refusal) return refusal;
        if (!OfferedTypes.Contains(companyType)) return Refusal.Of(Txt.NotOffered);
        if (!HasCapitalFor(companyType)) return Refusal.Of(Txt.NotEnoughOwnCapital);
        if (!HasAttributesFor(companyType)) return Refusal.Of(Txt.AttributesTooLow);
        if (!HasLicenceFor(companyType))
            return Refusal.Of(isOnlineShop ? Txt.NeedsOnlineShopLicence : Txt.NeedsGameCompanyLicence);
        if (OwnShare <= 0) return Refusal.Of(Txt.NoShareLeft);
        return HasFeeFor(companyType) ? null : TooFewDiamonds;
    }

    /// <summary>The minimum attributes of a founder; null for <see cref="CompanyType.None"/>.</summary>
    public Attributes? AttributesFor(int companyType) => life.GameData.AllCompanyAttrs.Find(companyType)?.RequiredAttributes;

    public bool HasAttributesFor(int companyType) =>
        AttributesFor(companyType) is { } required && Player.Attributes.Meets(required);

    public bool HasLicenceFor(int companyType) => life.CheckCerById(
        companyType == CompanyType.OnlineShop ? CertificateId.OnlineShopLicence : CertificateId.GameCompanyLicence);

    public static int CapitalFor(int companyType) =>
        companyType == CompanyType.OnlineShop ? OnlineShopCapital : DataManager.funds;

    /// <summary>Cash and savings. What friends have promised counts only for a game company.</summary>
    public long AvailableCapitalFor(int companyType) =>
        companyType == CompanyType.OnlineShop ? Player.money + Player.bankAccount : life.getCompanyInvest();

    public bool HasCapitalFor(int companyType) => AvailableCapitalFor(companyType) >= CapitalFor(companyType);

    public bool HasFeeFor(int companyType) => Player.Diamonds >= FeeFor(companyType);

    /// <summary>How many of the attributes, the licence, the capital and the diamonds are missing.</summary>
    public int MissingFor(int companyType)
    {
        bool[] requirements =
            [HasAttributesFor(companyType), HasLicenceFor(companyType), HasCapitalFor(companyType), HasFeeFor(companyType)];
        return requirements.Count(isMet => !isMet);
    }

    /// <summary>The diamonds that the registration costs.</summary>
    public static int FeeFor(int companyType) => companyType == CompanyType.OnlineShop ? OnlineShopFee : GameCompanyFee;

    /// <summary>Whether the rent of the office is due again every year. An online shop pays it only when it moves in.</summary>
    public static bool IsRentYearly(int companyType) => companyType == CompanyType.GameCompany;

    /// <summary>The rent of the first office, which the company pays when it is founded.</summary>
    public static int RentFor(int companyType) => companyType == CompanyType.OnlineShop ? OnlineShopRent : GameCompanyRent;

    /// <summary>The part of the capital that the player pays. Below 0, friends have promised more than is needed.</summary>
    public int OwnPaymentFor(int companyType) => CapitalFor(companyType) - life.getCompanyInvestByNpc();

    /// <summary>How much of <see cref="OwnPaymentFor"/> comes from the cash, and how much from the savings, which pay what the cash lacks.</summary>
    public (long FromCash, long FromSavings) SourcesOfPaymentFor(int companyType)
    {
        var payment = OwnPaymentFor(companyType);
        var fromCash = Math.Min(payment, Player.money);
        return (fromCash, payment - fromCash);
    }

    /// <summary>The percentage of a new company that is left for the player.</summary>
    public int OwnShare => ShareholderRules.WholeCompanyPercent - Player.npcs.Where(IsInvestor).Sum(life.ContactBook.PledgedShareOf);

    /// <summary>The friends who have promised capital.</summary>
    public IEnumerable<Npc> Investors => Player.npcs.Where(IsInvestor);

    /// <summary>Whether the player has a company or plans one, whose investors can be seen.</summary>
    public bool HasPlans => Player.myCompanyName != "" || Player.createCompanys > 0;

    /// <summary>Notes that the player has seen the investors, which the street points out until then.</summary>
    public void LookAtInvestors()
    {
        Player.clickMyCompanyBtn = true;
        life.Shell.Refresh();
    }

    /// <summary>Founds a company and rents its office. Returns null, and changes nothing, if that is refused.</summary>
    public FoundedCompany? Found(int companyType)
    {
        if (RefusalOfFounding(companyType) != null) return null;
        life.InitShareHolding();
        var founded = new FoundedCompany(companyType, OwnPaymentFor(companyType), OwnShare, IsFirst: Player.createCompanys == 0);

        Player.myCompanyType = companyType;
        Player.createCompanys++;
        life.Book(Math.Abs(founded.OwnPayment), founded.OwnPayment > 0 ? Booking.Investment : Booking.Windfall);
        life.ChangePlayerProBank(-founded.OwnPayment);
        life.changeDiamonds(-FeeFor(companyType));
        if (companyType == CompanyType.GameCompany) StartGameCompany();
        else StartOnlineShop();
        life.InitCompanyTask();
        RentOffice();

        life.SyncMyWeekTaskById(TaskId.Week.RegisterCompany, 1);
        life.RemoveWeekTasksOutOfReach();
        life.GuidedTasks.Update();
        if (founded is { IsFirst: true, CompanyType: CompanyType.GameCompany }) life.Shell.TrackEvent("#GameCompany");
        life.AutoSave();
        return founded;
    }

    /// <summary>The reason why there is no company to close, or null.</summary>
    public Refusal? RefusalOfClosing() => Player.myCompanyType == CompanyType.None ? Refusal.Of(Txt.NoCompany) : null;

    /// <summary>Closes the player's company, whose money and work are lost.</summary>
    public void Close()
    {
        if (RefusalOfClosing() != null) return;
        life.CompanyAccount.CloseCompany();
        life.ChangeDate(0, 0, 0, HoursToClose, 0);
    }

    static bool IsInvestor(Npc npc) => npc.toRaise == PledgeState.Invests;

    void StartGameCompany()
    {
        Player.gameCompanyBase = new GameCompanyBase { funds = DataManager.funds, shareHoldings = RecordShareHolding() };
        life.IndustryNews.RefusePopProjectId();
        life.StudioAccount.InitGameCompanyFundFlus();
        life.Stocks.RemoveMyCompanyStock();
    }

    void StartOnlineShop()
    {
        Player.businessCompanyBase = new BusinessCompanyBase { funds = OnlineShopCapital, shareHoldings = RecordShareHolding() };
        life.ShopAccount.ResetBusinessCompanyFundFlu();
    }

    /// <summary>Turns the pledges into shares. The player has the rest, and is first in the list.</summary>
    List<CompanyShareHolding> RecordShareHolding()
    {
        List<CompanyShareHolding> holdings = [new() { npcId = 0, holding = OwnShare }];
        holdings.AddRange(Investors.Where(npc => npc.Shares > 0)
            .Select(npc => new CompanyShareHolding { npcId = npc.id, holding = npc.Shares }));
        life.CleanShareHolding();
        return holdings;
    }

    void RentOffice()
    {
        int[] today = [Player.month, Player.day];
        var rent = RentFor(Player.myCompanyType);
        if (Player.myCompanyType == CompanyType.GameCompany)
        {
            var company = Player.gameCompanyBase;
            (company.rentCost, company.payRent, company.payRentDate) = (rent, true, today);
            life.StudioAccount.ThisMonth().rentCost += rent;
        }
        else
        {
            var company = Player.businessCompanyBase;
            (company.rentCost, company.payRent, company.payRentDate) = (rent, true, today);
            life.ShopAccount.BookRent(rent);
        }
        life.CompanyAccount.RefreshFunds(-rent);
    }

    public static class Txt
    {
        public const int NotEnoughCapital = 11122;
        public const int TooFewDiamonds = 14077;
        public const int NotOffered = 15067;
        public const int NoShareLeft = 15114;
        public const int HasCompany = 15174;
        public const int AttributesTooLow = 15201;
        public const int NotEnoughOwnCapital = 15261;
        public const int NoCompany = 15266;
        public const int NeedsOnlineShopLicence = 15341;
        public const int NeedsGameCompanyLicence = 15351;
    }
}
