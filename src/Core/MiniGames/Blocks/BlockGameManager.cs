namespace LanternStreet.Core.MiniGames.Blocks;

/// <summary>
/// One game of unpacking parcels. Touching a parcel takes health, collects it and turns the parcels around it face up. Nothing ends
/// the game but the player, who keeps the points and is paid for half of the health that is left.
/// </summary>
public sealed class BlockGameManager
{
    public const int healthMax = 150;

    /// <summary>The most that the health left can earn.</summary>
    public const int MaxReward = 150;

    const int Columns = 13;
    const int Rows = 8;
    const int OrdinaryTypes = 3;
    const int BlastReach = 1;
    const int ViewAfterBlast = 2;

    static readonly Level[] levelsInOrder =
    [
        new([BlockType.BOMB, BlockType.BOMB, BlockType.BOMB, BlockType.RECOVER, BlockType.RECOVER, BlockType.RECOVER,
            BlockType.ALLUNLOCK, BlockType.ALLUNLOCK, BlockType.ALLUNLOCK, BlockType.NEXT], [0, 7, 52, 96, 103]),
        new([BlockType.BOMB, BlockType.BOMB, BlockType.RECOVER, BlockType.RECOVER, BlockType.ALLUNLOCK, BlockType.ALLUNLOCK,
            BlockType.NEXT], [0, 7, 96, 103]),
        new([BlockType.BOMB, BlockType.RECOVER, BlockType.ALLUNLOCK], [52]),
    ];

    readonly Random random;

    public int health { get; private set; } = healthMax;
    public int levels { get; private set; } = 1;
    public WorkGameGrid gameGrid { get; private set; }

    /// <summary>The points of all parcels that were collected.</summary>
    public int Points { get; private set; }

    /// <summary>Whether the player has touched a parcel.</summary>
    public bool HasBegun { get; private set; }

    /// <summary>What the health that is left earns.</summary>
    public int Reward => Math.Min(health / 2, MaxReward);

    /// <summary>Whether no parcel can be touched any more.</summary>
    public bool IsOver => !gameGrid.blockList.Any(CanTouch);

    public BlockGameManager(Random random)
    {
        this.random = random;
        gameGrid = DealLevel();
    }

    /// <summary>Starts with a given grid instead of the first level.</summary>
    public BlockGameManager(Random random, WorkGameGrid grid)
    {
        this.random = random;
        gameGrid = grid;
    }

    /// <summary>Whether a parcel is face up and the health is enough for it.</summary>
    public bool CanTouch(WorkGameBlock block) => block.blockStatus == BlockStatus.UNLOCK && health >= block.Cost;

    /// <summary>
    /// Touches a parcel, if <see cref="CanTouch"/> allows it. Returns what has changed in its grid, in order. After a
    /// <see cref="BlockType.NEXT"/>, <see cref="gameGrid"/> is the next level.
    /// </summary>
    public IReadOnlyList<BlockChange> BlockFunction(WorkGameBlock block)
    {
        if (!CanTouch(block)) return [];
        HasBegun = true;
        changeHealth(-block.Cost);
        var changes = new List<BlockChange>();
        Collect(block, changes);
        switch (block.blockType)
        {
            case BlockType.BOMB:
                Blast(block, changes);
                break;
            case BlockType.NEXT:
                levels++;
                gameGrid = DealLevel();
                break;
            case BlockType.YELLOW or BlockType.GREEN or BlockType.BLUE:
                ToUnlock(gameGrid.Around(block, reach: 1), changes);
                break;
        }
        return changes;
    }

    public void changeHealth(int value) => health = Math.Max(health + value, 0);

    WorkGameGrid DealLevel() => levelsInOrder[levels - 1].Deal(random);

    void Blast(WorkGameBlock bomb, List<BlockChange> changes)
    {
        foreach (var block in gameGrid.Around(bomb, BlastReach))
        {
            ToUnlock([block], changes);
            var isCollectible = block.blockType is not (BlockType.BOMB or BlockType.NEXT);
            if (block.blockStatus == BlockStatus.UNLOCK && isCollectible) Collect(block, changes);
        }
        ToUnlock(gameGrid.Around(bomb, ViewAfterBlast), changes);
    }

    void Collect(WorkGameBlock block, List<BlockChange> changes)
    {
        block.blockStatus = BlockStatus.EMPTY;
        Points += block.Points;
        changeHealth(block.Recovery);
        changes.Add(new BlockChange(block, IsCollected: true));
        if (block.blockType == BlockType.ALLUNLOCK) ToUnlock(gameGrid.blockList, changes);
    }

    static void ToUnlock(IEnumerable<WorkGameBlock> blocks, List<BlockChange> changes)
    {
        foreach (var block in blocks.Where(block => block.blockStatus == BlockStatus.LOCK))
        {
            block.blockStatus = BlockStatus.UNLOCK;
            changes.Add(new BlockChange(block, IsCollected: false));
        }
    }

    /// <param name="Specials">The parcels that are not ordinary.</param>
    /// <param name="UnlockList">The numbers of the parcels that are face up at the start.</param>
    sealed record Level(BlockType[] Specials, int[] UnlockList)
    {
        public WorkGameGrid Deal(Random random)
        {
            var types = new BlockType[Columns * Rows];
            for (var index = 0; index < types.Length; index++)
                types[index] = index < Specials.Length ? Specials[index] : (BlockType)random.Next(OrdinaryTypes);
            random.Shuffle(types);
            return new WorkGameGrid(Rows, types, UnlockList);
        }
    }
}
