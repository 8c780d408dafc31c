namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>What a square of the field is, or what stands on it.</summary>
public enum SquareTypes
{
    /// <summary>No square. Falling pieces pass over it.</summary>
    NONE = 0,
    EmptySquare = 1,

    /// <summary>A layer under a piece, which goes when a piece on it goes.</summary>
    SugarSquare = 2,

    /// <summary>Holds its piece in place until that is matched or hit.</summary>
    WireBlock = 3,

    /// <summary>Takes the place of a piece. Matches beside it and blasts remove a layer.</summary>
    SolidBlock = 4,

    /// <summary>Like a solid block of one layer, but it spreads after each move that removed none.</summary>
    ThrivingBlock = 5,

    /// <summary>A cover that spreads: a match that touches it covers all its squares.</summary>
    JellyBlock = 6,

    /// <summary>The square starts with a piece of the type <see cref="ItemsTypes.SPIRAL"/>.</summary>
    SpiralBlock = 7,

    /// <summary>Never goes, and stops the blasts along a row or a column.</summary>
    UndestrBlock = 8,

    /// <summary>A solid block that takes two by two squares.</summary>
    BigBlock = 9,

    /// <summary>A solid block of one layer. When it goes, all that touch it go too.</summary>
    Marshmello = 10,

    /// <summary>Never goes, and spreads as <see cref="ThrivingBlock"/>.</summary>
    ChocoSpread = 11,
}
