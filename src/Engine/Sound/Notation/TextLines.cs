namespace LanternStreet.Engine.Sound.Notation;

/// <summary>Reads a text file line by line and tells mistakes with their file and line.</summary>
static class TextLines
{
    /// <summary>Empty lines and lines that begin with "# " are left out.</summary>
    public static void Read(string path, Action<string> read, Action<string> mistaken)
    {
        int number = 0;
        foreach (var line in File.ReadLines(path))
        {
            number++;
            if (string.IsNullOrWhiteSpace(line) || line.TrimStart() is "#" or ['#', ' ', ..]) continue;
            try
            {
                read(line);
            }
            catch (FormatException mistake)
            {
                mistaken($"{Path.GetFileName(path)}, line {number}: {mistake.Message}.");
            }
        }
    }
}
