namespace LanternStreet.Core.State;

/// <summary>The position in the event that is being played. A loaded life continues at this line.</summary>
public sealed class RunningEvent
{
    public EventKind kind;
    public int triggerId; // the row of EventControl or BaseEventControl, or 0
    public int stepId;
    public int line; // counted from 0 within the step
    public bool passedTask; // the result of a storyline's task, which is tested when its step begins
    public string place = ""; // the background of steps that name none
    public List<int> stepsSinceChoice = []; // to notice steps that lead back to themselves
}
