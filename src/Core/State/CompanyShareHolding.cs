namespace LanternStreet.Core.State;

/// <summary>One owner's share of the company, in percent. The player has npcId 0 and is first in the list.</summary>
public sealed class CompanyShareHolding
{
    public int npcId;
    public int holding;
}
