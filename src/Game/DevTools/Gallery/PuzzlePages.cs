using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Puzzle.Numbers;
using LanternStreet.Game.MiniGames.Puzzle.Sokoban;
using LanternStreet.Game.MiniGames.Puzzle.Sudoku;
using LanternStreet.Game.MiniGames.Puzzle.Triangles;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The puzzles of the computers.</summary>
sealed class PuzzlePages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("numbers", game => Numbers(game, isChecked: false)),
        new("numbers-rules", NumberRules),
        new("numbers-checked", game => Numbers(game, isChecked: true)),
        new("numbers-free", game => new NumGamePanel(game) { ShowsRulesAtFirstPlay = false }),
        new("triangles", Street, game => new PuzzleTest(game)),
        new("sudoku", game => Sudoku(game, level: 12, wrongCells: 1)),
        new("sudoku-notes", game => Sudoku(game, level: 80, noteCells: 6)),
        new("sudoku-rules", SudokuRules),
        new("boxes", game => Boxes(game, level: 7, Key.Left, Key.Down)),
        new("boxes-large", game => Boxes(game, level: 60)),
        new("boxes-rules", BoxesRules),
        new("boxes-solved", SolvedBoxes),
        new("sudoku-solved", game => Sudoku(game, level: 3, solvedCells: SudokuGrid.CellCount)),
    ];

    const float SecondsPerStep = .3f;

    static SokobanGame Boxes(GameStage game, int level, params Key[] keys)
    {
        game.PlayerData.sokobanLevel = level;
        var boxes = new SokobanGame(game) { ShowsRulesAtFirstPlay = false };
        foreach (var (index, key) in keys.Index()) boxes.After(index * SecondsPerStep, () => game.KeyPressed(new KeyPress(key)));
        return boxes;
    }

    static Node BoxesRules(GameStage game)
    {
        var boxes = Boxes(game, level: 1);
        boxes.After(0, boxes.ShowRules);
        return boxes;
    }

    static SokobanGame SolvedBoxes(GameStage game)
    {
        // The first letters of the arrow keys that solve level 1.
        const string Solution = "URUDLLURURRRRURDDDLDRUUULLLLLDDRULURRRRURDDD";
        Key[] arrows = [Key.Up, Key.Down, Key.Left, Key.Right];
        Key[] keys = [.. Solution.Select(letter => Array.Find(arrows, key => $"{key}"[0] == letter))];
        var boxes = Boxes(game, level: 1, keys);
        // Sped up, so that the result is open when the screenshot is taken.
        boxes.TimeScale = 15;
        return boxes;
    }

    /// <summary>Fills a cell of every row, or all cells with the same digit before a check.</summary>
    static NumGame Numbers(GameStage game, bool isChecked)
    {
        var puzzle = new NumGame(game) { ShowsRulesAtFirstPlay = false };
        puzzle.After(0, () =>
        {
            var board = puzzle.Subtree().OfType<NumBoardView>().Single();
            for (var cell = 0; cell < SudokuGrid.CellCount; cell += isChecked ? 1 : SudokuGrid.Size + 1)
            {
                board.Select(cell);
                board.PutIntoSelected(4);
            }
            if (isChecked) ((Button)puzzle.Find("numbers.check")!).Pressed!();
        });
        return puzzle;
    }

    static MapScene Street(GameStage game) => new(game);

    static Node NumberRules(GameStage game)
    {
        var puzzle = Numbers(game, isChecked: false);
        puzzle.After(0, puzzle.ShowRules);
        return puzzle;
    }

    static Node SudokuRules(GameStage game)
    {
        var sudoku = Sudoku(game, level: 1);
        sudoku.After(0, sudoku.ShowRules);
        return sudoku;
    }

    /// <summary>Opens a level and fills some of its empty cells.</summary>
    static SudokuManager Sudoku(GameStage game, int level, int solvedCells = 5, int wrongCells = 0, int noteCells = 0)
    {
        game.PlayerData.SudokuLevel = level;
        var sudoku = new SudokuManager(game) { ShowsRulesAtFirstPlay = false };
        var blocks = DataGame.Load(ContentFolder.PathOf(DataGame.Folder), level).blocks;
        var emptyCells = blocks.Index().Where(cell => cell.Item.canEdit).ToArray();
        sudoku.After(0, () =>
        {
            foreach (var (cell, block) in emptyCells.Take(solvedCells)) Enter(cell, block.andNum);
            foreach (var (cell, block) in emptyCells.Skip(solvedCells).Take(wrongCells)) Enter(cell, DigitAfter(block.andNum));
            if (noteCells == 0) return;
            game.KeyPressed(new KeyPress(Key.Space));
            foreach (var (cell, block) in emptyCells.Skip(solvedCells).Take(noteCells))
            {
                Enter(cell, block.andNum);
                Enter(cell, DigitAfter(block.andNum));
            }
        });
        return sudoku;

        static int DigitAfter(int digit) => digit % SudokuGrid.Size + 1;

        void Enter(int cell, int digit)
        {
            sudoku.Subtree().OfType<SudokuBoardView>().Single().BlockClicked!(cell);
            game.KeyPressed(new KeyPress(Key.One + digit - 1));
        }
    }
}
