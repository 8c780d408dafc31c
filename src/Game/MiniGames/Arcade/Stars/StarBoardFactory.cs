using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// Deals the board of a level. From level 2 on, content/levels/stars.txt says how many stars of each kind there are.
/// </summary>
public static class StarBoardFactory
{
    /// <summary>The file of the counts in the content.</summary>
    public const string CountFile = "levels/stars.txt";

    const int KindCount = 5;
    const int TableRowCount = 21;

    /// <summary>The first level leaves one kind out, so that its groups are larger.</summary>
    static readonly AttrEnum[] FirstLevelKinds = [AttrEnum.LEAD, AttrEnum.IQ, AttrEnum.FORESIGHT, AttrEnum.PASSION];

    static readonly Lazy<int[]> CountTable = new(() => ReadCounts(ContentFolder.PathOf(CountFile)));

    /// <summary>Reads the counts of all levels. Throws a <see cref="FormatException"/> with file and line at an error.</summary>
    public static int[] ReadCounts(string path) => StarCountsReader.Read(LineFile.Load(path), TableRowCount, KindCount);

    /// <summary>The five counts in a row of the table, counted from 1. Empty if there is no such row.</summary>
    public static IReadOnlyList<int> GameMapData(int lv) =>
        lv is < 1 or > TableRowCount ? [] : CountTable.Value[((lv - 1) * KindCount)..(lv * KindCount)];

    /// <summary>Creates a full, random board for a level.</summary>
    public static StarBoard CreateStarList(int level, Random random)
    {
        var kinds = level < 2
            ? random.GetItems(FirstLevelKinds, StarBoard.MaxRow * StarBoard.MaxColumn)
            : DealKinds(GameMapData(level - 1), random);
        var stars = kinds.Select((kind, index) => new Star(kind, index % StarBoard.MaxColumn, index / StarBoard.MaxColumn));
        return new StarBoard(stars, random);
    }

    /// <summary>Gives each count to a random kind, and returns the kinds of all stars in random order.</summary>
    static AttrEnum[] DealKinds(IReadOnlyList<int> counts, Random random)
    {
        var kinds = Enum.GetValues<AttrEnum>();
        random.Shuffle(kinds);
        AttrEnum[] dealt = [.. kinds.Zip(counts).SelectMany(pair => Enumerable.Repeat(pair.First, pair.Second))];
        random.Shuffle(dealt);
        return dealt;
    }
}
