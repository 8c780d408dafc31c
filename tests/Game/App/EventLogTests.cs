using LanternStreet.Game.App;

namespace LanternStreet.Tests.App;

public sealed class EventLogTests : IDisposable
{
    readonly DataFolder folder = new(Directory.CreateTempSubdirectory("lantern").FullName);

    [Fact]
    public void Events_are_written_one_a_line_and_the_file_stays_small()
    {
        var log = new EventLog(folder, new StoppedClock());
        log.TrackEvent("#Shop", """{"#RoleName":"林"}""");
        log.TrackEvent("#Sleep", "{}");
        var lines = File.ReadAllLines(folder[EventLog.FileName]);
        Assert.Equal(2, lines.Length);
        Assert.EndsWith("""
            "event":"#Shop","with":{"#RoleName":"林"}}
            """, lines[0]);

        for (var i = 0; i < 300; i++) log.TrackEvent("#Shop", $$"""{"#RoleName":"{{new string('x', 1000)}}"}""");
        Assert.InRange(new FileInfo(folder[EventLog.FileName]).Length, 1, 250_000);
    }

    public void Dispose() => Directory.Delete(folder.Path, recursive: true);
}
