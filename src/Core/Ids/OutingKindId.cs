namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table OutingKind that code names.</summary>
public static class OutingKindId
{
    public const int MidnightSnack = 1;
}
