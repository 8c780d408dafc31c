namespace LanternStreet.Core.Data;

/// <summary>An event of the player's story.</summary>
public sealed record StoryEvent
{
    public int id;
    public int mode; // 1 face to face, 2 by phone, 3 narrated
    public int dialogueId; // the first StoryDialogue
    public int eventType; // how it ends: 0 with the next event, 1 with a choice, 2 by conditionID
    public int conditionID;
    public int[] optionIds = []; // texts
    public int[] nextEventId = []; // for each option or answer
    public int extra; // an additional effect at the end
    public string extraPara = "";
    public int jobAwardId;
    public int jobAwardStatus;
    public int[] changeDate = []; // time that passes: year, month, day, hour, minute
    public int rewardID;
    public string place = ""; // the background, a picture in art/place
    public string picture = ""; // the art path of an illustration

    // Columns that no rule reads.
    public int head;
}

/// <summary>A line of a story event.</summary>
public sealed record StoryDialogue : IStagedLine
{
    public int id;
    public int npcID;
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

/// <summary>When and where a story event begins. 0 stands for "any".</summary>
public sealed record EventControl
{
    public int id;
    public int playerMode;
    public int[] senceID = []; // scenes, or the building of a workplace; the café and the other venues are not scenes
    public int year;
    public int month;
    public int[] days = [];
    public int[] time = []; // hours
    public int repeatTrigger; // 0: happens once
    public int triggerType; // a further condition
    public int para1; // parameter of triggerType
    public int para2; // parameter of triggerType
    public int joblevel;
    public int clickNpc; // 0: begins without a click on a person
    public int canWait; // 1: not on a day that already had an event
    public int eventHeadID; // the first StoryEvent
}

/// <summary>An event of the main storyline.</summary>
public sealed record MainEvent
{
    public int id;
    public int eventType;
    public int lineType;
    public int head; // 1 begins a chain
    public int[] dialogueId = [];
    public int dialogueType;
    public string[] options = [];
    public int[] nextEvent_Normal = [];
    public int[] nextEvent_1 = [];
    public int[] nextEvent_2 = [];
    public int[] nextEvent_3 = [];
    public int[] slideValue = [];
    public int remainingDays; // counts down in the player's copy
    public int investID; // an Invest offered, 0 none
    public int functionID; // what happens at the end
    public int[] changeDate = []; // time that passes: year, month, day, hour, minute
    public int[] envelopeAmount = []; // money in a gift envelope
    public int triggerEventTask; // the task it sets, 0 none
    public int[] eventTaskNext = []; // two events or more after that task
    public int taskID; // the WeekTask that it counts for, 0 none
    public string place = ""; // the background, a picture in art/place
    public string picture = ""; // the art path of an illustration

    // Columns that no rule reads.
    public int eventEnd; // every event fades out
    public int isSurvivalMode;
}

/// <summary>An event of the map. No rule draws from this table yet.</summary>
public sealed record MapRandomEvent
{
    public int id;
    public int type;
    public int head;
    public int[] mode = [];
    public string description = "", description_cht = "", description_eng = "";
    public int[] options = [];
    public int[] changePro_1 = [];
    public int[] changePro_2 = [];
    public int[] changePro_3 = [];
    public int[] nextEvent_1 = [];
    public int[] nextEvent_2 = [];
    public int[] nextEvent_3 = [];
    public int[] changeDate = [];
    public string function = "";
}

/// <summary>A card drawn at work.</summary>
public sealed record RandomEvent
{
    // Values of type.
    internal const int Statement = 0;
    internal const int Question = 1;

    public int id;
    public int type; // 1 leaves a choice
    public int[] mode = []; // jobs in which it can happen
    public int head; // 1 can begin a chain
    public string des = "", des_cht = "", des_eng = "";
    public int[] options = []; // texts
    public int[] changePro_1 = []; // effect of the first option
    public int[] changePro_2 = [];
    public int[] changePro_3 = [];
    public int[] nextEvent_1 = []; // cards that may follow the first option
    public int[] nextEvent_2 = [];
    public int[] nextEvent_3 = [];
    public int expressionId; // the face shown, 0 none
    public string picture = ""; // a thing that the text names, an art path; empty for what the trade works with

    // Columns that no rule reads.
    public string function = "";
    public int[] changeDate = [];

    public bool BeginsChain => head == 1;

    public bool AsksQuestion => type == Question && options.Length > 0;

    /// <summary>The effect of an answer, counted from 0. A card without a question has the effect of answer 0.</summary>
    public StatChange EffectOf(int answer) =>
        StatChange.FromColumn(answer switch { 0 => changePro_1, 1 => changePro_2, _ => changePro_3 });

    /// <summary>The ids of the cards that may follow an answer, counted from 0.</summary>
    public int[] NextEventsOf(int answer) => answer switch { 0 => nextEvent_1, 1 => nextEvent_2, _ => nextEvent_3 };
}

/// <summary>An event card of a trip, an investment or university life.</summary>
public sealed record commonEvent
{
    public int id;
    public int mode; // 1 is university life
    public int head; // 1 begins a chain; at university, the day it belongs to: three events each, one for each path
    public int dialogueID;
    public int eventType;
    public int condition; // see Condition
    public int[] optionID = []; // texts
    public int[] nextEventID = []; // for each option
    public int rewardID;
    public int expressionID;
    public int taskID;
    public string place = ""; // university: the background, a picture in art/place
    public string[] cast = []; // person and animation, such as "27 read", or an object, such as "prop/horse"
    public string effect = ""; // particles: rain, hearts, stars, confetti
    public string picture = ""; // the first event of a travel card: its subject, a picture in art/travel
}

/// <summary>A test of the player's state that is true or false.</summary>
public sealed record Condition
{
    public int id;
    public int type; // what is tested
    public int para1;
    public int para4;
    public long para2; // the required amount, id or level

    // Columns that no rule reads.
    public int para3;
    public int nextID;
}

/// <summary>Everything an event can give or take at once.</summary>
public sealed record Reward
{
    public int id;
    public int desID; // its text
    public int npcID; // the person of the next three columns
    public int raise = -1; // -1 nothing, 3 declines to invest, else the entry of raisedAmount invested
    public int closeLevel = -1; // -1 nothing, 0 they meet, else their hearts
    public int closeValue;
    public int buyInvestId; // an Invest that the player gets
    public int sellInvestId; // an Invest that the player loses
    public int money;
    public int creditValue;
    public int health;
    public int[] pressEnergy = []; // pressure, energy
    public int[] attr = []; // leadership, passion, foresight, social, IQ
    public int[] props = []; // a good and how many
    public int professionId;
    public double ratio; // pay rise
    public int funds; // of the player's company
    public int cerId;
    public int houseId;

    // Columns that no rule reads.
    public int unlockFunciton;
    public int hearts;

    /// <summary>The attributes that the reward adds; null if the column is empty.</summary>
    public Attributes? Gains => attr is [var leader, var passion, var foresight, var social, var iq]
        ? new Attributes(leader, social, foresight, passion, iq)
        : null;
}
