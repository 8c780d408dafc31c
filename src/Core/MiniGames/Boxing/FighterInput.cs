namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>What the player holds down. A held punch is repeated.</summary>
/// <param name="AxisH">-1 is left, 1 is right.</param>
/// <param name="AxisV">-1 is down, 1 is up.</param>
public readonly record struct FighterInput(int AxisH = 0, int AxisV = 0, bool PunchesLeft = false, bool PunchesRight = false)
{
    public bool IsMoving => AxisH != 0 || AxisV != 0;
}
