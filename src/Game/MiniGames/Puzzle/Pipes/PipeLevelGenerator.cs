namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Generates a level from a recipe: routes the solution, adds decoys, and rotates the cells at random.</summary>
public sealed class PipeLevelGenerator(PipeLevelRecipe recipe, Random random)
{
    const int LayoutsToCompare = 16;
    const int MaxLayoutAttempts = 400;
    const int ScrambledCellPercent = 95;

    static readonly CellShape[] DecoyShapes = [CellShape.Straight, CellShape.Bend, CellShape.Bend, CellShape.Fork];

    public Level Generate()
    {
        var grid = ChooseLayout();
        var cells = grid.ToLevelCells();
        var freeIndices = grid.FreeIndices.ToArray();
        random.Shuffle(freeIndices);
        foreach (var index in freeIndices.Take(recipe.Decoys))
            cells[index] = new LevelCellData(DecoyShapes[random.Next(DecoyShapes.Length)], random.Next(4), Redundant: true);

        // Repeats until the level does not start solved.
        while (true)
        {
            var level = new Level(recipe.Rows, recipe.Columns, [.. cells.Select(Scramble)]);
            if (!new PipeGamePlayManager(level, random).IsGameOver) return level;
        }
    }

    /// <summary>Picks the layout nearest to the recipe's number of bridges; among equals, the fullest.</summary>
    PipeLayoutGrid ChooseLayout()
    {
        var layouts = Enumerable.Range(0, MaxLayoutAttempts)
            .Select(_ => TryCreateLayout())
            .OfType<PipeLayoutGrid>()
            .Take(LayoutsToCompare);
        return layouts.MaxBy(layout => (-Math.Abs(layout.BridgeCount - recipe.Bridges), layout.UsedCellCount))
            ?? throw new InvalidOperationException($"The networks of recipe {recipe.FirstLevel} do not fit on its board.");
    }

    /// <summary>Routes all networks on a new grid. Returns null if one of them has no route.</summary>
    PipeLayoutGrid? TryCreateLayout()
    {
        var grid = new PipeLayoutGrid(recipe.Columns, recipe.Rows, random);
        PipeColor[] palette = [PipeColor.A, PipeColor.B, PipeColor.C];
        random.Shuffle(palette);
        foreach (var (networkIndex, network) in recipe.Networks.Index())
            if (!TryAddNetwork(grid, networkIndex, network, palette)) return null;
        return grid;
    }

    /// <param name="palette">The colours that replace the recipe's a, b and c.</param>
    bool TryAddNetwork(PipeLayoutGrid grid, int networkIndex, RecipeNetwork network, PipeColor[] palette)
    {
        var lampColors = network.Lamps.Select(color => palette[int.Log2((int)color)]).ToArray();
        var mixedColor = lampColors.Aggregate((mix, color) => mix | color);
        if (grid.FreeIndices.Count() < lampColors.Length + network.Lanterns) return false;

        // The first lamp and the first lantern tend to be far apart. The others connect to the route between them.
        var firstLamp = RandomFreeIndex(grid);
        grid.Place(firstLamp, CellType.Start, networkIndex, lampColors[0]);
        var firstLantern = grid.FreeIndices.MaxBy(index => grid.Distance(firstLamp, index) * random.NextSingle());
        grid.Place(firstLantern, CellType.End, networkIndex, mixedColor);
        return grid.Connect(firstLamp, firstLantern)
            && lampColors.Skip(1).All(color => TryAddBranch(grid, CellType.Start, networkIndex, color))
            && Enumerable.Range(1, network.Lanterns - 1).All(_ => TryAddBranch(grid, CellType.End, networkIndex, mixedColor));
    }

    /// <summary>Places a lamp or a lantern on a random free cell, and connects it to its network.</summary>
    bool TryAddBranch(PipeLayoutGrid grid, CellType type, int networkIndex, PipeColor color)
    {
        if (!grid.FreeIndices.Any()) return false;
        var index = RandomFreeIndex(grid);
        grid.Place(index, type, networkIndex, color);
        return grid.Connect(index);
    }

    int RandomFreeIndex(PipeLayoutGrid grid)
    {
        var freeIndices = grid.FreeIndices.ToArray();
        return freeIndices[random.Next(freeIndices.Length)];
    }

    /// <summary>Gives most cells a wrong starting rotation. Decoys and fully symmetric cells stay as they are.</summary>
    LevelCellData Scramble(LevelCellData cell)
    {
        var distinctRotations = cell.Shape.CorrectRotateDelta;
        if (cell.Redundant || distinctRotations == 1 || random.Next(100) >= ScrambledCellPercent) return cell;
        return cell with { CurrentRotationValue = (cell.RightRotationValue + random.Next(1, distinctRotations)) & 3 };
    }
}
