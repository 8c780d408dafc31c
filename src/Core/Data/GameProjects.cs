using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A kind of game to make: a genre with a theme.</summary>
public sealed record GameProject
{
    public int id;
    [Required, Row<GameCompanyTechTree>] public int typeId; // genre
    [Required, Row<GameCompanyTechTree>] public int contentId; // theme
    [Range(1, 3)] public int degree; // how well the two fit
    [Range(1, 9), Length(3)] public int[] stagePoint = []; // points of each stage
    [Amount] public int cost;
    [Amount, Length(2)] public int[] saleRange = []; // lowest and highest price
    public double basicValue;
    [Unread] public int skillValue;
}

/// <summary>A choice made before a game is begun.</summary>
public sealed record GameProjectPre
{
    public int id;
    [Kind(typeof(GamePresetKind))] public int type;
    [Required, Row<GameCommon>] public int nameId;
    public double timePara; // factor
    public double costPara; // factor
    public double pricePara; // factor
}

/// <summary>Something to research: genres, themes and qualities.</summary>
public sealed record GameCompanyTechTree
{
    public int id;
    [OneOf(ResearchKind.GameType, ResearchKind.GameContent, ResearchKind.Quality)] public int kind;
    [Range(1, 8, When = nameof(kind), Is = ResearchKind.Quality)] public int qualityType;
    public string name = "", name_cht = "", name_eng = "";
    [Amount] public int cost, costDay;
    [OneOf(0, 1)] public int unlock; // 1: a new company knows it
    public double qualityPara;
}

/// <summary>A part of the company's own engine.</summary>
public sealed record GameEngineTech
{
    public int id;
    [Range(1, EngineDesign.PartCount)] public int type;
    [Required, Row<GameCommon>] public int nameId;
    [Amount] public int devCost, devDays;
    [Range(0, 9)] public int unLockLv; // the engine's level it needs
    [Amount] public int costPoints;
}

/// <summary>A platform that games are made for.</summary>
public sealed record GamingPlatform
{
    public int id;
    [Required, Untranslated] public string name = "";
    [Range(1, 10)] public int years; // the company's year in which it is offered
    [Amount] public int licenceFee; // in thousands
    [Required, Row<GameCompanyTechTree>] public int popularTypeId; // the most popular genre on it
    [Range(1, 100)] public int per; // its share of the market in percent
    [Amount] public int cost; // what players pay for it, in thousands
    [Unread] public int degree;
}
