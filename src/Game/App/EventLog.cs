using System.Globalization;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Shell.Platform;

namespace LanternStreet.Game.App;

/// <summary>A small diary of events on the player's own machine. It starts afresh before it grows long.</summary>
/// <param name="folder">Where it lies; without one nothing is written.</param>
/// <param name="clock">The time of the machine.</param>
public sealed class EventLog(DataFolder? folder, TimeProvider clock) : IAnalytics
{
    public const string FileName = "events.jsonl";

    const int Longest = 200_000;

    /// <summary>There is one player here, and nobody to tell them apart for.</summary>
    public void SetUser(string id) { }

    public void TrackEvent(string name, string properties)
    {
        if (folder == null) return;
        var time = clock.GetLocalNow().ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
        try
        {
            var file = new FileInfo(folder[FileName]);
            if (file.Exists && file.Length > Longest) file.Delete();
            File.AppendAllText(file.FullName, $$"""{"time":"{{time}}","event":"{{name}}","with":{{properties}}}""" + "\n");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // A diary is no reason to disturb a life.
        }
    }
}
