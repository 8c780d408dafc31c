using System.Text.Json.Serialization;

namespace LanternStreet.Core.Data;

/// <summary>A job: one level of a career line. The player holds a copy, with its progress.</summary>
public sealed record Job
{
    const float PromotionShare = 0.8f;
    const int TaskPerformanceDivisor = 20;

    public int id; // the next level has the next id
    public string jobName = "", jobName_cht = "", jobName_eng = "";
    public int jobType; // the career line
    public int jobLevel; // counted from 1

    // The attributes that an applicant needs.
    public int leader;
    public int passion;
    public int foresight;
    public int social;
    public int iq;

    public int[] skillId = []; // required certificates
    public int professionId; // required study major, 0 none
    public int money; // pay for eight hours
    public int sceneId; // the workplace, a PlaceId
    public int StartWorkHour;
    public int EndWorkHour;
    public int costEnergy; // per hour
    public int dailyCost; // daily cost of living with this job
    public string image = "";
    public int[] baseAttr = []; // gained in a shift: social, foresight, passion, IQ, leadership
    public int[] upTaskIds = []; // JobTask rows required for promotion
    public int limitValue; // maximum performance

    public int value; // performance so far
    public List<JobTaskState> JobTaskStates = [];

    // Columns that no rule reads.
    public int healthy;
    public int exp;
    public double[] gameAttr = [];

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
    public int con1; // shifts to win

    // Columns that no rule reads.
    public int type;
    public int[] con2 = [];
}

/// <summary>A task that must be done before a promotion.</summary>
public sealed record JobTask
{
    public int id;
    public int para1; // a JobTaskKind
    public int para2;
    public int para3;
    public int senceId; // the building where it is done, 0 if there is no single one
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
