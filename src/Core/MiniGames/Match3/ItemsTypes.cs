namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>What a piece does. All but the first are made by large matches, or placed by the level.</summary>
public enum ItemsTypes
{
    /// <summary>A plain piece.</summary>
    NONE = 0,

    /// <summary>Swapped with a piece, it clears every piece of that colour. It has no colour itself.</summary>
    MULTICOLOR = 1,

    /// <summary>Flies to a square that a target needs, and hits it.</summary>
    MARMALADE = 2,

    /// <summary>Hits the squares around it.</summary>
    PACKAGE = 3,

    /// <summary>Hits its column.</summary>
    VERTICAL_STRIPED = 4,

    /// <summary>Hits its row.</summary>
    HORIZONTAL_STRIPED = 5,

    /// <summary>Cannot be matched or hit. It is collected where its column ends.</summary>
    INGREDIENT = 6,

    /// <summary>Has no colour, and goes when a match beside it hits it.</summary>
    SPIRAL = 7,

    /// <summary>A coloured piece that must go before its timer has counted the moves down to 0.</summary>
    TimeBomb = 8,
}
