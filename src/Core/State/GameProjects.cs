using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>The game being made; id 0 is none.</summary>
public sealed class MyGameProject : StudioWorkRecord
{
    public int id;
    public string name = "";
    public double[] quality = new double[6];
    [Unread] public int cost;
    public int price;
    public bool isContract;
    public int platformId;
    public int steps;
    public int degree;
    [Unread] public int skillValue;
    [Unread] public List<int> saleRange = [];
    public int[] points = new int[9];
    public int[] stagePoint = new int[3];
    public double[] stepValue = new double[3];
    public int bugs;
    public int bugFixCost; // of the next search for bugs; 0 before the first
    public double dayValue;
    [Unread] public int costdays;
    public int[] step_unlock = new int[3];
    [Range(0, 100)] public int[] step_job = new int[3]; // people at work in each stage
    public int name_size;
    public int name_2d3d;
    public int name_style;
    public GameEngine? gameEngine;
    public bool hasLanguages; // they are chosen and paid for
    public float lanBuff; // the audience that the languages add, as a factor for the company's fans
    public bool allLan; // in every language
    public double speedUp = 1;
    public GameReview? review; // drawn once, when the game is finished
}

/// <summary>What the newspaper's five reviewers say about a finished game.</summary>
public sealed class GameReview
{
    public int fit; // points for how well type and content fit
    public int[] scores = []; // 0 to 10
    public int[] comments = []; // ids of GameCommon
    public int bonus; // added to every score by a sponsor's clip
    public long fine; // paid to the publisher, whose contract asked for more
}

/// <summary>A kind of game that the company has made before, with the bonuses it left behind.</summary>
public sealed class DevelopedGame
{
    public int gameId;
    public int[] step_unlock = new int[3];
    [Unread] public bool succeed;
}

/// <summary>A game on sale.</summary>
public sealed class OnSaleProject
{
    public string name = "";
    public int SN; // serial number among the company's games
    public int devYear;
    public long daySales;
    public long daySalesBase; // of the first day
    [Unread] public long ADSales;
    public List<long> salesList = []; // day by day
    public long income; // what the company has kept so far
    public int soldDays;
    public int price;
    public int score;
    public bool isContract;
    public int commision; // percent that the company keeps of a contract game
    public int platformId;
    public int projectId;
    public int name_size;
    public int name_2d3d;
    public int name_style;
    public int engineCommision;
    public List<int> ADIds = [];
    public int ADDays;
    public int AttrDays;
}

/// <summary>A game whose sale has ended.</summary>
public sealed class SoldProject
{
    public string name = "";
    [Unread] public int devYear;
    [Unread] public bool isContract;
    public long totalSales;
    public long income; // what the company has kept
    public int price;
    public int score;
    public int platformId;
    public int projectId;
    public int name_size;
    public int name_2d3d;
    public int name_style;
    public bool isShow; // its result has been shown
}

/// <summary>A publisher's contract; Id 0 is none.</summary>
public sealed class GameCompanyContract
{
    public int Id; // the kind of game to make
    public int publisherId;
    public int platformId;
    public int score; // the lowest score that the publisher accepts
    public int salesBonus;
    public int commision; // percent that the company keeps
    public int downpayment;
    public int fine;
}
