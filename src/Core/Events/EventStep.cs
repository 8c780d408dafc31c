namespace LanternStreet.Core.Events;

/// <summary>How a step is shown.</summary>
public enum Presentation
{
    FaceToFace,
    Phone,
    Narration,
}

/// <summary>How a step of a story or a company event is played: the values of their columns <c>mode</c>.</summary>
enum StepMode { FaceToFace = 1, Phone, Narration, CallsOut, Bankruptcy }

/// <summary>What chooses the next step of a story or a company event: the values of their columns <c>eventType</c>.</summary>
enum StepEnding { Linear, Answers, Condition }

/// <summary>One row of an event table with its lines, in a form that is the same for all kinds of event.</summary>
public sealed record EventStep(int Id, Presentation Presentation, IReadOnlyList<EventLine> Lines)
{
    /// <summary>What the player must do at the last line. Null if the step ends with a click.</summary>
    public EventPrompt? Prompt { get; init; }

    /// <summary>The background until a line names another, or empty.</summary>
    public string Place { get; init; } = "";

    /// <summary>The picture until a line names another, or empty.</summary>
    public string Picture { get; init; } = "";

    /// <summary>The name of a picture in art/story that is shown for a moment when the step begins, or empty.</summary>
    public string PopupPicture { get; init; } = "";

    /// <summary>Whether the visitor calls out to the player instead of knocking.</summary>
    public bool CallsOut { get; init; }
}
