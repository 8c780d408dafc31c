using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>How many stars of each kind the levels have. The fewer of one kind, the smaller the groups.</summary>
public static class StarData
{
    const int Kinds = 5;
    const int Rows = 21;

    static readonly Lazy<int[]> fields = new(() =>
        StarCountsReader.Read(LineFile.Load(ContentFolder.PathOf("levels/stars.txt")), Rows, Kinds));

    /// <summary>The five counts of a row, from the first on. Nothing where there is no such row.</summary>
    public static IReadOnlyList<int> GameMapData(int lv) =>
        lv is < 1 or > Rows ? [] : fields.Value[((lv - 1) * Kinds)..(lv * Kinds)];

    /// <summary>A full board for a level.</summary>
    public static StarBoard CreateStarList(int level, Random dice)
    {
        var kinds = level < 2 ? FirstLevel(dice) : Shuffled(GameMapData(level - 1), dice);
        return new StarBoard(kinds.Select((kind, cell) =>
            new Star(kind, cell % StarBoard.MaxColumn, cell / StarBoard.MaxColumn)), dice);
    }

    /// <summary>One kind less makes it easy to find large groups.</summary>
    static AttrEnum[] FirstLevel(Random dice) =>
        dice.GetItems([AttrEnum.LEAD, AttrEnum.IQ, AttrEnum.FORESIGHT, AttrEnum.PASSION], StarBoard.MaxRow * StarBoard.MaxColumn);

    /// <summary>Which kind there is most of is luck.</summary>
    static AttrEnum[] Shuffled(IReadOnlyList<int> counts, Random dice)
    {
        var kinds = Enum.GetValues<AttrEnum>();
        dice.Shuffle(kinds);
        AttrEnum[] stars = [.. kinds.Zip(counts).SelectMany(pair => Enumerable.Repeat(pair.First, pair.Second))];
        dice.Shuffle(stars);
        return stars;
    }
}
