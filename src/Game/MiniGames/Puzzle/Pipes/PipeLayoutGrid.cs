namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// The grid on which <see cref="PipeLevelGenerator"/> routes pipe networks around and across each other. Cells are addressed
/// by index, row by row. Each has a random cost, so that the cheapest routes wind.
/// </summary>
sealed class PipeLayoutGrid(int columns, int rows, Random random)
{
    const int MaxCellCost = 7;
    const int BridgeCost = 3;

    readonly LayoutCell[] cells =
        [.. Enumerable.Range(0, columns * rows).Select(_ => new LayoutCell(random.Next(1, MaxCellCost + 1)))];

    /// <summary>The number of cells that hold two pipes.</summary>
    public int BridgeCount => cells.Count(cell => cell.Pipes.Count == 2);

    public int UsedCellCount => cells.Count(cell => cell.Pipes.Count > 0);

    public IEnumerable<int> FreeIndices => Enumerable.Range(0, cells.Length).Where(index => cells[index].IsFree);

    /// <summary>The cells in their solved rotation.</summary>
    public LevelCellData[] ToLevelCells() => [.. cells.Select(cell => cell.ToLevelCell())];

    /// <summary>The distance between two cells, in horizontal plus vertical steps.</summary>
    public int Distance(int from, int to) => Math.Abs(from % columns - to % columns) + Math.Abs(from / columns - to / columns);

    /// <summary>Puts a lamp or a lantern on a free cell. It gets its pipe from <see cref="Connect"/>.</summary>
    public void Place(int index, CellType type, int network, PipeColor color)
    {
        cells[index].Type = type;
        cells[index].Network = network;
        cells[index].Color = color;
    }

    /// <summary>
    /// Lays the cheapest route (Dijkstra's algorithm) from a lamp or lantern to the cell <paramref name="to"/>, or, without one,
    /// to a pipe of the same network that can fork. Returns false if there is no route.
    /// </summary>
    public bool Connect(int from, int? to = null)
    {
        var network = cells[from].Network;
        var reached = new Dictionary<int, (int Cost, RouteStep? LastStep)> { [from] = (0, null) };
        var queue = new PriorityQueue<int, int>([(from, 0)]);
        while (queue.TryDequeue(out var index, out var cost))
        {
            if (index == to)
            {
                LayRoute(reached[index].LastStep);
                return true;
            }
            if (cost > reached[index].Cost) continue;
            foreach (var side in PipeSide.All.Split())
            {
                if (FindStep(index, side, network) is not { } step) continue;
                var target = cells[step.To];
                if (to == null && target.CanFork(network, step.Entry))
                {
                    LayRoute(step);
                    return true;
                }
                if (step.To != to && !target.IsFree) continue;
                var totalCost = cost + target.Cost + step.Bridges.Count * BridgeCost;
                if (reached.TryGetValue(step.To, out var known) && known.Cost <= totalCost) continue;
                reached[step.To] = (totalCost, step);
                queue.Enqueue(step.To, totalCost);
            }
        }
        return false;

        void LayRoute(RouteStep? lastStep)
        {
            for (var step = lastStep; step != null; step = reached[step.From].LastStep) LayStep(step, network);
        }
    }

    void LayStep(RouteStep step, int network)
    {
        cells[step.From].OpenSide(step.Exit, network);
        foreach (var (index, pipe) in step.Bridges) cells[index].Pipes.Add(pipe);
        cells[step.To].OpenSide(step.Entry, network);
    }

    /// <summary>
    /// The step out of one side of a cell, across any straight or bent pipes of other networks. Null if it leaves the grid.
    /// </summary>
    RouteStep? FindStep(int from, PipeSide exit, int network)
    {
        var bridges = new List<(int, PipeSide)>();
        var index = from;
        var direction = exit;
        while (true)
        {
            var x = index % columns + direction.Offset().X;
            var y = index / columns + direction.Offset().Y;
            if (x < 0 || y < 0 || x >= columns || y >= rows) return null;
            index = y * columns + x;
            var entry = direction.Opposite();
            if (cells[index].Network == network || cells[index].BridgeExit(entry) is not { } bridgeExit)
                return new RouteStep(from, exit, bridges, index, entry);
            bridges.Add((index, entry | bridgeExit));
            direction = bridgeExit;
        }
    }

    /// <summary>A move from one cell of a route to the next.</summary>
    /// <param name="Bridges">The cells that are crossed in between, each with the second pipe that it gets.</param>
    sealed record RouteStep(int From, PipeSide Exit, IReadOnlyList<(int Index, PipeSide Pipe)> Bridges, int To, PipeSide Entry);

    sealed class LayoutCell(int cost)
    {
        const int NoNetwork = -1;

        public int Cost => cost;

        /// <summary>The index of the network that the first pipe belongs to.</summary>
        public int Network { get; set; } = NoNetwork;

        public CellType Type { get; set; } = CellType.Middle;
        public PipeColor Color { get; set; }

        /// <summary>The open sides of each pipe.</summary>
        public List<PipeSide> Pipes { get; } = [];

        public bool IsFree => Network == NoNetwork;

        public LevelCellData ToLevelCell()
        {
            if (Pipes.Count == 0) return new LevelCellData(CellShape.Blank);
            var (shape, rotation) = Type switch
            {
                CellType.Start => (CellShape.Start, int.Log2((int)Pipes[0])),
                CellType.End => (CellShape.End, int.Log2((int)Pipes[0])),
                _ => CellShape.Of(Pipes),
            };
            return new LevelCellData(shape, rotation, rotation, Color);
        }

        /// <summary>Whether the cell holds a single pipe of this network that is still closed on this side.</summary>
        public bool CanFork(int network, PipeSide side) =>
            Network == network && Type == CellType.Middle && Pipes.Count == 1 && !Pipes[0].HasFlag(side);

        /// <summary>The side where a second pipe that enters here would leave, or null if there is no room for one.</summary>
        public PipeSide? BridgeExit(PipeSide entry)
        {
            if (Type != CellType.Middle || Pipes.Count != 1) return null;
            var freeSides = PipeSide.All & ~Pipes[0];
            return freeSides.HasFlag(entry) && freeSides.Split().Count() == 2 ? freeSides & ~entry : null;
        }

        public void OpenSide(PipeSide side, int network)
        {
            Network = network;
            if (Pipes.Count == 0) Pipes.Add(side);
            else Pipes[0] |= side;
        }
    }
}
