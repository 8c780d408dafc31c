using System.Text.Json.Serialization;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>
/// The saved state of one life. A field's initializer is its value in a new life, and also its value
/// after loading an older save that does not have the field. A release with new fields needs a higher
/// <see cref="Save.SaveFormat.Version"/>.
/// </summary>
public partial class PlayerData
{
    /// <summary>More than a hundred years of daily training bring.</summary>
    const int MaxAttribute = 100_000_000;

    public string dataLabel = ""; // caption of the save slot, rebuilt at every save
    public string name = "player";
    public Mode mode = Mode.平民;
    public List<int> dressData = []; // hair, face, nose, eyebrow, eye, clothes, glasses
    public List<int> bodyData = []; // body, skin, colour of the hair, colours of the clothes
    public int seasonTip = 1;

    // The calendar. A month is a season of 28 days, a year has four of them and the first year is 1999.
    [Range(0, DataManager.MinutesPerHour - 1)] public int minute;
    [Range(0, DataManager.HoursPerDay - 1)] public int hour = 9;
    [Range(1, DataManager.DaysPerWeek)] public int week = 2; // day of the week
    [Range(1, DataManager.DaysPerMonth)] public int day = 9;
    [Range(1, DataManager.MonthsPerYear)] public int month = 1;
    [Range(DataManager.FirstYear, DataManager.LastYear)] public int year = 1999;
    [Range(0, DataManager.MaxWeeks)] public int weeks; // weeks lived

    // Health and attributes.
    public int healthy = 80; // 0 to 100
    public int energy = 100; // 0 to healthy + 20
    public int press; // never below what the home allows
    public bool overstressWaring; // warned of high pressure
    public int pressOut; // breakdowns so far, 0 to 2; the third is worse
    [Range(0, MaxAttribute)] public int leader = 100;
    [Range(0, MaxAttribute)] public int passion = 100;
    [Range(0, MaxAttribute)] public int foresight = 100;
    [Range(0, MaxAttribute)] public int social = 100;
    [Range(0, MaxAttribute)] public int iq = 100;
    [Range(0, MaxAttribute)] public int point; // talent points to spend on attributes
    [Range(0, MaxAttribute)] public int newPoints; // gained since the attributes were last opened
    public int learnkongfu;
    public int learndance;
    public bool isSick;
    public Sick? sick;
    public bool isRegisteredAtHospital; // has paid to see the doctor, and was not cured yet

    // Entrance exam and university.
    public BirthStation station;
    public bool fateTurned; // the fate wheel has been spun and mode is decided
    public bool reExam;
    public List<AnswerMark> examProgress = []; // one for each answered question
    public int examScore;
    public double examTimeLeft;
    public int universityProgress; // above 0 while the university lasts
    public int universityBranch;
    public int universityEvent; // of commonEvent: the event being shown
    public int universityWins;
    public int startMoney;
    public List<Item> testArray = []; // questions of the running test
    public int testNum;
    public ExamMode testMode;
    public ExamResult testResult;
    public List<University> universities = [];
    [Unread] public Profession? profession; // being studied
    public List<Profession> professions = [];

    /// <summary>The current values of the five attributes.</summary>
    [JsonIgnore]
    public Attributes Attributes => new(leader, social, foresight, passion, iq);

    /// <summary>Copies every field from another state. The copy is shallow: both share their lists and records.</summary>
    public void CopyFrom(PlayerData other)
    {
        foreach (var field in typeof(PlayerData).GetFields()) field.SetValue(this, field.GetValue(other));
    }
}
