namespace LanternStreet.Core.State;

/// <summary>How far the first day on the street has come. What counts is the deed, not the way to it.</summary>
public enum FirstDayStep
{
    /// <summary>The day is over, and nobody points the way any more.</summary>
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
