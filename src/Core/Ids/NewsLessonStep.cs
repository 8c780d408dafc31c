namespace LanternStreet.Core.Ids;

/// <summary>The two lessons that teach investing in the first week: values of <c>PlayerData.FirstNewsInvest</c>.</summary>
public static class NewsLessonStep
{
    public const int None = 0;

    // Buying.
    public const int OpenForOffer = 1;
    public const int FollowOffer = 2;
    public const int Decide = 3;

    // Selling.
    public const int OpenForSellingTip = 4;
    public const int FollowSellingTip = 5;
    public const int ChooseSale = 6;
    public const int Roulette = 7;
}
