namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>Npc.gfState</c>.</summary>
public static class RomanceState
{
    public const int None = 0;
    public const int Together = 1;
    public const int Parted = 2;
    public const int Married = 3;
}
