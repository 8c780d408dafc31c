namespace LanternStreet.Core.Social;

/// <summary>Who says a line when the player meets a contact. The values are those of <see cref="OutingLine.speaker"/>.</summary>
public enum MeetingSpeaker
{
    Narrator,
    Friend,
    Player,
}

/// <summary>A line of a scene between the player and a contact, in the player's language.</summary>
/// <param name="Animation">What the speaker does, or both people during narration. Empty for the default.</param>
public readonly record struct MeetingLine(MeetingSpeaker Speaker, string Text, string Animation = "")
{
    /// <summary>What the listener does, or the player during narration. Empty for nothing.</summary>
    public string Reaction { get; init; } = "";

    /// <summary>The art path of a picture to show between the two people. Empty for no change.</summary>
    public string Picture { get; init; } = "";

    /// <summary>The answers that the player chooses from, or null.</summary>
    public string[]? Answers { get; init; }
}
