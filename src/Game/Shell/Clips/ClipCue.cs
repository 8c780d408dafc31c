using System.Text.Json.Serialization;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>A timed step of a clip. A null property changes nothing. The property names are the JSON keys.</summary>
public sealed record ClipCue
{
    /// <summary>Seconds from the start of the clip.</summary>
    [JsonRequired]
    public float At { get; set; }

    /// <summary>The name of the actor in the cast. Only a cue that just plays a sound has none.</summary>
    public string? Who { get; set; }

    /// <summary>The text of a speech bubble, in simplified Chinese, traditional Chinese and English.</summary>
    public string[]? Say { get; set; }

    /// <summary>The name of an animation to play.</summary>
    public string? Do { get; set; }

    /// <summary>The position to walk to.</summary>
    public float? X { get; set; }

    /// <summary>Degrees to rotate by.</summary>
    public float? Turn { get; set; }

    /// <summary>The duration of the walk or the rotation.</summary>
    public float? Seconds { get; set; }

    /// <summary>The opacity to fade to.</summary>
    public float? Seen { get; set; }

    /// <summary>An extra part, such as a cup, to add to the person.</summary>
    public string? Gets { get; set; }

    /// <summary>An extra part to remove from the person.</summary>
    public string? Loses { get; set; }

    /// <summary>The zoom with which the camera moves to the actor; 1 shows the whole room.</summary>
    public float? Near { get; set; }

    /// <summary>The number of a sound effect.</summary>
    public int? Sound { get; set; }

    public ClipBurst? Burst { get; set; }
}

/// <summary>The particle effects that a cue can start at its actor.</summary>
public enum ClipBurst
{
    Confetti,
    Stars,
    Hearts,
    Coins,
    Sparks,
}
