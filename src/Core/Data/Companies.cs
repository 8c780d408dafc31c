using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>The attribute thresholds for the founder of a company (1 online shop, 2 game company).</summary>
public sealed record CompanyAttr
{
    public int id;
    [Amount, Length(5)] public int[] attrList = []; // thresholds: leadership, social, foresight, passion, IQ
    [Unread] public string name = "";

    public Attributes RequiredAttributes => attrList is [var leader, var social, var foresight, var passion, var iq]
        ? new Attributes(leader, social, foresight, passion, iq)
        : default;
}

/// <summary>A goal for the player's company.</summary>
public sealed record CompanyTask
{
    public int id;
    [Required, Kind(typeof(CompanyType))] public int type;
    [Required, Text] public int nameID;
    [Required, Text] public int desID;
    [Required, Text] public int awardID;
    [Kind(typeof(CompanyGoal))] public int condition;

    // Else how much.
    [Kind(typeof(CompanyType), When = nameof(condition), Is = CompanyGoal.CompanyType)]
    public int conditionPara;

    [Amount] public int funds; // paid to the company, × 10,000
    [Text] public int[] diaIDs = [];

    public CompanyGoal Goal => (CompanyGoal)condition;
}

/// <summary>A start-up that the player's company can invest in.</summary>
public sealed record MyCompanyInvest
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    [Required, Amount] public int cost; // × 10,000
    [Amount, Length(2)] public int[] sellWeek = []; // weeks it is locked: at least, at most
    [Unread] public int type;
}

/// <summary>A kind of employee of the online shop.</summary>
public sealed record BusinessStaff
{
    public int id;
    [Required, Kind(typeof(ShopJob))] public int jobId;
    [Row<BusinessCommon>] public int introductionId; // how they apply, 0 for those who come in a story
    public string name = "", name_cht = "", name_eng = "";
    [Required, Person] public string avatar = "";
    [Required, Amount] public int baseSalary;
    [Amount] public int salaryRate;
    [Amount] public int numLimit; // how many may be employed
    [Amount] public int ability, abilityLimit;
}

/// <summary>A good that the online shop can add to its range.</summary>
public sealed record BusinessSupply
{
    public int id;
    [Range(1, 4)] public int type;
    public string name = "", name_cht = "", name_eng = "";
    [Required, Amount] public int price; // the market price
    [Amount] public int dailyOrders; // the new orders that the shop must have had in a day
}
