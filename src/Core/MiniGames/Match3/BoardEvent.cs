namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Something that happened on the field while pieces were destroyed.</summary>
/// <param name="Tick">When, counted from the start of the pass in steps of <see cref="Pass.SecondsPerTick"/>.</param>
public abstract record BoardEvent(int Tick);

/// <summary>A piece is gone.</summary>
public sealed record ItemDestroyed(int Tick, FieldItem Item, Square Square) : BoardEvent(Tick);

/// <summary>A piece has become another. The pieces of <paramref name="Sources"/> merged into it.</summary>
public sealed record ItemChanged(int Tick, FieldItem Item, ItemsTypes Type, int Color, IReadOnlyList<Square> Sources)
    : BoardEvent(Tick);

/// <summary>A block has lost a layer or spread, or the ground has changed.</summary>
/// <param name="Before">What changed, for its effect.</param>
public sealed record SquareChanged(int Tick, Square Square, SquareTypes Before, SquareLook Look) : BoardEvent(Tick);

/// <summary>Points for pieces and blocks, shown where they were.</summary>
public sealed record Scored(int Tick, Square Square, int Points, int Color) : BoardEvent(Tick);

/// <summary>A target has counted something.</summary>
public sealed record TargetCollected(int Tick, TargetCounter Counter, int Left, Square Square) : BoardEvent(Tick);

/// <summary>A line runs along a row or a column, from a square to both ends.</summary>
public sealed record LineFired(int Tick, Square Square, bool IsHorizontal, int Color) : BoardEvent(Tick);

/// <summary>A blast hits the squares around one.</summary>
public sealed record AreaFired(int Tick, Square Square, float Radius) : BoardEvent(Tick);

/// <summary>A spark jumps to a piece.</summary>
public sealed record BoltFired(int Tick, Square From, Square To) : BoardEvent(Tick);

/// <summary>A <see cref="ItemsTypes.MARMALADE"/> piece flies to a square.</summary>
public sealed record BearFlew(int Tick, Square From, Square To, int Color, int Ticks) : BoardEvent(Tick);

/// <summary>The state of a square that is drawn.</summary>
public readonly record struct SquareLook(SquareTypes Block, int BlockLayers, int SugarLayers, bool HasJelly)
{
    public static SquareLook Of(Square square) =>
        new(square.Block, square.BlockLayers, square.SugarLayers, square.HasJelly);
}
