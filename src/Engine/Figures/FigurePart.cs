namespace LanternStreet.Engine.Figures;

/// <summary>A loaded part file, such as a hairstyle, a jacket or a nose: layers of shapes, and settings.</summary>
sealed class FigurePart(Dictionary<string, PartShape[]> layers, PartSettings settings)
{
    /// <summary>An empty part. It replaces missing clothes, so that arms and legs are still drawn.</summary>
    public static FigurePart None { get; } = new([], PartSettings.None);

    /// <summary>The shapes of a layer, none if the part lacks it.</summary>
    public PartShape[] this[string layer] => layers.GetValueOrDefault(layer) ?? [];

    public string Text(string setting, string fallback = "") => settings.Text(setting, fallback);

    public float Number(string setting, float fallback = 0) => settings.Number(setting, fallback);

    /// <summary>Returns a copy with every shape mapped. A shape that maps to null is left out.</summary>
    public FigurePart MapShapes(Func<PartShape, PartShape?> map)
    {
        var mapped = layers.ToDictionary(layer => layer.Key, layer => layer.Value.Select(map).OfType<PartShape>().ToArray());
        return new FigurePart(mapped, settings);
    }
}
