namespace LanternStreet.Core.GameCompany;

/// <summary>What the player has chosen for a new game so far. Null or 0 is not chosen yet. Nothing of it is saved.</summary>
public sealed record GamePlan
{
    public string Name { get; init; } = "";
    public GameProjectPre? Dimensions { get; init; }
    public GameProjectPre? Style { get; init; }
    public GameProjectPre? Size { get; init; }
    public int TypeId { get; init; }
    public int ContentId { get; init; }
    public GamingPlatform? Platform { get; init; }
    public GameEngine? Engine { get; init; }

    /// <summary>Whether the game is ordered by the contract, which fixes type, content and platform.</summary>
    public bool IsContract { get; init; }

    /// <summary>Whether a sponsor's clip has doubled the speed of development.</summary>
    public bool IsFast { get; init; }
}
