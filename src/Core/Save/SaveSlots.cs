namespace LanternStreet.Core.Save;

/// <summary>
/// The five save slots of a folder. Each has a backup: the last save of the game day before. A life with an online shop also has a
/// checkpoint, to which it returns if the shop fails. The captions of the slots are stored in the settings. Thread-safe.
/// </summary>
public sealed class SaveSlots(string folder, ISettings settings)
{
    public const int Count = 5;

    /// <summary>An extra slot for a life in the opening sequence. Afterwards the life moves to a normal slot.</summary>
    public const int BirthSlot = 0;

    /// <summary>A larger file is no save.</summary>
    const int MaxFileLength = 64 << 20;

    readonly Lock filesLock = new();
    Task<PlayerData?>? preloadedLatest;

    /// <summary>For the slots that were saved since the start: the time of the file, and the game day of its life.</summary>
    readonly Dictionary<int, (DateTime Time, (int, int, int) Day)> writtenFiles = [];

    static IEnumerable<int> AllSlots => Enumerable.Range(BirthSlot, Count + 1);

    /// <summary>The key of a game before 1.5.0, which stored one of its own beside the saves.</summary>
    string OldKeyPath => Path.Combine(folder, "save.key");

    /// <summary>Encodes and decodes a life in memory, so that the first real save does not wait for the compiler.</summary>
    public static void WarmUp(PlayerData player) =>
        SaveFormat.Decode(SaveFormat.Encode(player), SaveCipher.getPKey(), out _);

    /// <summary>Whether the slot has a file or a backup. An unreadable file counts too: only the player may overwrite it.</summary>
    public bool IsTaken(int slot) => Path.Exists(PathOf(slot)) || File.Exists(BackupPathOf(slot));

    public string CaptionOf(int slot) => settings.GetString(CaptionKey(slot));

    /// <summary>The real date and time at which the slot was saved.</summary>
    public DateTime TimeOf(int slot) => File.GetLastWriteTime(PathOf(slot));

    /// <summary>Saves to a slot. Returns false if the file cannot be written; the slot is then unchanged.</summary>
    public bool Write(int slot, PlayerData player)
    {
        using var scope = filesLock.EnterScope();
        try
        {
            AtomicFile.Write(PathOf(slot), SaveFormat.Encode(player), ReplacesBackup(slot, player) ? BackupPathOf(slot) : null);
        }
        catch (Exception error) when (IsFileError(error))
        {
            return false;
        }
        writtenFiles[slot] = (File.GetLastWriteTimeUtc(PathOf(slot)), DayOf(player));
        settings.SetString(CaptionKey(slot), player.dataLabel);
        return true;
    }

    /// <summary>Keeps a life as the checkpoint of a slot. If that fails, there is none, because the old one may be years old.</summary>
    public void WriteCheckpoint(int slot, PlayerData player)
    {
        using var scope = filesLock.EnterScope();
        try
        {
            AtomicFile.Write(CheckpointPathOf(slot), SaveFormat.Encode(player));
        }
        catch (Exception error) when (IsFileError(error))
        {
            TryDelete(CheckpointPathOf(slot));
        }
    }

    /// <summary>Loads the checkpoint of a slot. Returns null if there is none, or if it cannot be loaded.</summary>
    public PlayerData? ReadCheckpoint(int slot)
    {
        using var scope = filesLock.EnterScope();
        Decode(CheckpointPathOf(slot), SaveCipher.getPKey(), out var player);
        return player;
    }

    /// <summary>Whether the checkpoint of a slot is of the game day on which a life is now, and of the same company.</summary>
    public bool HasCheckpointOfDay(int slot, PlayerData player) =>
        ReadCheckpoint(slot) is { } kept && (DayOf(kept), kept.createCompanys) == (DayOf(player), player.createCompanys);

    /// <summary>Deletes the file, the backups and the caption of a slot. A file that cannot be deleted stays.</summary>
    public void Delete(int slot)
    {
        using var scope = filesLock.EnterScope();
        if (TryDelete(PathOf(slot))) settings.SetString(CaptionKey(slot), "");
        DeleteBackups(slot);
    }

    /// <summary>Deletes the backup and the checkpoint of a slot, which belong to another life after the first save of a new one.</summary>
    public void DeleteBackups(int slot)
    {
        TryDelete(BackupPathOf(slot));
        TryDelete(CheckpointPathOf(slot));
    }

    /// <summary>Loads a slot. Returns null if that fails.</summary>
    public PlayerData? Read(int slot)
    {
        Read(slot, out var player);
        return player;
    }

    /// <summary>Loads the slot that was saved last. Returns null if there is none, or if that fails.</summary>
    public PlayerData? ReadLatest()
    {
        var loaded = preloadedLatest;
        preloadedLatest = null;
        return loaded != null ? loaded.Result : LoadLatest();
    }

    /// <summary>Begins to load what the next <see cref="ReadLatest"/> returns, on another thread.</summary>
    public void PreloadLatest() => preloadedLatest = Task.Run(LoadLatest);

    PlayerData? LoadLatest() => Read(AllSlots.Where(IsTaken).OrderByDescending(TimeOf).FirstOrDefault());

    /// <summary>Loads a slot. Returns a <see cref="LoadResult"/>; the life is null unless it was loaded.</summary>
    public int Read(int slot, out PlayerData? player)
    {
        player = null;
        if (!IsTaken(slot)) return LoadResult.EmptySlot;
        using var scope = filesLock.EnterScope();
        var result = Decode(PathOf(slot), SaveCipher.getPKey(), out player);
        if (result != LoadResult.Unreadable || !File.Exists(OldKeyPath)) return result;
        return Decode(PathOf(slot), ReadText(OldKeyPath), out player);
    }

    /// <summary>When the backup of a slot was saved. Null if there is none, or if it cannot be loaded.</summary>
    public DateTime? FindBackup(int slot)
    {
        using var scope = filesLock.EnterScope();
        var path = BackupPathOf(slot);
        return Decode(path, SaveCipher.getPKey(), out _) == LoadResult.Loaded ? File.GetLastWriteTime(path) : null;
    }

    /// <summary>Puts the backup of a slot in the place of its file. Returns false if that fails.</summary>
    public bool RestoreBackup(int slot)
    {
        using var scope = filesLock.EnterScope();
        try
        {
            File.Move(BackupPathOf(slot), PathOf(slot), overwrite: true);
            return true;
        }
        catch (Exception error) when (IsFileError(error))
        {
            return false;
        }
    }

    /// <summary>Rebuilds the captions from the files, because the settings may be lost or older than the saves.</summary>
    public void InitLoadData()
    {
        DropOldKey();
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

    /// <summary>Clears the captions in the settings. The files stay; the next start restores their captions.</summary>
    public void ClearCaptions()
    {
        foreach (var slot in AllSlots) settings.SetString(CaptionKey(slot), "");
    }

    /// <summary>Whether the file of a slot becomes its backup when a life is saved there. A damaged file must not replace a good one.</summary>
    bool ReplacesBackup(int slot, PlayerData player) =>
        FindSavedDay(slot) is { } day && (day != DayOf(player) || !File.Exists(BackupPathOf(slot)));

    /// <summary>The game day of the life in a slot, or null if it cannot be loaded. A file that this game has written is not read again.</summary>
    (int, int, int)? FindSavedDay(int slot)
    {
        if (writtenFiles.TryGetValue(slot, out var written) && written.Time == File.GetLastWriteTimeUtc(PathOf(slot))) return written.Day;
        Decode(PathOf(slot), SaveCipher.getPKey(), out var old);
        return old == null ? null : DayOf(old);
    }

    static (int Year, int Month, int Day) DayOf(PlayerData player) => (player.year, player.month, player.day);

    /// <summary>
    /// Writes the saves of an older game again with the key of this build, and deletes the old key. The key stays while a save cannot
    /// be opened, because the key may be what is damaged, and the player may have a copy of it.
    /// </summary>
    void DropOldKey()
    {
        if (!File.Exists(OldKeyPath)) return;
        using var scope = filesLock.EnterScope();
        var isNeeded = false;
        foreach (var path in AllSlots.Select(PathOf).Where(Path.Exists))
        {
            if (Decode(path, SaveCipher.getPKey(), out _) != LoadResult.Unreadable) continue;
            isNeeded |= Decode(path, ReadText(OldKeyPath), out var player) != LoadResult.Loaded || !TryRenew(path, player!);
        }
        if (!isNeeded) TryDelete(OldKeyPath);
    }

    /// <summary>Writes a save again. Its time stays, because the player sees it.</summary>
    static bool TryRenew(string path, PlayerData player)
    {
        try
        {
            var savedAt = File.GetLastWriteTimeUtc(path);
            AtomicFile.Write(path, SaveFormat.Encode(player));
            File.SetLastWriteTimeUtc(path, savedAt);
            return true;
        }
        catch (Exception error) when (IsFileError(error))
        {
            return false;
        }
    }

    /// <summary>Reads and decodes a save. Returns a <see cref="LoadResult"/>.</summary>
    static int Decode(string path, string key, out PlayerData? player) => SaveFormat.Decode(ReadText(path), key, out player);

    /// <summary>
    /// Returns the text of a file, or "" if it cannot be read. A file without a length is not opened, because it may be a pipe or a
    /// device that never ends.
    /// </summary>
    static string ReadText(string path)
    {
        try
        {
            var file = new FileInfo(path);
            var target = (FileInfo?)file.ResolveLinkTarget(returnFinalTarget: true) ?? file;
            return target.Length is > 0 and <= MaxFileLength ? File.ReadAllText(path).Trim() : "";
        }
        catch (Exception error) when (IsFileError(error))
        {
            return "";
        }
    }

    static bool TryDelete(string path)
    {
        try
        {
            File.Delete(path);
            return true;
        }
        catch (Exception error) when (IsFileError(error))
        {
            return false;
        }
    }

    static bool IsFileError(Exception error) => error is IOException or UnauthorizedAccessException;

    static string CaptionKey(int slot) => "data" + slot;

    string PathOf(int slot) => Path.Combine(folder, $"dat{slot}.dat");

    string BackupPathOf(int slot) => Path.Combine(folder, $"dat{slot}.bak");

    string CheckpointPathOf(int slot) => Path.Combine(folder, $"dat{slot}.mon");
}
