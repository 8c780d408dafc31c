namespace LanternStreet.Core.MiniGames;

/// <summary>The turntable that decides whether something succeeds.</summary>
public sealed class TurntableRules(DataManager life)
{
    /// <summary>Throws the life's dice once, and returns whether the spin succeeds.</summary>
    public bool Spin(int successPercent) => life.Random.Next(1, 101) <= successPercent;
}
