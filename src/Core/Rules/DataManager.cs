using System.Globalization;
using LanternStreet.Core.Save;

namespace LanternStreet.Core.Rules;

/// <summary>
/// One life and the rules that all features share, one file for each topic. These rules keep every value in its range and
/// do not check whether the player can afford an action. The rules of a feature are a class of their own, listed in
/// DataManager.Features.cs.
/// </summary>
public sealed partial class DataManager(
    GameData gameData, IShell shell, TimeProvider clock, Random random, SaveSlots? slots = null)
{
    /// <summary>The label of the build, shown beside the version.</summary>
    public const string devDate = "1107";

    /// <summary>The talent points for each level of a leisure puzzle.</summary>
    public const int gamePoint = 10;

    /// <summary>The cash for each level of a leisure puzzle.</summary>
    public const int gameMoney = 20;

    /// <summary>The capital that founding a company needs.</summary>
    public const int funds = 1_000_000;

    /// <summary>The highest level of the match-3 game.</summary>
    public const int Match3LevelLimit = 801;

    /// <summary>The daily interest rate of the savings.</summary>
    public const float interest = 0.001f;

    // The fields below are not saved. They begin anew when another life is begun or loaded, except those marked with OutlivesLife.

    /// <summary>Whether this is a test build, which offers the developer panels.</summary>
    [OutlivesLife] public bool testVersion;

    /// <summary>Whether an online shop can be founded. The setting of the same name turns it off with 0.</summary>
    [OutlivesLife] public bool BusinessCompanyMode = true;

    /// <summary>The place of the current scene, which stays until the next life's scene opens.</summary>
    [OutlivesLife] public Sence senceNow = new();

    /// <summary>The <see cref="PlaceId"/> of the building that the player was last sent to.</summary>
    public int SenceID;

    /// <summary>Whether the map shows the building <see cref="SenceID"/> when the player arrives.</summary>
    public bool ShowBuildingUI;

    /// <summary>The page of the map that is shown, counted from 1.</summary>
    public int mapIndex = 1;

    /// <summary>Whether a night passed during a black-out, so that the home must show the morning report.</summary>
    public bool showSleepPanel;

    /// <summary>Whether the player's portrait blinks because of a new illness.</summary>
    public bool SickBlink;

    /// <summary>Whether the current mini-game is played in the internet café.</summary>
    public bool inNetBar;

    /// <summary>The points won in the mini-game of the current shift.</summary>
    public int workValue;

    /// <summary>The hours of the current shift.</summary>
    public int workTimes;

    /// <summary>The talent points won so far in the current leisure puzzle.</summary>
    public int gameGetPoint;

    /// <summary>The cash won so far in the current leisure puzzle.</summary>
    public int gameGetMoney;

    /// <summary>The save slot of this life, 1 to 5; 0 until the player has chosen one.</summary>
    public int saveNum;

    /// <summary>Stands for the current life. It is another object as soon as another life is begun or loaded.</summary>
    public object LifeKey { get; private set; } = new();

    /// <summary>Raised as the last step of <see cref="ChangeDate"/>.</summary>
    public event Action changeTimeEvent = delegate { };

    /// <summary>Raised after a change of attributes, health, energy, pressure, money or talent points.</summary>
    public event Action changePlayerEvent = delegate { };

    /// <summary>Raised after a change of the diamonds.</summary>
    public event Action changeDiamondsEvent = delegate { };

    /// <summary>Raised when the backpack gets a good that it did not hold.</summary>
    public event Action AddPropEvent = delegate { };

    /// <summary>Raised when a week task is at its target after an update.</summary>
    public event Action WeekTaskDoneEvent = delegate { };

    /// <summary>Raised when the player gets an investment.</summary>
    public event Action AddInvestEvent = delegate { };

    /// <summary>The saved state. It stays the same object when another life is begun or loaded.</summary>
    public PlayerData PlayerData { get; } = new();

    public GameData GameData => gameData;

    public IShell Shell => shell;

    /// <summary>The real time of the player's machine. The game's time is in <see cref="PlayerData"/>.</summary>
    public TimeProvider Clock => clock;

    /// <summary>The source of all random numbers that affect the saved state.</summary>
    public Random Random => random;

    /// <summary>The save files. Without them nothing is saved.</summary>
    public SaveSlots? Slots => slots;

    public bool IsAtHome => senceNow.id == PlaceId.Home;

    internal bool IsOnMap => senceNow.id == PlaceId.Street;

    /// <summary>Creates a life and gives it the state of a new game.</summary>
    public static DataManager NewLife(
        GameData tables, IShell shell, TimeProvider clock, Random random, SaveSlots? slots = null)
    {
        var life = new DataManager(tables, shell, clock, random, slots);
        life.initPlayerData();
        return life;
    }

    /// <summary>Draws <paramref name="count"/> different numbers from a range of <paramref name="candidates"/> numbers.</summary>
    public int[] getNumbersInRange(int first, int candidates, int count)
    {
        var pool = Enumerable.Range(first, candidates).ToArray();
        for (var drawn = 0; drawn < count; drawn++)
        {
            var index = random.Next(drawn, candidates);
            (pool[drawn], pool[index]) = (pool[index], pool[drawn]);
        }
        return pool[..count];
    }

    /// <summary>
    /// Shuffles a list in place and returns it. The shuffle is not uniform: each entry is swapped with a random one other than
    /// the last, so a list of two is always reversed.
    /// </summary>
    public List<T> Shuffle<T>(List<T> list)
    {
        for (var index = 0; index < list.Count; index++)
        {
            var other = random.Next(list.Count - 1);
            (list[index], list[other]) = (list[other], list[index]);
        }
        return list;
    }

    /// <summary>The real calendar days from a date and time until today; 0 if the text is not a date.</summary>
    public int GetIntervalDays(string dateText) =>
        DateTime.TryParse(dateText, CultureInfo.InvariantCulture, out var date)
            ? (clock.GetLocalNow().Date - date.Date).Days
            : 0;

    internal void RaisePlayerChanged() => changePlayerEvent();

    /// <summary>Marks a field that belongs to the program and its screen, and not to a life.</summary>
    [AttributeUsage(AttributeTargets.Field)]
    internal sealed class OutlivesLifeAttribute : Attribute;
}
