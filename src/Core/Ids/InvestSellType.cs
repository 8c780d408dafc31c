namespace LanternStreet.Core.Ids;

/// <summary>Values of <see cref="Invest.sellType"/>: how an investment is sold.</summary>
public static class InvestSellType
{
    /// <summary>The newspaper offers it and prints tips to sell it. A failed sale can be tried again.</summary>
    public const int Newspaper = 0;

    /// <summary>It is sold from the list of investments, after <see cref="Invest.sellDay"/> days.</summary>
    public const int FromList = 1;

    /// <summary>It is sold on a tip in the newspaper. A failed sale cannot be tried again.</summary>
    public const int NewspaperOnce = 2;
}
