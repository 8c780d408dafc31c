using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A person that the game company can hire.</summary>
public sealed record Staff
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string des = "", des_cht = "", des_eng = "";
    [Required, Person] public string avatar = "";
    [Range(1, StaffRules.StarRank)] public int rank; // star employees are not hired in the usual way
    [Required, Kind(typeof(StaffJob)), Row<GameCommon>] public int jobId;
    [Amount] public int ability, diligence, talent;
    [Required, Amount] public int baseSalary; // when hired for the first time
}

/// <summary>A course for the game company's staff.</summary>
public sealed record GameCompanyTraining
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    [Range(StaffJob.Programmer, TrainingRules.OtherJob)] public int jobId; // the StaffJob it is for, or OtherJob
    [Amount] public int abilityBase; // ability gained
    [Amount] public int diligenceBase; // diligence gained
    [Amount] public int trainingCost;
    [Required, Amount] public int trainingDays;
}

/// <summary>An event among the game company's staff.</summary>
public sealed record GameCompanyEvent
{
    public int id;
    [Row<Staff>] public int staffId;
    [Kind(typeof(StaffTalkKind))] public int mode; // the group it is drawn from
    [OneOf(0, 1)] public int head; // 1 begins a chain
    [Required, Row<GameCompanyEventDialogue>] public int dialogueId; // its first line
    [Kind(typeof(StaffTalkController.RowEnding))] public int eventType;
    [Row<GameCommon>] public int[] optionIds = [];

    // For each option or result.
    [Required, Row<GameCompanyEvent>]
    [Length(nameof(optionIds), When = nameof(eventType), Is = StaffTalkController.RowEnding.Answers)]
    [Length(5, When = nameof(eventType), Is = StaffTalkController.RowEnding.DrawsLots)]
    public int[] nextEventId = [];

    [Kind(typeof(StaffTalkController.Effect))] public int effect;
    [Change] public int effectValue;
}

/// <summary>A line of a staff event.</summary>
public sealed record GameCompanyEventDialogue : StagedLine
{
    public int id;
    [Row<Staff, Contact>(From = 2)] public int roleId; // who speaks: 1 is the event's employee; on the phone a Contact
    public string content = "", content_cht = "", content_eng = "";
    [Row<GameCompanyEventDialogue>] public int nextID; // 0 ends the dialogue
    [Range(0, StaffTalkController.OrderPlaceholders)] public int textReplaceID; // a PlaceholderKind, or OrderPlaceholders
}

/// <summary>A news item about the games industry, and the kind of advert that it makes more effective.</summary>
public sealed record GameCompanyNews
{
    public int id;
    [Amount, Length(0, 3)] public int[] triggerDate = []; // year of the company, season, week; the years from 11 on return in turn
    public string content = "", content_cht = "", content_eng = "";
    [Range(0, 3)] public int AdBonus; // GameCompanyAD.type
    [Unread] public int type;
}

/// <summary>A way to advertise a game.</summary>
public sealed record GameCompanyAD
{
    public int id;
    [Range(1, 3)] public int type;
    public string name = "", name_cht = "", name_eng = "";
    [Amount] public int salesPer; // more sales, in percent
    [Amount] public int cost;
}

/// <summary>A language that a game can be translated into.</summary>
public sealed record GameCompanyLanguage
{
    public int id;
    [Required, Row<GameCommon>] public int nameId;
    [Amount] public int peoples; // number of speakers, in millions
    [Amount] public int cost;
    [Unread] public int costDays;
}
