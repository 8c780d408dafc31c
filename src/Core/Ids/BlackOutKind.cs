namespace LanternStreet.Core.Ids;

/// <summary>What follows the black screen of <c>IShell.showDarkPanelNoTip</c>.</summary>
public static class BlackOutKind
{
    public const int EndGame = 0;
    public const int GoHome = 1;
}
