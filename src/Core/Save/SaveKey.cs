using System.Security.Cryptography;
using System.Text;

namespace LanternStreet.Core.Save;

/// <summary>The 32 characters that saves are written with. They stand in a file that only its owner can read.</summary>
static class SaveKey
{
    const int Length = 32;

    /// <summary>The key of a folder; a folder without one is given a new one.</summary>
    public static string getPKey(string folder)
    {
        var file = Path.Combine(Directory.CreateDirectory(folder).FullName, "save.key");
        if (File.Exists(file) && File.ReadAllText(file).Trim() is { Length: Length } own && Ascii.IsValid(own)) return own;

        var key = RandomNumberGenerator.GetHexString(Length, lowercase: true);
        SafeFile.Write(file, key, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        return key;
    }
}
