namespace LanternStreet.Core.Ids;

/// <summary>The results of <c>DataManager.LoadByJson</c>.</summary>
public static class LoadResult
{
    public const int Loaded = 0;
    public const int EmptySlot = 1;
    public const int Unreadable = 2;

    /// <summary>A newer version of the game has written the save.</summary>
    public const int TooNew = 3;
}
