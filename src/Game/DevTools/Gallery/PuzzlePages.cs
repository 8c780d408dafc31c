using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Puzzle.Sudoku;

namespace LanternStreet.Game.DevTools;

/// <summary>The puzzles of the computers.</summary>
sealed class PuzzlePages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("sudoku", game => Sudoku(game, level: 12, wrongCells: 1)),
        new("sudoku-notes", game => Sudoku(game, level: 80, noteCells: 12)),
        new("sudoku-rules", SudokuRules),
        new("sudoku-solved", game => Sudoku(game, level: 3, solvedCells: SudokuGrid.CellCount)),
    ];

    static Node SudokuRules(GameStage game)
    {
        var sudoku = Sudoku(game, level: 1);
        sudoku.After(0, sudoku.ShowRules);
        return sudoku;
    }

    /// <summary>Opens a level and fills some of its empty cells: a third of them by default.</summary>
    static SudokuManager Sudoku(GameStage game, int level, int solvedCells = 12, int wrongCells = 0, int noteCells = 0)
    {
        game.PlayerData.SudokuLevel = level;
        var sudoku = new SudokuManager(game) { ShowsRulesAtFirstPlay = false };
        var emptyCells = DataGame.Load(ContentFolder.PathOf(DataGame.Folder), level).blocks.Index().Where(cell => cell.Item.canEdit);
        sudoku.After(0, () =>
        {
            foreach (var (cell, block) in emptyCells.Take(solvedCells)) Enter(cell, block.andNum);
            foreach (var (cell, block) in emptyCells.Skip(solvedCells).Take(wrongCells)) Enter(cell, block.andNum % SudokuGrid.Size + 1);
            if (noteCells == 0) return;
            game.KeyPressed(new KeyPress(Key.Space));
            foreach (var (cell, block) in emptyCells.Skip(solvedCells).Take(noteCells))
            {
                Enter(cell, block.andNum);
                Enter(cell, block.andNum % SudokuGrid.Size + 1);
            }
        });
        return sudoku;

        void Enter(int cell, int digit)
        {
            sudoku.Subtree().OfType<SudokuBoardView>().Single().BlockClicked!(cell);
            game.KeyPressed(new KeyPress(Key.One + digit - 1));
        }
    }
}
