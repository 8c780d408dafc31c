using LanternStreet.Core.MiniGames.Ball;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>
/// A generated level of the ball escape: a street of roofs with a few kinds of obstacles, and sometimes a second street below it, which
/// leads back. Nothing proves yet that it can be cleared.
/// </summary>
sealed class BallLevelDraft
{
    const int RowsOfStreet = 12;
    const int RowsBetweenStreets = 10;
    const int ArrowRows = 5;
    const int LowestRoof = 2;
    const int HighestRoof = 7;
    const int KindsPerLevel = 4;

    readonly Random random;
    readonly bool isAboveStreet;
    Dictionary<(int X, int Row), int> roofs = [];
    Dictionary<(int X, int Row), int> things = [];
    int roof;
    int color;

    public int Width { get; private set; }
    public int Height { get; private set; } = RowsOfStreet;

    /// <summary>The number of obstacles. Some need more than one jump.</summary>
    public int Obstacles { get; private set; }

    /// <summary>The tiles of the first layer, with rows counted from the bottom.</summary>
    public IReadOnlyDictionary<(int X, int Row), int> Roofs => roofs;
    public IReadOnlyDictionary<(int X, int Row), int> Things => things;

    /// <param name="obstacles">The obstacles of the whole level, or a few more.</param>
    /// <param name="streets">1, or 2 for a level that leads back.</param>
    /// <param name="newKind">The kind of obstacle that the level teaches, from 0 to 6, or null for a mix.</param>
    public BallLevelDraft(int obstacles, int streets, int? newKind, Random random)
        : this(obstacles, streets, newKind, isAboveStreet: streets == 2, random)
    {
        if (streets == 2) AddStreetBelow(new BallLevelDraft(obstacles, streets, newKind, isAboveStreet: false, random));
    }

    BallLevelDraft(int obstacles, int streets, int? newKind, bool isAboveStreet, Random random)
    {
        this.random = random;
        this.isAboveStreet = isAboveStreet;
        roof = random.Next(3, 6);
        color = random.Next(BallTiles.RoofColors);
        // In the very first level there is time to look around.
        AddRoof(random.Next(10, 13) + (newKind == 0 ? 16 : 0));
        Place(BallTile.PlayGenerator, 2);
        Decorate(0);

        Action[] kinds = streets == 1
            ? [Gap, Gap, Spikes, Step, LowCeiling, Awnings, Stones, Steam]
            : [Gap, Spikes, Step, LowCeiling, Stones, Steam];
        random.Shuffle(kinds);
        if (newKind is { } index)
        {
            Action[] lessons = [Gap, Spikes, Step, LowCeiling, Stones, Awnings, Steam];
            kinds = [lessons[index], lessons[index], lessons[index], Gap];
        }
        Obstacles = obstacles / streets + random.Next(3);
        for (var i = 0; i < Obstacles; i++) kinds[random.Next(KindsPerLevel)]();

        AddRoof(12);
        Place(BallTile.WinFlag, Width - 4);
        Decorate(Width - 2);
    }

    public BallLevel ToLevel()
    {
        var placed = roofs.Concat(things).Select(tile => new PlacedTile(tile.Key.X, BallLevel.BottomRow + tile.Key.Row, tile.Value));
        return new BallLevel(Width, Height, [.. placed]);
    }

    /// <summary>Turns the ball at the end of this street, and lets it fall onto a mirrored one that leads to the flag.</summary>
    void AddStreetBelow(BallLevelDraft below)
    {
        const int drop = 5;
        things.Remove((Width - 4, roof));
        for (var row = roof - 1; row < roof + ArrowRows; row++) things[(Width + 1, row)] = BallTiles.GidOf(BallTile.TurnLeft);

        // The start of the other street, and what lies where the wall will be.
        foreach (var (x, row) in below.things.Keys.Where(place => place.X <= 2).ToArray()) below.things.Remove((x, row));
        var width = Math.Max(Width + drop, below.Width);
        var shift = width - drop - Width;
        roofs = Join(roofs, below.roofs);
        things = Join(things, below.things);
        Width = width;
        Height += RowsBetweenStreets;
        Obstacles += below.Obstacles;

        // A ball that has fallen too early ends at this wall.
        for (var row = 0; row < Height; row++) roofs[(Width - 1, row)] = BallTiles.FirstRoof + color;

        Dictionary<(int X, int Row), int> Join(Dictionary<(int X, int Row), int> upper, Dictionary<(int X, int Row), int> lower) => upper
            .Select(tile => (Place: (tile.Key.X + shift, tile.Key.Row + RowsBetweenStreets), tile.Value))
            .Concat(lower.Select(tile => (Place: (width - 1 - tile.Key.X, tile.Key.Row), tile.Value)))
            .ToDictionary(tile => tile.Place, tile => tile.Value);
    }

    void Gap()
    {
        var width = random.Next(2, 5);
        MoveRoof(width == 4 ? random.Next(-2, 1) : random.Next(-2, 3));
        Width += width;
        NextHouse(random.Next(6, 10));
    }

    void Step()
    {
        MoveRoof(random.Next(1, 3));
        NextHouse(random.Next(6, 10));
    }

    void Spikes()
    {
        var count = random.Next(1, 4);
        AddRoof(4);
        for (var i = 0; i < count; i++) Place(BallTile.Spike, Width + i);
        AddRoof(count + random.Next(3, 6));
    }

    /// <summary>Cacti that hang so low that the ball must not jump, and often something to jump over soon after.</summary>
    void LowCeiling()
    {
        const int clearRows = 2;
        var length = random.Next(3, 8);
        AddRoof(3);
        for (var x = Width; x < Width + length; x++)
        {
            roofs[(x, roof + clearRows + 1)] = BallTiles.FirstRoof + (color + 3) % BallTiles.RoofColors;
            things[(x, roof + clearRows)] = BallTiles.GidOf(BallTile.HangingSpike);
        }
        AddRoof(length + 2);
        if (random.Next(3) > 0) Place(BallTile.Spike, Width);
        AddRoof(5);
    }

    void Awnings()
    {
        for (var count = random.Next(1, 4); count > 0; count--)
        {
            Width += random.Next(2, 4);
            var length = random.Next(3, 6);
            for (var i = 0; i < length; i++) roofs[(Width++, roof - 1)] = BallTiles.GidOf(BallTile.RedPlatform);
        }
        Width += 2;
        NextHouse(random.Next(6, 9));
    }

    /// <summary>Narrow houses close to each other.</summary>
    void Stones()
    {
        for (var count = random.Next(2, 4); count > 0; count--)
        {
            Width += random.Next(2, 4);
            MoveRoof(random.Next(-1, 2));
            NextHouse(random.Next(3, 5));
        }
        Width += 2;
        NextHouse(random.Next(6, 9));
    }

    /// <summary>Steam that hides the ball just before it has to jump.</summary>
    void Steam()
    {
        Place(BallTile.WhiteBox, Width);
        AddRoof(2);
        if (random.Next(2) == 0) Spikes();
        else Gap();
    }

    void MoveRoof(int rows) => roof = Math.Clamp(roof + rows, LowestRoof, HighestRoof);

    void NextHouse(int length)
    {
        color = (color + 1 + random.Next(BallTiles.RoofColors - 1)) % BallTiles.RoofColors;
        var start = Width;
        AddRoof(length);
        if (length > 5 && random.Next(2) == 0) Decorate(start + random.Next(1, length - 1));
    }

    void AddRoof(int length)
    {
        for (var end = Width + length; Width < end; Width++)
        {
            for (var row = isAboveStreet ? roof - 1 : 0; row < roof; row++) roofs[(Width, row)] = BallTiles.FirstRoof + color;
        }
    }

    void Place(BallTile kind, int x) => things[(x, roof)] = BallTiles.GidOf(kind);

    void Decorate(int x) => things.TryAdd((x, roof), BallTiles.FirstDecoration + random.Next(BallTiles.Decorations));
}
