using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A scene of the game or a building of the street.</summary>
public sealed record Sence
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    [Optional] public string purpose = "", purpose_cht = "", purpose_eng = ""; // what the player can do in a building
    [Range(0, 2400)] public int senceStartTime; // hour × 100
    [Range(0, 2400)] public int senceEndTime; // hour × 100; before the start if it is open overnight

    /// <summary>The time at which it opens, such as "9:00".</summary>
    public string OpeningTime => FormatTime(senceStartTime);

    public string ClosingTime => FormatTime(senceEndTime);

    /// <summary>Whether it is open at a time of day, given as hour × 100 + minute.</summary>
    /// <remarks>The closing minute counts as open, except for a building that is open overnight.</remarks>
    public bool IsOpenAt(int time) => senceEndTime < senceStartTime
        ? time < senceEndTime || time >= senceStartTime
        : time >= senceStartTime && time <= senceEndTime;

    static string FormatTime(int time) => $"{time / 100}:{time % 100:00}";
}

/// <summary>Something a venue sells by the hour: a film, a drink, a training, a coffee.</summary>
public sealed record Services
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    [Optional] public string description = "", description_cht = "", description_eng = ""; // not shown at the gym

    // The host says one of them. The bar has none.
    [Optional] public string[] hostLines = [], hostLines_cht = [], hostLines_eng = [];
    [Kind(typeof(PlaceId), Only = [PlaceId.Cinema, PlaceId.Gym, PlaceId.Bar, PlaceId.Cafe])] public int serviceType; // who offers it
    [Required, Amount] public int servicePrice;
    [Required, Range(0, 24)] public int costTime; // hours
    [Change, Unused(When = nameof(serviceType), Is = PlaceId.Bar)] public int leader, passion, foresight, social, iq, healthy;
    [Change] public int press, energy; // at the bar, of each bottle

    // Closeness to the host of the café. A service of another venue always brings 1.
    [Amount, Required(When = nameof(serviceType), Is = PlaceId.Cafe), Unused(When = nameof(serviceType), IsNot = PlaceId.Cafe)]
    public int closeValue;

    // A film of content/films, a drink, or the icon of a training.
    [Required, Picture("icon", When = nameof(serviceType), Is = PlaceId.Gym)]
    [Picture("drink", When = nameof(serviceType), Is = PlaceId.Bar)]
    [Picture("drink", When = nameof(serviceType), Is = PlaceId.Cafe)]
    public string sprite = "";

    /// <summary>The effect on the player, without the price.</summary>
    public StatChange Effect => new(Money: 0, healthy, press, new Attributes(leader, social, foresight, passion, iq), energy);
}

/// <summary>A home to rent or to buy.</summary>
public sealed record House
{
    const int TypeForRent = 1;
    const int TypeForSale = 2;

    public int id; // a higher id is a better home
    public string name = "", name_cht = "", name_eng = "";
    public string info = "", info_cht = "", info_eng = "";
    public string npcInfo = "", npcInfo_cht = "", npcInfo_eng = ""; // the neighbours
    [OneOf(TypeForRent, TypeForSale)] public int type;
    [Required, Amount] public int price;
    [Amount] public int servicePrice; // the agent's fee
    [Range(0, 24), Unused(When = nameof(type), Is = TypeForSale)] public int costTime; // hours until it is rented
    [Amount] public int enegy; // energy restored by an hour of sleep
    [Change] public int press; // change of pressure in an hour of sleep
    [Amount, Length(2)] public int[] healthyEffect = []; // [every so many days, health]
    [Amount] public int pressLower; // pressure never falls below this here
    [Row<House>] public int preID; // the home to live in before this one
    public string viewByDay = "", viewByDay_cht = "", viewByDay_eng = ""; // what the player says at the window
    public string viewByNight = "", viewByNight_cht = "", viewByNight_eng = "";
    [Unread] public bool isFirst;
    [Unread] public int liveDays;

    /// <summary>Whether the home is rented out. All others are for sale.</summary>
    public bool IsForRent => type == TypeForRent;
}

/// <summary>An illness and its cures. The first row is the most common one.</summary>
public sealed record Sick
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string description = "", description_cht = "", description_eng = "";
    [Required, Text] public int[] treatWays = []; // the cures
    [Amount, Length(nameof(treatWays))] public int[] costMoney = []; // price of each cure
    [Range(0, 24), Length(nameof(treatWays))] public int[] costTime = []; // hours of each cure
    [Change] public int pressByDay, energyByHour, healthyByDay;
    public bool isSerious; // the serious illnesses together are about as likely as the others
    [Unread] public int duration;
}

/// <summary>A trip of the travel club.</summary>
public sealed record Travel
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    [Required, Amount] public int costDays;
    [Amount] public int costMoney;
    [Amount, Length(3)] public int[] openDate = []; // year, month and day from which it is offered
    [Required, Text] public int closedID; // refuses it before that date
    [Text, Length(nameof(costDays))] public int[] contentID = []; // what happens on each day

    // The card of each day: 0 none, 1 one of randomEventID, 2 unlockEventID, or a certain event.
    [Row<commonEvent>(From = 3), Length(nameof(costDays))] public int[] triggerEvent = [];
    [Row<commonEvent>] public int unlockEventID; // the card on which the player meets somebody
    [Row<Contact>] public int unlockNpcID; // who is met
    [Row<WeekTask>] public int unlockTaskID; // asks for the meeting
    [Row<commonEvent>] public int[] randomEventID = [];

    // The effect of each day.
    [Change] public int healthy, press, energy;
}

/// <summary>A line spoken in a film.</summary>
public sealed record MovieLines
{
    public int id;
    public string content = "", content_cht = "", content_eng = "";
    [Row<Services>] public int movieId; // the film; 0 fits any
    [Unread] public int expressionId;
}

/// <summary>The values of a dog or a cat from the shop.</summary>
public sealed record Pet
{
    [Required, Row<Shop>] public int id; // the same as shopId, because a pet at home is identified by its good
    [Row<Shop>] public int shopId; // the good that sells this pet
    [OneOf(GoodsKind.Dog, GoodsKind.Cat)] public int type;
    [Range(1, PetRules.MaxHearts)] public int hp;
    [Amount] public int pressValue; // pressure it takes away
    [Unread] public string name = "", name_cht = "", name_eng = ""; // a pet is shown with the name of its good
}

/// <summary>An opponent on the boxing ladder, weakest first.</summary>
public sealed record Boxer
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string des = "", des_cht = "", des_eng = "";
    [Required, Person] public string avatar = "";
    [Required, Amount] public int hp, power;
    [Amount] public int awardMoney; // money for a win
    [Amount] public int costMoney; // money lost in a defeat
    [Amount] public int awardPoint; // boxing points for a win
    [Amount] public int costPoint; // boxing points lost in a defeat
    [Amount, Length(1, 2)] public int[] pointRange = []; // required points: [minimum, maximum]; the last opponent has no maximum
    [Text] public int belowID; // for too few points
    [Text] public int higherID; // for too many points
    [Range(0, 24)] public int costTime; // hours
    [Change, Length(3)] public int[] winAttrs = [], loseAttrs = []; // foresight, passion, IQ

    // How the opponent boxes. See FighterTemplate.
    [Amount] public int punchRate, speed;
    public double[] reach = []; // how far the gloves go: [left, right]
    public double openingSeconds; // how long a punch on the raised gloves leaves the player open
    [Amount] public int knockOutsLimit = 1;
    public bool hasHelper;
}
