namespace LanternStreet.Core.Career;

/// <summary>The result of a test at the college.</summary>
/// <param name="Score">The final score, with the bonus.</param>
/// <param name="Bonus">The part of the score that a relation buff added.</param>
/// <param name="Points">The free points that were granted.</param>
/// <param name="Award">What the course granted, or null if the test was failed.</param>
/// <param name="IsTimeUp">Whether the time ran out before the test was handed in.</param>
public sealed record JobTestResult(int Score, int Bonus, int Points, CourseAward? Award, bool IsTimeUp);
