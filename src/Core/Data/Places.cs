namespace LanternStreet.Core.Data;

/// <summary>A scene of the game or a building of the street.</summary>
public sealed record Sence
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string purpose = "", purpose_cht = "", purpose_eng = ""; // what the player can do in a building
    public int senceStartTime; // hour × 100
    public int senceEndTime; // hour × 100; before the start if it is open overnight

    /// <summary>Whether it is open at a time of day, given as hour × 100 + minute.</summary>
    /// <remarks>The closing minute counts as open, except for a building that is open overnight.</remarks>
    public bool IsOpenAt(int time) => senceEndTime < senceStartTime
        ? time < senceEndTime || time >= senceStartTime
        : time >= senceStartTime && time <= senceEndTime;
}

/// <summary>Something a venue sells by the hour: a film, a drink, a training, a coffee.</summary>
public sealed record Services
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string description = "", description_cht = "", description_eng = ""; // not shown at the gym
    public string[] hostLines = [], hostLines_cht = [], hostLines_eng = []; // the host says one of them; none at the bar
    public int serviceType; // the Sence that offers it
    public int servicePrice;
    public int costTime; // hours
    public int leader;
    public int passion;
    public int foresight;
    public int social;
    public int iq;
    public int healthy;
    public int press;
    public int energy;
    public int closeValue; // closeness to the host
    public string sprite = ""; // a film of content/films, a drink of art/drink, or a training's icon

    /// <summary>The effect on the player, without the price.</summary>
    public StatChange Effect => new(Money: 0, healthy, press, new Attributes(leader, social, foresight, passion, iq), energy);
}

/// <summary>A home to rent (type 1) or to buy.</summary>
public sealed record House
{
    const int TypeForRent = 1;

    public int id; // a higher id is a better home
    public string name = "", name_cht = "", name_eng = "";
    public string info = "", info_cht = "", info_eng = "";
    public string npcInfo = "", npcInfo_cht = "", npcInfo_eng = ""; // the neighbours
    public int type;
    public int price;
    public int servicePrice; // the agent's fee
    public int costTime; // hours the deal takes
    public int enegy; // energy restored by an hour of sleep
    public int press; // change of pressure in an hour of sleep
    public int[] healthyEffect = []; // [every so many days, health]
    public int pressLower; // pressure never falls below this here
    public int preID; // the House to live in before this one
    public string viewByDay = "", viewByDay_cht = "", viewByDay_eng = ""; // what the player says at the window
    public string viewByNight = "", viewByNight_cht = "", viewByNight_eng = "";

    /// <summary>Whether the home is rented out. All others are for sale.</summary>
    public bool IsForRent => type == TypeForRent;

    // Columns that no rule reads.
    public bool isFirst;
    public int liveDays;
}

/// <summary>An illness and its cures. The first row is the most common one.</summary>
public sealed record Sick
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string description = "", description_cht = "", description_eng = "";
    public int[] treatWays = []; // a text for each cure
    public int[] costMoney = []; // price of each cure
    public int[] costTime = []; // hours of each cure
    public int pressByDay;
    public int energyByHour;
    public int healthyByDay;
    public bool isSerious; // the serious illnesses together are about as likely as the others

    // Columns that no rule reads.
    public int duration;
}

/// <summary>A trip of the travel club.</summary>
public sealed record Travel
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public int costDays;
    public int costMoney;
    public int[] openDate = []; // year, month and day from which it is offered
    public int closedID; // the text that refuses it before that date
    public int[] contentID = []; // a text for each day
    public int[] triggerEvent = []; // for each day: 0 nothing, 1 one of randomEventID, 2 unlockEventID
    public int unlockEventID; // the card on which the player meets somebody
    public int unlockNpcID; // the Contact on that card
    public int unlockTaskID; // the WeekTask that asks for the meeting
    public int[] randomEventID = []; // of commonEvent

    // The effect of each day.
    public int healthy;
    public int press;
    public int energy;
}

/// <summary>A line spoken in a film.</summary>
public sealed record MovieLines
{
    public int id;
    public string content = "", content_cht = "", content_eng = "";
    public int movieId; // the film's Services row

    // Columns that no rule reads.
    public int expressionId;
}

/// <summary>The values of a dog (type 18) or a cat (type 19) from the shop.</summary>
public sealed record Pet
{
    public int id; // the same as shopId, because a pet at home is identified by its good
    public int shopId; // the good that sells this pet
    public int type;
    public int hp;
    public int pressValue; // pressure it takes away

    // Columns that no rule reads: a pet is shown with the name of its good.
    public string name = "", name_cht = "", name_eng = "";
}

/// <summary>An opponent on the boxing ladder, weakest first.</summary>
public sealed record Boxer
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string des = "", des_cht = "", des_eng = "";
    public string avatar = "";
    public int hp;
    public int power;
    public int awardMoney; // money for a win
    public int costMoney; // money lost in a defeat
    public int awardPoint; // boxing points for a win
    public int costPoint; // boxing points lost in a defeat
    public int[] pointRange = []; // required points: [minimum, maximum]; the last opponent has no maximum
    public int belowID; // text for too few points
    public int higherID; // text for too many points
    public int costTime; // hours
    public int[] winAttrs = []; // foresight, passion, IQ
    public int[] loseAttrs = [];

    // How the opponent boxes. See FighterTemplate.
    public int punchRate;
    public int speed;
    public double[] reach = []; // how far the gloves go: [left, right]
    public int knockOutsLimit = 1;
    public bool hasHelper;
}
