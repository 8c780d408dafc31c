using System.Text.Json.Serialization;

namespace LanternStreet.Core.Data;

/// <summary>A job: one rung of a career line. The player holds a copy, with its progress.</summary>
public sealed record Job
{
    public int id; // the next rung has the next id
    public string jobName = "", jobName_cht = "", jobName_eng = "";
    public int jobType; // the career line
    public int jobLevel; // the rung, from 1
    public int leader, passion, foresight, social, iq; // asked of an applicant
    public int[] skillId = []; // certificates asked for
    public int professionId; // study major asked for, 0 none
    public int money; // for eight hours
    public int sceneId; // where one works
    public int StartWorkHour, EndWorkHour;
    public int costEnergy; // an hour
    public int dailyCost; // what living costs with this job
    public string image = "";
    public int[] baseAttr = []; // gained in a shift: social, foresight, passion, IQ, leadership
    public int[] upTaskIds = []; // JobTask to do before the next rung
    public int limitValue; // the best performance; 80 % of it earns the next rung

    public int value; // performance so far
    public List<JobTaskState> JobTaskStates = [];

    // Columns that no rule reads.
    public int healthy, exp;
    public double[] gameAttr = [];

    /// <summary>The attributes that an applicant needs.</summary>
    [JsonIgnore]
    public Attributes RequiredAttributes => new(leader, social, foresight, passion, iq);

    /// <summary>The attributes gained in a shift, unless its mini-game has gains of its own.</summary>
    [JsonIgnore]
    public Attributes ShiftGains => baseAttr is [var socialGain, var foresightGain, var passionGain, var iqGain, var leaderGain]
        ? new Attributes(leaderGain, socialGain, foresightGain, passionGain, iqGain)
        : default;
}

/// <summary>How far a promotion task of the held job is.</summary>
public sealed record JobTaskState
{
    public int id; // of JobTask
    public int current;
}

/// <summary>A distinction for shifts won.</summary>
public sealed record JobAward
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public int con1; // shifts to win

    // Columns that no rule reads.
    public int type;
    public int[] con2 = [];
}

/// <summary>Something to do before the next rung of a career.</summary>
public sealed record JobTask
{
    public int id;
    public int para1; // what is counted
    public int para2, para3;
    public string info = "", info_cht = "", info_eng = "";
}
