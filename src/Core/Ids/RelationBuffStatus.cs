namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>MyNpcRelationBuff.status</c> that rules test.</summary>
public static class RelationBuffStatus
{
    public const int Active = 2;
}
