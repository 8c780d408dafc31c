namespace LanternStreet.Core.MiniGames;

/// <summary>The turntable that decides whether something succeeds.</summary>
public sealed class TurntableRules(DataManager life)
{
    /// <summary>Draws whether the spin succeeds. An event that is loaded while the table turns has the same result again.</summary>
    public bool Spin(int successPercent)
    {
        if (life.PlayerData.runningEvent?.spin is { } drawn) return drawn;
        var succeeds = life.Random.Next(1, 101) <= successPercent;
        life.PlayerData.runningEvent?.spin = succeeds;
        life.AutoSave();
        return succeeds;
    }
}
