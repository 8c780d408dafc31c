using LanternStreet.Core.MiniGames.Numbers;
using LanternStreet.Game.MiniGames.Puzzle.Numbers;

namespace LanternStreet.Tests.MiniGames.Puzzle;

public class NumGameTests
{
    const int GivenCell = 0;
    const int FreeCell = 9;

    [Fact]
    public void A_dragged_chip_leaves_a_copy_and_lands_only_in_a_free_cell()
    {
        var game = TestGame.Create();
        var board = new NumSingle(new Item { itemAllOption = $"8,{string.Join(',', new int[80])}" });
        var view = new NumBoardView(board);
        var chip = new DragNum(5, 90) { X = 1200, Y = 500 };
        game.Screen.Add(view);
        game.Screen.Add(chip);

        DragTo(GivenCell);
        DragTo(FreeCell);

        Assert.Equal((8, 5), (board[GivenCell], board[FreeCell]));
        Assert.Equal((1200, 500), (chip.X, chip.Y));

        void DragTo(int cell)
        {
            game.PointerPressed(chip.StageCenter);
            game.PointerMoved(view.Find($"numbers.cell{cell}")!.StageCenter);
            game.PointerReleased(view.Find($"numbers.cell{cell}")!.StageCenter);
            game.Advance(1);
        }
    }
}
