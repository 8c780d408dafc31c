namespace LanternStreet.Core.Data.Columns;

/// <summary>The path of a picture in content/art, without its extension. "" is none.</summary>
/// <param name="folder">A folder of content/art with which the path begins, so that the column leaves it out.</param>
public sealed class PictureAttribute(string folder = "") : ColumnRuleAttribute
{
    public string Folder => folder;

    /// <summary>
    /// Whether the value can also be <see cref="StagedLine.None"/> or end in a suffix such as <see cref="StagedLine.NightSuffix"/>.
    /// </summary>
    public bool IsStaged { get; init; }
}
