namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// The rules of a board of stars: neighbours of one kind pop together, what lies above falls, empty columns close to the left.
/// It is over when no two neighbours are alike.
/// </summary>
public sealed class StarBoard
{
    public const int MaxRow = 10;
    public const int MaxColumn = 10;

    readonly List<Star> stars;
    readonly Random dice;

    public IReadOnlyList<Star> StarList => stars;

    /// <summary>Nothing has been popped yet.</summary>
    public bool isFirst { get; private set; } = true;

    public bool gameOver => !stars.Exists(star => stars.Exists(other => IsAlike(star, other)));

    public StarBoard(IEnumerable<Star> stars, Random dice)
    {
        this.stars = [.. stars];
        this.dice = dice;
    }

    /// <summary>A small board from its rows, the uppermost first. Each star is the first letter of its kind.</summary>
    public static StarBoard Read(Random dice, params IReadOnlyList<string> rows)
    {
        var kinds = Enum.GetValues<AttrEnum>().ToDictionary(kind => kind.ToString()[0]);
        return new StarBoard(rows.SelectMany((row, fromTop) => row.Index()
            .Where(cell => kinds.ContainsKey(cell.Item))
            .Select(cell => new Star(kinds[cell.Item], cell.Index, rows.Count - 1 - fromTop))), dice);
    }

    /// <summary>The star and all of its kind that hang together with it, the nearest first. Nothing if it stands alone.</summary>
    public IReadOnlyList<Star> FindTheSameStar(Star star)
    {
        List<Star> group = [star];
        for (var i = 0; i < group.Count; i++)
            group.AddRange(stars.FindAll(other => IsAlike(group[i], other) && !group.Contains(other)));
        return group.Count > 1 ? group : [];
    }

    /// <summary>All stars of a column. The neighbour of the chosen one comes first, so its kind is the one that earns.</summary>
    public IReadOnlyList<Star> FindColumnStar(Star star) =>
    [
        .. stars.Where(other => other.Column == star.Column && other.Row > star.Row).OrderBy(other => other.Row),
        .. stars.Where(other => other.Column == star.Column && other.Row < star.Row).OrderByDescending(other => other.Row),
        star,
    ];

    /// <summary>The star and the up to eight around it.</summary>
    public IReadOnlyList<Star> FindAroundStar(Star star) =>
    [
        star,
        .. stars.Where(other => other != star && Math.Abs(other.Column - star.Column) < 2 && Math.Abs(other.Row - star.Row) < 2),
    ];

    /// <summary>Takes stars off the board and lets the others find their new places.</summary>
    public Popped ClearClickedList(IReadOnlyList<Star> clicked)
    {
        if (clicked.Count == 0) return default;
        isFirst = false;
        stars.RemoveAll(clicked.Contains);
        foreach (var star in stars) star.Row -= clicked.Count(gone => gone.Column == star.Column && gone.Row < star.Row);
        var left = stars.Select(star => star.Column).Distinct().Order().ToList();
        foreach (var star in stars) star.Column = left.IndexOf(star.Column);
        return new Popped(clicked[0].Attr, clicked.Count);
    }

    public void StarChangeLogic(Star star, AttrEnum kind) => star.Attr = kind;

    /// <summary>Deals the places anew among the stars.</summary>
    public void RefreshBtnLogic()
    {
        var places = stars.Select(star => (star.Column, star.Row)).ToArray();
        dice.Shuffle(places);
        foreach (var (star, place) in stars.Zip(places)) (star.Column, star.Row) = place;
    }

    static bool IsAlike(Star star, Star other) => star.Attr == other.Attr && star.Touches(other);
}
