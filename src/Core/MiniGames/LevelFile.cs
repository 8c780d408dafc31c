namespace LanternStreet.Core.MiniGames;

/// <summary>Reads the text files of levels.</summary>
static class LevelFile
{
    /// <param name="folder">The folder of the game's levels.</param>
    /// <param name="fileName">The name of the file.</param>
    /// <param name="parse">Reads the level. It throws a <see cref="FormatException"/> whose message begins with the line.</param>
    /// <exception cref="FormatException">The file is damaged. The message names it and the line.</exception>
    public static TLevel Load<TLevel>(string folder, string fileName, Func<string, TLevel> parse)
    {
        try
        {
            return parse(File.ReadAllText(Path.Combine(folder, fileName)));
        }
        catch (FormatException error)
        {
            throw new FormatException($"{fileName}, {error.Message}.", error);
        }
    }
}
