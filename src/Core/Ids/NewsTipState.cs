namespace LanternStreet.Core.Ids;

/// <summary>Whether today's newspaper has an investment tip: values of <c>PlayerData.NewsInvest</c>.</summary>
public static class NewsTipState
{
    public const int None = 0;
    public const int Unread = 1;
    public const int Seen = 2;
}
