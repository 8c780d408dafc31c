namespace LanternStreet.Core.Career;

/// <summary>The progress of a task that the next promotion requires.</summary>
/// <param name="Id">The row of the table JobTask.</param>
/// <param name="Current">The value reached so far.</param>
/// <param name="Required">The value at which the task is done.</param>
public sealed record PromotionTask(int Id, int Current, int Required)
{
    public bool IsDone => Current >= Required;
}
