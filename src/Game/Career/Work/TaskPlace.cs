namespace LanternStreet.Game.Career.Work;

/// <summary>The buildings in which one gets on with the tasks of a job; 0 for what can be done in none, or in many.</summary>
static class TaskPlace
{
    const int Hospital = 3;
    const int TravelClub = 4;
    const int Library = 5;
    const int College = 7;
    const int NetCafe = 8;
    const int Cinema = 9;
    const int Gym = 10;
    const int Bar = 11;
    const int Bank = 14;
    const int Cafe = 18;

    // In the order of the table: first the people to chat with, then the other tasks of a day.
    static readonly int[] days =
    [
        Library, Bar, Bank, College, Cinema, NetCafe, TravelClub, Hospital, Gym,
        NetCafe, 0, Bar, 0, Library, Cinema, Gym, Gym, Cafe,
    ];

    /// <summary>Where a task of the next promotion can be done. Books teach every talent.</summary>
    public static int Of(JobTask? task) => task switch
    {
        { para1: 1 } => College,
        { para1: >= 3 and <= 7 } or { id: 10002 } => Library,
        { id: 10005 } => Cinema,
        { id: 10009 or 10010 or 10011 } => Gym,
        _ => 0,
    };

    /// <summary>Where today's little task can be done, by its id from 1.</summary>
    public static int OfDay(int task) => days.ElementAtOrDefault(task - 1);
}
