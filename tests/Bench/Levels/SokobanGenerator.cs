using System.Numerics;
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sokoban;
using LanternStreet.Tests.Content.PlayTimes;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>
/// Creates levels backwards: the boxes are pulled from their targets. Of many rooms that last about as long as wanted, the one is
/// kept whose solution changes most often between boxes and directions.
/// </summary>
static class SokobanGenerator
{
    const int Rooms = 8;
    const int PositionsPerRoom = 12;
    const int MaxPositions = 60_000;

    /// <summary>What a push takes in a typical room, with the steps and thoughts before it.</summary>
    const double SecondsPerPush = 4;

    const double Tolerance = .05;

    public static SokobanMap Generate(int level)
    {
        var random = new Random(level);
        var wanted = PlayTimeCurve.At(level - 1, LeisurePuzzle.BoxPushing.LastLevel);
        var boxes = BoxesOf(level);
        return Enumerable.Range(0, int.MaxValue)
            .Select(_ => CreateRoom(boxes, isMirrored: random.Next(2) == 0, random))
            .Select(room => FindPosition(room, (int)(wanted / SecondsPerPush * (.7 + .6 * random.NextDouble())), random))
            .OfType<Candidate>()
            .Where(candidate => LastsLongEnough(candidate.ToMap(candidate.Room.Floor)))
            .Chunk(Rooms)
            .SelectMany(candidates => candidates.OrderByDescending(candidate => candidate.Score))
            .Select(candidate => candidate.ToMap(candidate.FindUsefulFloor()))
            .First(LastsLongEnough);

        bool LastsLongEnough(SokobanMap map) => PlayTimeCurve.Miss(PlayTime.OfBoxes(map), wanted) < Tolerance;
    }

    static int BoxesOf(int level) => level switch
    {
        < 10 => 2,
        < 90 => 3,
        _ => 3 + level % 2,
    };

    /// <summary>Joins rectangles at random, and puts the targets side by side.</summary>
    /// <param name="isMirrored">Whether the left half of the room is the mirror image of the right one.</param>
    static SokobanRoom CreateRoom(int boxes, bool isMirrored, Random random)
    {
        var floor = 0UL;
        var area = 11 + boxes * random.Next(3, 6);
        while (SokobanRoom.Count(floor) < area)
        {
            var (row, column) = (random.Next(SokobanRoom.Size), random.Next(SokobanRoom.Size));
            var part = Rectangle(row, column, random.Next(1, 4), random.Next(1, 4));
            if (isMirrored) part |= Mirror(part);
            if (floor == 0 || (part & SokobanRoom.Grow(floor)) != 0) floor |= part;
        }
        // The two halves of a mirrored room may not touch.
        if (new SokobanRoom(floor, 0).Reach(SokobanRoom.First(floor), 0) != floor) return CreateRoom(boxes, isMirrored, random);

        var targets = Pick(floor, random);
        while (SokobanRoom.Count(targets) < boxes) targets |= Pick(SokobanRoom.Grow(targets) & floor & ~targets, random);
        return new SokobanRoom(floor, targets);
    }

    /// <summary>Returns the most varied position that needs exactly these pushes, or null if there is none.</summary>
    static Candidate? FindPosition(SokobanRoom room, int pushes, Random random)
    {
        var next = new Dictionary<SokobanPosition, (SokobanPosition Position, SokobanPush Push)>();
        var layer = new List<SokobanPosition>();
        for (var free = room.Floor & ~room.Targets; free != 0; free &= ~room.Reach(SokobanRoom.First(free), room.Targets))
        {
            var solved = new SokobanPosition(room.Targets, SokobanRoom.First(free));
            next[solved] = default;
            layer.Add(solved);
        }
        for (var depth = 0; depth < pushes && next.Count < MaxPositions; depth++)
            layer = [.. layer.SelectMany(position => Pull(room, position, next))];
        if (layer.Count == 0 || next.Count >= MaxPositions) return null;

        return Enumerable.Range(0, PositionsPerRoom)
            .Select(_ => layer[random.Next(layer.Count)])
            .Select(position => new Candidate(room, StandAnywhere(position), VarietyOf(position, next)))
            .MaxBy(candidate => candidate.Score);

        SokobanPosition StandAnywhere(SokobanPosition position) =>
            position with { Player = Pick(room.Reach(position.Player, position.Boxes), random) };
    }

    /// <summary>Takes back every possible last push, and returns the positions that are new.</summary>
    static IEnumerable<SokobanPosition> Pull(SokobanRoom room, SokobanPosition position,
        Dictionary<SokobanPosition, (SokobanPosition Position, SokobanPush Push)> known)
    {
        var reach = room.Reach(position.Player, position.Boxes);
        foreach (var direction in Enum.GetValues<Direction>())
        {
            var back = SokobanRoom.Opposite(direction);
            var free = room.Floor & ~position.Boxes;
            // The player stands behind the box and has room for a step back.
            var standing = reach & SokobanRoom.Shift(free, direction);
            foreach (var box in SokobanRoom.Split(position.Boxes & SokobanRoom.Shift(standing, direction)))
            {
                var origin = SokobanRoom.Shift(box, back);
                var boxes = position.Boxes ^ box ^ origin;
                var player = room.Reach(SokobanRoom.Shift(origin, back), boxes);
                var previous = new SokobanPosition(boxes, SokobanRoom.First(player));
                if (known.TryAdd(previous, (position, new SokobanPush(origin, direction)))) yield return previous;
            }
        }
    }

    /// <summary>How often the solution changes the box, which counts double, or the direction.</summary>
    static int VarietyOf(SokobanPosition position, Dictionary<SokobanPosition, (SokobanPosition Position, SokobanPush Push)> next)
    {
        var variety = 0;
        SokobanPush? last = null;
        for (var (following, push) = next[position]; push != default; (following, push) = next[following])
        {
            if (last is { } previous)
            {
                var isSameBox = SokobanRoom.Shift(previous.Box, previous.Direction) == push.Box;
                variety += isSameBox ? 0 : 2;
                variety += previous.Direction == push.Direction ? 0 : 1;
            }
            last = push;
        }
        return variety;
    }

    static ulong Rectangle(int row, int column, int height, int width)
    {
        var squares = 0UL;
        for (var y = row; y < Math.Min(row + height, SokobanRoom.Size); y++)
            for (var x = column; x < Math.Min(column + width, SokobanRoom.Size); x++) squares |= SokobanRoom.SetOf(y, x);
        return squares;
    }

    /// <summary>Exchanges left and right.</summary>
    static ulong Mirror(ulong squares) => SokobanRoom.Split(squares).Aggregate(0UL, (mirrored, square) =>
    {
        var (row, column) = Math.DivRem(BitOperations.TrailingZeroCount(square), SokobanRoom.Size);
        return mirrored | SokobanRoom.SetOf(row, SokobanRoom.Size - 1 - column);
    });

    static ulong Pick(ulong squares, Random random) =>
        SokobanRoom.Split(squares).ElementAt(random.Next(SokobanRoom.Count(squares)));

    /// <summary>A position of a room, ready to become a level.</summary>
    sealed record Candidate(SokobanRoom Room, SokobanPosition Position, int Variety)
    {
        const double MirrorBonus = 6;

        /// <summary>Regular rooms, small rooms and boxes that are not on their targets yet look better.</summary>
        public double Score =>
            Variety - .4 * SokobanRoom.Count(Room.Floor) - 2 * SokobanRoom.Count(Position.Boxes & Room.Targets)
            + (Mirror(Room.Floor) == Room.Floor ? MirrorBonus : 0);

        public SokobanMap ToMap(ulong floor)
        {
            var rows = WithMargin(row => Rectangle(row, 0, 1, SokobanRoom.Size));
            var columns = WithMargin(column => Rectangle(0, column, SokobanRoom.Size, 1)).ToArray();
            var lines = rows.Select(row => string.Join(',', columns.Select(column => (int)TileAt(row, column))));
            return SokobanMap.Parse("generated", string.Join('\n', lines));

            // The rows or columns that hold floor, and one for the wall on either side.
            IEnumerable<int> WithMargin(Func<int, ulong> squaresOf)
            {
                var used = Enumerable.Range(0, SokobanRoom.Size).Where(index => (floor & squaresOf(index)) != 0).ToArray();
                return Enumerable.Range(used[0] - 1, used[^1] - used[0] + 3);
            }

            TileType TileAt(int row, int column)
            {
                if (row is < 0 or >= SokobanRoom.Size || column is < 0 or >= SokobanRoom.Size) return TileType.WALL;
                var square = SokobanRoom.SetOf(row, column);
                if ((square & floor) == 0) return TileType.WALL;
                var tile = (square & Room.Targets) == 0 ? 0 : (int)TileType.TARGET;
                if ((square & Position.Boxes) != 0) tile += (int)TileType.BOX;
                if (square == Position.Player) tile += (int)TileType.PLAYER;
                return (TileType)tile;
            }
        }

        /// <summary>The floor without the corners that the shortest solution does not need. A mirrored room stays mirrored.</summary>
        public ulong FindUsefulFloor()
        {
            var floor = Room.Floor;
            var isMirrored = Mirror(floor) == floor;
            var pushes = SokobanSolver.Solve(Room, Position.Boxes, Position.Player)!.Count;
            var needed = Room.Targets | Position.Boxes | Position.Player;
            var isChanged = true;
            while (isChanged)
            {
                isChanged = false;
                foreach (var square in SokobanRoom.Split(floor & ~needed))
                {
                    var corner = isMirrored ? square | Mirror(square) : square;
                    if ((corner & needed) != 0 || (corner & floor) != corner) continue;
                    if (SokobanRoom.Count(SokobanRoom.Grow(square) & floor) > 2) continue;
                    var smaller = Room with { Floor = floor & ~corner };
                    if (SokobanSolver.Solve(smaller, Position.Boxes, Position.Player)?.Count != pushes) continue;
                    floor = smaller.Floor;
                    isChanged = true;
                }
            }
            return floor;
        }
    }
}
