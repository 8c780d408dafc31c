using System.Text.Json;

namespace LanternStreet.Engine.Figures;

/// <summary>
/// Reads an animation: {"on":"stand","length":4,"keys":{"Breath":[0,0, 2,1, 4,0]},"slots":{"mouth":[[0,"smile"],[1,"open"]]}}.
/// Numbers are times and values in turn; a single number or name holds all the time.
/// </summary>
static class AnimationReader
{
    public static Animation Read(string json, Wardrobe wardrobe)
    {
        using var document = JsonDocument.Parse(json);
        var root = document.RootElement;
        return new Animation(
            root.TryGetProperty("length", out var length) ? length.GetSingle() : throw new FormatException("it has no length."),
            root.TryGetProperty("on", out var on) ? wardrobe.Animation(on.GetString()!) : null,
            [.. Members(root, "keys").Select(key => new Animation.Track(Channel(key.Name), Keys(key.Value)))],
            [.. Members(root, "slots").Select(slot => new Animation.Change(slot.Name, Parts(slot.Value)))]);
    }

    static IEnumerable<JsonProperty> Members(JsonElement root, string name) =>
        root.TryGetProperty(name, out var members) ? members.EnumerateObject() : [];

    static Channel Channel(string name) =>
        Enum.TryParse<Channel>(name, out var channel) ? channel : throw new FormatException($"people can't move \"{name}\".");

    static float[] Keys(JsonElement value)
    {
        if (value.ValueKind == JsonValueKind.Number) return [0, value.GetSingle()];
        float[] keys = [.. value.EnumerateArray().Select(number => number.GetSingle())];
        return keys.Length is > 0 and var count && count % 2 == 0 ? keys : throw new FormatException("a time has no value.");
    }

    static (float, string)[] Parts(JsonElement value) =>
        value.ValueKind == JsonValueKind.String
            ? [(0, value.GetString()!)]
            : [.. value.EnumerateArray().Select(key => (key[0].GetSingle(), key[1].GetString()!))];
}
