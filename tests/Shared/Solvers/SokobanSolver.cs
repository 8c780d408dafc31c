using LanternStreet.Core.MiniGames.Sokoban;

namespace LanternStreet.Tests.Shared;

/// <summary>Finds the solution of a level with the fewest pushes.</summary>
static class SokobanSolver
{
    /// <summary>The boxes that are pushed, in order, each with its direction. Null if the level has no solution.</summary>
    /// <exception cref="ArgumentException">The level is larger than 8 × 8 squares inside its outer wall.</exception>
    public static IReadOnlyList<SokobanPush>? Solve(SokobanMap map)
    {
        var (room, boxes, player) = Read(map);
        return Solve(room, boxes, player);
    }

    /// <summary>The steps of the solution with the fewest pushes, and what it asks of a player. Null if there is none.</summary>
    public static SokobanWork? Measure(SokobanMap map)
    {
        var (room, boxes, player) = Read(map);
        if (Solve(room, boxes, player) is not { } pushes) return null;
        var steps = new List<Direction>();
        var choices = new List<int>();
        var useful = UsefulSquares(room);
        SokobanPush? next = null;
        foreach (var push in pushes)
        {
            if (push != next) choices.Add(PushesFrom(useful, boxes, room.Reach(player, boxes)).Count());
            var standing = SokobanRoom.Shift(push.Box, SokobanRoom.Opposite(push.Direction));
            steps.AddRange([.. room.Walk(player, standing, boxes), push.Direction]);
            player = push.Box;
            next = push with { Box = SokobanRoom.Shift(push.Box, push.Direction) };
            boxes ^= push.Box ^ next.Value.Box;
        }
        return new SokobanWork(steps, choices);
    }

    static (SokobanRoom Room, ulong Boxes, ulong Player) Read(SokobanMap map)
    {
        if (Math.Max(map.Rows, map.Columns) - 2 > SokobanRoom.Size) throw new ArgumentException("The level is too large.");
        var floor = SetOf(map, tile => tile != TileType.WALL);
        var targets = SetOf(map, tile => tile is TileType.TARGET or TileType.PLAYER_TARGET or TileType.BOX_TARGET);
        var boxes = SetOf(map, tile => tile is TileType.BOX or TileType.BOX_TARGET);
        var player = SetOf(map, tile => tile is TileType.PLAYER or TileType.PLAYER_TARGET);
        return (new SokobanRoom(floor, targets), boxes, player);
    }

    public static IReadOnlyList<SokobanPush>? Solve(SokobanRoom room, ulong boxes, ulong player)
    {
        var useful = UsefulSquares(room);
        var start = new SokobanPosition(boxes, SokobanRoom.First(room.Reach(player, boxes)));
        var origins = new Dictionary<SokobanPosition, (SokobanPosition From, SokobanPush Push)> { [start] = default };
        var open = new Queue<SokobanPosition>([start]);
        while (open.TryDequeue(out var position))
        {
            if ((position.Boxes & room.Targets) == room.Targets) return TracePushes(origins, start, position);
            foreach (var push in PushesFrom(useful, position.Boxes, room.Reach(position.Player, position.Boxes)))
            {
                var pushed = position.Boxes ^ push.Box ^ SokobanRoom.Shift(push.Box, push.Direction);
                var next = new SokobanPosition(pushed, SokobanRoom.First(room.Reach(push.Box, pushed)));
                if (origins.TryAdd(next, (position, push))) open.Enqueue(next);
            }
        }
        return null;
    }

    /// <summary>The possible pushes that do not move a box where no target can be reached from.</summary>
    /// <param name="reach">The squares that the player can reach.</param>
    static IEnumerable<SokobanPush> PushesFrom(ulong useful, ulong boxes, ulong reach)
    {
        foreach (var direction in Enum.GetValues<Direction>())
        {
            var free = useful & ~boxes;
            var pushable = boxes & SokobanRoom.Shift(reach, direction) & SokobanRoom.Shift(free, SokobanRoom.Opposite(direction));
            foreach (var box in SokobanRoom.Split(pushable)) yield return new SokobanPush(box, direction);
        }
    }

    /// <summary>The squares from which a single box can be pushed to a target.</summary>
    static ulong UsefulSquares(SokobanRoom room)
    {
        var useful = room.Targets;
        while (true)
        {
            var next = useful;
            foreach (var direction in Enum.GetValues<Direction>())
            {
                // A box comes from the square before, and the player stood on the one before that.
                var back = SokobanRoom.Opposite(direction);
                var origin = SokobanRoom.Shift(useful, back) & room.Floor;
                next |= origin & SokobanRoom.Shift(room.Floor, direction);
            }
            if (next == useful) return useful;
            useful = next;
        }
    }

    static SokobanPush[] TracePushes(
        Dictionary<SokobanPosition, (SokobanPosition From, SokobanPush Push)> origins, SokobanPosition start, SokobanPosition end)
    {
        var pushes = new List<SokobanPush>();
        for (var position = end; position != start; position = origins[position].From) pushes.Add(origins[position].Push);
        pushes.Reverse();
        return [.. pushes];
    }

    static ulong SetOf(SokobanMap map, Predicate<TileType> condition) => map.Squares
        .Where(square => square.Row > 0 && square.Row < map.Rows - 1 && square.Column > 0 && square.Column < map.Columns - 1)
        .Where(square => condition(map[square]))
        .Aggregate(0UL, (set, square) => set | SokobanRoom.SetOf(square.Row - 1, square.Column - 1));
}

/// <summary>A push of the box on a square, which is given as a set.</summary>
readonly record struct SokobanPush(ulong Box, Direction Direction);

/// <summary>What a solution asks of a player.</summary>
/// <param name="Steps">All steps, with those that push.</param>
/// <param name="Choices">The number of possible pushes, each time the player turns to another box or direction.</param>
sealed record SokobanWork(IReadOnlyList<Direction> Steps, IReadOnlyList<int> Choices);
