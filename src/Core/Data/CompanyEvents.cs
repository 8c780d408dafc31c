namespace LanternStreet.Core.Data;

/// <summary>An event in the life of the player's company.</summary>
public sealed record BaseEvent
{
    public int id;
    public int mode; // how it is shown; 2 is by phone
    public int dialogId; // the first BaseEventDialog
    public int eventType;
    public int[] optionIds = []; // texts
    public int conditionId;
    public int[] nextEventId = []; // for each option or answer
    public int saveEventTrend; // 1: recorded as a BaseEventTrend
    public int extra; // an additional effect at the end
    public string extraPara = "";
    public int[] changeDate = []; // time that passes: year, month, day, hour, minute
    public long money;
    public long funds;
    public int[] changeEquity = [];
    public int[] dilutedShares = [];
    public int[] changeStaff = [];
    public int[] addStaff = [];
    public int RecruitTip; // 1: the online shop is told to hire
    public int rewardType;
    public int rewardValue;
    public string place = ""; // the background, a picture in art/place
    public string picture = ""; // the art path of an illustration
}

/// <summary>When and where a company event begins. 0 stands for "any".</summary>
public sealed record BaseEventControl
{
    public int id;
    public int myCompanyType;
    public int mode;
    public int mainCondition;
    public int[] mainConditionPara1 = [];
    public int[] mainConditionPara2 = [];
    public int mainConditionPara1Check;
    public int specialCondition;
    public int specialCondition2;
    public int[] specialConditionPara = [];
    public int[] specialCondition2Para = [];
    public int saveControlID;
    public int del; // 1: happens once
    public int canWait; // 1: not on a day that already had an event
    public int[] senceID = [];
    public int eventHeadID; // the first BaseEvent
}

/// <summary>A line of a company event; a negative npcId is a special speaker.</summary>
public sealed record BaseEventDialog : IStagedLine
{
    public int id;
    public int npcId;
    public string content = "", content_cht = "", content_eng = "";
    public int nextID; // 0 ends the dialogue
    public int diaLOR; // the speaker stands 1 left, 2 right
    public int textReplaceID; // what its placeholders mean
    public int[] alternatives = []; // rows whose words take turns with these

    // How the line is acted: see LineStaging.
    public string gesture = "";
    public string reaction = "";
    public string place = "";
    public string picture = "";

    LineStaging IStagedLine.Staging => new(gesture, reaction, place, picture);
}
