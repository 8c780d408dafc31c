namespace LanternStreet.Game.Shell.Wiring;

/// <summary>Opens the inside of a building. The caller checks fares, locks and opening hours.</summary>
public interface IDoors
{
    /// <summary>Opens the building's panel or scene.</summary>
    /// <param name="placeId">The building.</param>
    /// <param name="asCustomer">Opens the customers' panel even if the player has a shift there today.</param>
    void Enter(int placeId, bool asCustomer = false);
}
