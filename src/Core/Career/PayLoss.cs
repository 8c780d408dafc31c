namespace LanternStreet.Core.Career;

/// <summary>The part of the player's pay that an action costs because it takes time from a shift.</summary>
/// <param name="Quiet">The loss of a player who works quietly, or does not win the shift's game.</param>
/// <param name="Won">The loss of a player who wins it.</param>
public readonly record struct PayLoss(int Quiet, int Won)
{
    public bool IsNone => Quiet == 0;
}
