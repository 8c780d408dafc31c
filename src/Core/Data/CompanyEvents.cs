using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>An event in the life of the player's company.</summary>
public sealed record BaseEvent
{
    public int id;
    [Kind(typeof(StepMode))] public int mode;
    [Required, Row<BaseEventDialog>] public int dialogId; // its first line
    [Kind(typeof(StepEnding))] public int eventType;
    [Text] public int[] optionIds = [];
    [Row<Condition>] public int conditionId; // negative numbers are conditions of the rent

    // For each option or result.
    [Required, Row<BaseEvent>, Length(nameof(optionIds), When = nameof(eventType), Is = StepEnding.Answers)]
    public int[] nextEventId = [];

    [OneOf(0, 1)] public int saveEventTrend; // 1: recorded as a BaseEventTrend
    [Range(0, 3)] public int extra; // an additional effect
    [Picture("story", When = nameof(extra), Is = BaseEventController.ShowsPicture)] public string extraPara = "";
    [Amount, Length(0, 1, 5)] public int[] changeDate = []; // time that passes: year, month, day, hour, minute
    [Change] public long money, funds;
    [Row<Contact>(Entry = 0)] public int[] changeEquity = []; // a shareholder, change in percent
    [Row<Contact>(Entry = 1), Row<Contact>(Entry = 3)] public int[] dilutedShares = []; // percent, its new holder; twice or not
    [Change, Length(0, 3)] public int[] changeStaff = []; // loyalty, health, mood
    [Row<Staff, BusinessStaff>] public int[] addStaff = [];
    [OneOf(0, 1)] public int RecruitTip; // 1: the online shop is told to hire
    [Kind(typeof(CompanyEventEffects.RewardType))] public int rewardType;

    // What the reward is, or how much.
    [Row<MyCompanyInvest>(When = nameof(rewardType), Is = CompanyEventEffects.RewardType.StartUp)]
    [Row<Shop>(When = nameof(rewardType), Is = CompanyEventEffects.RewardType.GoodsOnSale)]
    [Row<Shop>(When = nameof(rewardType), Is = CompanyEventEffects.RewardType.Goods)]
    [Row<Certificate>(When = nameof(rewardType), Is = CompanyEventEffects.RewardType.Certificate)]
    public int rewardValue;

    [Picture("place", IsStaged = true)] public string place = "";
    [Picture(IsStaged = true)] public string picture = "";
}

/// <summary>When and where a company event begins. 0 stands for "any".</summary>
public sealed record BaseEventControl
{
    public int id;
    [Kind(typeof(CompanyType))] public int myCompanyType;
    [OneOf(0, Mode.富人, Mode.平民)] public int mode;
    [Kind(typeof(CompanyEventTrigger))] public int mainCondition;
    [Amount] public int[] mainConditionPara1 = [];
    [Amount] public int[] mainConditionPara2 = [];
    [Kind(typeof(CompanyEventQueue.Comparison))] public int mainConditionPara1Check;
    [Kind(typeof(CompanyEventQueue.SpecialCondition))] public int specialCondition, specialCondition2;

    [Row<BaseEvent>(When = nameof(specialCondition), Is = CompanyEventQueue.SpecialCondition.EventWasPlayed)]
    [Row<BaseEvent>(When = nameof(specialCondition2), Is = CompanyEventQueue.SpecialCondition.DaysSinceEvent)]
    [Row<Contact>(When = nameof(specialCondition), Is = CompanyEventQueue.SpecialCondition.Shareholders)]
    public int[] specialConditionPara = [];

    [Row<BaseEvent>(When = nameof(specialCondition2), Is = CompanyEventQueue.SpecialCondition.EventWasPlayed)]
    [Row<Contact>(When = nameof(specialCondition2), Is = CompanyEventQueue.SpecialCondition.Shareholders)]
    [Row<Certificate>(When = nameof(specialCondition2), Is = CompanyEventQueue.SpecialCondition.LacksCertificate)]
    public int[] specialCondition2Para = [];

    [Row<BusinessSupply>] public int goods; // what the online shop must have offered, because the story is about it
    [OneOf(0, 1)] public int saveControlID; // 1: recorded, so that it does not become due again
    [OneOf(0, 1)] public int del; // 1: happens once
    [OneOf(0, 1, 2)] public int canWait; // 1: waits until EventPace has room; 2: waits for a day without an event
    [Row<Sence>] public int[] senceID = [];
    [Required, Row<BaseEvent>] public int eventHeadID; // its first step
}

/// <summary>A line of a company event; a negative npcId is a special speaker.</summary>
public sealed record BaseEventDialog : StagedLine
{
    public int id;
    [Row<Contact>] public int npcId;
    public string content = "", content_cht = "", content_eng = "";
    [Row<BaseEventDialog>] public int nextID; // 0 ends the dialogue
    [Kind(typeof(PlaceholderKind))] public int textReplaceID;
    [Row<BaseEventDialog>] public int[] alternatives = []; // their words take turns with these
    [Row<BaseEventDialog>] public int secondAssistantLine; // replaces this line while the second assistant works
}
