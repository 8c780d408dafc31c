namespace LanternStreet.Core.Ecommerce;

/// <summary>What a customer complains about: values of <see cref="BusinessCommon.type"/>.</summary>
public static class ComplaintKind
{
    public const int Waiting = 6;
    public const int App = 7;

    /// <summary>There are too few kinds of goods in stock.</summary>
    public const int Range = 8;
}
