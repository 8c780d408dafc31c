/*
 * Solves a complete sudoku on the screen, with the answers taken from the level's own data. Each
 * open cell is selected with the mouse and filled in turn by button and by key, so both ways of
 * entry are used in one game.
 */
using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Game.MiniGames.Puzzle.Sudoku;

namespace LanternStreet.Tests.MiniGames.Puzzle;

public class SudokuManagerTests
{
    readonly GameStage game = TestGame.Create();

    [Fact]
    public void A_level_is_solved_by_mouse_and_keys_and_the_next_one_begins()
    {
        game.PlayerData.SudokuLevel = 100;
        var screen = new SudokuManager(game);
        screen.Open();
        game.Press("rules.close");
        var grid = screen.All<SudokuBoardView>().Single();
        var level = DataGame.Load(ContentFolder.PathOf(DataGame.Folder), 100);

        var usesKeys = false;
        foreach (var (cell, block) in level.blocks.Index())
        {
            if (!block.canEdit) continue;
            var corner = grid.StageBounds;
            var step = corner.Width / SudokuGrid.Size;
            // Cells are numbered row by row: cell 11 is column 11 % 9 = 2 and row 11 / 9 = 1.
            game.Click(new SKPoint(corner.Left + (cell % 9 + .5f) * step, corner.Top + (cell / 9 + .5f) * step));
            // Counts on from the key for one, so 4 gives One + 3. This needs the digit keys to
            // follow each other in the enum.
            if (usesKeys) game.PressKey(Key.One + block.andNum - 1, thenWait: 0);
            else game.Press($"sudoku.{block.andNum}", thenWait: 0);
            usesKeys = !usesKeys;
        }
        // After level 100 the levels begin again at 1.
        Assert.Equal((20, 1), (game.DataManager.gameGetMoney, game.PlayerData.SudokuLevel));

        game.Press("puzzle.next");
        Assert.NotSame(grid, screen.All<SudokuBoardView>().Single());
    }
}
