using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>
/// A line of an event. The optional columns <c>gesture</c>, <c>reaction</c>, <c>place</c>, <c>picture</c> and <c>without</c> say
/// how it is acted: see content/DataAssets/README.md.
/// </summary>
public abstract record StagedLine
{
    /// <summary>As a place, returns to where the player is. As a picture, removes the picture.</summary>
    public const string None = "none";

    /// <summary>After the name of a place, shows it at night whatever the clock says.</summary>
    public const string NightSuffix = "@night";

    /// <summary>After the name of a place, shows it in rain or without rain whatever the weather is.</summary>
    public const string RainSuffix = "@rain", FairSuffix = "@fair";

    [Kind(typeof(LineSpeaker))] public int diaLOR;
    [Animation] public string gesture = "", reaction = "";
    [Picture("place", IsStaged = true)] public string place = "";
    [Picture(IsStaged = true)] public string picture = "";
    [Extra] public string without = "";

    /// <summary>The name in art/place that a value of a column <c>place</c> stands for.</summary>
    public static string ArtNameOf(string place) =>
        place.Replace(NightSuffix, "").Replace(RainSuffix, "").Replace(FairSuffix, "");
}
