namespace LanternStreet.Core.Career;

/// <summary>What the player would do at the end of a <see cref="WayToWork"/>.</summary>
public enum WorkStep
{
    /// <summary>Work a day at the own company.</summary>
    RunCompany,

    /// <summary>Hire the people without whom the own company can begin nothing.</summary>
    Hire,

    /// <summary>Work today's shift.</summary>
    Shift,

    /// <summary>Wait for today's shift, which begins much later.</summary>
    EarlyShift,

    /// <summary>Look for the first job of this life.</summary>
    FirstJob,

    /// <summary>Look for a job after one that was left.</summary>
    NextJob,
}
