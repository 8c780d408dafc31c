using LanternStreet.Core.Save;
using LanternStreet.Game.App;
using LanternStreet.Game.Shell.Platform;

namespace LanternStreet.Tests;

/// <summary>Creates the stages that tests play on: wired like the shipped game, with a stopped clock.</summary>
static class TestGame
{
    /// <summary>The game's tables, loaded once and shared by all tests. Do not change them.</summary>
    public static GameData Tables { get; } = GameData.Load(ContentFolder.PathOf("DataAssets"));

    /// <summary>Creates a stage with a new life. By default it has empty settings and the game's tables, and saves nothing.</summary>
    public static GameStage Create(Settings? settings = null, SaveSlots? slots = null, int seed = 1,
        PlatformServices? platforms = null, GameData? tables = null)
    {
        // A stage sets the language of its tables, so each one gets its own view of them.
        var data = (tables ?? Tables).In(Tables.GameLanguage);
        return GameFactory.Create(data, settings ?? new Settings(), new StoppedClock(), seed, slots, platforms);
    }

    /// <summary>Removes the stories about job awards, and the one that waits before the first shift in every job.</summary>
    public static void RemoveAwardStories(PlayerData player) =>
        player.triggerEventList.RemoveAll(story => story is { triggerType: StoryTrigger.JobAward } or { triggerType: StoryTrigger.JobLevel, joblevel: 1 });
}
