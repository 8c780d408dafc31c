namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>A bout that the player has paid for.</summary>
public sealed class BoxingBout(Boxer boxer, BoxingMatch match)
{
    public Boxer Boxer => boxer;
    public BoxingMatch Match => match;

    /// <summary>Whether its result is booked.</summary>
    public bool IsSettled { get; internal set; }

    /// <summary>What it has really paid and changed, within the limits of the values.</summary>
    public StatChange Effect { get; internal set; }

    /// <summary>The boxing points that were gained or lost.</summary>
    public int Points { get; internal set; }

    /// <summary>Whether a sponsor's clip has paid the win twice.</summary>
    public bool IsDoubled { get; internal set; }
}
