using LanternStreet.Core.Save;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Tests.Start.FirstHour;

/// <summary>How long a new player needs from "New life" until the first day's guide ends. The output lists every station.</summary>
public sealed class FirstHourTests(ITestOutputHelper output) : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData(Language.Simplified, false, 112, 9)]
    [InlineData(Language.English, false, 112, 9)]
    [InlineData(Language.English, true, 174, 10.75)] // three pipe puzzles of half a minute each
    public void A_new_player_is_soon_free_on_the_street(Language language, bool goesToUniversity, int maxClicks, double maxMinutes)
    {
        var game = TestGame.Create(slots: new SaveSlots(folder.FullName, new MemorySettings()));
        game.SetLanguage(language);
        game.ShowScene(() => new IntroScene(game));
        var player = new NewPlayer(game, goesToUniversity);

        player.PlayToFreeStreet();

        foreach (var (station, (clicks, seconds)) in player.Stations) output.WriteLine($"{station,-24}{clicks,5}{seconds,7:0} s");
        Assert.InRange(player.Stations.Values.Sum(station => station.Clicks), 1, maxClicks);
        Assert.InRange(player.Stations.Values.Sum(station => station.Seconds) / 60, 1, maxMinutes);
    }
}
