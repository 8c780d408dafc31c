namespace LanternStreet.Core.State;

/// <summary>The current step of the first day's tutorial. A step ends when its goal is reached, in any way.</summary>
public enum FirstDayStep
{
    /// <summary>The tutorial is over.</summary>
    Over,
    FindRoom,
    GoHome,
    CleanRoom,
    WriteHome,
    SeeAttributes,
    SeeTasks,
    PostAndPaper,
    FindWork,
    LeaveMarket,
    SeeMap,
}
