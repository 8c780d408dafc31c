namespace LanternStreet.Core.State;

/// <summary>The values of <see cref="PlayerData.WritingType"/>. It equals the type of company that gets the fans.</summary>
public static class NovelKind
{
    public const int None = 0;
    public const int Shop = 1;
    public const int Game = 2;

    /// <summary>Has a place in the saved totals, but is never commissioned.</summary>
    public const int Space = 3;
}

/// <summary>The values of <see cref="PlayerData.WritingStatus"/>.</summary>
public static class ManuscriptStatus
{
    public const int None = 0;
    public const int Commissioned = 1;
    public const int Written = 2;
}

/// <summary>The values of <see cref="PlayerData.WritingTip"/>: the hint that leads to the first writing session.</summary>
public static class WritingHint
{
    public const int NotDue = 0;
    public const int Due = 1;
    public const int Seen = 2;
}
