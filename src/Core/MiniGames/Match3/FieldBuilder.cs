/*
 * Turns the data of a level into a playable field in two steps. CreateSquares sets up directions,
 * separators, blocks and teleports and links the squares, and GenerateNewItems then puts pieces on
 * the squares that can hold one. CountOf reads both the field and the level data, to tell how much
 * there is to collect for a target.
 */
namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Builds the field of a level.</summary>
static class FieldBuilder
{
    const int MaxColorDraws = 40;

    /// <summary>Creates the squares with their blocks and the pieces that the level places, but no random pieces.</summary>
    public static FieldBoard CreateSquares(FieldData data)
    {
        var field = new FieldBoard(data.MaxRows, data.MaxCols);
        // Squares and level data are paired by position, so the data must list the squares row by
        // row.
        foreach (var (square, blocks) in field.Squares.Zip(data.LevelSquares))
        {
            square.Direction = blocks.Direction;
            square.HasSeparatorRight = blocks.HasSeparatorRight;
            square.HasSeparatorBelow = blocks.HasSeparatorBelow;
            foreach (var (type, layers) in blocks.Blocks) SetType(field, square, type, layers);
        }
        // Teleports come before the linking, which gives them priority over the normal way down
        // and needs all directions, holes and separators in place.
        field.SetTeleports(data.Teleports);
        field.SetOrderInSequence();
        return field;
    }

    /// <summary>Fills the squares with pieces. No pieces match yet.</summary>
    public static void GenerateNewItems(FieldBoard field, FieldData data, LevelData level, CombineManager combines, Random random)
    {
        // Placed pieces come first, so that the random colours drawn afterwards can take them into
        // account. A square that already got a spiral from its blocks keeps it.
        foreach (var (square, blocks) in field.Squares.Zip(data.LevelSquares))
        {
            if (!square.CanHoldItem || square.Item != null || blocks.Item is not var (type, color)) continue;
            square.Item = new FieldItem(color, type) { Timer = type == ItemsTypes.TimeBomb ? level.BombTimer : 0 };
        }
        foreach (var square in field.Squares)
        {
            if (!square.CanHoldItem) continue;
            square.Item ??= new FieldItem(FieldItem.NoColor);
            // Also gives a colour to placed pieces that came without one, except for types that
            // have none.
            if (square.Item.Color == FieldItem.NoColor && HasColor(square.Item.CurrentType))
                square.Item.Color = DrawColor(square, level.ColorLimit, combines, random);
        }
    }

    /// <summary>How much of a target the field holds.</summary>
    public static int CountOf(TargetType type, FieldBoard field, FieldData data) => type switch
    {
        TargetType.Order => data.LevelSquares.Count(square => square.Item is (ItemsTypes.INGREDIENT, _)),
        TargetType.Coil => field.AllSquares.Count(square => square.Item?.CurrentType == ItemsTypes.SPIRAL)
            + data.LevelSquares.Count(square => square.Item is (ItemsTypes.SPIRAL, _)),
        TargetType.Sugar => field.AllSquares.Sum(square => square.SugarLayers),
        TargetType.Honey => field.AllSquares.Any(square => square.HasJelly) ? field.AllSquares.Count(CanTakeHoney) : 0,
        TargetType.Steamer => field.AllSquares.Count(square => square.BigBlockCorner == square),
        TargetType.Cage => field.AllSquares.Count(square => square.Block == SquareTypes.WireBlock),
        TargetType.Crate => field.AllSquares.Count(square => square.Block == SquareTypes.SolidBlock),
        TargetType.Syrup => field.AllSquares.Count(square => square.Block == SquareTypes.ThrivingBlock),
        TargetType.Marshmallow => field.AllSquares.Count(square => square.Block == SquareTypes.Marshmello),
        _ => 0,
    };

    /// <summary>
    /// Squares that already have honey do not count, so for the honey target only those still to be
    /// covered are left.
    /// </summary>
    public static bool CanTakeHoney(Square square) =>
        !square.HasJelly && square.Block is not (SquareTypes.NONE or SquareTypes.UndestrBlock or SquareTypes.ChocoSpread);

    static bool HasColor(ItemsTypes type) =>
        type is not (ItemsTypes.MULTICOLOR or ItemsTypes.INGREDIENT or ItemsTypes.SPIRAL);

    /// <summary>
    /// Draws again while the colour would make a match at the square. After 40 new draws the last
    /// colour stays, match or not, so that the loop ends even when a level has a single colour.
    /// </summary>
    static int DrawColor(Square square, int colors, CombineManager combines, Random random)
    {
        var color = random.Next(colors);
        for (var draws = 0; draws < MaxColorDraws && combines.MatchAt(square, color).Size > 0; draws++)
            color = random.Next(colors);
        return color;
    }

    static void SetType(FieldBoard field, Square square, SquareTypes type, int layers)
    {
        switch (type)
        {
            case SquareTypes.EmptySquare:
                break;
            case SquareTypes.SugarSquare:
                square.SugarLayers = layers;
                break;
            case SquareTypes.JellyBlock:
                square.HasJelly = true;
                break;
            case SquareTypes.SpiralBlock:
                square.Item = new FieldItem(FieldItem.NoColor, ItemsTypes.SPIRAL);
                break;
            // A big block with 0 layers marks a square that its corner covers. The corner lies
            // above or to the left and has set it up already, so nothing may be overwritten here.
            case SquareTypes.BigBlock when layers == 0:
                break;
            case SquareTypes.BigBlock:
                // Parts 0 to 3 lie at the corner, right of it, below it and diagonally below it:
                // part 3 is 3 % 2 = 1 column and 3 / 2 = 1 row away. Parts outside the field are
                // left out.
                for (var part = 0; part < 4; part++)
                {
                    if (field.GetSquare(square.Col + part % 2, square.Row + part / 2) is not { } other) continue;
                    other.Block = SquareTypes.BigBlock;
                    other.BigBlockCorner = square;
                }
                // Only the corner gets the layers. Destruction finds them through BigBlockCorner.
                square.BlockLayers = layers;
                break;
            default:
                square.Block = type;
                square.BlockLayers = layers;
                break;
        }
    }
}
