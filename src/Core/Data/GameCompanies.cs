namespace LanternStreet.Core.Data;

/// <summary>A person that the game company can hire.</summary>
public sealed record Staff
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string des = "", des_cht = "", des_eng = "";
    public string avatar = "";
    public int rank; // 4 is a star employee, who is not hired in the usual way
    public int jobId; // the GameCommon text of the job
    public int ability;
    public int diligence;
    public int talent;
    public int baseSalary; // when hired for the first time
}

/// <summary>A course for the game company's staff.</summary>
public sealed record GameCompanyTraining
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public int jobId; // the job it is for
    public int abilityBase; // ability gained
    public int diligenceBase; // diligence gained
    public int trainingCost;
    public int trainingDays;
}

/// <summary>An event among the game company's staff.</summary>
public sealed record GameCompanyEvent
{
    public int id;
    public int staffId;
    public int mode; // the group it is drawn from; 4 is by phone
    public int head; // 1 begins a chain
    public int dialogueId; // the first GameCompanyEventDialogue
    public int eventType;
    public int[] optionIds = []; // texts
    public int[] nextEventId = []; // for each option
    public int effect;
    public int effectValue;
}

/// <summary>A line of a staff event.</summary>
public sealed record GameCompanyEventDialogue : IStagedLine
{
    public int id;
    public int roleId; // who speaks: 1 is the event's employee, else a Staff; on the phone a Contact
    public string content = "", content_cht = "", content_eng = "";
    public int nextID; // 0 ends the dialogue
    public int diaLOR; // the speaker stands 1 left, 2 right
    public int textReplaceID; // what its placeholders mean

    // How the line is acted: see LineStaging.
    public string gesture = "";
    public string reaction = "";
    public string place = "";
    public string picture = "";

    LineStaging IStagedLine.Staging => new(gesture, reaction, place, picture);
}

/// <summary>A news item about the games industry, and the kind of advert that it makes more effective.</summary>
public sealed record GameCompanyNews
{
    public int id;
    public int[] triggerDate = []; // year of the company, season, day
    public string content = "", content_cht = "", content_eng = "";
    public int AdBonus; // GameCompanyAD.type

    // Columns that no rule reads.
    public int type;
}

/// <summary>A way to advertise a game.</summary>
public sealed record GameCompanyAD
{
    public int id;
    public int type;
    public string name = "", name_cht = "", name_eng = "";
    public int salesPer; // more sales, in percent
    public int cost;
}

/// <summary>A language that a game can be translated into.</summary>
public sealed record GameCompanyLanguage
{
    public int id;
    public int nameId; // of GameCommon
    public int peoples; // number of speakers, in millions
    public int costDays;
    public int cost;
}
