namespace LanternStreet.Core.Ids;

/// <summary>The kinds of article in the newspaper: values of <c>News.newsType</c>.</summary>
public static class NewsType
{
    public const int SmallAd = 1;
    public const int InvestOffer = 2;
    public const int SellingTip = 3;
    public const int Headline = 4;
    public const int Weather = 5;

    /// <summary>The report about the player's arrival, in the first day's newspaper.</summary>
    public const int Arrival = 7;

    /// <summary>A report on a story that the player has been in. The next newspaper prints it.</summary>
    public const int Report = 8;
}
