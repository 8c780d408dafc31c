using System.Text.Json.Serialization;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A person that the player can meet.</summary>
public sealed record Contact
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    [Kind(typeof(ContactType))] public int type;
    [Required, Person] public string avatar = "", animation = "";
    [Row<ChatLike>] public int[] likeId = []; // topics liked
    [Row<ChatText>] public int[] smallTalk = []; // replies to a liked topic after a chat's story was told; they take turns
    [Row<NpcDialogue>] public int[] saturday = [], sunday = []; // first greetings of these days; they take turns
    [Row<Shop>] public int[] giftID = []; // gifts liked
    [Row<DateEvent>] public int[] datePres = []; // dates accepted
    [Required, Amount] public int[] closeLevel = []; // closeness that fills each heart
    [Amount] public int[] raisedAmount = []; // money put into the player's company, one entry a round
    [Row<CallDia>] public int[] investDiaId = []; // investments proposed
    public double[] loanInfo = []; // terms of a loan
    [Text] public int breakUpID;

    // What the menu offers at each number of hearts: an ActionName, negative while it is locked.
    [Range(-(int)ActionName.Marry, (int)ActionName.Marry)]
    public int[] behavorID1 = [], behavorID2 = [], behavorID3 = [], behavorID4 = [],
        behavorID5 = [], behavorID6 = [], behavorID7 = [];

    // The live relation is an Npc of the player's state.
    [Unread] public bool Interacted, sayHello, invest1, invest2, inBlackList, called, investorEvent;
    [Unread] public int close, Level, Shares, giftNum, toRaise, raiseNum, treatNum, dateNum;
    [Unread] public int gfState, gfDays, loanStatus, loanDays;
    [Unread] public string ability = "";
    [Unread] public int[] unlockTopics = [], unlockDateTypes = [];
}

/// <summary>A bonus from friendships. It is available when all of npcIds have closeLv hearts.</summary>
public sealed record NpcRelationBuff
{
    public int Id;
    [Required, Picture("icon")] public string Icon = "";
    public string name = "", name_cht = "", name_eng = "";
    public string info = "", info_cht = "", info_eng = "";
    [Required, Row<Contact>] public int[] npcIds = [];
    [Range(1, ClosenessRules.MaxHearts)] public int closeLv;
    [Kind(typeof(RelationBuffType))] public int type;

    [Required, Change]
    [Length(8, When = nameof(type), Is = RelationBuffType.DailyEffect)]
    [Length(1, When = nameof(type), IsNot = RelationBuffType.DailyEffect)]
    public int[] values = [];

    /// <summary>The values read as the daily effect of an attribute buff; null if there are too few.</summary>
    public StatChange? DailyEffect =>
        values is [var health, var pressure, var leader, var passion, var foresight, var social, var iq, var energy, ..]
            ? new StatChange(Money: 0, health, pressure, new Attributes(leader, social, foresight, passion, iq), energy)
            : null;
}

/// <summary>A letter to or from the player.</summary>
public sealed record Letter
{
    public int id;
    [Required, Text] public int npcName; // the greeting
    [Picture("letter/")] public string picture = ""; // what is drawn or enclosed
    [Required, Text] public int fromName; // the signature; {0} is the player's name
    [Required, Text] public int contact; // the letter
    [Row<Contact>] public int formNpcId; // who sends it
    [Amount, Progress] public int arriveDay; // days until it arrives; counts down
    [Row<Letter>] public int nextId; // the letter that answers it
    [Unread] public int type, npcID;
    [Unread] public string sendDate = "";
}

/// <summary>What each button offers when the player treats somebody.</summary>
public sealed record Treat
{
    [Row<Contact>] public int npcId;
    [Row<TreatText>] public int[] btn1 = [], btn2 = [], btn3 = [], btn4 = [], btn5 = [];

    /// <summary>The texts of a kind of treat, from 0 to 4. Empty if the contact declines the kind.</summary>
    public int[] TextsOf(int kind) => new[] { btn1, btn2, btn3, btn4, btn5 }[kind] is [not 0, ..] texts ? texts : [];
}

/// <summary>How a kind of treat (0 to 4) or of date (5 to 24) is staged.</summary>
public sealed record OutingKind
{
    public int id;
    [Required, Text] public int nameID;
    [Required, Picture("place")] public string place = "";
    [Required, Picture("outing")] public string picture = ""; // shown on the kind's card and between the two people
    [Amount] public int size; // of the picture in the scene; 0 leaves it out
    [Amount] public int bottom; // y of the picture's bottom edge; 0 puts it on a table
    [Range(0, 4)] public int light; // 1 morning, 2 noon, 3 dusk, 4 night; 0 the time at which the outing starts
    [Range(0, 23), Length(0, 2)] public int[] hours = []; // the first and the last hour in which it can start; empty at any time
    [Required, Animation] public string animation = ""; // of both people at the start

    /// <summary>Whether an outing of this kind can start in an hour. The hours can go past midnight.</summary>
    public bool IsPossibleAt(int hour) =>
        hours is not [var first, var last] || (first <= last ? hour >= first && hour <= last : hour >= first || hour <= last);
}

/// <summary>Something to treat a friend to.</summary>
public sealed record TreatText
{
    public int Id;
    public string content = "", content_cht = "", content_eng = "";
    [Change, Length(9)] public int[] changePro = [];
    [Range(0, 24)] public int costTime; // hours
    [Row<OutingLine>] public int[] lines = []; // in order, after the content

    public StatChange Effect => StatChange.FromColumn(changePro);
}

/// <summary>Something to do on a date.</summary>
public sealed record DateEvent
{
    [Row<OutingKind>] public int dateId;
    public string content = "", content_cht = "", content_eng = "";
    [Change, Length(9)] public int[] changePro = [];
    [Range(0, 24)] public int costTime; // hours
    [Row<OutingLine>] public int[] lines = []; // in order, after the content

    [JsonIgnore]
    public StatChange Effect => StatChange.FromColumn(changePro);
}

/// <summary>A line of a treat or a date.</summary>
public sealed record OutingLine
{
    public int id;
    [Kind(typeof(MeetingSpeaker))] public int speaker;
    [Row<Contact>] public int onlyWith; // with whom the line is played, 0 everyone
    [Animation] public string animation = ""; // of the speaker, or of both people during narration
    public string content = "", content_cht = "", content_eng = "";
}
