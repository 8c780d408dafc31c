namespace LanternStreet.Core.Events;

/// <summary>The line of an event that is shown now, with everything that the earlier lines of its step have set up.</summary>
public sealed record EventPage(EventKind Kind, EventStep Step, int LineIndex)
{
    public EventLine Line => Step.Lines[LineIndex];

    public bool IsLastOfStep => LineIndex == Step.Lines.Count - 1;

    /// <summary>What the player must do to go on. Null if a click is enough.</summary>
    public EventPrompt? Prompt => IsLastOfStep ? Step.Prompt : null;

    /// <summary>
    /// The line without which a question may not be understood: the last one before it that the player does not say. Null if there is none.
    /// </summary>
    public EventLine? LineBeforePrompt =>
        Prompt == null ? null : Step.Lines.SkipLast(1).LastOrDefault(line => line.Speaker != LineSpeaker.Player);

    public Presentation Presentation => Line.IsAside ? Presentation.Narration : Step.Presentation;

    /// <summary>The last person whom the step has named so far, or 0.</summary>
    public int ContactId => ShownLines.LastOrDefault(line => line.ContactId > 0)?.ContactId ?? 0;

    /// <summary>The last employee of the game company whom the step has named so far, or 0.</summary>
    public int StaffId => ShownLines.LastOrDefault(line => line.StaffId > 0)?.StaffId ?? 0;

    /// <summary>The name of the background in art/place. Empty for the place where the player is.</summary>
    public string Place => StagedLine.ArtNameOf(StagedPlace);

    /// <summary>Whether the place is shown at night whatever the clock says.</summary>
    public bool IsAtNight => StagedPlace.Contains(StagedLine.NightSuffix);

    /// <summary>Whether it rains in the place. Null if the text leaves that to the current weather.</summary>
    public bool? IsInRain =>
        StagedPlace.Contains(StagedLine.RainSuffix) ? true : StagedPlace.Contains(StagedLine.FairSuffix) ? false : null;

    /// <summary>The art path of the picture, or empty.</summary>
    public string Picture => Latest(line => line.Picture, Step.Picture);

    /// <summary>What the other person usually wears or carries, but not now: a name in art/people/parts/extra, or empty.</summary>
    public string Without => ShownLines.LastOrDefault(line => line.Without != "")?.Without ?? "";

    string StagedPlace => Latest(line => line.Place, Step.Place);

    IEnumerable<EventLine> ShownLines => Step.Lines.Take(LineIndex + 1);

    string Latest(Func<EventLine, string> column, string ofStep)
    {
        var latest = ShownLines.Select(column).LastOrDefault(value => value != "") ?? ofStep;
        return latest == StagedLine.None ? "" : latest;
    }
}
