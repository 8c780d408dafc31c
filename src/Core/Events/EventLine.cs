namespace LanternStreet.Core.Events;

/// <summary>Who says a line. The values are those of the <c>diaLOR</c> columns.</summary>
public enum LineSpeaker
{
    Narrator = 0,
    Other = 1,
    Player = 2,
}

/// <summary>A line of an event, in the player's language and with its placeholders filled.</summary>
/// <param name="Id">The row of the line table.</param>
/// <param name="Speaker">Who says it.</param>
/// <param name="ContactId">The person who faces the player from this line on, or 0 for no change.</param>
/// <param name="Text">What is said.</param>
public sealed record EventLine(int Id, LineSpeaker Speaker, int ContactId, string Text)
{
    /// <summary>The employee of the game company who faces the player from this line on, or 0 for no change.</summary>
    public int StaffId { get; init; }

    /// <summary>The animation of the speaker. In narration, that of the other person. May be empty.</summary>
    public string Gesture { get; init; } = "";

    /// <summary>The animation of the listener. In narration, that of the player. May be empty.</summary>
    public string Reaction { get; init; } = "";

    /// <summary>The background from this line on, or empty for no change.</summary>
    public string Place { get; init; } = "";

    /// <summary>The picture from this line on, or empty for no change.</summary>
    public string Picture { get; init; } = "";

    /// <summary>What the other person wears or carries at other times, but not from this line on. Empty for no change.</summary>
    public string Without { get; init; } = "";

    /// <summary>Whether the screen fades out and in before this line.</summary>
    public bool FollowsFade { get; init; }

    /// <summary>Whether this line is narrated on a dark screen, whatever the presentation of its step.</summary>
    public bool IsAside { get; init; }

    /// <summary>Creates a line from a row.</summary>
    /// <param name="english">The English text, from which the gesture is derived if the row names none.</param>
    internal static EventLine From(StagedLine row, int id, int diaLOR, int contactId, string text, string english)
    {
        var speaker = diaLOR is (int)LineSpeaker.Other or (int)LineSpeaker.Player ? (LineSpeaker)diaLOR : LineSpeaker.Narrator;
        var needsDefault = row.gesture == "" && speaker != LineSpeaker.Narrator;
        return new EventLine(id, speaker, contactId, text)
        {
            Gesture = needsDefault ? SpeechGestures.For(english) : row.gesture,
            Reaction = row.reaction,
            Place = row.place,
            Picture = row.picture,
            Without = row.without,
        };
    }
}
