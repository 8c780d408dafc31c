namespace LanternStreet.Tests.Bench.Lives;

/// <summary>How a kind of player plays. A share is between 0 and 1.</summary>
sealed record PlayStyle(string Name)
{
    public int ExamScore { get; init; }
    public double ShiftsAWeek { get; init; }
    public double PlayedShiftShare { get; init; } // shifts in which the star game is played
    public int LevelsPerShift { get; init; }
    public int ScorePerLevel { get; init; }
    public double HoursOfReading { get; init; } // a day
    public double FriendsADay { get; init; }
    public double TasksAWeek { get; init; }
    public double LeisureShare { get; init; } // of all income
    public double InvestShare { get; init; } // of the offers that can be paid
    public double Care { get; init; } // for bills, health and plans
    public double HomePriceFactor { get; init; } // buys a home with this multiple of its price in cash

    public static readonly PlayStyle Careful = new("careful")
    {
        ExamScore = 620,
        ShiftsAWeek = 6.5,
        PlayedShiftShare = 0.95,
        LevelsPerShift = 3,
        ScorePerLevel = 1800,
        HoursOfReading = 1.6,
        FriendsADay = 1.3,
        TasksAWeek = 5,
        LeisureShare = 0.10,
        InvestShare = 0.85,
        Care = 1,
        HomePriceFactor = 1.6,
    };

    public static readonly PlayStyle Average = new("average")
    {
        ExamScore = 430,
        ShiftsAWeek = 5.5,
        PlayedShiftShare = 0.75,
        LevelsPerShift = 2,
        ScorePerLevel = 1500,
        HoursOfReading = 0.8,
        FriendsADay = 0.9,
        TasksAWeek = 3.5,
        LeisureShare = 0.22,
        InvestShare = 0.60,
        Care = 0.8,
        HomePriceFactor = 1.5,
    };

    public static readonly PlayStyle Careless = new("careless")
    {
        ExamScore = 180,
        ShiftsAWeek = 4.2,
        PlayedShiftShare = 0.5,
        LevelsPerShift = 1,
        ScorePerLevel = 1400,
        HoursOfReading = 0.2,
        FriendsADay = 0.6,
        TasksAWeek = 2,
        LeisureShare = 0.45,
        InvestShare = 0.30,
        Care = 0.4,
        HomePriceFactor = 1.15,
    };

    /// <summary>An average player who never goes to work.</summary>
    public static readonly PlayStyle Idle = Average with { Name = "idle", ShiftsAWeek = 0 };
}
