using System.Numerics;
using LanternStreet.Core.MiniGames.Sokoban;

namespace LanternStreet.Tests.Shared;

/// <summary>
/// The floor of a level inside its outer wall, at most 8 × 8 squares. Each set of squares is the bits of a number, so that the
/// solver and the generator can try millions of positions.
/// </summary>
readonly record struct SokobanRoom(ulong Floor, ulong Targets)
{
    public const int Size = 8;

    const ulong FirstColumn = 0x0101010101010101;
    const ulong LastColumn = FirstColumn << (Size - 1);

    public static ulong SetOf(int row, int column) => 1UL << (row * Size + column);

    /// <summary>Moves a set of squares by one. Squares that would leave the room are lost.</summary>
    public static ulong Shift(ulong squares, Direction direction) => direction switch
    {
        Direction.DOWN => squares << Size,
        Direction.UP => squares >> Size,
        Direction.LEFT => (squares & ~FirstColumn) >> 1,
        _ => (squares & ~LastColumn) << 1,
    };

    public static Direction Opposite(Direction direction) => direction switch
    {
        Direction.DOWN => Direction.UP,
        Direction.UP => Direction.DOWN,
        Direction.LEFT => Direction.RIGHT,
        _ => Direction.LEFT,
    };

    /// <summary>A set of squares with all their neighbours.</summary>
    public static ulong Grow(ulong squares) => squares
        | Shift(squares, Direction.DOWN) | Shift(squares, Direction.UP)
        | Shift(squares, Direction.LEFT) | Shift(squares, Direction.RIGHT);

    /// <summary>The squares that the player can reach from some squares without pushing.</summary>
    public ulong Reach(ulong from, ulong boxes)
    {
        var free = Floor & ~boxes;
        var reached = from & free;
        while (true)
        {
            var next = free & Grow(reached);
            if (next == reached) return reached;
            reached = next;
        }
    }

    /// <summary>The shortest way from one square to another, which must be reachable.</summary>
    public IReadOnlyList<Direction> Walk(ulong from, ulong to, ulong boxes)
    {
        var free = Floor & ~boxes;
        var reached = new Stack<ulong>([from]);
        while ((reached.Peek() & to) == 0) reached.Push(reached.Peek() | (Grow(reached.Peek()) & free));

        var steps = new List<Direction>();
        reached.Pop();
        foreach (var before in reached)
        {
            var step = Array.Find(Enum.GetValues<Direction>(), step => (Shift(to, Opposite(step)) & before) != 0);
            steps.Insert(0, step);
            to = Shift(to, Opposite(step));
        }
        return steps;
    }

    /// <summary>The lowest square of a set, as a set.</summary>
    public static ulong First(ulong squares) => squares & (~squares + 1);

    /// <summary>The squares of a set, one by one.</summary>
    public static IEnumerable<ulong> Split(ulong squares)
    {
        for (; squares != 0; squares &= squares - 1) yield return First(squares);
    }

    public static int Count(ulong squares) => BitOperations.PopCount(squares);
}

/// <summary>The boxes, and the first of the squares that the player can reach.</summary>
readonly record struct SokobanPosition(ulong Boxes, ulong Player);
