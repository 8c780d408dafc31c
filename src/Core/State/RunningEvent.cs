namespace LanternStreet.Core.State;

/// <summary>The position in the event that is being played. A loaded life continues at this line.</summary>
public sealed class RunningEvent
{
    public EventKind kind;
    public int triggerId; // the row of EventControl or BaseEventControl, or the employee who talks, or 0
    public int stepId;
    public int line; // counted from 0 within the step
    public bool passedTask; // the result of a storyline's task, which is tested when its step begins
    public bool? spin; // the result of this step's turntable, once it turns
    public int answer; // the last one in a talk with an employee, who may draw lots about it
    public int amount; // ordered for the fridge
    public string place = ""; // the background of steps that name none
    public List<int> stepsSinceChoice = []; // to notice steps that lead back to themselves

    /// <summary>Whether an effect of the event is being applied, so that its position has not moved yet. Not saved.</summary>
    internal bool IsBetweenLines { get; set; }
}
