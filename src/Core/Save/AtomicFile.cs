using System.Text;

namespace LanternStreet.Core.Save;

/// <summary>Replaces a file atomically: the old content stays until the new one is flushed to the disk.</summary>
static class AtomicFile
{
    /// <summary>Writes a file, and its folder if that is missing. A failure leaves nothing behind.</summary>
    /// <param name="path">The file.</param>
    /// <param name="text">Its new content.</param>
    /// <param name="backupPath">Where the old file is kept. If null, it is dropped.</param>
    public static void Write(string path, string text, string? backupPath = null)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var temporaryPath = path + ".new";
        try
        {
            using (var file = new FileStream(temporaryPath, FileMode.Create, FileAccess.Write))
            {
                file.Write(Encoding.UTF8.GetBytes(text));
                file.Flush(flushToDisk: true);
            }
            if (backupPath == null || !TryReplace(temporaryPath, path, backupPath)) File.Move(temporaryPath, path, overwrite: true);
        }
        finally
        {
            File.Delete(temporaryPath);
        }
    }

    /// <summary>Replaces a file and keeps the old one. Returns false if that fails, because a save matters more than its backup.</summary>
    static bool TryReplace(string source, string path, string backupPath)
    {
        try
        {
            File.Replace(source, path, backupPath, ignoreMetadataErrors: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
