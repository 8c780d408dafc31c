using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace LanternStreet.Core.Save;

/// <summary>Encrypts a save into one line of Base64, and decrypts it. This only prevents casual editing.</summary>
static class SaveCipher
{
    static readonly string buildKey = typeof(SaveCipher).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .Single(setting => setting.Key == "SaveKey").Value!;

    /// <summary>Returns the key of this build, which is set in Core.csproj.</summary>
    public static string getPKey() => buildKey;

    public static string RijndaelEncrypt(ReadOnlySpan<byte> text, string key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return Convert.ToBase64String(aes.EncryptEcb(text, PaddingMode.PKCS7));
    }

    /// <summary>Returns the decrypted bytes, or null if the line or the key is damaged, or they do not belong together.</summary>
    public static byte[]? RijndaelDecrypt(string line, string key)
    {
        using var aes = Aes.Create();
        try
        {
            aes.Key = Encoding.UTF8.GetBytes(key);
            return aes.DecryptEcb(Convert.FromBase64String(line), PaddingMode.PKCS7);
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            return null;
        }
    }
}
