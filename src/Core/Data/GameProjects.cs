namespace LanternStreet.Core.Data;

/// <summary>A kind of game to make: a genre with a theme.</summary>
public sealed record GameProject
{
    public int id;
    public int typeId; // genre
    public int contentId; // theme
    public int degree; // 1 to 3, how well the two fit
    public int[] stagePoint = []; // points of each stage
    public int cost;
    public int[] saleRange = []; // lowest and highest price
    public double basicValue;

    // Columns that no rule reads.
    public int skillValue;
}

/// <summary>A choice made before a game is begun: 2D or 3D (type 1), style (2), size (3).</summary>
public sealed record GameProjectPre
{
    public int id;
    public int type;
    public int nameId; // of GameCommon
    public double timePara; // factor
    public double costPara; // factor
    public double pricePara; // factor
}

/// <summary>Something to research: genres, themes and qualities.</summary>
public sealed record GameCompanyTechTree
{
    public int id;
    public int kind; // 3 is a quality
    public int qualityType; // 1 to 3
    public string name = "", name_cht = "", name_eng = "";
    public int cost;
    public int costDay;
    public int unlock; // initial state in a new company
    public double qualityPara;
}

/// <summary>A part of the company's own engine.</summary>
public sealed record GameEngineTech
{
    public int id;
    public int type;
    public int nameId; // of GameCommon
    public int devCost;
    public int devDays;
    public int unLockLv; // the engine's level it needs
    public int costPoints;
}

/// <summary>A platform that games are made for.</summary>
public sealed record GamingPlatform
{
    public int id;
    public string name = ""; // the same in every language
    public int years; // the company's year in which it is offered
    public int per; // share in percent
    public int licenceFee; // in thousands
    public int cost; // in thousands
    public int popularTypeId; // the most popular genre on it

    // Columns that no rule reads.
    public int degree;
}
