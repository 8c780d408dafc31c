using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>What a generated level should be like.</summary>
/// <param name="Size">The number of columns and rows.</param>
/// <param name="Pieces">The number of pieces.</param>
/// <param name="Cuts">The number of diagonal cuts through the board.</param>
readonly record struct PolyRecipe(int Size, int Pieces, int Cuts);

/// <summary>
/// Cuts a board along random diagonals, and joins the parts until the wanted number of pieces is left. It repeats this until no
/// two pieces are equal and only one solution exists.
/// </summary>
sealed class PolyGenerator(Random random)
{
    const int MaxSolverSteps = 200_000;
    const double MinArea = 1.5;
    const double MaxAreaRatio = 4;
    const int MaxCorners = 9;
    const double MaxAverageCorners = 6.6;
    const double MinSlantingShare = .6;

    /// <summary>Returns the level and the solver that has proved it.</summary>
    public (PolyPuzzleLevel Level, PolySolver Proof) Generate(PolyRecipe recipe)
    {
        while (true)
        {
            if (TryCut(recipe) is not { } level) continue;
            var proof = PolySolver.Solve(level, MaxSolverSteps);
            if (proof.Solutions == 1) return (level, proof);
        }
    }

    PolyPuzzleLevel? TryCut(PolyRecipe recipe)
    {
        var regions = new PolyRegions(recipe.Size, CutDiagonals(recipe));
        while (regions.Count > recipe.Pieces)
            if (!regions.TryMergeSmallest(random)) return null;
        var smallest = regions.Areas.Min();
        if (smallest < MinArea || regions.Areas.Max() > smallest * MaxAreaRatio) return null;

        var pieces = new List<PolyPiece>();
        foreach (var region in regions.All)
        {
            if (PolyTracer.Trace(region) is not { } piece || piece.Outline.Count > MaxCorners) return null;
            if (pieces.Exists(other => PolySolver.AreAlike(other, piece))) return null;
            pieces.Add(piece);
        }
        if (pieces.Average(piece => piece.Outline.Count) > MaxAverageCorners) return null;
        if (pieces.Count(HasSlantingSide) < pieces.Count * MinSlantingShare) return null;
        var shuffled = pieces.ToArray();
        random.Shuffle(shuffled);
        return new PolyPuzzleLevel(recipe.Size, recipe.Size, shuffled);
    }

    static bool HasSlantingSide(PolyPiece piece) => piece.Outline.Zip(piece.Outline.Skip(1).Append(piece.Outline[0]))
        .Any(side => side.First.X != side.Second.X && side.First.Y != side.Second.Y);

    /// <summary>The diagonal of each cell, or none. Most cuts run through several cells, for long slanting sides.</summary>
    CellCut[,] CutDiagonals(PolyRecipe recipe)
    {
        var cuts = new CellCut[recipe.Size, recipe.Size];
        for (var i = 0; i < recipe.Cuts; i++)
        {
            var rises = random.Next(2) == 0;
            var length = random.Next(1, Math.Max(3, recipe.Size / 2 + 1));
            var x = random.Next(recipe.Size);
            var y = random.Next(recipe.Size);
            for (; length > 0 && x < recipe.Size && y >= 0 && y < recipe.Size; length--)
            {
                cuts[x, y] = rises ? CellCut.Rising : CellCut.Falling;
                x++;
                y += rises ? 1 : -1;
            }
        }
        return cuts;
    }
}

/// <summary>The diagonal along which a cell is cut.</summary>
enum CellCut
{
    None,

    /// <summary>From the lower left to the upper right.</summary>
    Rising,
    Falling,
}
