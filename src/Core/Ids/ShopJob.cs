namespace LanternStreet.Core.Ids;

/// <summary>The jobs in the online shop. Each is also the BusinessCommon text with its name.</summary>
public static class ShopJob
{
    public const int Packer = 40001;
    public const int Buyer = 40002;
    public const int Photographer = 40003;
    public const int Listener = 40004;
    public const int AppMender = 40005;
    public const int Marketing = 40006;
    public const int Doubter = 40007;
    public const int Keeper = 40008;
}
