namespace LanternStreet.Core.State;

/// <summary>The result of the fate wheel: a rich family (富人) or an ordinary one (平民).</summary>
public enum Mode
{
    富人 = 1,
    平民 = 2,
}
