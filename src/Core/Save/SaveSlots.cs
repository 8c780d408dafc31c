namespace LanternStreet.Core.Save;

/// <summary>The five save slots of a folder. Their captions are stored in the settings. Thread-safe.</summary>
public sealed class SaveSlots
{
    public const int Count = 5;

    /// <summary>An extra slot for a life in the opening sequence. Afterwards the life moves to a normal slot.</summary>
    public const int BirthSlot = 0;

    readonly string folder;
    readonly ISettings settings;
    readonly SaveKey key;
    readonly Lock filesLock = new();

    public SaveSlots(string folder, ISettings settings)
    {
        this.folder = folder;
        this.settings = settings;
        key = new SaveKey(folder, () => [.. AllSlots.Where(IsTaken).Select(slot => File.ReadAllText(PathOf(slot)))]);
    }

    static IEnumerable<int> AllSlots => Enumerable.Range(BirthSlot, Count + 1);

    /// <summary>Encodes and decodes a life in memory, so that the first real save does not wait for the compiler.</summary>
    public static void WarmUp(PlayerData player)
    {
        var anyKey = new string('0', SaveKey.Length);
        SaveFormat.Decode(SaveFormat.Encode(player, anyKey), anyKey, out _);
    }

    /// <summary>Whether the slot has a file. An unreadable file counts too: only the player may overwrite it.</summary>
    public bool IsTaken(int slot) => File.Exists(PathOf(slot));

    public string CaptionOf(int slot) => settings.GetString(CaptionKey(slot));

    /// <summary>Saves to a slot. Returns false if the file cannot be written; the slot is then unchanged.</summary>
    public bool Write(int slot, PlayerData player)
    {
        using var scope = filesLock.EnterScope();
        try
        {
            AtomicFile.Write(PathOf(slot), SaveFormat.Encode(player, key.getPKey()));
        }
        catch (Exception error) when (IsFileError(error))
        {
            return false;
        }
        settings.SetString(CaptionKey(slot), player.dataLabel);
        return true;
    }

    /// <summary>Deletes the file and the caption of a slot.</summary>
    public void Delete(int slot)
    {
        using var scope = filesLock.EnterScope();
        File.Delete(PathOf(slot));
        settings.SetString(CaptionKey(slot), "");
    }

    /// <summary>Loads a slot. Returns null if that fails.</summary>
    public PlayerData? Read(int slot)
    {
        Read(slot, out var player);
        return player;
    }

    /// <summary>Loads a slot. Returns a <see cref="LoadResult"/>; the life is null unless it was loaded.</summary>
    public int Read(int slot, out PlayerData? player)
    {
        player = null;
        if (!IsTaken(slot)) return LoadResult.EmptySlot;
        using var scope = filesLock.EnterScope();
        try
        {
            return SaveFormat.Decode(File.ReadAllText(PathOf(slot)), key.getPKey(), out player);
        }
        catch (Exception error) when (IsFileError(error))
        {
            return LoadResult.Unreadable;
        }
    }

    /// <summary>Rebuilds the captions from the files, because the settings may be lost or older than the saves.</summary>
    public void InitLoadData()
    {
        foreach (var slot in AllSlots)
        {
            using var scope = filesLock.EnterScope();
            var caption = Read(slot, out var player) switch
            {
                LoadResult.Loaded => player!.dataLabel,
                LoadResult.EmptySlot => "",
                LoadResult.TooNew => CaptionOf(slot),
                _ => "Bad SaveFile",
            };
            settings.SetString(CaptionKey(slot), caption);
        }
    }

    /// <summary>Loads the key if saves exist. Returns what was wrong with it, until that is dismissed; otherwise null.</summary>
    public SaveKeyProblem? FindKeyProblem()
    {
        using var scope = filesLock.EnterScope();
        try
        {
            return key.FindProblem();
        }
        catch (Exception error) when (IsFileError(error))
        {
            // The key file is unchanged. Loading and saving report the error.
            return null;
        }
    }

    public void DismissKeyProblem()
    {
        lock (filesLock) key.DismissProblem();
    }

    static bool IsFileError(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>Clears the captions in the settings. The files stay; the next start restores their captions.</summary>
    public void ClearCaptions()
    {
        foreach (var slot in AllSlots) settings.SetString(CaptionKey(slot), "");
    }

    static string CaptionKey(int slot) => "data" + slot;

    string PathOf(int slot) => Path.Combine(folder, $"dat{slot}.dat");
}
