namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The ground on which a level is laid: whoever digs here finds a way around other lines, or across them.</summary>
sealed class LevelGround(int column, int row, Random dice)
{
    const int DearestPlot = 8;
    const int CostOfBridge = 3;

    readonly Plot[] plots = [.. Enumerable.Range(0, column * row).Select(_ => new Plot(dice.Next(1, DearestPlot)))];

    public int Bridges => plots.Count(plot => plot.Pipes.Count == 2);
    public int Used => plots.Count(plot => plot.Pipes.Count > 0);
    public IEnumerable<int> Free => Enumerable.Range(0, plots.Length).Where(index => plots[index].IsFree);
    public IReadOnlyList<LevelCellData> Cells => [.. plots.Select(plot => plot.Cell)];

    public int Distance(int one, int other) => Math.Abs(one % column - other % column) + Math.Abs(one / column - other / column);

    /// <summary>Puts a lamp or a lantern on a free plot; its pipe comes when it is joined.</summary>
    public void Place(int index, CellType type, int line, PipeColor color)
    {
        plots[index].Type = type;
        plots[index].Line = line;
        plots[index].Color = color;
    }

    /// <summary>
    /// Digs the cheapest way from a lamp or lantern to the other end of its line, or else to any of its pipes that can fork.
    /// False if there is none.
    /// </summary>
    public bool Join(int from, int? to = null)
    {
        var line = plots[from].Line;
        var reached = new Dictionary<int, (int Cost, int Before, Step? Step)> { [from] = (0, from, null) };
        var next = new PriorityQueue<int, int>([(from, 0)]);
        while (next.TryDequeue(out var index, out var cost))
        {
            if (index == to) return Dig(index);
            if (cost > reached[index].Cost) continue;
            foreach (var side in PipeSide.All.Each())
            {
                if (Walk(index, side, line) is not { } step) continue;
                var end = plots[step.End];
                if (to == null && end.CanFork(line, step.Entry))
                {
                    Lay(index, step);
                    return Dig(index);
                }
                if (step.End != to && !end.IsFree) continue;
                var sum = cost + end.Cost + step.Crossed.Count * CostOfBridge;
                if (reached.TryGetValue(step.End, out var known) && known.Cost <= sum) continue;
                reached[step.End] = (sum, index, step);
                next.Enqueue(step.End, sum);
            }
        }
        return false;

        bool Dig(int index)
        {
            for (var way = reached[index]; way.Step != null; way = reached[way.Before]) Lay(way.Before, way.Step);
            return true;
        }

        void Lay(int index, Step step)
        {
            plots[index].Open(step.Exit, line);
            foreach (var (crossed, pipe) in step.Crossed) plots[crossed].Pipes.Add(pipe);
            plots[step.End].Open(step.Entry, line);
        }
    }

    /// <summary>A step out of a plot. It leads across pipes of other lines, be they straight or bent.</summary>
    Step? Walk(int index, PipeSide exit, int line)
    {
        var crossed = new List<(int, PipeSide)>();
        for (var side = exit; ;)
        {
            var x = index % column + side.Step().X;
            var y = index / column + side.Step().Y;
            if (x < 0 || y < 0 || x >= column || y >= row) return null;
            index = y * column + x;
            var entry = side.Facing();
            if (plots[index].Line == line || plots[index].Across(entry) is not { } across)
                return new Step(exit, crossed, index, entry);
            crossed.Add((index, entry | across));
            side = across;
        }
    }

    sealed record Step(PipeSide Exit, IReadOnlyList<(int Index, PipeSide Pipe)> Crossed, int End, PipeSide Entry);

    sealed class Plot(int cost)
    {
        const int Nobody = -1;

        public int Cost => cost;
        public int Line { get; set; } = Nobody;
        public CellType Type { get; set; } = CellType.Middle;
        public PipeColor Color { get; set; }
        public List<PipeSide> Pipes { get; } = [];

        public bool IsFree => Line == Nobody;

        public LevelCellData Cell
        {
            get
            {
                if (Pipes.Count == 0) return new LevelCellData(CellShape.Blank);
                if (Type == CellType.Middle) return Right(CellShape.Of(Pipes));
                return Right((Type == CellType.Start ? CellShape.Start : CellShape.End, int.Log2((int)Pipes[0])));
            }
        }

        LevelCellData Right((CellShape Shape, int Rotation) lies) => new(lies.Shape, lies.Rotation, lies.Rotation, Color);

        /// <summary>Whether one of the line's pipes lies here and can be opened to this side too.</summary>
        public bool CanFork(int line, PipeSide side) =>
            Line == line && Type == CellType.Middle && Pipes.Count == 1 && !Pipes[0].HasFlag(side);

        /// <summary>Where a second pipe comes out that goes in here, if there is room for one.</summary>
        public PipeSide? Across(PipeSide entry)
        {
            if (Type != CellType.Middle || Pipes.Count != 1) return null;
            var left = PipeSide.All & ~Pipes[0];
            return left.HasFlag(entry) && left.Each().Count() == 2 ? left & ~entry : null;
        }

        public void Open(PipeSide side, int line)
        {
            Line = line;
            if (Pipes.Count == 0) Pipes.Add(side);
            else Pipes[0] |= side;
        }
    }
}
