namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table BusinessStaff that code names.</summary>
public static class BusinessStaffId
{
    public const int Packer = 10001;
    public const int Keeper = 10006;
    public const int Marketer = 10008;
}
