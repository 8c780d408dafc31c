namespace LanternStreet.Core.GameCompany;

/// <summary>What the player is told on entering the game company. Everything in it has already been applied.</summary>
public sealed record StudioArrival
{
    public bool IsFirstVisit { get; init; }

    /// <summary>The readers of the player's novels who have become fans of the company.</summary>
    public int FansOfNovels { get; init; }

    /// <summary>The fans who have left, because there was no game for a year.</summary>
    public int LostFansWithoutGame { get; init; }

    /// <summary>The fans who have left, because there was no good game for three years.</summary>
    public int LostFansWithoutHit { get; init; }
}
