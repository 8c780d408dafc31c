namespace LanternStreet.Engine.Storage;

/// <summary>Where a game keeps what it must not lose, in the place that each system expects.</summary>
public sealed class DataFolder
{
    public string Path { get; }

    public DataFolder(string path)
    {
        Path = path;
        Directory.CreateDirectory(path);
    }

    /// <summary>~/.local/share, %LocalAppData% or ~/Library/Application Support, and in it the game's own folder.</summary>
    public static DataFolder Of(string game) =>
        new(System.IO.Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), game));

    public string this[string name] => System.IO.Path.Combine(Path, name);

    /// <summary>Writes a file aside, has it reach the disk, and only then puts it in the old one's place.</summary>
    public void Write(string name, string text)
    {
        var aside = this[name + ".new"];
        using (var stream = new FileStream(aside, FileMode.Create, FileAccess.Write))
        {
            using (var writer = new StreamWriter(stream, leaveOpen: true)) writer.Write(text);
            stream.Flush(flushToDisk: true);
        }
        File.Move(aside, this[name], overwrite: true);
    }

    /// <summary>Gives a file that can't be used another name, so that nothing overwrites it. Returns that name.</summary>
    public string PutAside(string name)
    {
        var number = 1;
        while (File.Exists(this[$"{name}.broken{number}"])) number++;
        File.Move(this[name], this[$"{name}.broken{number}"]);
        return $"{name}.broken{number}";
    }
}
