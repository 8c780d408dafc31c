namespace LanternStreet.Core.Data;

/// <summary>The attribute thresholds for the founder of a company (1 online shop, 2 game company).</summary>
public sealed record CompanyAttr
{
    public int id;
    public int[] attrList = []; // thresholds: leadership, social, foresight, passion, IQ

    // Columns that no rule reads.
    public string name = "";

    public Attributes RequiredAttributes => attrList is [var leader, var social, var foresight, var passion, var iq]
        ? new Attributes(leader, social, foresight, passion, iq)
        : default;
}

/// <summary>A goal for the player's company.</summary>
public sealed record CompanyTask
{
    public int id;
    public int type;
    public int nameID; // text of its name
    public int desID; // text of its description
    public int awardID; // text of its reward
    public int condition; // a CompanyGoal
    public int conditionPara;
    public int funds; // paid to the company, × 10,000
    public int[] diaIDs = []; // texts of its dialogue

    public CompanyGoal Goal => (CompanyGoal)condition;
}

/// <summary>A start-up that the player's company can invest in.</summary>
public sealed record MyCompanyInvest
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public int cost; // × 10,000
    public int[] sellWeek = []; // weeks it is locked: at least, at most

    // Columns that no rule reads.
    public int type;
}

/// <summary>A kind of employee of the online shop.</summary>
public sealed record BusinessStaff
{
    public int id;
    public int jobId;
    public int officeLevel; // of the smallest office that has room for them
    public int introductionId; // the text with which they apply, 0 for those who come with a larger office
    public string name = "", name_cht = "", name_eng = "";
    public string avatar = "";
    public int baseSalary;
    public int salaryRate;
    public int numLimit; // how many may be employed
    public int ability;
    public int abilityLimit;
}

/// <summary>A good that the online shop can add to its range.</summary>
public sealed record BusinessSupply
{
    public int id;
    public int type;
    public string name = "", name_cht = "", name_eng = "";
    public int price;
    public int dailyOrders;
}
