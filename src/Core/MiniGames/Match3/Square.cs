namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>A square of the field: its ground, the block on it, and its piece.</summary>
public sealed class Square(int row, int col)
{
    public int Row => row;
    public int Col => col;

    public FieldItem? Item { get; internal set; }

    /// <summary>What stands on the square, or <see cref="SquareTypes.EmptySquare"/>. It is never a ground type.</summary>
    public SquareTypes Block { get; internal set; } = SquareTypes.EmptySquare;

    /// <summary>The hits that the block still takes.</summary>
    public int BlockLayers { get; internal set; }

    /// <summary>The layers of <see cref="SquareTypes.SugarSquare"/> under the piece.</summary>
    public int SugarLayers { get; internal set; }

    /// <summary>Whether <see cref="SquareTypes.JellyBlock"/> covers the ground.</summary>
    public bool HasJelly { get; internal set; }

    /// <summary>The top left square of a <see cref="SquareTypes.BigBlock"/>, which counts its layers.</summary>
    public Square? BigBlockCorner { get; internal set; }

    /// <summary>Where a piece falls from here, or null where its way ends.</summary>
    public Square? NextSquare { get; internal set; }

    /// <summary>Where pieces fall from to here.</summary>
    public Square? PreviousSquare { get; internal set; }

    /// <summary>Whether new pieces appear here.</summary>
    public bool IsEnterPoint { get; internal set; }

    /// <summary>Whether the way of a piece leads out of the field here. At a separator it only stops.</summary>
    public bool IsExit { get; internal set; }

    /// <summary>Whether a separator stands at the right edge. Nothing falls, matches or is swapped across it.</summary>
    public bool HasSeparatorRight { get; internal set; }

    public bool HasSeparatorBelow { get; internal set; }

    /// <summary>The step that a falling piece takes from here.</summary>
    public (int Rows, int Cols) Direction { get; internal set; } = (1, 0);

    public bool IsNone => Block == SquareTypes.NONE;

    /// <summary>Whether a piece can stand here.</summary>
    public bool CanHoldItem => Block is SquareTypes.EmptySquare or SquareTypes.WireBlock;

    /// <summary>Whether there is a piece here that can be swapped and can fall.</summary>
    public bool CanGoOut => Item != null && Block == SquareTypes.EmptySquare;

    public bool IsFree => Item == null && Block == SquareTypes.EmptySquare;

    /// <summary>Whether an <see cref="ItemsTypes.INGREDIENT"/> has reached the end of its way here.</summary>
    internal bool IsDelivering => IsExit && Item is { CurrentType: ItemsTypes.INGREDIENT };

    /// <summary>The colour that matches count here.</summary>
    internal int MatchColor => Item?.Color ?? FieldItem.NoColor;

    public bool IsBeside(Square other) => Math.Abs(row - other.Row) + Math.Abs(col - other.Col) == 1;

    public override string ToString() => $"({col}, {row})";
}
