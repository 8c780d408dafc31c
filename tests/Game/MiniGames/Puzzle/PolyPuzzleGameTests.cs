/*
 * Plays one level of the lantern puzzle by dragging pieces with the pointer or by using hints. The
 * constructor runs before each test: it sets the saved level, opens the game without its rules and
 * lets it settle. The level is also loaded separately from the content folder, so that the tests
 * know the target of each piece by its myId.
 */
using LanternStreet.Core.MiniGames.Polygon;
using LanternStreet.Game.MiniGames.Puzzle.Polygon;

namespace LanternStreet.Tests.MiniGames.Puzzle;

public class PolyPuzzleGameTests
{
    const int Level = 60;

    readonly GameStage game = TestGame.Create();
    readonly PolyPuzzleLevel level = PolyPuzzleLevel.Load(ContentFolder.PathOf(PolyPuzzleLevel.FilePath), Level);

    TangramView Board => game.Root.All<TangramView>().Last();

    public PolyPuzzleGameTests()
    {
        game.PlayerData.PolyPuzzleLevel = Level;
        new PolyPuzzleGame(game) { ShowsRulesAtFirstPlay = false }.Open();
        game.Advance(.5);
    }

    [Fact]
    public void Pieces_snap_to_the_grid_and_a_full_lantern_ends_the_level()
    {
        // The copy keeps the loop valid even if a drop changes the list of pieces.
        foreach (var piece in Board.Polygons.ToArray())
        {
            var corner = Board.CornerOf(piece.myId, level.Pieces[piece.myId].Target);
            // The piece is dropped 14 units off in both directions, so the exact equality below
            // holds only if it has snapped.
            Drag(piece, corner + new SKPoint(14, -14));
            Assert.Equal(corner, new SKPoint(piece.X, piece.Y));
        }
        game.Advance(2);

        Assert.Equal((Level + 1, DataManager.gameMoney), (game.PlayerData.PolyPuzzleLevel, game.DataManager.gameGetMoney));
        game.Press("puzzle.next");
        Assert.False(Board.IsSolved);
    }

    [Fact]
    public void A_piece_that_overlaps_another_or_the_edge_goes_back_to_the_tray()
    {
        var (first, second) = (Board.Polygons[0], Board.Polygons[1]);
        var corner = Board.CornerOf(0, level.Pieces[0].Target);
        Drag(first, corner);
        // Both pieces go to the same corner, so the second would cover the first.
        Drag(second, corner);
        Assert.True(second.IsInTray);

        // A piece that already lay on the board returns to the tray as well when it is dropped
        // beyond the edge.
        Drag(first, corner + new SKPoint(-1000, 0));
        Assert.True(first.IsInTray);
    }

    [Fact]
    public void Hints_place_pieces_until_the_level_is_solved()
    {
        game.PlayerData.PolyPuzzleTips = level.Pieces.Count;

        // There are as many hints as pieces and each press places one, so the last press both
        // solves the level and uses up the last hint.
        foreach (var _ in level.Pieces) game.Press("puzzle.hint");

        Assert.True(Board.IsSolved);
        Assert.Equal(0, game.PlayerData.PolyPuzzleTips);
    }

    /// <summary>Drags a piece until its top left corner is at a point of the board.</summary>
    void Drag(TouchPoly piece, SKPoint corner)
    {
        // A point inside the piece: the middle of the first cell quarter that it covers.
        var cell = piece.Width / level.Pieces[piece.myId].Size.X;
        var (x, y) = level.Pieces[piece.myId].Quarters[0].Center;
        // The level counts y upwards and the screen downwards, hence the subtraction: in a piece
        // 80 high with cells of 40, y = .5 lies 80 - 20 = 60 below the top.
        var grip = new SKPoint((float)x * cell, piece.Height - (float)y * cell);
        game.PointerPressed(piece.ToStage(grip));
        // The same grip is added to the corner, so it cancels out and the piece's top left corner
        // lands on the corner itself.
        game.PointerMoved(Board.ToStage(corner + grip));
        game.PointerReleased(Board.ToStage(corner + grip));
        game.Advance(.5);
    }
}
