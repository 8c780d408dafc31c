namespace LanternStreet.Engine.Figures;

/// <summary>One drawing of a hairstyle, a jacket, a nose …: layers of shapes, and the settings of the file.</summary>
sealed class FigurePart(Dictionary<string, Shape[]> layers, PartSettings settings)
{
    /// <summary>What stands in for missing clothes, so that arms and legs are there all the same.</summary>
    public static FigurePart None { get; } = new([], PartSettings.None);

    /// <summary>The shapes of a layer, none if the part lacks it.</summary>
    public Shape[] this[string layer] => layers.GetValueOrDefault(layer) ?? [];

    public string Text(string setting, string otherwise = "") => settings.Text(setting, otherwise);

    public float Number(string setting, float otherwise = 0) => settings.Number(setting, otherwise);

    /// <summary>The same part with every shape changed or left out.</summary>
    public FigurePart With(Func<Shape, Shape?> change) =>
        new(layers.ToDictionary(layer => layer.Key, layer => layer.Value.Select(change).OfType<Shape>().ToArray()), settings);
}
