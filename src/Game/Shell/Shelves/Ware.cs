using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Shelves;

/// <summary>Something on a shelf: how it looks, what is said about it, and what stands between it and the player's bag.</summary>
sealed record Ware(int Id, string Icon, SKColor Color, string Name, string About)
{
    public required string Price { get; init; }

    /// <summary>Costs diamonds, not money.</summary>
    public bool Gems { get; init; }

    /// <summary>What it does for whoever uses it.</summary>
    public IReadOnlyList<Outcome> Effects { get; init; } = [];

    /// <summary>How many are left, or that the player has it already.</summary>
    public string State { get; init; } = "";

    /// <summary>What is missing, in plain words; empty if it can be bought.</summary>
    public string Missing { get; init; } = "";

    public required Action Buy { get; init; }

    /// <summary>Uses one that is in the backpack already; nothing if there is none, or if it is not for oneself.</summary>
    public Action? Use { get; init; }
}
