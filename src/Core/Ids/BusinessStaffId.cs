namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table BusinessStaff.</summary>
public static class BusinessStaffId
{
    public const int Packer = 10001;
    public const int Photographer = 10003;
    public const int Listener = 10004;
    public const int AppMender = 10005;
    public const int Drummer = 10006;
}
