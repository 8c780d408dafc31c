namespace LanternStreet.Core.State;

/// <summary>Who owns how many percent of the company; the role itself is 0 and stands first.</summary>
public sealed class CompanyShareHolding
{
    public int npcId;
    public int holding;
}
