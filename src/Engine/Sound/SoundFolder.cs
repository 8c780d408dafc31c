using LanternStreet.Engine.Sound.Effects;
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// The texts that all sound is made from: effects.txt and the pieces in music/. What can't be read is remembered
/// and stays silent. Every thread may ask.
/// </summary>
public sealed class SoundFolder
{
    static readonly EnumerationOptions AnyCase = new() { MatchCasing = MatchCasing.CaseInsensitive };

    static readonly Lazy<SoundFolder> shared = new(() => new SoundFolder(ContentFolder.PathOf("sound")));

    readonly List<string> troubles = [];
    readonly List<Recording> effects = [];
    readonly List<Piece> pieces = [];

    public SoundFolder(string folder)
    {
        Read(folder, "effects.txt", path =>
            effects.AddRange(Effect.Load(path, troubles.Add).Select(effect => new Recording(effect))));
        Read(folder, "music", music =>
        {
            foreach (var path in Directory.GetFiles(music, "*.txt", AnyCase).Order(StringComparer.OrdinalIgnoreCase))
                Try(path, () => pieces.Add(Piece.Load(path)));
        });
    }

    /// <summary>The sounds of the game's own content.</summary>
    public static SoundFolder Shared => shared.Value;

    /// <summary>Sounds that are there and can't be played, a sentence for each with its file and line.</summary>
    public IReadOnlyList<string> Troubles => troubles;

    public IEnumerable<Effect> Effects => effects.Select(effect => effect.Effect);
    public IReadOnlyList<Piece> Pieces => pieces;

    /// <summary>Renders all effects, one after another, so that none is late when it is first played.</summary>
    public async Task Prepare()
    {
        foreach (var effect in effects) await effect.Prepare().ConfigureAwait(false);
    }

    internal Recording? FindEffect(int number) => effects.Find(effect => effect.Effect.Number == number && number != 0);

    internal Recording? FindEffect(string name) =>
        effects.Find(effect => effect.Effect.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>The piece of a number; where several share it, the one that keeps this hour of the day.</summary>
    internal Piece? FindPiece(int number, int hour)
    {
        var candidates = pieces.FindAll(piece => piece.Number == number);
        return candidates.Find(piece => piece.PlaysAt(hour)) ?? candidates.FirstOrDefault();
    }

    /// <summary>Finds a file or folder whatever the case of its letters.</summary>
    void Read(string folder, string name, Action<string> read)
    {
        var found = Directory.Exists(folder) ? Directory.GetFileSystemEntries(folder, name, AnyCase) : [];
        if (found.Length == 0) troubles.Add($"There is no {name} in {folder}.");
        else Try(found[0], () => read(found[0]));
    }

    void Try(string path, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException mistake)
        {
            troubles.Add(mistake.Message);
        }
        catch (Exception closed) when (closed is IOException or UnauthorizedAccessException)
        {
            troubles.Add($"{Path.GetFileName(path)} can't be opened: {closed.Message}");
        }
    }
}
