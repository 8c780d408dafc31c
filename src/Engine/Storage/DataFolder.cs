namespace LanternStreet.Engine.Storage;

/// <summary>The folder for the player's files, such as saves and settings.</summary>
public sealed class DataFolder
{
    public string Path { get; }

    public DataFolder(string path)
    {
        Path = path;
        Directory.CreateDirectory(path);
    }

    /// <summary>Opens the game's folder inside ~/.local/share, %LocalAppData% or ~/Library/Application Support.</summary>
    public static DataFolder ForGame(string gameName)
    {
        var userData = Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        return new DataFolder(System.IO.Path.Combine(userData, gameName));
    }

    /// <summary>The full path of a file in this folder.</summary>
    public string this[string name] => System.IO.Path.Combine(Path, name);

    /// <summary>Writes a file atomically: to a temporary file, which is flushed to disk and then replaces the old one.</summary>
    public void Write(string name, string text)
    {
        var temporaryPath = this[name + ".new"];
        using (var stream = new FileStream(temporaryPath, FileMode.Create, FileAccess.Write))
        {
            using (var writer = new StreamWriter(stream, leaveOpen: true)) writer.Write(text);
            stream.Flush(flushToDisk: true);
        }
        File.Move(temporaryPath, this[name], overwrite: true);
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
