namespace LanternStreet.Tests.Bench.Lives;

/// <summary>How somebody plays. Shares are of one: 0.5 is every second time.</summary>
sealed record Habits(string Name)
{
    public int ExamScore { get; init; }
    public double ShiftsAWeek { get; init; }
    public double PlaysAtWork { get; init; } // the others are free shifts
    public int Levels { get; init; } // of the star game, a played shift
    public int Skill { get; init; } // points a level of it
    public double HoursOfReading { get; init; } // a day
    public double FriendsADay { get; init; }
    public double TasksAWeek { get; init; }
    public double Joy { get; init; } // of all income, for whatever pleases
    public double Invests { get; init; } // of the offers that can be paid
    public double Care { get; init; } // for bills, health and plans
    public double Curiosity { get; init; } // days of the story in a day of the life
    public double HomeAt { get; init; } // times its price in the purse
    public int DiamondsAWeek { get; init; }

    public static readonly Habits Careful = new("careful")
    {
        ExamScore = 620,
        ShiftsAWeek = 6.5,
        PlaysAtWork = 0.95,
        Levels = 3,
        Skill = 1900,
        HoursOfReading = 1.6,
        FriendsADay = 1.3,
        TasksAWeek = 5,
        Joy = 0.10,
        Invests = 0.85,
        Care = 1,
        Curiosity = 1.15,
        HomeAt = 1.6,
        DiamondsAWeek = 15,
    };

    public static readonly Habits Average = new("average")
    {
        ExamScore = 430,
        ShiftsAWeek = 5.5,
        PlaysAtWork = 0.75,
        Levels = 2,
        Skill = 1550,
        HoursOfReading = 0.8,
        FriendsADay = 0.9,
        TasksAWeek = 3.5,
        Joy = 0.22,
        Invests = 0.60,
        Care = 0.8,
        Curiosity = 1,
        HomeAt = 1.5,
        DiamondsAWeek = 8,
    };

    public static readonly Habits Careless = new("careless")
    {
        ExamScore = 180,
        ShiftsAWeek = 4.2,
        PlaysAtWork = 0.5,
        Levels = 1,
        Skill = 1250,
        HoursOfReading = 0.2,
        FriendsADay = 0.6,
        TasksAWeek = 2,
        Joy = 0.45,
        Invests = 0.30,
        Care = 0.4,
        Curiosity = 0.65,
        HomeAt = 1.15,
        DiamondsAWeek = 3,
    };
}
