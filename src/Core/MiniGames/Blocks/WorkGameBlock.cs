namespace LanternStreet.Core.MiniGames.Blocks;

/// <summary>One parcel on the warehouse floor.</summary>
public sealed class WorkGameBlock(BlockType type, int column, int row)
{
    public BlockType blockType { get; } = type;
    public int grid_x { get; } = column;
    public int grid_y { get; } = row;
    public BlockStatus blockStatus { get; internal set; } = BlockStatus.LOCK;

    /// <summary>The health that touching it takes.</summary>
    public int Cost => CostOf(blockType);

    /// <summary>The coins that collecting it earns.</summary>
    public int Points => PointsOf(blockType);

    /// <summary>The health that it gives.</summary>
    public int Recovery => RecoveryOf(blockType);

    public static int CostOf(BlockType type) => type switch
    {
        BlockType.YELLOW => 10,
        BlockType.GREEN => 15,
        BlockType.BLUE => 20,
        BlockType.BOMB or BlockType.ALLUNLOCK => 25,
        _ => 0,
    };

    public static int PointsOf(BlockType type) => type switch
    {
        BlockType.YELLOW => 10,
        BlockType.GREEN => 20,
        BlockType.BLUE => 30,
        _ => 0,
    };

    public static int RecoveryOf(BlockType type) => type switch
    {
        BlockType.RECOVER => 30,
        BlockType.NEXT => 60,
        _ => 0,
    };

    /// <summary>The distance to another parcel, where a diagonal step counts as one.</summary>
    public int DistanceTo(WorkGameBlock other) => Math.Max(Math.Abs(grid_x - other.grid_x), Math.Abs(grid_y - other.grid_y));
}
