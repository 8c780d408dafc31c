using System.Text.Json.Serialization;

namespace LanternStreet.Core.Data;

/// <summary>A person that the player can meet.</summary>
public sealed record Contact
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public int type; // a ContactType
    public string avatar = ""; // portrait
    public string animation = ""; // full figure
    public int[] likeId = []; // ChatLike topics
    public int[] giftID = []; // goods liked as gifts
    public int[] datePres = []; // dates accepted
    public int[] closeLevel = []; // closeness that fills each heart
    public int[] raisedAmount = []; // money put into the player's company, one entry a round
    public int[] investDiaId = []; // CallDia of the investments proposed
    public double[] loanInfo = []; // terms of a loan
    public int breakUpID; // text of the break-up

    // What each of the seven buttons offers (NpcActive.behavorID).
    public int[] behavorID1 = [];
    public int[] behavorID2 = [];
    public int[] behavorID3 = [];
    public int[] behavorID4 = [];
    public int[] behavorID5 = [];
    public int[] behavorID6 = [];
    public int[] behavorID7 = [];

    // Columns that no rule reads: the live relation is an Npc of the player's state.
    public bool Interacted;
    public bool sayHello;
    public bool invest1;
    public bool invest2;
    public bool inBlackList;
    public bool called;
    public bool investorEvent;
    public int close;
    public int Level;
    public int Shares;
    public int giftNum;
    public int toRaise;
    public int raiseNum;
    public int treatNum;
    public int dateNum;
    public int gfState;
    public int gfDays;
    public int loanStatus;
    public int loanDays;
    public string ability = "";
    public int[] unlockTopics = [];
    public int[] unlockDateTypes = [];
}

/// <summary>A bonus from friendships. It is available when all of npcIds have closeLv hearts.</summary>
public sealed record NpcRelationBuff
{
    public int Id;
    public string Icon = "";
    public string name = "", name_cht = "", name_eng = "";
    public string info = "", info_cht = "", info_eng = "";
    public int[] npcIds = [];
    public int closeLv;
    public int type; // kind of effect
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
    public int npcName; // text of the greeting
    public int fromName; // text of the signature
    public int contact; // text of the letter
    public int formNpcId; // who sends it
    public int arriveDay; // days until it arrives; counts down in the player's copy
    public int nextId; // the letter that answers it, 0 none

    // Columns that no rule reads.
    public int type;
    public int npcID;
    public string sendDate = "";
}

/// <summary>What each button offers when the player treats somebody (TreatText.Id).</summary>
public sealed record Treat
{
    public int npcId;
    public int[] btn1 = [];
    public int[] btn2 = [];
    public int[] btn3 = [];
    public int[] btn4 = [];
    public int[] btn5 = [];

    /// <summary>The texts of a kind of treat, from 0 to 4. Empty if the contact declines the kind.</summary>
    public int[] TextsOf(int kind) => new[] { btn1, btn2, btn3, btn4, btn5 }[kind] is [not 0, ..] texts ? texts : [];
}

/// <summary>How a kind of treat (0 to 4) or of date (5 to 24) is staged.</summary>
public sealed record OutingKind
{
    public int id;
    public int nameID; // its text
    public string place = ""; // in art/place
    public string picture = ""; // in art/outing; shown on the kind's card and between the two people
    public int size; // of the picture in the scene; 0 leaves it out
    public int bottom; // y of the picture's bottom edge; 0 puts it on a table
    public int light; // 1 morning, 2 noon, 3 dusk, 4 night; 0 the time at which the outing starts
    public string animation = ""; // of both people at the start
}

/// <summary>Something to treat a friend to.</summary>
public sealed record TreatText
{
    public int Id;
    public string content = "", content_cht = "", content_eng = "";
    public int[] changePro = [];
    public int costTime; // hours
    public int[] lines = []; // OutingLine in order, after the content

    public StatChange Effect => StatChange.FromColumn(changePro);
}

/// <summary>Something to do on a date.</summary>
public sealed record DateEvent
{
    public int dateId;
    public string content = "", content_cht = "", content_eng = "";
    public int[] changePro = [];
    public int costTime; // hours
    public int[] lines = []; // OutingLine in order, after the content

    [JsonIgnore]
    public StatChange Effect => StatChange.FromColumn(changePro);
}

/// <summary>A line of a treat or a date.</summary>
public sealed record OutingLine
{
    public int id;
    public int speaker; // 0 narration, 1 the friend, 2 the player
    public int onlyWith; // the Contact with whom the line is played, 0 everyone
    public string animation = ""; // of the speaker, or of both people during narration
    public string content = "", content_cht = "", content_eng = "";
}
