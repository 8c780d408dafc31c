namespace LanternStreet.Game.Shell;

/// <summary>Writes to the standard error stream, and never throws.</summary>
static class ErrorOutput
{
    /// <summary>Writes a line, or nothing if the message is null.</summary>
    public static void WriteLine(string? message)
    {
        if (message == null) return;
        try
        {
            Console.Error.WriteLine(message);
        }
        catch (IOException)
        {
            // The terminal was closed, or the output goes to a full disk.
        }
    }
}
