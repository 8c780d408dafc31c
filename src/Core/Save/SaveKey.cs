using System.Security.Cryptography;
using System.Text;

namespace LanternStreet.Core.Save;

/// <summary>What was wrong with the key file, and what was done about it.</summary>
public enum SaveKeyFault
{
    /// <summary>The file was damaged, and the key was recovered from it.</summary>
    Repaired,

    /// <summary>The file was damaged. There is a new key, which cannot read the old saves.</summary>
    Damaged,

    /// <summary>The file was missing. There is a new key, which cannot read the old saves.</summary>
    Missing,

    /// <summary>The file holds a key that decrypts none of the saves. It is left unchanged.</summary>
    Mismatched,
}

/// <summary>Says that the key file did not fit the existing saves.</summary>
/// <param name="Fault">What was wrong.</param>
/// <param name="KeyPath">The key file.</param>
/// <param name="BackupPath">The copy of the file if it was damaged; otherwise null.</param>
public sealed record SaveKeyProblem(SaveKeyFault Fault, string KeyPath, string? BackupPath = null);

/// <summary>The 32-character key that encrypts the saves. It is stored in a file that only its owner can read.</summary>
/// <param name="folder">The folder of the key file.</param>
/// <param name="readSaves">Returns the encrypted text of each existing save.</param>
sealed class SaveKey(string folder, Func<IReadOnlyList<string>> readSaves)
{
    public const int Length = 32;

    /// <summary>How much of a damaged file is searched for the key.</summary>
    const int MaxSearchLength = 256;

    string? key;
    SaveKeyProblem? problem;
    bool isChecked;

    string KeyPath => Path.Combine(folder, "save.key");

    /// <summary>Returns the key. A missing or damaged file is replaced; a damaged one is copied first if saves exist.</summary>
    public string getPKey() => key ??= LoadOrCreate();

    /// <summary>Checks the key against the saves, once. Returns what was wrong with it, or null.</summary>
    public SaveKeyProblem? FindProblem()
    {
        if (isChecked) return problem;
        var saves = readSaves();
        if (saves.Count == 0) return null;
        var storedKey = getPKey();
        var fitsAnySave = saves.Any(save => SaveFormat.CanDecrypt(save, storedKey));
        if (!fitsAnySave) problem ??= new SaveKeyProblem(SaveKeyFault.Mismatched, KeyPath);
        isChecked = true;
        return problem;
    }

    public void DismissProblem() => problem = null;

    string LoadOrCreate()
    {
        Directory.CreateDirectory(folder);
        var stored = File.Exists(KeyPath) ? File.ReadAllText(KeyPath).Trim() : null;
        if (stored != null && IsWellFormed(stored)) return stored;

        var saves = readSaves();
        var backupPath = stored != null && saves.Count > 0 ? CopyDamagedFile() : null;
        var recovered = stored == null ? null : Recover(stored, saves);
        var newKey = recovered ?? RandomNumberGenerator.GetHexString(Length, lowercase: true);
        AtomicFile.Write(KeyPath, newKey, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        var fault = (stored, recovered) switch
        {
            (null, _) => SaveKeyFault.Missing,
            (_, null) => SaveKeyFault.Damaged,
            _ => SaveKeyFault.Repaired,
        };
        if (saves.Count > 0) problem = new SaveKeyProblem(fault, KeyPath, backupPath);
        return newKey;
    }

    static bool IsWellFormed(string text) => text.Length == Length && Ascii.IsValid(text);

    /// <summary>Finds the key in a file with extra characters before or after it: the part that decrypts a save.</summary>
    static string? Recover(string damaged, IReadOnlyList<string> saves)
    {
        for (var start = 0; start + Length <= Math.Min(damaged.Length, MaxSearchLength); start++)
        {
            var candidate = damaged.Substring(start, Length);
            if (IsWellFormed(candidate) && saves.Any(save => SaveFormat.Decode(save, candidate, out _) != LoadResult.Unreadable)) return candidate;
        }
        return null;
    }

    string CopyDamagedFile()
    {
        var number = 1;
        while (Path.Exists($"{KeyPath}.broken{number}")) number++;
        var backupPath = $"{KeyPath}.broken{number}";
        File.Copy(KeyPath, backupPath);
        return backupPath;
    }
}
