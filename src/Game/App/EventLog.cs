using System.Globalization;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Shell.Platform;

namespace LanternStreet.Game.App;

/// <summary>Writes analytics events to a local file, which is deleted when it gets too large.</summary>
/// <param name="folder">The folder of the file. If null, nothing is written.</param>
/// <param name="clock">The source of the timestamps.</param>
public sealed class EventLog(DataFolder? folder, TimeProvider clock) : IAnalytics
{
    public const string FileName = "events.jsonl";

    const int MaxBytes = 200_000;

    /// <summary>Does nothing: a local log has only one user.</summary>
    public void SetUser(string id) { }

    public void TrackEvent(string name, string properties)
    {
        if (folder == null) return;
        var time = clock.GetLocalNow().ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
        try
        {
            var file = new FileInfo(folder[FileName]);
            if (file.Exists && file.Length > MaxBytes) file.Delete();
            File.AppendAllText(file.FullName, $$"""{"time":"{{time}}","event":"{{name}}","with":{{properties}}}""" + "\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A log that cannot be written must not stop the game.
        }
    }
}
