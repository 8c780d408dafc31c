using System.Text;

namespace LanternStreet.Core.Save;

/// <summary>Files that are whole at every moment: the old text stays until the new one is safe on the disk.</summary>
static class SafeFile
{
    public static void Write(string path, string text, UnixFileMode? readers = null)
    {
        var aside = path + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (readers is not null && !OperatingSystem.IsWindows()) options.UnixCreateMode = readers;
        using (var file = new FileStream(aside, options))
        {
            file.Write(Encoding.UTF8.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
        File.Move(aside, path, overwrite: true);
    }
}
