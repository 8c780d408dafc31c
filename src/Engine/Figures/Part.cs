using System.Globalization;

namespace LanternStreet.Engine.Figures;

/// <summary>One drawing of a hairstyle, a jacket, a nose …: named groups of shapes, and the settings of the file.</summary>
public sealed class Part(string id, Dictionary<string, Shape[]> groups, Dictionary<string, string> settings)
{
    /// <summary>The folder and the name: hair/f1-bob.</summary>
    public string Id => id;

    /// <summary>The shapes of a group, none if the part lacks it.</summary>
    public Shape[] this[string group] => groups.GetValueOrDefault(group) ?? [];

    /// <summary>The same part with every shape changed or left out.</summary>
    public Part With(Func<Shape, Shape?> change) => new(
        id,
        groups.ToDictionary(group => group.Key, group => group.Value.Select(change).OfType<Shape>().ToArray()),
        settings);

    /// <summary>A setting, written `data-name` in the file.</summary>
    public string Text(string name, string otherwise = "") => settings.GetValueOrDefault(name) ?? otherwise;

    /// <summary>A setting that is a number.</summary>
    public float Number(string name, float otherwise = 0) =>
        settings.TryGetValue(name, out var text) ? float.Parse(text, CultureInfo.InvariantCulture) : otherwise;
}
