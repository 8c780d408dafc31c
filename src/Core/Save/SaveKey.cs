using System.Security.Cryptography;
using System.Text;

namespace LanternStreet.Core.Save;

/// <summary>Says that the key file was damaged or missing although saves exist.</summary>
/// <param name="KeyPath">The key file, which is now valid again.</param>
/// <param name="BackupPath">The copy of the damaged file; null if the file was missing.</param>
/// <param name="IsRepaired">Whether the key was recovered. Otherwise there is a new key, which cannot read the old saves.</param>
public sealed record SaveKeyProblem(string KeyPath, string? BackupPath, bool IsRepaired);

/// <summary>The 32-character key that encrypts the saves. It is stored in a file that only its owner can read.</summary>
/// <param name="folder">The folder of the key file.</param>
/// <param name="readSaves">Returns the encrypted text of each existing save.</param>
sealed class SaveKey(string folder, Func<IReadOnlyList<string>> readSaves)
{
    public const int Length = 32;

    /// <summary>How much of a damaged file is searched for the key.</summary>
    const int MaxSearchLength = 256;

    string? key;

    /// <summary>Set by <see cref="getPKey"/> if it had to replace the file although saves exist.</summary>
    public SaveKeyProblem? Problem { get; set; }

    string KeyPath => Path.Combine(folder, "save.key");

    /// <summary>Returns the key. A missing or damaged file is replaced; a damaged one is copied first if saves exist.</summary>
    public string getPKey() => key ??= LoadOrCreate();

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
        if (saves.Count > 0) Problem = new SaveKeyProblem(KeyPath, backupPath, IsRepaired: recovered != null);
        return newKey;
    }

    static bool IsWellFormed(string text) => text.Length == Length && Ascii.IsValid(text);

    /// <summary>Finds the key in a file with extra characters before or after it: the part that decrypts a save.</summary>
    static string? Recover(string damaged, IReadOnlyList<string> saves)
    {
        for (var start = 0; start + Length <= Math.Min(damaged.Length, MaxSearchLength); start++)
        {
            var candidate = damaged.Substring(start, Length);
            if (IsWellFormed(candidate) && saves.Any(save => SaveFormat.Decode(save, candidate) != null)) return candidate;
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
