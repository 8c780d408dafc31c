/*
 * Tests the parcel puzzle in three ways: a whole level by keys, a single drag with the pointer,
 * and a long random mix of steps and undos. The first goes through the complete game; the others
 * put a SokobanBoardView on the screen over a board of their own. The board holds the state and
 * the view animates it, so the tests look for the two drifting apart.
 */
using LanternStreet.Core.MiniGames.Sokoban;
using LanternStreet.Game.MiniGames.Puzzle.Sokoban;

namespace LanternStreet.Tests.MiniGames.Puzzle;

public class SokobanGameTests
{
    readonly GameStage game = TestGame.Create();

    [Fact]
    public void Quick_steps_all_count()
    {
        new SokobanGame(game) { ShowsRulesAtFirstPlay = false }.Open();

        var map = SokobanMap.Load(ContentFolder.PathOf(SokobanMap.Folder), 1);
        // The solver supplies the steps, so the solution follows the map if that is edited. No
        // time passes between the keys; a step dropped during an animation would leave the level
        // unsolved.
        foreach (var step in SokobanSolver.Measure(map)!.Steps) game.PressKey(KeyOf(step), thenWait: 0);

        Assert.Equal((2, 20), (game.PlayerData.sokobanLevel, game.DataManager.gameGetMoney));

        static Key KeyOf(Direction step) => step switch
        {
            Direction.UP => Key.Up,
            Direction.DOWN => Key.Down,
            Direction.LEFT => Key.Left,
            _ => Key.Right,
        };
    }

    [Fact]
    public void A_parcel_is_dragged_to_its_target()
    {
        var map = SokobanMap.Parse("level", """
            1,1,1,1,1,1,1
            1,0,0,0,0,0,1
            1,0,3,0,2,5,1
            1,0,0,0,0,0,1
            1,1,1,1,1,1,1
            """);
        var board = new SokobanBoard(map);
        var view = new SokobanBoardView(map, board, new SKSize(900, 900));
        game.Screen.Add(view);

        // The courier has to walk round the parcel first.
        game.PointerPressed(CenterOf(map.SquaresOf(TileType.BOX)[0]));
        game.PointerMoved(CenterOf(map.SquaresOf(TileType.TARGET)[0]));
        game.PointerReleased(CenterOf(map.SquaresOf(TileType.TARGET)[0]));

        Assert.True(board.gameWin);

        // Turns a square into a point on the stage. The half moves from its corner to its middle:
        // column 2 of 7 lies at 2.5 / 7 of the width.
        SKPoint CenterOf(Square square)
        {
            var bounds = view.StageBounds;
            return new SKPoint(
                bounds.Left + (square.Column + .5f) * bounds.Width / map.Columns,
                bounds.Top + (square.Row + .5f) * bounds.Height / map.Rows);
        }
    }

    [Fact]
    public void The_parcels_end_where_the_board_has_them_after_any_steps_and_undos()
    {
        var map = SokobanMap.Load(ContentFolder.PathOf(SokobanMap.Folder), 30);
        var board = new SokobanBoard(map);
        var view = new SokobanBoardView(map, board, new SKSize(900, 900));
        game.Screen.Add(view);
        // The fixed seed repeats the same steps in each run, so a failure can be reproduced.
        var random = new Random(1);
        for (var round = 0; round < 300; round++)
        {
            // A round has 0 to 3 steps, and some of them run into walls.
            foreach (var _ in Enumerable.Range(0, random.Next(4))) view.Move((Direction)random.Next(4));
            if (random.Next(3) == 0) view.Undo();
            // Waits less than .2 seconds, so new steps and undos can come while parcels are still
            // moving.
            game.Advance(random.NextDouble() * .2);
        }
        // The last movements have to finish before positions are read.
        game.Advance(2);

        var size = view.Width / map.Columns;
        // Half a cell is added before the cast drops the fraction, so small offsets don't matter:
        // with cells of 100, X = 300 gives 3.5 and so column 3. The row is taken from the middle
        // of the parcel's own height.
        var shown = view.All<ParcelView>().Select(parcel =>
            (new Square((int)((parcel.Y + parcel.Height / 2) / size), (int)((parcel.X + size / 2) / size)), parcel.IsOnTarget));
        var expected = map.Squares.Where(board.HasBox).Select(square => (square, board[square] == TileType.BOX_TARGET));
        // Compared as sets, because the views and the squares need not come in the same order.
        Assert.Equal(expected.ToHashSet(), shown.ToHashSet());
    }
}
