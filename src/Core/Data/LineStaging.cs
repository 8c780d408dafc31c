namespace LanternStreet.Core.Data;

/// <summary>The optional columns that say how a line of an event is acted. See content/DataAssets/README.md.</summary>
public readonly record struct LineStaging(string Gesture, string Reaction, string Place, string Picture)
{
    /// <summary>As a place, returns to where the player is. As a picture, removes the picture.</summary>
    public const string None = "none";

    /// <summary>After the name of a place, shows it at night whatever the clock says.</summary>
    public const string NightSuffix = "@night";

    /// <summary>The name in art/place that a value of a column <c>place</c> stands for.</summary>
    public static string ArtNameOf(string place) => place.Replace(NightSuffix, "");
}

/// <summary>A row of one of the three tables of event lines.</summary>
public interface IStagedLine
{
    LineStaging Staging { get; }
}
