using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Serialization;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.Life.Cinema;

/// <summary>A film, as stored in content/films. The property names are the JSON keys; the README there explains them.</summary>
public sealed record FilmScript(FilmPosterFrame Poster, FilmShot[] Shots)
{
    /// <summary>The folder of the films in the content.</summary>
    public const string Folder = "films";

    public const float Seconds = 13;
    public const float Width = 1200;
    public const float Height = 600;

    static readonly ConcurrentDictionary<string, FilmScript> Cache = new();

    /// <summary>The names of all films, sorted.</summary>
    public static IEnumerable<string> AllNames =>
        Directory.EnumerateFiles(ContentFolder.PathOf(Folder), "*.json").Select(path => Path.GetFileNameWithoutExtension(path)).Order();

    public float ShotSeconds => Seconds / Shots.Length;

    /// <summary>The film of a row of the table Services. A faulty file throws a <see cref="JsonException"/>.</summary>
    public static FilmScript Of(Services film) =>
        Cache.GetOrAdd(FileNameOf(film), file => Load(Path.Combine(ContentFolder.PathOf(Folder), file)));

    public static string FileNameOf(Services film) => $"{film.sprite}.json";

    /// <summary>Loads a film's file. Throws a <see cref="JsonException"/> with file and line at an error.</summary>
    public static FilmScript Load(string path) =>
        JsonFile.Parse(Path.GetFileName(path), File.ReadAllText(path), FilmJsonContext.Default.FilmScript);
}

/// <summary>The frame that a film's poster shows: its time in seconds, and the x of its middle.</summary>
public sealed record FilmPosterFrame(float At, float X);

/// <summary>One shot of a film. All shots of a film are equally long.</summary>
/// <param name="Subtitle">In simplified Chinese, traditional Chinese and English.</param>
/// <param name="Sound">The name of the effect that is played at the start.</param>
/// <param name="Layers">From back to front.</param>
public sealed record FilmShot(string[] Subtitle, string Sound, FilmLayer[] Layers, float[]? Zoom = null);

/// <summary>A picture or a person in a shot. Each list holds key values that are spread evenly over the shot.</summary>
public sealed record FilmLayer(
    string? Picture = null,
    string Colors = "",
    string? Person = null,
    string Do = "stand",
    string? Holds = null,
    float Facing = 0,
    float[]? X = null,
    float[]? Y = null,
    float[]? Scale = null,
    float[]? Turn = null,
    float[]? Opacity = null);

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    RespectRequiredConstructorParameters = true,
    RespectNullableAnnotations = true,
    AllowDuplicateProperties = false)]
[JsonSerializable(typeof(FilmScript))]
sealed partial class FilmJsonContext : JsonSerializerContext;
