using System.Text.Json.Serialization;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

public partial class PlayerData
{
    public bool isEmployee;
    public Job? job; // with the states of its promotion tasks; kept after the job has ended
    public int jobExp; // hours worked
    [Unread] public int workdays;
    public int dayWork; // today's work; 0 every morning
    public bool missedShift; // and the boss has not mentioned it yet
    public int lazyTime; // above 6 the boss only offers dismissal
    public int TopJobLevel;
    public List<int> dealtWorkCards = []; // RandomEvent rows, the latest last
    public int unansweredWorkCard; // the row of the card that waits for an answer
    public bool ShowJobRemind;
    public List<MyJobAward> myJobAwards = [];
    public List<EventControl> JobTriggerEventList = []; // set aside while employed

    public bool isStudent;
    [Unread] public int lessonDay;
    public Certificate? cer; // being studied
    public List<Certificate> cers = [];

    public List<MyBook> books = [];
    public int libraryHour;
    public int[] ReadingBuffs = new int[5]; // level for each attribute
    public int[] ReadingBuffPro = [10, 10, 10, 10, 10]; // percent for each attribute
    public int HouseReading; // 1: may read at home but has not yet; 2: has read at home

    public int WritingNumber; // words of the manuscript
    [Range(NovelKind.None, NovelKind.Space)] public int WritingType; // a NovelKind: that of the last commission
    public int WritingStatus; // a ManuscriptStatus
    public int WritingBestScore;
    public int WritingTip; // a WritingHint
    public int writingSubmissions;
    public int[] writingFans = new int[3]; // by genre; not yet added to the company's fans
    public int[] writingFansHouse = new int[3]; // by genre, all that were ever won
    public int[] writingNums = new int[3]; // words submitted by genre
    [Unread] public List<Novel> novels = [];

    /// <summary>The player's job, or null before the first one and after a resignation or a dismissal.</summary>
    [JsonIgnore]
    public Job? CurrentJob => isEmployee ? job : null;

    /// <summary>What <see cref="ReadingBuffs"/> adds to every hour of reading.</summary>
    [JsonIgnore]
    public Attributes ReadingBonus => new(
        Leader: ReadingBuffs[0],
        Foresight: ReadingBuffs[1],
        Passion: ReadingBuffs[2],
        Social: ReadingBuffs[3],
        Iq: ReadingBuffs[4]);
}
