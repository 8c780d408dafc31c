using System.Security.Cryptography;
using System.Text;

namespace LanternStreet.Core.Save;

/// <summary>The 32-character key that encrypts the saves. It is stored in a file that only its owner can read.</summary>
static class SaveKey
{
    const int Length = 32;

    /// <summary>Returns the key of a folder. Creates one if the folder has no valid key.</summary>
    public static string getPKey(string folder)
    {
        var file = Path.Combine(Directory.CreateDirectory(folder).FullName, "save.key");
        if (File.Exists(file) && File.ReadAllText(file).Trim() is { Length: Length } stored && Ascii.IsValid(stored))
            return stored;

        var key = RandomNumberGenerator.GetHexString(Length, lowercase: true);
        AtomicFile.Write(file, key, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        return key;
    }
}
