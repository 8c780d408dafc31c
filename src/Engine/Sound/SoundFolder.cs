using LanternStreet.Engine.Sound.Effects;
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// Loads a folder of sound definitions: effects.txt and the pieces in music/. An effect or piece with an error is left
/// out and listed in <see cref="Errors"/>. Safe to use from any thread.
/// </summary>
public sealed class SoundFolder
{
    static readonly EnumerationOptions IgnoreCase = new() { MatchCasing = MatchCasing.CaseInsensitive };

    static readonly Lazy<SoundFolder> shared = new(() => new SoundFolder(ContentFolder.PathOf("sound")));

    readonly List<string> errors = [];
    readonly List<EffectBuffer> effects = [];
    readonly List<MusicPiece> pieces = [];

    public SoundFolder(string folder)
    {
        ReadEntry(folder, "effects.txt", LoadEffects);
        ReadEntry(folder, "music", LoadPieces);
    }

    /// <summary>The sounds of the game's own content.</summary>
    public static SoundFolder Shared => shared.Value;

    /// <summary>The errors found while loading, each with its file and line.</summary>
    public IReadOnlyList<string> Errors => errors;

    public IEnumerable<SoundEffect> Effects => effects.Select(effect => effect.Effect);
    public IReadOnlyList<MusicPiece> Pieces => pieces;

    /// <summary>Renders all effects, one after another, so that none is late when it is first played.</summary>
    public async Task Prepare()
    {
        foreach (var effect in effects) await effect.Prepare().ConfigureAwait(false);
    }

    internal EffectBuffer? FindEffect(int number) => number == 0 ? null : effects.Find(buffer => buffer.Effect.Number == number);

    internal EffectBuffer? FindEffect(string name) =>
        effects.Find(buffer => buffer.Effect.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Finds a piece by number. If several have the number, the one for this hour of the day is preferred.</summary>
    internal MusicPiece? FindPiece(int number, int hour)
    {
        var candidates = pieces.FindAll(piece => piece.Number == number);
        return candidates.Find(piece => piece.PlaysAt(hour)) ?? candidates.FirstOrDefault();
    }

    void LoadEffects(string path) =>
        effects.AddRange(SoundEffect.Load(path, errors.Add).Select(effect => new EffectBuffer(effect)));

    void LoadPieces(string folder)
    {
        foreach (var path in Directory.GetFiles(folder, "*.txt", IgnoreCase).Order(StringComparer.OrdinalIgnoreCase))
            ReadOrReport(path, () => pieces.Add(MusicPiece.Load(path)));
    }

    /// <summary>Finds a file or folder by name, ignoring case, and reads it.</summary>
    void ReadEntry(string folder, string name, Action<string> read)
    {
        var found = Directory.Exists(folder) ? Directory.GetFileSystemEntries(folder, name, IgnoreCase) : [];
        if (found.Length == 0) errors.Add($"There is no {name} in {folder}.");
        else ReadOrReport(found[0], () => read(found[0]));
    }

    void ReadOrReport(string path, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException error)
        {
            errors.Add(error.Message);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            errors.Add($"{Path.GetFileName(path)} cannot be opened: {error.Message}");
        }
    }
}
