namespace LanternStreet.Core.Data;

/// <summary>The optional columns that say how a line of an event is acted. See content/DataAssets/README.md.</summary>
public readonly record struct LineStaging(string Gesture, string Reaction, string Place, string Picture)
{
    /// <summary>As a place, returns to where the player is. As a picture, removes the picture.</summary>
    public const string None = "none";
}

/// <summary>A row of one of the three tables of event lines.</summary>
public interface IStagedLine
{
    LineStaging Staging { get; }
}
