using System.Text.Json.Serialization;

namespace LanternStreet.Core.Data;

/// <summary>Somebody the player can know.</summary>
public sealed record Contact
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public int type; // 1 and 2 behave differently on the phone
    public string avatar = "", animation = ""; // head and figure
    public int[] likeId = []; // ChatLike topics
    public int[] giftID = []; // goods gladly taken
    public int[] datePres = []; // dates accepted
    public int[] closeLevel = []; // closeness that fills each heart
    public int[] raisedAmount = []; // money put into the player's company, one entry a round
    public int[] investDiaId = []; // CallDia of the investments proposed
    public double[] loanInfo = []; // terms of a loan
    public int breakUpID; // text of the last goodbye

    // What each of the seven buttons offers (NpcActive.behavorID).
    public int[] behavorID1 = [], behavorID2 = [], behavorID3 = [], behavorID4 = [];
    public int[] behavorID5 = [], behavorID6 = [], behavorID7 = [];

    // Columns that no rule reads: the live relation is an Npc of the player's state.
    public bool Interacted, sayHello, invest1, invest2, inBlackList, called, investorEvent;
    public int close, Level, Shares, giftNum, toRaise, raiseNum, treatNum, dateNum, gfState, gfDays, loanStatus, loanDays;
    public string ability = "";
    public int[] unlockTopics = [], unlockDateTypes = [];
}

/// <summary>What good friends bring: available when all of npcIds have closeLv hearts.</summary>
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

/// <summary>A letter that somebody sends.</summary>
public sealed record Letter
{
    public int id;
    public int npcName, fromName, contact; // texts of the greeting, the signature and the letter itself
    public int formNpcId; // who sends it
    public int arriveDay; // days on the road; counts down in the player's copy
    public int nextId; // the letter that answers it, 0 none

    // Columns that no rule reads.
    public int type, npcID;
    public string sendDate = "";
}

/// <summary>What each button offers when the player treats somebody (TreatText.Id).</summary>
public sealed record Treat
{
    public int npcId;
    public int[] btn1 = [], btn2 = [], btn3 = [], btn4 = [], btn5 = [];
}

/// <summary>Something to treat a friend to.</summary>
public sealed record TreatText
{
    public int Id;
    public string content = "", content_cht = "", content_eng = "";
    public int[] changePro = [];
    public int costTime; // hours

    public StatChange Effect => StatChange.FromColumn(changePro);
}

/// <summary>Something to do on a date.</summary>
public sealed record DateEvent
{
    public int dateId;
    public string content = "", content_cht = "", content_eng = "";
    public int[] changePro = [];
    public int costTime; // hours

    [JsonIgnore]
    public StatChange Effect => StatChange.FromColumn(changePro);
}
