namespace LanternStreet.Game.Shell.Wiring;

/// <summary>Opens the inside of a building. The caller checks fares, locks and opening hours.</summary>
public interface IDoors
{
    /// <summary>Opens the building's panel or scene.</summary>
    /// <param name="placeId">The building.</param>
    /// <param name="asCustomer">
    /// Whether a player who works there enters as a customer. By default, they do unless they have a shift today.
    /// </param>
    void Enter(int placeId, bool? asCustomer = null);
}
