using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>Draws pieces and blocks. Each colour has its own shape.</summary>
static class PieceDrawing
{
    const float PieceSize = .84f;
    const float WrappedSize = .6f;
    const float StripedSize = .68f;

    /// <summary>By the number of the colour.</summary>
    static readonly string[] Pieces =
        ["match3/bun", "match3/dumpling", "match3/plum", "match3/lantern", "match3/fishcake", "match3/tea"];

    static readonly SKColor[] Colors =
    [
        Rgb(0xfff0d8), Rgb(0x5fc46f), Rgb(0x9a6be6), Rgb(0xee4b3a), Rgb(0xf79a35), Rgb(0x3f8fe8),
    ];

    /// <summary>The colour of a piece's particles and lines.</summary>
    public static SKColor ColorOf(int color) => color == FieldItem.NoColor ? Rgb(0xffe08a) : Colors[color];

    /// <summary>Draws a piece in a square of this size at the origin.</summary>
    public static void DrawPiece(this SKCanvas canvas, ItemsTypes type, int color, float size)
    {
        switch (type)
        {
            case ItemsTypes.MULTICOLOR:
                Draw("match3/rainbow", PieceSize);
                break;
            case ItemsTypes.MARMALADE:
                Draw("match3/bear", PieceSize, colors: $"--c:{Hex(BearColorOf(color))}");
                break;
            case ItemsTypes.INGREDIENT:
                Draw("match3/order", PieceSize);
                break;
            case ItemsTypes.SPIRAL:
                Draw("match3/coil", PieceSize);
                break;
            case ItemsTypes.PACKAGE:
                Draw("match3/wrapper", .92f, colors: $"--c:{Hex(BearColorOf(color))}");
                Draw(Pieces[color], WrappedSize);
                Draw("match3/ribbon", .92f);
                break;
            case ItemsTypes.HORIZONTAL_STRIPED:
                Draw("match3/stripes", 1);
                Draw(Pieces[color], StripedSize);
                break;
            case ItemsTypes.VERTICAL_STRIPED:
                canvas.Save();
                canvas.RotateDegrees(90, size / 2, size / 2);
                Draw("match3/stripes", 1);
                canvas.Restore();
                Draw(Pieces[color], StripedSize);
                break;
            default:
                Draw(Pieces[color], PieceSize);
                break;
        }

        void Draw(string path, float part, string colors = "")
        {
            var margin = size * (1 - part) / 2;
            canvas.DrawArt(path, SKRect.Create(margin, margin, size * part, size * part), colors: colors);
        }
    }

    /// <summary>The picture of a block, or null if nothing stands on the square.</summary>
    public static string? PathOf(SquareTypes block, int layers) => block switch
    {
        SquareTypes.WireBlock => "match3/cage",
        SquareTypes.SolidBlock => $"match3/crate{Math.Clamp(layers, 1, 3)}",
        SquareTypes.ThrivingBlock => "match3/syrup",
        SquareTypes.UndestrBlock => "match3/stove",
        SquareTypes.BigBlock => "match3/steamer",
        SquareTypes.Marshmello => "match3/marshmallow",
        SquareTypes.ChocoSpread => "match3/tap",
        _ => null,
    };

    /// <summary>The picture of a target. Crates and sugar look as most of them do at the start of the field.</summary>
    public static string PathOf(TargetType target, FieldData field) => target switch
    {
        TargetType.Order => "match3/order",
        TargetType.Coil => "match3/coil",
        TargetType.Sugar => $"match3/sugar{LayersOfMost(field, SquareTypes.SugarSquare)}",
        TargetType.Honey => "match3/honey",
        TargetType.Cage => "match3/cage",
        TargetType.Crate => $"match3/crate{LayersOfMost(field, SquareTypes.SolidBlock)}",
        TargetType.Syrup => "match3/syrup",
        TargetType.Steamer => "match3/steamer",
        TargetType.Marshmallow => "match3/marshmallow",
        TargetType.Score => "icon/star",
        _ => Pieces[(int)target],
    };

    static int LayersOfMost(FieldData field, SquareTypes type) => field.LevelSquares
        .SelectMany(square => square.Blocks)
        .Where(block => block.Type == type)
        .CountBy(block => block.Layers)
        .MaxBy(count => count.Value).Key;

    // White on white could not be seen, so the bear of the buns is pink.
    static SKColor BearColorOf(int color) => color == (int)TargetType.Bun ? Rgb(0xf58fb0) : ColorOf(color);

    static string Hex(SKColor color) => $"#{color.Red:x2}{color.Green:x2}{color.Blue:x2}";

    static SKColor Rgb(uint color) => Engine.Drawing.Colors.Rgb(color);
}
