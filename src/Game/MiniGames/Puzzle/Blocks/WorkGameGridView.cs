using LanternStreet.Core.MiniGames.Blocks;

namespace LanternStreet.Game.MiniGames.Puzzle.Blocks;

/// <summary>The parcels of a level. A touch counts at once, and the parcels show its effect from the inside out.</summary>
sealed class WorkGameGridView : Node
{
    const float SecondsPerStep = .07f;
    const float ShakeReach = 5;
    const float ShakeSeconds = .25f;

    static readonly SKColor YellowColor = Colors.Rgb(0xfcef2c);
    static readonly SKColor GreenColor = Colors.Rgb(0x4ee61b);
    static readonly SKColor BlueColor = Colors.Rgb(0x37c1e3);

    readonly BlockGameManager game;
    readonly WorkGameGrid grid;
    readonly Dictionary<WorkGameBlock, BlockView> views = [];
    readonly Func<int, string> formatHealth;

    /// <summary>Whether the player can touch parcels. An example that plays itself turns it off, and is silent too.</summary>
    public bool IsInteractive { get; init; } = true;

    /// <summary>Called after a parcel was touched.</summary>
    public Action<WorkGameBlock>? Touched { get; init; }

    /// <summary>Called after a click on a parcel that lies face down.</summary>
    public Action? ClosedTouched { get; init; }

    /// <summary>Called when the health is not enough for a parcel.</summary>
    public Action? Refused { get; init; }

    /// <param name="game">The game, whose current grid is shown.</param>
    /// <param name="formatHealth">Returns the text for health that a parcel gives.</param>
    public WorkGameGridView(BlockGameManager game, Func<int, string> formatHealth)
    {
        this.game = game;
        this.formatHealth = formatHealth;
        grid = game.gameGrid;
        Width = grid.xDim * BlockView.Size;
        Height = grid.yDim * BlockView.Size;
        foreach (var block in grid.blockList)
        {
            var view = new BlockView(block)
            {
                X = block.grid_x * BlockView.Size,
                Y = block.grid_y * BlockView.Size,
                Pressed = OnPressed,
            };
            views[block] = AddChild(view);
        }
    }

    public static SKPoint CenterOf(WorkGameBlock block) =>
        new((block.grid_x + .5f) * BlockView.Size, (block.grid_y + .5f) * BlockView.Size);

    public void Touch(WorkGameBlock block)
    {
        // The parcels of the last level can still be seen while they leave.
        if (game.gameGrid != grid) return;
        if (block.blockStatus != BlockStatus.UNLOCK)
        {
            views[block].Shake(ShakeReach, ShakeSeconds);
            ClosedTouched?.Invoke();
            return;
        }
        if (!game.CanTouch(block))
        {
            views[block].Shake(ShakeReach, ShakeSeconds);
            Refused?.Invoke();
            return;
        }
        var changes = game.BlockFunction(block);
        foreach (var change in changes)
            After(change.Block.DistanceTo(block) * SecondsPerStep, () => Show(change));
        foreach (var view in views.Values) view.IsTooHeavy = view.Block.blockStatus == BlockStatus.UNLOCK && !game.CanTouch(view.Block);
        if (IsInteractive) Stage.Sound.Play(SoundOf(block.blockType));
        Touched?.Invoke(block);
    }

    void OnPressed(BlockView view)
    {
        if (IsInteractive) Touch(view.Block);
    }

    void Show(BlockChange change)
    {
        var view = views[change.Block];
        view.Refresh();
        if (!change.IsCollected) return;
        if (change.Block.Points > 0) view.ShowAttrTip($"+{change.Block.Points}", ColorOf(change.Block.blockType));
        else if (change.Block.Recovery > 0) view.ShowAttrTip(formatHealth(change.Block.Recovery), GreenColor);
    }

    static SKColor ColorOf(BlockType type) => type switch
    {
        BlockType.YELLOW => YellowColor,
        BlockType.GREEN => GreenColor,
        _ => BlueColor,
    };

    static int SoundOf(BlockType type) => type switch
    {
        BlockType.BOMB => Sfx.RibbonBurst,
        BlockType.RECOVER => Sfx.Good,
        BlockType.ALLUNLOCK => Sfx.ColourSpark,
        BlockType.NEXT => Sfx.Success,
        _ => Sfx.Pop,
    };
}
