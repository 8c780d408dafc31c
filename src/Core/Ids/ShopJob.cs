namespace LanternStreet.Core.Ids;

/// <summary>The jobs in the online shop: values of <see cref="BusinessStaff.jobId"/>. Several kinds of people can have the same one.</summary>
public static class ShopJob
{
    public const int Packer = 40001;
    public const int Buyer = 40002;
    public const int Photographer = 40003;
    public const int Listener = 40004;
    public const int Marketing = 40006;
    public const int QualityChecker = 40007;
}
