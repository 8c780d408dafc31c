namespace LanternStreet.Core.MiniGames.Sudoku;

/// <summary>
/// A sudoku in play. Every action applies to the selected cell, and returns whether it changed anything. It is solved when no
/// digit repeats, even if that is not the stored solution.
/// </summary>
public sealed class SudokuBoard(DataGame level)
{
    const int Nothing = -1;

    readonly Stack<State> stateList = new();

    /// <summary>The cells, row by row.</summary>
    public IReadOnlyList<Block> blocks { get; } = [.. level.blocks.Select((data, index) => new Block(index, data))];

    /// <summary>The index of the selected cell, or -1.</summary>
    public int CurrentSelectedIndex { get; private set; } = Nothing;

    /// <summary>Whether digits are entered as pencil marks.</summary>
    public bool PencilOn { get; set; }

    public bool IsGameCompleted => blocks.All(IsRigthInput);

    public bool CanUndo => stateList.Count > 0;

    /// <summary>Whether a hint would change the selected cell.</summary>
    public bool CanHint => Editable is { } block && block.num != block.andNum;

    Block? Editable => CurrentSelectedIndex != Nothing && blocks[CurrentSelectedIndex] is { canEdit: true } block ? block : null;

    public void Select(int index) => CurrentSelectedIndex = index;

    /// <summary>Whether a cell repeats a digit of its row, column or box.</summary>
    public bool IsWoungInput(Block block) => block.num != 0 && PeersOf(block).Any(peer => peer.num == block.num);

    /// <summary>Enters a digit and removes it from the pencil marks around it; or toggles a pencil mark.</summary>
    public bool SetNumber(int digit)
    {
        if (Editable is not { } block || (block.num == digit && !PencilOn)) return false;
        if (!PencilOn)
        {
            Write(block, digit);
            return true;
        }
        stateList.Push(new State([new BlockState(block)]));
        block.num = 0;
        block.Marks ^= SudokuGrid.SetOf(digit);
        return true;
    }

    /// <summary>Clears the cell and its pencil marks.</summary>
    public bool Erase()
    {
        if (Editable is not { } block || (block.num == 0 && block.Marks == 0)) return false;
        stateList.Push(new State([new BlockState(block)]));
        block.num = 0;
        block.Marks = 0;
        return true;
    }

    /// <summary>Enters the digit of the solution.</summary>
    public bool GetHint()
    {
        if (!CanHint) return false;
        Write(Editable!, Editable!.andNum);
        return true;
    }

    /// <summary>Takes the last action back, and selects its cell.</summary>
    public bool Undo()
    {
        if (!stateList.TryPop(out var state)) return false;
        foreach (var (block, num, marks) in state.blockStates)
        {
            block.num = num;
            block.Marks = marks;
        }
        CurrentSelectedIndex = state.blockStates[0].Block.Index;
        return true;
    }

    void Write(Block block, int digit)
    {
        var mark = SudokuGrid.SetOf(digit);
        Block[] markedPeers = [.. PeersOf(block).Where(peer => (peer.Marks & mark) != 0)];
        stateList.Push(new State([new BlockState(block), .. markedPeers.Select(peer => new BlockState(peer))]));
        block.num = digit;
        block.Marks = 0;
        foreach (var peer in markedPeers) peer.Marks &= ~mark;
    }

    bool IsRigthInput(Block block) => block.num != 0 && !IsWoungInput(block);

    IEnumerable<Block> PeersOf(Block block) => SudokuGrid.Peers[block.Index].Select(peer => blocks[peer]);

    /// <summary>A step that can be undone. The first entry is the cell that the player acted on.</summary>
    sealed record State(IReadOnlyList<BlockState> blockStates);

    /// <summary>A cell before a step.</summary>
    sealed record BlockState(Block Block, int Num, int Marks)
    {
        public BlockState(Block block) : this(block, block.num, block.Marks) { }
    }
}
