using System.Text.Json;
using System.Text.Json.Serialization;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>
/// A commercial as it is written down in content/clips: whose it is, who plays, what happens when, and the last word.
/// </summary>
/// <param name="Shop">The place it praises; it is played there.</param>
public sealed record Commercial(int Shop, Light Light, Dictionary<string, Actor> Cast, ClipCue[] Script, string[] Slogan)
{
    /// <summary>The files of all commercials.</summary>
    public static IReadOnlyList<string> All => [.. Directory.EnumerateFiles(ContentFolder.PathOf("clips"), "*.json").Order()];

    public static Commercial Read(string file) =>
        JsonSerializer.Deserialize(File.ReadAllText(file), ClipJson.Default.Commercial)
        ?? throw new JsonException($"{file} is empty.");
}

/// <summary>Somebody or something on the set.</summary>
public sealed record Actor
{
    /// <summary>Their key in people.json; a thing has the path of a picture instead, and a width.</summary>
    public string? Person { get; set; }
    public string Picture { get; set; } = "";
    public float Width { get; set; } = 100;

    /// <summary>A place that the room keeps free, such as "host"; otherwise they stand at X, Y.</summary>
    public string? Slot { get; set; }
    public float X { get; set; }
    public float Y { get; set; } = 980;

    /// <summary>What they are doing when the curtain rises.</summary>
    public string? Do { get; set; }
    public bool Hidden { get; set; }
}

/// <summary>What happens at one moment. Everything that is not said stays as it is.</summary>
public sealed record ClipCue
{
    public float At { get; set; }
    public string? Who { get; set; }

    /// <summary>A line in simplified Chinese, traditional Chinese and English.</summary>
    public string[]? Say { get; set; }

    /// <summary>An animation.</summary>
    public string? Do { get; set; }

    /// <summary>Walks there, in so many seconds.</summary>
    public float? X { get; set; }
    public float Seconds { get; set; } = 1;

    /// <summary>Turns by so many degrees, in as many seconds.</summary>
    public float? Turn { get; set; }

    /// <summary>1 appears, 0 goes.</summary>
    public float? Seen { get; set; }

    /// <summary>Something for their hand, and something out of it.</summary>
    public string? Gets { get; set; }
    public string? Loses { get; set; }

    /// <summary>How close the camera looks at them: 1 shows the whole room.</summary>
    public float? Near { get; set; }

    public int? Sound { get; set; }

    /// <summary>Confetti, Stars, Hearts, Coins or Sparks.</summary>
    public string? Burst { get; set; }
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    UseStringEnumConverter = true,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    ReadCommentHandling = JsonCommentHandling.Skip,
    AllowTrailingCommas = true)]
[JsonSerializable(typeof(Commercial))]
sealed partial class ClipJson : JsonSerializerContext;
