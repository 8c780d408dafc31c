using LanternStreet.Tests.Bench.Lives.Actions;
using LanternStreet.Tests.Bench.Lives.Routines;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Plays a life without a screen, one day at a time, in a given style.</summary>
sealed class SimulatedPlayer
{
    /// <summary>The real time that a game day takes: a shift with its game, and an evening.</summary>
    const double MinutesADay = 6;

    // In the order in which they run each day. Offices close early, so that errands come straight after work.
    static readonly IDailyRoutine[] Routines =
    [
        new StoryRoutine(), new WorkStoryRoutine(), new DoctorRoutine(), new TravelRoutine(), new WorkRoutine(), new StoryRoutine(),
        new RentRoutine(), new ProgressRoutine(), new HealthRoutine(), new InvestmentRoutine(), new TaskRoutine(), new StallRoutine(),
        new ReadingRoutine(), new WritingRoutine(), new FriendRoutine(), new StoryRoutine(), new LeisureRoutine(), new DiamondRoutine(),
    ];

    readonly PlayerClock clock;
    readonly CoinShopRules coinShop;
    int diamonds;

    /// <summary>Begins a new life.</summary>
    public SimulatedPlayer(PlayStyle style, GameData tables, int seed)
        : this(style, DataManager.NewLife(tables, new SilentShell(), new PlayerClock(), new Random(seed))) =>
        NewLifeActions.Begin(Life, Math.Clamp(style.ExamScore + Life.Random.Next(-120, 121), 0, 750));

    /// <summary>Goes on with a life that has a <see cref="PlayerClock"/>.</summary>
    public SimulatedPlayer(PlayStyle style, DataManager life)
    {
        Style = style;
        Life = life;
        clock = (PlayerClock)life.Clock;
        coinShop = new CoinShopRules(life, new MemorySettings());
        diamonds = life.PlayerData.Diamonds;
        life.changeDiamondsEvent += CountDiamonds;
    }

    public PlayStyle Style { get; }
    public DataManager Life { get; }
    public LifeStatistics Statistics { get; } = new();

    /// <summary>The only contact that the player meets, or null for a growing circle of friends.</summary>
    public Npc? Favourite { get; set; }

    /// <summary>Whether the player founds a company as soon as that is possible.</summary>
    public bool FoundsCompany { get; init; } = true;

    /// <summary>The money that the player would spend on films, presents and holidays. The street cannot sell that much to the rich.</summary>
    public long LeisureBudget { get; set; }

    /// <summary>Whether the player watches sponsors' clips. Without them, only one who would be stuck does.</summary>
    public bool WatchesClips { get; init; } = true;

    /// <summary>Watches a sponsor's clip, if the player wants to and one is left.</summary>
    public bool TryWatchClip(ClipReward reward)
    {
        var clips = Life.SponsorClips;
        if (!clips.IsLeft(reward) || (!WatchesClips && clips.SupplyOf(reward) != ClipSupply.Always)) return false;
        clips.Watch("clip", reward);
        return true;
    }

    /// <summary>Watches the clip that is offered to a player who has too few diamonds, if the player wants to and one is left.</summary>
    public void WatchClipForDiamonds()
    {
        if (TryWatchClip(ClipReward.Diamonds)) Life.changeDiamonds(DataManager.DiamondsForClip);
    }

    /// <summary>Watches the coin shop's clips for money and diamonds, if the player wants to and they are there.</summary>
    public void TakeCoinShopGifts()
    {
        if (!WatchesClips) return;
        foreach (var offer in CoinShopRules.Offers.Where(offer => offer.Gift is CoinShopGift.Money or CoinShopGift.Diamonds))
        {
            if (coinShop.RefusalOfClaim(offer) == null && TryWatchClip(offer.Reward)) coinShop.Claim(offer);
        }
    }

    public void LiveDay()
    {
        Statistics.DiamondsByDay.Add(0);
        clock.Play(MinutesADay);
        if (!TripActions.CanPayFare(Life))
        {
            WatchClipForDiamonds();
            Statistics.ClipsForFare++;
        }
        LeisureBudget += (long)(Style.LeisureShare * Life.PlayerData.previousDayCashFlow.income);
        foreach (var routine in Routines) Record(routine.GetType().Name.Replace("Routine", ""), () => routine.Run(this));
        if (SleepActions.BreaksDown(Life)) Statistics.Breakdowns++;
        Record("Night", () => SleepActions.Sleep(Life));
        Statistics.RecordDay(Life);

        void Record(string source, Action act)
        {
            var before = Belongings.Of(Life.PlayerData);
            act();
            Statistics.RecordGain(source, Belongings.Of(Life.PlayerData) - before);
        }
    }

    void CountDiamonds()
    {
        var gain = Life.PlayerData.Diamonds - diamonds;
        diamonds = Life.PlayerData.Diamonds;
        if (gain > 0 && Statistics.DiamondsByDay.Count > 0) Statistics.DiamondsByDay[^1] += gain;
    }

    /// <summary>True with the given probability.</summary>
    public bool Chance(double probability) => Life.Random.NextDouble() < probability;

    /// <summary>Rounds up or down at random, so that the average is the given number.</summary>
    public int RoundRandomly(double number) => (int)number + (Chance(number % 1) ? 1 : 0);

    /// <summary>Whether an activity of this length would end before bedtime.</summary>
    public bool HasTime(int hours) => Life.PlayerData.hour is >= 7 and var hour && hour + hours < 23;

    /// <summary>Whether the player has these diamonds besides those that are needed to found a company.</summary>
    public bool CanSpareDiamonds(int number)
    {
        var kept = Life.Founding.HasAttributesFor(CompanyType.GameCompany) ? FoundingRules.FeeFor(CompanyType.GameCompany) : 0;
        return Life.PlayerData.Diamonds >= number + kept;
    }
}
