using System.Security.Cryptography;
using System.Text;

namespace LanternStreet.Core.Save;

/// <summary>Turns a text into one line that nobody edits by accident, and back.</summary>
static class SaveCipher
{
    public static string RijndaelEncrypt(ReadOnlySpan<byte> text, string key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return Convert.ToBase64String(aes.EncryptEcb(text, PaddingMode.PKCS7));
    }

    /// <summary>The text again, or nothing if the line is damaged or was written with another key.</summary>
    public static byte[]? RijndaelDecrypt(string line, string key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        try
        {
            return aes.DecryptEcb(Convert.FromBase64String(line), PaddingMode.PKCS7);
        }
        catch (Exception fault) when (fault is FormatException or CryptographicException)
        {
            return null;
        }
    }
}
