namespace LanternStreet.Core.State;

/// <summary>What was settled for the player when the game quit. It is kept until it has been shown.</summary>
public sealed class QuitSettlement
{
    /// <summary>The text that says what happened, or 0 if only the amounts are known.</summary>
    public int textId;

    /// <summary>The change of the cash.</summary>
    public long money;

    /// <summary>The change of the diamonds.</summary>
    public long diamonds;
}
