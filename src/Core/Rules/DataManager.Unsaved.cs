namespace LanternStreet.Core.Rules;

/// <summary>What is true while the game runs and is forgotten when it ends.</summary>
public sealed partial class DataManager
{
    public const string devDate = "1107"; // of the build, shown beside the version
    public const int gamePoint = 10; // for each level of a leisure puzzle
    public const int gameMoney = 20;
    public const int funds = 1_000_000; // that friends are asked to raise for a company
    public const int Match3LevelLimit = 801;
    public const float interest = 0.001f; // of the bank, a day

    public bool testVersion; // offers the developers' panels
    public bool BusinessCompanyMode = true; // an online shop can be founded

    // Where the role is, and where it is going.
    public Sence senceNow = new();
    public int SenceID; // building it was last led to
    public int mapIndex = 1;
    public bool ShowBuildingUI; // the map opens that building on arrival
    public bool showSleepPanel; // a night has passed in the dark, and home shows its morning
    public string GameToSence = ""; // to return to after a mini-game
    public bool inNetBar; // the mini-game is played in the internet cafe

    // What a work shift or a match hands to its mini-game, and what the game has brought so far.
    public int workValue;
    public int workTimes;
    public int workGames = 1;
    public Boxer? boxer;
    public int gameGetPoint;
    public int gameGetMoney;

    public bool SickBlink;
    public int saveNum; // slot of this life, 1 to 5; 0 until the player has chosen one

    /// <summary>Today as a number that can be compared: year, month and day in one.</summary>
    public int gameDate => PlayerData.year * 10_000 + PlayerData.month * 100 + PlayerData.day;

    /// <summary>The time of day as opening hours are written: 8 o'clock is 800.</summary>
    public int gameTime => PlayerData.hour * 100;
}
