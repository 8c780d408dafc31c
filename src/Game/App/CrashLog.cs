using System.Runtime.InteropServices;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.App;

/// <summary>Records an unhandled exception, with what is needed to reproduce it.</summary>
public static class CrashLog
{
    public const string FileName = "crash.log";

    /// <summary>Writes the log and returns its path. If that is not possible, prints the log and returns null.</summary>
    public static string? Write(DataFolder? folder, object error, int seed, TimeProvider clock)
    {
        var text = $"""
            {ProgramInfo.NameAndVersion}
            Time: {clock.GetLocalNow():yyyy-MM-dd HH:mm:ss zzz}
            System: {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}
            Seed: {seed}

            {error}

            """;
        try
        {
            folder?.Write(FileName, text);
            if (folder != null) return folder[FileName];
        }
        catch (Exception writeError) when (writeError is IOException or UnauthorizedAccessException)
        {
            ErrorOutput.WriteLine(writeError.Message);
        }
        ErrorOutput.WriteLine(text);
        return null;
    }
}
