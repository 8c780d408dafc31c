namespace LanternStreet.Core.State;

/// <summary>What the fate wheel gave: a rich start or an ordinary one.</summary>
public enum Mode
{
    富人 = 1,
    平民 = 2,
}
