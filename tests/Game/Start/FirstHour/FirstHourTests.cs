using LanternStreet.Core.Save;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Tests.Start.FirstHour;

public sealed class FirstHourTests(ITestOutputHelper output) : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.English)]
    public void A_new_player_is_soon_free_on_the_street(Language language)
    {
        var game = TestGame.Create(slots: new SaveSlots(folder.FullName, new MemorySettings()));
        game.SetLanguage(language);
        game.ShowScene(() => new IntroScene(game));
        var player = new NewPlayer(game);
        player.PlayToFreeStreet();
        foreach (var (station, (clicks, seconds)) in player.Stations) output.WriteLine($"{station,-24}{clicks,5}{seconds,7:0}");
        output.WriteLine($"{player.Stations.Values.Sum(s => s.Clicks)} {player.Stations.Values.Sum(s => s.Seconds) / 60:0.0}");
        Assert.Fail("x");
    }
}
