namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>What a target counts. The first six are the colours of pieces, by number.</summary>
public enum TargetType
{
    Bun = 0,
    Dumpling = 1,
    Plum = 2,
    Lantern = 3,
    FishCake = 4,
    Tea = 5,

    /// <summary>Points in this field.</summary>
    Score,

    /// <summary>Pieces of the type <see cref="ItemsTypes.INGREDIENT"/> that leave the field.</summary>
    Order,

    /// <summary>Pieces of the type <see cref="ItemsTypes.SPIRAL"/>.</summary>
    Coil,

    // Blocks and ground of the field, each counted once it is gone. Honey counts the squares that it does not cover yet.
    Sugar,
    Cage,
    Crate,
    Syrup,
    Steamer,
    Marshmallow,
    Honey,
}
