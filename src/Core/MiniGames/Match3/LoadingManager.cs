namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Finds the level files.</summary>
public sealed class LoadingManager(string folder)
{
    /// <exception cref="FormatException">The file is missing or malformed. The message names it, and the line.</exception>
    public LevelData Load(int level)
    {
        var path = Path.Combine(folder, $"{level}.txt");
        return File.Exists(path)
            ? LevelReader.Parse(Path.GetFileName(path), File.ReadAllLines(path), level)
            : throw new FormatException($"{level}.txt is missing.");
    }
}
