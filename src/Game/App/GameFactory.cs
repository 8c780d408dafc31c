using LanternStreet.Core.Save;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Events;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Shell.Platform;
using LanternStreet.Game.Shell.Wiring;
using LanternStreet.Game.Street.BlackOut;

namespace LanternStreet.Game.App;

/// <summary>Creates a <see cref="GameStage"/> with all features connected. The program and the tests both use it.</summary>
public static class GameFactory
{
    /// <param name="data">The tables.</param>
    /// <param name="settings">The player's settings.</param>
    /// <param name="clock">The source of the real date and time.</param>
    /// <param name="seed">The seed of all random numbers.</param>
    /// <param name="slots">Where lives are saved. If null, nothing is saved.</param>
    /// <param name="platforms">The publishing services. If null, local ones that log nothing.</param>
    public static GameStage Create(
        GameData data, Settings settings, TimeProvider clock, int seed, SaveSlots? slots = null,
        PlatformServices? platforms = null)
    {
        platforms ??= LocalPlatform.CreatePlatforms(new EventLog(folder: null, clock));
        return new GameStage(data, settings, clock, seed, slots, platforms, Wire);
    }

    static GameWiring Wire(GameStage game) => new(
        new SceneFactory(game),
        new Doors(game),
        new ViewFactory(game),
        new DarkPanel(game, createHomeFloor: () => new AsleepOnFloorView(game)),
        new EventDirector(game));
}
