namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>A hand, as its owner sees it. The value is its side: -1 is left.</summary>
public enum Hand
{
    Left = -1,
    Right = 1,
}
