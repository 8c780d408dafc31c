namespace LanternStreet.Core.State;

/// <summary>The outcome of the entrance exam. Saved as its number.</summary>
public enum ExamResult
{
    None = 0,

    /// <summary>The exam was skipped, or its score was too low for a degree.</summary>
    Finished = 2,

    /// <summary>The score was high enough for the university years and a degree.</summary>
    Admitted = 3,
}
