namespace LanternStreet.Core.Ids;

/// <summary>Jobs in the online shop that rules ask for. Each is also the id of the BusinessCommon text with its name.</summary>
public static class ShopJob
{
    public const int Packer = 40001;
    public const int Marketing = 40006;
}
