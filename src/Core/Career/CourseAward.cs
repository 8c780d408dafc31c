namespace LanternStreet.Core.Career;

/// <summary>The result of a finished course.</summary>
/// <param name="Course">The course.</param>
/// <param name="University">The university that admitted the player after an adult course; otherwise null.</param>
public sealed record CourseAward(Certificate Course, University? University);
