using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternStreet.Engine.Figures;

/// <summary>Reads and writes people without reflection, so that the first face is there at once.</summary>
[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
    ReadCommentHandling = JsonCommentHandling.Skip,
    AllowTrailingCommas = true)]
[JsonSerializable(typeof(Person))]
[JsonSerializable(typeof(Dictionary<string, Person>))]
[JsonSerializable(typeof(Dictionary<string, Body>))]
[JsonSerializable(typeof(Choices))]
public sealed partial class FigureJson : JsonSerializerContext;
