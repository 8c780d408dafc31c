namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>MyPet.status</c>.</summary>
public static class PetStatus
{
    public const int Fed = 1;
    public const int Hungry = 2;
}
