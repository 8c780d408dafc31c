namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// The logic of a star board, without a screen. Adjacent stars of one kind pop together, the stars above them fall, and empty
/// columns close to the left.
/// </summary>
public sealed class StarBoard(IEnumerable<Star> initialStars, Random random)
{
    public const int MaxRow = 10;
    public const int MaxColumn = 10;

    readonly List<Star> stars = [.. initialStars];

    public IReadOnlyList<Star> StarList => stars;

    /// <summary>True until the first group is popped.</summary>
    public bool isFirst { get; private set; } = true;

    /// <summary>Whether no two adjacent stars have the same kind.</summary>
    public bool gameOver => !stars.Exists(star => stars.Exists(other => AreConnected(star, other)));

    /// <summary>
    /// Parses a board from its rows, top row first. A star is the first letter of its kind; any other character is an empty cell.
    /// </summary>
    public static StarBoard Parse(Random random, params IReadOnlyList<string> rows)
    {
        var kindsByLetter = Enum.GetValues<AttrEnum>().ToDictionary(kind => kind.ToString()[0]);
        var parsed = new List<Star>();
        foreach (var (rowFromTop, letters) in rows.Index())
        {
            var row = rows.Count - 1 - rowFromTop;
            foreach (var (column, letter) in letters.Index())
                if (kindsByLetter.TryGetValue(letter, out var kind)) parsed.Add(new Star(kind, column, row));
        }
        return new StarBoard(parsed, random);
    }

    /// <summary>The star and all connected stars of its kind, nearest first. Empty if it has no such neighbour.</summary>
    public IReadOnlyList<Star> FindTheSameStar(Star star)
    {
        List<Star> group = [star];
        for (var i = 0; i < group.Count; i++)
            group.AddRange(stars.FindAll(other => AreConnected(group[i], other) && !group.Contains(other)));
        return group.Count > 1 ? group : [];
    }

    /// <summary>
    /// All stars of a star's column. The first, whose attribute gains, is the star above it, or else the star below it.
    /// </summary>
    public IReadOnlyList<Star> FindColumnStar(Star star) =>
    [
        .. stars.Where(other => other.Column == star.Column && other.Row > star.Row).OrderBy(other => other.Row),
        .. stars.Where(other => other.Column == star.Column && other.Row < star.Row).OrderByDescending(other => other.Row),
        star,
    ];

    /// <summary>The star, followed by the up to eight stars around it.</summary>
    public IReadOnlyList<Star> FindAroundStar(Star star) =>
    [
        star,
        .. stars.Where(other => other != star && Math.Abs(other.Column - star.Column) < 2 && Math.Abs(other.Row - star.Row) < 2),
    ];

    /// <summary>Removes the stars, lets those above them fall, and closes empty columns.</summary>
    public PoppedGroup ClearClickedList(IReadOnlyList<Star> clicked)
    {
        if (clicked.Count == 0) return default;
        isFirst = false;
        stars.RemoveAll(clicked.Contains);
        foreach (var star in stars) star.Row -= clicked.Count(removed => removed.Column == star.Column && removed.Row < star.Row);
        var occupiedColumns = stars.Select(star => star.Column).Distinct().Order().ToList();
        foreach (var star in stars) star.Column = occupiedColumns.IndexOf(star.Column);
        return new PoppedGroup(clicked[0].Attr, clicked.Count);
    }

    /// <summary>Changes the kind of a star.</summary>
    public void StarChangeLogic(Star star, AttrEnum kind) => star.Attr = kind;

    /// <summary>Shuffles the stars among the occupied cells.</summary>
    public void RefreshBtnLogic()
    {
        var cells = stars.Select(star => (star.Column, star.Row)).ToArray();
        random.Shuffle(cells);
        foreach (var (star, cell) in stars.Zip(cells))
        {
            star.Column = cell.Column;
            star.Row = cell.Row;
        }
    }

    static bool AreConnected(Star star, Star other) => star.Attr == other.Attr && star.IsAdjacentTo(other);
}
