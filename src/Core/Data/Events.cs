using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>An event of the player's story.</summary>
public sealed record StoryEvent
{
    public int id;
    [OneOf(StepMode.FaceToFace, StepMode.Phone, StepMode.Narration)] public int mode;
    [Required, Row<StoryDialogue>] public int dialogueId; // its first line
    [Kind(typeof(StepEnding))] public int eventType;
    [Row<Condition>] public int conditionID;
    [Text] public int[] optionIds = [];

    // For each option or result.
    [Required, Row<StoryEvent>, Length(nameof(optionIds), When = nameof(eventType), Is = StepEnding.Answers)]
    public int[] nextEventId = [];

    [OneOf(0, StoryEventController.ShowsPicture, StoryEventController.LoadsScene)] public int extra; // an additional effect
    [Picture("story", When = nameof(extra), Is = StoryEventController.ShowsPicture)] public string extraPara = "";
    [Row<JobAward>] public int jobAwardId;
    [Kind(typeof(JobAwardStatus))] public int jobAwardStatus;
    [Amount, Length(0, 1, 5)] public int[] changeDate = []; // time that passes: year, month, day, hour, minute
    [Row<Reward>] public int rewardID;
    [Picture("place", IsStaged = true)] public string place = "";
    [Picture(IsStaged = true)] public string picture = "";
    [Unread] public int head;
}

/// <summary>A line of a story event.</summary>
public sealed record StoryDialogue : StagedLine
{
    public int id;
    [Row<Contact>] public int npcID;
    public string content = "", content_cht = "", content_eng = "";
    [Row<StoryDialogue>] public int nextID; // 0 ends the dialogue
    [Range(0, PlaceholderKind.Couple)] public int textReplaceID; // a PlaceholderKind
    [Row<StoryDialogue>] public int[] alternatives = []; // their words take turns with these
}

/// <summary>When and where a story event begins. 0 stands for "any".</summary>
public sealed record EventControl
{
    public int id;
    [OneOf(0, Mode.富人, Mode.平民)] public int playerMode;

    // Scenes, or the building of a workplace. The café and the other venues are not scenes.
    [OneOf(PlaceId.Home, PlaceId.Street, PlaceId.OnlineShop, PlaceId.GameCompany,
        PlaceId.Cinema, PlaceId.Bar, PlaceId.Bank, PlaceId.OfficeTower)]
    public int[] senceID = [];

    [Amount] public int year;
    [Range(0, 4)] public int month;
    [Range(0, 28)] public int[] days = [];
    [Range(0, 23)] public int[] time = []; // the first and the last hour
    [OneOf(0, 1)] public int repeatTrigger; // 0: happens once
    [Kind(typeof(StoryTrigger))] public int triggerType; // a further condition

    [Row<StoryEvent>(When = nameof(triggerType), Is = StoryTrigger.AfterStep)]
    [Kind(typeof(WeekTaskStatus), When = nameof(triggerType), Is = StoryTrigger.WeekTask)]
    [Row<Contact>(When = nameof(triggerType), Is = new[] { StoryTrigger.Hearts, StoryTrigger.Married, StoryTrigger.SecondLove })]
    [Kind(typeof(JobLine), When = nameof(triggerType), Is = StoryTrigger.JobLevel)]
    [Kind(typeof(JobAwardStatus), When = nameof(triggerType), Is = StoryTrigger.JobAward)]
    [Row<House>(When = nameof(triggerType), Is = StoryTrigger.OwnsHome)]
    public int para1;

    [Row<WeekTask>(When = nameof(triggerType), Is = StoryTrigger.WeekTask)]
    [Range(0, ClosenessRules.MaxHearts, When = nameof(triggerType), Is = StoryTrigger.Hearts)]
    [Row<JobAward>(When = nameof(triggerType), Is = StoryTrigger.JobAward)]
    [Amount(When = nameof(triggerType), Is = StoryTrigger.Married)]
    public int para2;

    [Range(0, 10)] public int joblevel;
    [Row<Contact>] public int clickNpc; // 0: begins without a click on a person
    [OneOf(0, 1)] public int canWait; // 1: waits until EventPace has room or, with a year, for a day without an event
    [Required, Row<StoryEvent>] public int eventHeadID; // its first step
}

/// <summary>An event of the main storyline.</summary>
public sealed record MainEvent
{
    public int id;
    [Range(0, 7)] public int eventType;
    [Kind(typeof(MainEventController.Storyline))] public int lineType;
    [OneOf(0, 1)] public int head; // 1 begins a chain
    [Required, Row<CommentDialogue>] public int[] dialogueId = [];
    [OneOf(0, 1)] public int dialogueType; // 1 is by phone
    [Unread, Length(0, 1, 2, 3)] public string[] options = [];
    [Row<MainEvent>] public int[] nextEvent_Normal = [], nextEvent_1 = [], nextEvent_2 = [], nextEvent_3 = [];
    [Amount, Length(0, 2)] public int[] slideValue = []; // the lowest and the highest price of an offer
    [Amount, Progress] public int remainingDays; // counts down
    [Row<Invest>] public int investID; // what is offered
    [Kind(typeof(MainEventController.EndFunction))] public int functionID;
    [Amount, Length(0, 1, 5)] public int[] changeDate = []; // time that passes: year, month, day, hour, minute
    [Amount] public int[] envelopeAmount = []; // money in a gift envelope
    [Kind(typeof(MainEventController.StoryTask))] public int triggerEventTask;
    [Row<MainEvent>] public int[] eventTaskNext = []; // two events or more after that task
    [Row<WeekTask>] public int taskID; // the task that it counts for
    [Picture("place", IsStaged = true)] public string place = "";
    [Picture(IsStaged = true)] public string picture = "";
    [Unread] public int eventEnd, isSurvivalMode;
}

/// <summary>An event of the map.</summary>
[Unread]
public sealed record MapRandomEvent
{
    public int id;
    public int type;
    public int head;
    public int[] mode = [];
    public string description = "", description_cht = "", description_eng = "";
    [Text] public int[] options = [];
    [Length(0, 9)] public int[] changePro_1 = [], changePro_2 = [], changePro_3 = [];
    public int[] nextEvent_1 = [], nextEvent_2 = [], nextEvent_3 = [];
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
    [OneOf(Statement, Question)] public int type;

    // Where it can happen: in all jobs of some career lines, and in certain other jobs. A card that names neither fits every job.
    [Kind(typeof(JobLine))] public int[] jobType = [];
    [Row<Job>] public int[] mode = [];

    [OneOf(0, 1)] public int head; // 1 can begin a chain
    public string des = "", des_cht = "", des_eng = "";
    [Text, Length(2, 3, When = nameof(type), Is = Question)] public int[] options = [];

    // The effect of each option, and the cards that may follow it.
    [Change, Length(9)] public int[] changePro_1 = [];
    [Change, Length(9, When = nameof(type), Is = Question), Unused(When = nameof(type), Is = Statement)] public int[] changePro_2 = [];
    [Change, Length(9, When = nameof(options), Is = 3), Unused(When = nameof(options), IsNot = 3)] public int[] changePro_3 = [];
    [Row<RandomEvent>] public int[] nextEvent_1 = [], nextEvent_2 = [], nextEvent_3 = [];

    [Picture] public string picture = ""; // a thing that the text names; empty for what the trade works with
    [Unread] public int expressionId;
    [Unread] public string function = "";
    [Unread] public int[] changeDate = [];

    public bool BeginsChain => head == 1;

    public bool IsFor(Job job) => (jobType.Length == 0 && mode.Length == 0) || jobType.Contains(job.jobType) || mode.Contains(job.id);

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
    [OneOf(0, UniversityRules.EventMode)] public int mode;
    [Amount] public int head; // 1 begins a chain; at university, the day it belongs to: three events each, one for each path
    [Required, Text] public int dialogueID;
    [OneOf(0, TravelCardRules.ChoiceEvent, TravelCardRules.MiniGameEvent)] public int eventType;

    // In a choice, how many outcomes the first option has.
    [Row<Condition>(When = nameof(eventType), Is = TravelCardRules.MiniGameEvent)] public int condition;

    [Text] public int[] optionID = [];
    [Required, Row<commonEvent>] public int[] nextEventID = []; // for each option
    [Row<Reward>] public int rewardID;
    [Range(0, 5)] public int expressionID;
    [Row<WeekTask>] public int taskID;
    [Picture("place")] public string place = ""; // at university
    [Person] public string[] cast = []; // with an animation, such as "27 read", or an object, such as "prop/horse"
    [OneOf("", "rain", "hearts", "stars", "confetti")] public string effect = ""; // particles
    [Picture("travel")] public string picture = ""; // the subject of a travel card, in its first event
}

/// <summary>A test of the player's state that is true or false.</summary>
public sealed record Condition
{
    public int id;
    [Kind(typeof(ConditionType))] public int type;

    [Kind(typeof(ConditionSubject.MiniGame), When = nameof(type), Is = ConditionType.MiniGame)]
    [Row<Shop>(When = nameof(type), Is = ConditionType.Goods)]
    [Row<Certificate>(When = nameof(type), Is = ConditionType.Certificate)]
    [Range(1, ConditionSubject.Activity.CurrentPlace, When = nameof(type), Is = ConditionType.Activity)]
    [Kind(typeof(ConditionSubject.Attribute), When = nameof(type), Is = ConditionType.Attribute)]
    [Kind(typeof(ConditionSubject.Wealth), When = nameof(type), Is = ConditionType.Wealth)]
    [Kind(typeof(ConditionSubject.Life), When = nameof(type), Is = ConditionType.Life)]
    public int para1;

    [OneOf(0, ConditionSubject.Investments.Count, ConditionSubject.Investments.PayoutYesterday)] public int para4;
    [Amount] public long para2; // the required amount, id or level
    [Unread] public int para3, nextID;
}

/// <summary>Everything an event can give or take at once.</summary>
public sealed record Reward
{
    public int id;
    [Required, Text] public int desID;
    [Row<Contact>] public int npcID; // the person of the next three columns
    [Range(-1, 3)] public int raise = -1; // -1 nothing, 3 declines to invest, else the entry of raisedAmount invested
    [Range(-1, ClosenessRules.MaxHearts)] public int closeLevel = -1; // -1 nothing, 0 they meet, else their hearts
    [Change] public int closeValue;
    [Row<Invest>] public int buyInvestId; // the player gets it
    [Row<Invest>] public int sellInvestId; // the player loses it
    [Change] public int money, creditValue, health;
    [Change, Length(0, 2)] public int[] pressEnergy = []; // pressure, energy
    [Change, Length(0, 5)] public int[] attr = []; // leadership, passion, foresight, social, IQ
    [Row<Shop>(Entry = 0), Length(0, 2)] public int[] props = []; // a good and how many
    [Row<Profession>] public int professionId;
    public double ratio; // pay rise
    [Change] public int funds; // of the player's company
    [Row<Certificate>] public int cerId;
    [Row<House>] public int houseId;
    [Unread] public int unlockFunciton, hearts;

    /// <summary>The attributes that the reward adds; null if the column is empty.</summary>
    public Attributes? Gains => attr is [var leader, var passion, var foresight, var social, var iq]
        ? new Attributes(leader, social, foresight, passion, iq)
        : null;
}
