using System.Globalization;
using LanternStreet.Core.Save;

namespace LanternStreet.Core.Rules;

/// <summary>
/// One life and the rules that all features share, one file for each topic. These rules keep every value in its range and
/// refuse nothing. The rules of a feature are a class of their own, listed in DataManager.Features.cs.
/// </summary>
public sealed partial class DataManager(
    GameData gameData, IShell shell, TimeProvider clock, Random random, SaveSlots? slots = null)
{
    /// <summary>The saved state. It stays the same object when another life is begun or loaded.</summary>
    public PlayerData PlayerData { get; } = new();

    public GameData GameData => gameData;
    public IShell Shell => shell;

    /// <summary>The real time of the player's machine; the time of the life is in <see cref="PlayerData"/>.</summary>
    public TimeProvider Clock => clock;

    /// <summary>The dice of this life.</summary>
    public Random Random => random;

    /// <summary>Where lives are saved; a life without them leaves no trace.</summary>
    public SaveSlots? Slots => slots;

    /// <summary>A life on its first morning.</summary>
    public static DataManager NewLife(
        GameData tables, IShell shell, TimeProvider clock, Random random, SaveSlots? slots = null)
    {
        var life = new DataManager(tables, shell, clock, random, slots);
        life.initPlayerData();
        return life;
    }

    // What a life tells whoever shows it. Each is raised when the change is complete.

    public event Action changeTimeEvent = delegate { };
    public event Action changePlayerEvent = delegate { }; // attributes, health, energy, pressure, money, points
    public event Action changeContinuedPressEvent = delegate { };
    public event Action changeDiamondsEvent = delegate { };
    public event Action SyncSeasonTip = delegate { };
    public event Action AddPropEvent = delegate { }; // a new kind of goods in the backpack
    public event Action WeekTaskDoneEvent = delegate { };
    public event Action AddInvestEvent = delegate { };

    internal void RaisePlayerChanged() => changePlayerEvent();

    internal void RaiseContinuedPressChanged() => changeContinuedPressEvent();

    // What is true while the game runs and is forgotten when it ends.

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

    // Rows of the table of places that rules ask for.
    const int Home = 1;
    const int Map = 17;
    const int Coffee = 18;
    const int BusinessOffice = 20;
    const int GameOffice = 21;
    const int ExamHall = 24;

    public bool IsAtHome => senceNow.id == Home;

    internal bool IsOnMap => senceNow.id == Map;

    /// <summary>The month in which a new role learns how the street works.</summary>
    bool IsFirstMonth => PlayerData is { year: 1999, month: 1 };

    int FirstMonthDay => IsFirstMonth ? PlayerData.day : 0;

    // Draws with the dice of this life.

    /// <summary>Draws different numbers among as many candidates as asked, counted up from the first one.</summary>
    public int[] getNumbersInRange(int first, int candidates, int count)
    {
        var pool = Enumerable.Range(first, candidates).ToArray();
        for (var drawn = 0; drawn < count; drawn++)
        {
            var place = random.Next(drawn, candidates);
            (pool[drawn], pool[place]) = (pool[place], pool[drawn]);
        }
        return pool[..count];
    }

    /// <summary>Mixes a list in place. Every entry changes places with any but the last; two entries always swap.</summary>
    public List<T> Shuffle<T>(List<T> list)
    {
        for (var place = 0; place < list.Count; place++)
        {
            var partner = random.Next(list.Count - 1);
            (list[place], list[partner]) = (list[partner], list[place]);
        }
        return list;
    }

    /// <summary>Real days from a noted date and time until today; 0 when nothing is noted.</summary>
    public int GetIntervalDays(string noted) =>
        DateTime.TryParse(noted, CultureInfo.InvariantCulture, out var then)
            ? (clock.GetLocalNow().Date - then.Date).Days
            : 0;
}
