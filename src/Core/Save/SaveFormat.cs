using System.Collections;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using System.Text.Unicode;

namespace LanternStreet.Core.Save;

/// <summary>
/// The format of a save: encrypted JSON, with every field under its own name. The last one is a checksum of all that stands before
/// it, because a file with a missing part can still be valid JSON.
/// </summary>
static class SaveFormat
{
    /// <summary>
    /// The number of this format. Raise it with the first release in which a saved field is new or means something else. An older
    /// program then refuses the file, because its next save would lose what it does not know.
    /// </summary>
    public const int Version = 11;

    /// <summary>The first version with a checksum.</summary>
    const int ChecksumVersion = 2;

    /// <summary>The first version in which owners agree to sleep through whole weekends. Before, they agreed to lose one day.</summary>
    const int WeekendVersion = 10;

    /// <summary>The length of the end of a save: <c>,"checksum":"…"}</c>, with the digits of a SHA-256 hash.</summary>
    static readonly int ChecksumLength = ChecksumMember([]).Length;

    /// <summary>Every version of the game has written these fields. A file without them is not a life.</summary>
    static readonly string[] RequiredFields =
        [nameof(PlayerData.name), nameof(PlayerData.year), nameof(PlayerData.month), nameof(PlayerData.day)];

    static readonly JsonSerializerOptions Options = new(SaveJsonContext.Default.Options)
    {
        TypeInfoResolver = ((IJsonTypeInfoResolver)SaveJsonContext.Default)
            .WithAddedModifier(KeepDefaults)
            .WithAddedModifier(DropNullEntries)
            .WithAddedModifier(RequireFields),
    };

    static readonly JsonTypeInfo<Save> TypeInfo = (JsonTypeInfo<Save>)Options.GetTypeInfo(typeof(Save));

    /// <summary>Returns a life as one line, which the key of this build encrypts.</summary>
    public static string Encode(PlayerData player)
    {
        var json = JsonSerializer.SerializeToUtf8Bytes(Save.dataCopy(player), TypeInfo);
        var fields = json.AsSpan(..^1);
        return SaveCipher.RijndaelEncrypt([.. fields, .. ChecksumMember(fields)], SaveCipher.getPKey());
    }

    /// <summary>
    /// Returns a <see cref="LoadResult"/>, and the life if that is <see cref="LoadResult.Loaded"/>. A line is unreadable if it is
    /// damaged, was written with another key, or does not hold a life.
    /// </summary>
    public static int Decode(string line, string key, out PlayerData? player)
    {
        player = null;
        if (Decrypt(line, key) is not { } json) return LoadResult.Unreadable;
        try
        {
            var version = ReadVersion(json);
            if (version > Version) return LoadResult.TooNew;
            if (version >= ChecksumVersion && !HasValidChecksum(json)) return LoadResult.Unreadable;
            var save = JsonSerializer.Deserialize(json, TypeInfo);
            if (save == null || !SavedValues.ArePossible(save)) return LoadResult.Unreadable;
            if (version < WeekendVersion) save.sleepsThroughDaysOff = false;
            player = save;
            return LoadResult.Loaded;
        }
        catch (JsonException)
        {
            return LoadResult.Unreadable;
        }
    }

    /// <summary>Returns the end of a save with the checksum of the fields before it.</summary>
    static byte[] ChecksumMember(ReadOnlySpan<byte> fields) =>
        Encoding.ASCII.GetBytes($",\"checksum\":\"{Convert.ToHexStringLower(SHA256.HashData(fields))}\"}}");

    static bool HasValidChecksum(ReadOnlySpan<byte> json) => json.Length > ChecksumLength
        && json[^ChecksumLength..].SequenceEqual(ChecksumMember(json[..^ChecksumLength]));

    // A changed character decrypts to 16 random bytes. Inside a field's name, the parser would skip that field silently.
    static byte[]? Decrypt(string line, string key) =>
        SaveCipher.RijndaelDecrypt(line, key) is { } json && Utf8.IsValid(json) ? json : null;

    /// <summary>Reads the version from the start of a save. The rest of a newer format may be anything.</summary>
    static int ReadVersion(byte[] json)
    {
        var reader = new Utf8JsonReader(json);
        var startsWithVersion = reader.Read() && reader.Read()
            && reader.TokenType == JsonTokenType.PropertyName && reader.ValueTextEquals(nameof(Save.version));
        var hasNumber = startsWithVersion && reader.Read() && reader.TokenType == JsonTokenType.Number;
        return hasNumber && reader.TryGetInt32(out var version) ? version : 0;
    }

    static void RequireFields(JsonTypeInfo type)
    {
        if (type.Type != typeof(Save)) return;
        foreach (var field in type.Properties) field.IsRequired = RequiredFields.Contains(field.Name);
    }

    static void DropNullEntries(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Enumerable || type.Type.IsArray || type.ElementType!.IsValueType) return;
        type.OnDeserialized = loaded =>
        {
            var list = (IList)loaded;
            while (list.Contains(null)) list.Remove(null);
        };
    }

    // An older save may hold null or a shorter array. The field then keeps its default value or its default length.
    static void KeepDefaults(JsonTypeInfo type)
    {
        foreach (var field in type.Properties)
        {
            if (field.IsSetNullable || field.PropertyType.IsValueType || field is not { Get: { } get, Set: { } set }) continue;
            field.Set = (record, loaded) =>
            {
                if (loaded is Array entries && get(record) is Array { Length: > 0 } defaults)
                    Array.Copy(entries, defaults, Math.Min(entries.Length, defaults.Length));
                else if (loaded is not null)
                    set(record, loaded);
            };
        }
    }
}

[JsonSourceGenerationOptions(
    IncludeFields = true,
    GenerationMode = JsonSourceGenerationMode.Metadata,
    NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
[JsonSerializable(typeof(Save))]
sealed partial class SaveJsonContext : JsonSerializerContext;
