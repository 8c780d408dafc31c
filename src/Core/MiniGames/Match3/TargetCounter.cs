namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>A target of the field in play.</summary>
public sealed class TargetCounter(TargetType type, int count)
{
    public TargetType Type => type;

    /// <summary>How much is still to collect.</summary>
    public int Count { get; private set; } = count;

    public bool IsReached => Count <= 0;

    internal void Collect(int amount) => Count = Math.Max(0, Count - amount);
}
