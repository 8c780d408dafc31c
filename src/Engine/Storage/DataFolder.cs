namespace LanternStreet.Engine.Storage;

/// <summary>The folder for the player's files, such as saves and settings.</summary>
public sealed class DataFolder
{
    const string LockFileName = "instance.lock";

    // The error codes for a file that another process has locked.
    const int SharingViolationOnWindows = unchecked((int)0x80070020);
    const int WouldBlockOnLinux = 11;
    const int WouldBlockOnMac = 35;

    public string Path { get; }

    public DataFolder(string path)
    {
        Path = path;
        Directory.CreateDirectory(path);
    }

    /// <summary>The path of a game's folder inside ~/.local/share, %LocalAppData% or ~/Library/Application Support.</summary>
    public static string PathForGame(string gameName)
    {
        var userData = Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return System.IO.Path.Combine(userData, gameName);
    }

    /// <summary>
    /// Locks the folder until the result is disposed or the process ends. Returns null if another process holds the lock.
    /// Throws if the folder is not writable.
    /// </summary>
    public IDisposable? TryLock()
    {
        // An existing lock file can be opened even in a read-only folder.
        File.Create(this[$"probe{Environment.ProcessId}"], bufferSize: 1, FileOptions.DeleteOnClose).Dispose();
        try
        {
            return new FileStream(this[LockFileName], FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException error) when (error.HResult is SharingViolationOnWindows or WouldBlockOnLinux or WouldBlockOnMac)
        {
            return null;
        }
    }

    /// <summary>The full path of a file in this folder.</summary>
    public string this[string name] => System.IO.Path.Combine(Path, name);

    /// <summary>
    /// Writes a file atomically: to a temporary file, which is flushed to disk and then replaces the old one. Creates the folder if it
    /// is missing.
    /// </summary>
    public void Write(string name, string text)
    {
        Directory.CreateDirectory(Path);
        var temporaryPath = this[name + ".new"];
        try
        {
            using (var stream = new FileStream(temporaryPath, FileMode.Create, FileAccess.Write))
            {
                using (var writer = new StreamWriter(stream, leaveOpen: true)) writer.Write(text);
                stream.Flush(flushToDisk: true);
            }
            File.Move(temporaryPath, this[name], overwrite: true);
        }
        finally
        {
            File.Delete(temporaryPath);
        }
    }

    /// <summary>Renames an unreadable file so that it is not overwritten. Returns the new name.</summary>
    public string RenameBroken(string name)
    {
        var number = 1;
        while (File.Exists(this[$"{name}.broken{number}"])) number++;
        var newName = $"{name}.broken{number}";
        File.Move(this[name], this[newName]);
        return newName;
    }
}
