namespace LanternStreet.Core.Social;

/// <summary>What a contact asks for before a flirt, a date, a confession or the wedding. The values are saved.</summary>
public enum RomanceCondition
{
    Manuscript,
    Computer,
    Shares,
    Bicycle,
    KungFu,
    StraightLine,
    Phone,
    Lantern,
    OwnHome,
    RiverHome,
    RooftopHome,
    Lighthouse,
    Company,
    LargeOffice,
    ListedCompany,
    Dog,
    Cat,
    Flowerpot,
    FirstPresent,
    HouseForSale,
}
