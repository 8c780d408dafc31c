namespace LanternStreet.Core.Rules;

/// <summary>A place that sells services: who is glad about its guests, and where its bills are booked.</summary>
sealed record ServicePlace(int Host, CloseSource Source, Action<MoneyFlu, int> Bill)
{
    public const int Cinema = 9;
    public const int Gym = 10;
    public const int Coffee = 18;

    public static readonly Dictionary<int, ServicePlace> All = new()
    {
        [Cinema] = new(43, CloseSource.Film, static (flow, price) => flow.cinemaCost += price),
        [Gym] = new(26, CloseSource.Training, static (flow, price) => flow.gymCost += price),
        [Coffee] = new(39, CloseSource.Coffee, static (flow, price) => flow.coffeeCost += price),
    };
}

/// <summary>The tasks that being served counts for: of the week, of the day, of the job, and the guided one.</summary>
sealed record ServiceTasks(int? Week = null, int? Day = null, int? Job = null, (int Action, int Para)? Follow = null)
{
    static readonly ServiceTasks None = new();

    static readonly Dictionary<int, ServiceTasks> ofService = new()
    {
        [DataManager.DanceLesson] = new(Week: 33, Day: 17, Job: 10009),
        [DataManager.Burpees] = new(Job: 10010),
        [DataManager.KungFuLesson] = new(Week: 44, Day: 16, Job: 10011, Follow: (21, 4)),
    };

    static readonly Dictionary<int, ServiceTasks> ofPlace = new()
    {
        [ServicePlace.Cinema] = new(Week: 15, Day: 15, Job: 10005, Follow: (11, 0)),
        [ServicePlace.Coffee] = new(Week: 27, Day: 18, Follow: (31, 0)),
    };

    public static ServiceTasks Of(int service, int place) =>
        ofService.GetValueOrDefault(service) ?? ofPlace.GetValueOrDefault(place, None);
}
