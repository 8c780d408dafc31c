using LanternStreet.Core.Save;

namespace LanternStreet.Core.Rules;

/// <summary>
/// One life and its rules, a file a topic. Rules keep every value in its range and refuse nothing: whether the role
/// can afford something is asked by whoever offers it.
/// </summary>
public sealed partial class DataManager(
    GameData gameData, IShell shell, TimeProvider clock, Random random, SaveSlots? slots = null)
{
    /// <summary>The saved state. It stays the same object when another life is begun or loaded.</summary>
    public PlayerData PlayerData { get; } = new();

    public GameData GameData => gameData;
    public IShell Shell => shell;

    /// <summary>The real time of the player's machine; the time of the life is in <see cref="PlayerData"/>.</summary>
    public TimeProvider Clock => clock;

    /// <summary>The dice of this life.</summary>
    public Random Random => random;

    /// <summary>Where lives are saved; a life without them leaves no trace.</summary>
    public SaveSlots? Slots => slots;

    /// <summary>A life on its first morning.</summary>
    public static DataManager NewLife(
        GameData tables, IShell shell, TimeProvider clock, Random random, SaveSlots? slots = null)
    {
        var life = new DataManager(tables, shell, clock, random, slots);
        life.initPlayerData();
        return life;
    }
}
