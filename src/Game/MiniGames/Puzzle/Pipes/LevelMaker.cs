namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Lays a level by its recipe: first the lines as they solve it, then the decoys, then all is turned away.</summary>
public sealed class LevelMaker(PipeLevelRecipe recipe, Random dice)
{
    /// <summary>So many plans are drawn; the one with the right bridges is built, and of those the fullest.</summary>
    const int Plans = 16;
    const int MostTries = 400;
    const int ShareTurned = 85;

    static readonly CellShape[] Decoys = [CellShape.Straight, CellShape.Bend, CellShape.Bend, CellShape.Fork];

    public Level Make()
    {
        var ground = BestPlan();
        var cells = ground.Cells.ToArray();
        var free = ground.Free.ToArray();
        dice.Shuffle(free);
        foreach (var index in free.Take(recipe.Decoys))
            cells[index] = new LevelCellData(Decoys[dice.Next(Decoys.Length)], dice.Next(4), Redundant: true);
        while (true)
        {
            var level = new Level(recipe.Rows, recipe.Columns, [.. cells.Select(TurnAway)]);
            if (!new PipeGamePlayManager(level, dice).IsGameOver) return level;
        }
    }

    LevelGround BestPlan()
    {
        var plans = Enumerable.Range(0, MostTries).Select(_ => Plan()).OfType<LevelGround>().Take(Plans);
        return plans.MaxBy(plan => (-Math.Abs(plan.Bridges - recipe.Bridges), plan.Used))
            ?? throw new InvalidOperationException($"The lines of recipe {recipe.FirstLevel} find no room on its board.");
    }

    /// <summary>Lays all lines, or gives up when one of them is shut in.</summary>
    LevelGround? Plan()
    {
        var ground = new LevelGround(recipe.Columns, recipe.Rows, dice);
        PipeColor[] colors = [PipeColor.A, PipeColor.B, PipeColor.C];
        dice.Shuffle(colors);
        return recipe.Networks.Index().All(line => Lay(ground, line.Index, line.Item, colors)) ? ground : null;
    }

    bool Lay(LevelGround ground, int number, RecipeNetwork line, PipeColor[] colors)
    {
        var lamps = line.Lamps.Select(color => colors[int.Log2((int)color)]).ToArray();
        var mixed = lamps.Aggregate((one, other) => one | other);
        if (ground.Free.Count() < lamps.Length + line.Lanterns) return false;

        // The first lamp and the first lantern stand far apart; the others join whatever lies between them.
        var lamp = Any(ground);
        ground.Place(lamp, CellType.Start, number, lamps[0]);
        var lantern = ground.Free.MaxBy(index => ground.Distance(lamp, index) * dice.NextSingle());
        ground.Place(lantern, CellType.End, number, mixed);
        return ground.Join(lamp, lantern)
            && lamps.Skip(1).All(color => Join(ground, CellType.Start, number, color))
            && Enumerable.Range(1, line.Lanterns - 1).All(_ => Join(ground, CellType.End, number, mixed));
    }

    bool Join(LevelGround ground, CellType type, int line, PipeColor color)
    {
        if (!ground.Free.Any()) return false;
        var place = Any(ground);
        ground.Place(place, type, line, color);
        return ground.Join(place);
    }

    int Any(LevelGround ground)
    {
        var free = ground.Free.ToArray();
        return free[dice.Next(free.Length)];
    }

    LevelCellData TurnAway(LevelCellData cell)
    {
        var looks = cell.Shape.CorrectRotateDelta;
        if (cell.Redundant || looks == 1 || dice.Next(100) >= ShareTurned) return cell;
        return cell with { CurrentRotationValue = cell.RightRotationValue + dice.Next(1, looks) & 3 };
    }
}
