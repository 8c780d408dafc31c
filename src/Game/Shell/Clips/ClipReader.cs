using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using LanternStreet.Engine.Sound;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>
/// Parses and validates a clip file. An unknown or missing key, and a key that would have no effect, throws a
/// <see cref="JsonException"/> with file and line.
/// </summary>
public static class ClipReader
{
    const int LanguageCount = 3;

    public static ClipScript Parse(string fileName, string json)
    {
        var clip = JsonFile.Parse(fileName, json, ClipJsonContext.Default.Clip);
        foreach (var (section, index, error) in Validate(clip))
            if (error != null) throw new JsonException($"{fileName}, line {LineOf(json, section, index)}: {error}.");
        return clip;
    }

    /// <summary>Checks each entry in turn. The index is that of an actor or a cue; the error is null for a valid entry.</summary>
    static IEnumerable<(string Section, int? Index, string? Error)> Validate(ClipScript clip)
    {
        var shopExists = BuildingInfo.All.Any(building => building.Id == clip.Shop);
        yield return ("shop", null, shopExists ? null : $"unknown shop {clip.Shop}");
        yield return ("cast", null, clip.Cast.Values.Any(actor => !actor.Hidden) ? null : "the cast has no visible actor");
        foreach (var (index, actor) in clip.Cast.Values.Index()) yield return ("cast", index, ErrorOf(actor, clip));
        foreach (var (index, cue) in clip.Script.Index()) yield return ("script", index, ErrorOf(cue, clip));
        yield return ("slogan", null, clip.Slogan.Length == LanguageCount ? null : "'slogan' needs three languages");
    }

    static string? ErrorOf(ClipActor actor, ClipScript clip) => actor switch
    {
        { Person: null, Picture: null } => "'person' or 'picture' is missing",
        { Person: not null } and ({ Picture: not null } or { Width: not null }) => "a person has no 'picture' or 'width'",
        { Person: null } and ({ Slot: not null } or { Do: not null }) => "a prop has no 'slot' or 'do'",
        { Person: null, Width: null } => "'width' is missing",
        { Slot: null, X: null } => "'x' is missing",
        { Slot: not null } and ({ X: not null } or { Y: not null }) => "'slot' cannot be combined with 'x' or 'y'",
        { Slot: { } slot } when !RoomHasSlot(clip, slot) => $"the room has no slot '{slot}'",
        { Person: { } person } when !Wardrobe.Shared.HasPerson(person) => $"unknown person '{person}'",
        { Picture: { } picture } when !Art.Has(picture) => $"unknown picture '{picture}'",
        { Do: { } animation } when !IsAnimation(animation) => $"unknown animation '{animation}'",
        _ => null,
    };

    static string? ErrorOf(ClipCue cue, ClipScript clip)
    {
        if (cue.Sound is { } sound && !IsSound(sound)) return $"unknown sound {sound}";
        var onlyPlaysSound = cue.Sound != null && cue == new ClipCue { At = cue.At, Sound = cue.Sound };
        if (cue.Who == null) return onlyPlaysSound ? null : "'who' is missing";
        if (!clip.Cast.TryGetValue(cue.Who, out var actor)) return $"'{cue.Who}' is not in the cast";

        var needsPerson = cue is not { Say: null, Do: null, X: null, Gets: null, Loses: null };
        if (needsPerson && actor.Person == null) return "a prop has no 'say', 'do', 'x', 'gets' or 'loses'";
        return cue switch
        {
            { Say.Length: not LanguageCount } => "'say' needs three languages",
            { X: not null, Do: not null } => "'x' cannot be combined with 'do'",
            { Seconds: not null, X: null, Turn: null } => "'seconds' needs 'x' or 'turn'",
            { Do: { } animation } when !IsAnimation(animation) => $"unknown animation '{animation}'",
            { Gets: { } part } when !IsExtraPart(part) => $"unknown extra part '{part}'",
            { Loses: { } part } when !IsExtraPart(part) => $"unknown extra part '{part}'",
            _ => null,
        };
    }

    static bool RoomHasSlot(ClipScript clip, string slot) =>
        Art.Get($"place/{BuildingInfo.Of(clip.Shop).ArtName}", clip.Light, Season.Summer).Slots.ContainsKey(slot);

    static bool IsSound(int number) => SoundFolder.Shared.Effects.Any(effect => effect.Number == number);

    static bool IsAnimation(string name) => Wardrobe.Shared.Animations.Contains(name);

    static bool IsExtraPart(string name) => Wardrobe.Shared.Parts("extra").Contains(name);

    /// <summary>The line of a top-level key or, with an index, of one of the objects directly inside its value.</summary>
    static int LineOf(string json, string section, int? index)
    {
        var bytes = Encoding.UTF8.GetBytes(json);
        var options = new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
        var reader = new Utf8JsonReader(bytes, options);
        while (reader.Read())
            if (reader is { TokenType: JsonTokenType.PropertyName, CurrentDepth: 1 } && reader.ValueTextEquals(section)) break;

        var objectsLeft = index + 1 ?? 0;
        while (objectsLeft > 0 && reader.Read())
            if (reader is { TokenType: JsonTokenType.StartObject, CurrentDepth: 2 }) objectsLeft--;
        return bytes.AsSpan(0, (int)reader.TokenStartIndex).Count((byte)'\n') + 1;
    }
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    UseStringEnumConverter = true,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    RespectRequiredConstructorParameters = true,
    RespectNullableAnnotations = true,
    AllowDuplicateProperties = false,
    ReadCommentHandling = JsonCommentHandling.Skip,
    AllowTrailingCommas = true)]
[JsonSerializable(typeof(ClipScript), TypeInfoPropertyName = "Clip")]
sealed partial class ClipJsonContext : JsonSerializerContext;
