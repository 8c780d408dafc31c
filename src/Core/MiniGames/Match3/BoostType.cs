namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>The boosts that the player can own.</summary>
public enum BoostType
{
    /// <summary>Adds moves, or seconds on a level with a time limit.</summary>
    ExtraMoves = 0,

    /// <summary>Chosen before a level, it puts two striped pieces on the field.</summary>
    Stripes = 2,

    /// <summary>Hits one square.</summary>
    Bomb = 4,

    /// <summary>Chosen before a level, it puts a <see cref="ItemsTypes.MULTICOLOR"/> piece on the field.</summary>
    MulticolorCandy = 5,

    /// <summary>Swaps two pieces that need not match. It takes no move.</summary>
    FreeMove = 6,

    /// <summary>Hits a square and the eight around it.</summary>
    ExplodeArea = 7,

    /// <summary>Chosen before a level, it puts a <see cref="ItemsTypes.MARMALADE"/> piece on the field.</summary>
    Marmalade = 8,
}
