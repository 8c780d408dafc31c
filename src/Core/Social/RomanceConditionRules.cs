namespace LanternStreet.Core.Social;

/// <summary>What each contact asks for at each step of a courtship, and how much of it the player has been told.</summary>
public sealed class RomanceConditionRules(DataManager life)
{
    const int LargeOfficeLevel = 3;

    PlayerData Player => life.PlayerData;

    /// <summary>All conditions of a flirt, a first date, a confession or the wedding with a contact, known or not.</summary>
    public static RomanceCondition[] AllOf(Npc npc, ActionName action) => action switch
    {
        ActionName.Flirt => OfFlirt(npc.id),
        ActionName.Date when npc.dateNum == 0 => OfFirstDate(npc),
        ActionName.Love => [RomanceCondition.Lantern, .. OfConfession(npc.id)],
        ActionName.Marry => [RomanceCondition.ListedCompany, RomanceCondition.OwnHome],
        _ => [],
    };

    /// <summary>The conditions of an action that the contact has named.</summary>
    public RomanceCondition[] KnownOf(Npc npc, ActionName action) =>
        [.. AllOf(npc, action).Where(condition => npc.knownConditions.Contains((int)condition))];

    /// <summary>What the player still lacks of all that a contact asks for, known or not.</summary>
    public IEnumerable<RomanceCondition> MissingOf(Npc npc, ActionName action) =>
        AllOf(npc, action).Where(condition => !IsMet(condition));

    /// <summary>Whether the player has all that a contact asks for, known or not.</summary>
    public bool MeetsAll(Npc npc, ActionName action) => !MissingOf(npc, action).Any();

    public bool IsMet(RomanceCondition condition) => condition switch
    {
        RomanceCondition.Manuscript => Player.writingSubmissions > 0,
        RomanceCondition.Computer => life.checkComputer(),
        RomanceCondition.Shares => Player.myStocks.Count > 0,
        RomanceCondition.Bicycle => life.checkProp2(GoodsId.Bicycle),
        RomanceCondition.KungFu => Player.learnkongfu > 0,
        RomanceCondition.StraightLine => life.CheckCerById(CertificateId.StraightLine),
        RomanceCondition.Phone => life.checkPhone(),
        RomanceCondition.Lantern => life.checkPropById(GoodsId.LanternForTwo),
        RomanceCondition.OwnHome => Player.hasHome,
        RomanceCondition.RiverHome => OwnsHomeFrom(HouseId.RiverRooms),
        RomanceCondition.RooftopHome => OwnsHomeFrom(HouseId.RooftopGarden),
        RomanceCondition.Lighthouse => OwnsHomeFrom(HouseId.Lighthouse),
        RomanceCondition.Company => HasCompany,
        RomanceCondition.LargeOffice => HasCompany && HighestOfficeLevel >= LargeOfficeLevel,
        RomanceCondition.ListedCompany => Player is { myCompanyType: CompanyType.GameCompany, gameCompanyBase.Listing: true },
        RomanceCondition.Dog => Player.pet_dog != null && life.GetProp2ByType(GoodsKind.Dog) > 0,
        RomanceCondition.Cat => Player.pet_cat != null && life.GetProp2ByType(GoodsKind.Cat) > 0,
        RomanceCondition.Flowerpot => Player.flowerpot1_id != 0 || Player.flowerpot2_id != 0,
        // A contact asks for this only until the present is given.
        RomanceCondition.FirstPresent => false,
        RomanceCondition.HouseForSale => life.GameData.AllHouses.Find(Player.myHouse.id) is { IsForRent: false },
        _ => throw new ArgumentOutOfRangeException(nameof(condition)),
    };

    public string NameOf(RomanceCondition condition) => TextOf(condition, Txt.Names, Txt.DateNames);

    /// <summary>A sentence that says where the player gets what a condition asks for.</summary>
    public string HintOf(RomanceCondition condition) => condition switch
    {
        RomanceCondition.ListedCompany when Player.myCompanyType == CompanyType.GameCompany =>
            life.GetCommonContentById(Txt.ListYourCompany),
        RomanceCondition.LargeOffice when HasCompany => life.GetCommonContentById(Txt.UpgradeYourOffice),
        _ => TextOf(condition, Txt.Hints, Txt.DateHints),
    };

    /// <summary>Says what a contact is known to wait for. Null if there is nothing.</summary>
    public string? DescribeMissing(Npc npc, ActionName action)
    {
        var missing = Array.FindAll(KnownOf(npc, action), condition => !IsMet(condition));
        return missing.Length == 0 ? null : Describe(npc, missing);
    }

    /// <summary>Says that a contact waits for what these conditions ask for, with a hint if it is one thing.</summary>
    public string Describe(Npc npc, RomanceCondition[] missing)
    {
        var names = string.Join(" · ", missing.Select(NameOf));
        var hint = missing is [var only] ? HintOf(only) : "";
        return string.Format(life.GetCommonContentById(Txt.WaitsFor), life.GetContactNameById(npc.id), names, hint).Trim();
    }

    /// <summary>What a contact says before a confession about the wedding that might follow.</summary>
    public string DescribeWedding() => life.GetCommonContentById(Player.myCompanyType switch
    {
        _ when life.CheckMarried() => Txt.NoSecondWedding,
        _ when IsMet(RomanceCondition.ListedCompany) => IsMet(RomanceCondition.OwnHome) ? Txt.WeddingIsPossible : Txt.WeddingNeedsHome,
        CompanyType.GameCompany => Txt.WeddingNeedsListing,
        CompanyType.OnlineShop => Txt.WeddingNeedsOtherCompany,
        _ => Txt.WeddingNeedsCompany,
    });

    /// <summary>Makes conditions known to the player. Returns whether all of them are met.</summary>
    internal bool Reveal(Npc npc, params RomanceCondition[] conditions)
    {
        npc.knownConditions = [.. npc.knownConditions.Union(conditions.Select(condition => (int)condition))];
        return conditions.All(IsMet);
    }

    bool HasCompany => Player.myCompanyType != CompanyType.None;

    int HighestOfficeLevel => Math.Max(Player.gameCompanyBase.officeLevel, Player.businessCompanyBase.officeLevel);

    bool OwnsHomeFrom(int houseId) => Player.hasHome && Player.myHouse.id >= houseId;

    string TextOf(RomanceCondition condition, TextRange texts, TextRange dateTexts) => life.GetCommonContentById(
        condition < RomanceCondition.Dog ? texts[(int)condition] : dateTexts[condition - RomanceCondition.Dog]);

    static RomanceCondition[] OfFirstDate(Npc npc) => npc.id switch
    {
        ContactId.Librarian or ContactId.Projectionist => [RomanceCondition.Dog],
        ContactId.Banker or ContactId.GameStudioBoss => [RomanceCondition.Cat],
        ContactId.TravelGuide or ContactId.CafeOwner => [RomanceCondition.Flowerpot],
        ContactId.NetCafeOwner => [npc.giftNum == 0 ? RomanceCondition.FirstPresent : RomanceCondition.HouseForSale],
        _ => [],
    };

    static RomanceCondition[] OfFlirt(int contactId) => contactId switch
    {
        ContactId.Librarian => [RomanceCondition.Manuscript],
        ContactId.NetCafeOwner or ContactId.Projectionist => [RomanceCondition.Computer],
        ContactId.Banker => [RomanceCondition.Shares],
        ContactId.TravelGuide => [RomanceCondition.Bicycle],
        ContactId.GameStudioBoss => [RomanceCondition.KungFu],
        ContactId.DesignBoss => [RomanceCondition.StraightLine],
        ContactId.CafeOwner => [RomanceCondition.Phone],
        _ => [],
    };

    static RomanceCondition[] OfConfession(int contactId) => contactId switch
    {
        ContactId.Librarian => [RomanceCondition.OwnHome],
        ContactId.NetCafeOwner or ContactId.TravelGuide => [RomanceCondition.RiverHome, RomanceCondition.Company],
        ContactId.Banker or ContactId.GameStudioBoss => [RomanceCondition.RooftopHome, RomanceCondition.LargeOffice],
        ContactId.CafeOwner => [RomanceCondition.Lighthouse, RomanceCondition.ListedCompany],
        _ => [],
    };

    static class Txt
    {
        public const int WaitsFor = 741540;
        public const int WeddingNeedsCompany = 744313;
        public const int WeddingNeedsOtherCompany = 744314;
        public const int WeddingNeedsListing = 744315;
        public const int WeddingNeedsHome = 744316;
        public const int WeddingIsPossible = 744317;
        public const int NoSecondWedding = 744400;
        public const int ListYourCompany = 742210;
        public const int UpgradeYourOffice = 742211;

        /// <summary>By <see cref="RomanceCondition"/>.</summary>
        public static readonly TextRange Names = new(741500, 15);

        /// <summary>By <see cref="RomanceCondition"/>.</summary>
        public static readonly TextRange Hints = new(741520, 15);

        /// <summary>From <see cref="RomanceCondition.Dog"/> on.</summary>
        public static readonly TextRange DateNames = new(742200, 5);

        /// <summary>From <see cref="RomanceCondition.Dog"/> on.</summary>
        public static readonly TextRange DateHints = new(742205, 5);
    }
}
