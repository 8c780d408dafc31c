using System.Text.Json.Serialization;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A job: one level of a career line. The player holds a copy, with its progress.</summary>
public sealed record Job
{
    const float PromotionShare = 0.8f;
    const int TaskPerformanceDivisor = 20;

    public int id; // the next level has the next id
    public string jobName = "", jobName_cht = "", jobName_eng = "";
    [Required, Kind(typeof(JobLine))] public int jobType;
    [Range(1, 10)] public int jobLevel;

    // What an applicant needs.
    [Amount] public int leader, passion, foresight, social, iq;
    [Row<Certificate>] public int[] skillId = [];
    [Row<Profession>] public int professionId;

    [Required, Range(0, 20_000)] public int money; // pay for eight hours
    [Required, Row<Sence>] public int sceneId; // the workplace
    [Range(0, 23)] public int StartWorkHour;
    [Range(1, 24)] public int EndWorkHour;
    [Range(-20, 0)] public int costEnergy; // change of energy per hour
    [Amount] public int dailyCost; // daily cost of living with this job
    [Required, Picture("icon")] public string image = "";
    [Change, Length(5)] public int[] baseAttr = []; // gained in a shift: social, foresight, passion, IQ, leadership
    [Row<JobTask>] public int[] upTaskIds = []; // required for promotion
    [Required, Amount] public int limitValue; // maximum performance

    [Amount, Progress] public int value; // performance so far
    [Progress] public List<JobTaskState> JobTaskStates = [];

    [Unread] public int healthy, exp;
    [Unread] public double[] gameAttr = [];

    /// <summary>The attributes that an applicant needs.</summary>
    [JsonIgnore]
    public Attributes RequiredAttributes => new(leader, social, foresight, passion, iq);

    /// <summary>The performance that a promotion needs.</summary>
    [JsonIgnore]
    public int PerformanceForPromotion => (int)(limitValue * PromotionShare);

    /// <summary>The performance that a finished daily task or week task adds.</summary>
    [JsonIgnore]
    public int PerformanceForTask => limitValue / TaskPerformanceDivisor;

    /// <summary>The length of a whole shift.</summary>
    [JsonIgnore]
    public int ShiftHours => EndWorkHour - StartWorkHour;

    /// <summary>The attributes gained in a shift, unless its mini-game has gains of its own.</summary>
    [JsonIgnore]
    public Attributes ShiftGains => baseAttr is [var socialGain, var foresightGain, var passionGain, var iqGain, var leaderGain]
        ? new Attributes(leaderGain, socialGain, foresightGain, passionGain, iqGain)
        : default;
}

/// <summary>The progress of a promotion task of the player's job.</summary>
public sealed record JobTaskState
{
    public int id; // of JobTask
    public int current;
}

/// <summary>An award for winning a number of shifts.</summary>
public sealed record JobAward
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    [Required, Amount] public int con1; // shifts to win
    [Unread] public int type;
    [Unread] public int[] con2 = [];
}

/// <summary>A task that must be done before a promotion.</summary>
public sealed record JobTask
{
    public int id;
    [Kind(typeof(JobTaskKind))] public int para1;

    // What is required, or how much.
    [Row<Certificate>(When = nameof(para1), Is = JobTaskKind.HoldCertificate)]
    [Row<Profession>(When = nameof(para1), Is = JobTaskKind.HoldMajor)]
    [Row<JobAward>(When = nameof(para1), Is = JobTaskKind.HoldAward)]
    public int para2;

    [Row<Certificate>(When = nameof(para1), Is = JobTaskKind.HoldAward)] public int para3;

    [Row<Sence>] public int senceId; // where it is done, 0 if there is no single building
    public bool isForOneDay; // its progress starts again every day
    public string info = "", info_cht = "", info_eng = "";

    /// <summary>Whether the task requires the certificate or the major that a course grants.</summary>
    public bool AsksFor(Certificate course) => para1 switch
    {
        JobTaskKind.HoldCertificate => para2 == course.id,
        JobTaskKind.HoldMajor => para2 == course.professionId,
        JobTaskKind.HoldAward => para3 == course.id,
        _ => false,
    };
}
