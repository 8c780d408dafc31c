namespace LanternStreet.Game.Shell.Wiring;

/// <summary>Opens the inside of a building. The caller checks fares, locks and opening hours.</summary>
public interface IDoors
{
    /// <summary>Whether the building has a panel or a scene. Only the online shop has none.</summary>
    bool CanEnter(int placeId);

    /// <summary>Opens the building's panel or scene. Returns false if it has none.</summary>
    /// <param name="placeId">The building.</param>
    /// <param name="asCustomer">Opens the customers' panel even if the player has a shift there today.</param>
    bool Enter(int placeId, bool asCustomer = false);
}
