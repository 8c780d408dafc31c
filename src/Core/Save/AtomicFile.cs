using System.Text;

namespace LanternStreet.Core.Save;

/// <summary>Replaces a file atomically: the old content stays until the new one is flushed to the disk.</summary>
static class AtomicFile
{
    public static void Write(string path, string text, UnixFileMode? permissions = null)
    {
        var temporaryPath = path + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (permissions is not null && !OperatingSystem.IsWindows()) options.UnixCreateMode = permissions;
        using (var file = new FileStream(temporaryPath, options))
        {
            file.Write(Encoding.UTF8.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
        File.Move(temporaryPath, path, overwrite: true);
    }
}
