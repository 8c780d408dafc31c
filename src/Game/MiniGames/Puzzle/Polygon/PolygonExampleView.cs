/*
 * Plays a real TangramView, scaled down and shifted so that only the middle of the stage shows.
 * Entering the stage starts Play, an endless loop that builds a fresh board, leads the hand from
 * each piece to its target, pauses and begins again.
 */
using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Game.MiniGames.Puzzle.Polygon;

/// <summary>Demonstrates the polygon puzzle: an animated hand fills the lantern again and again.</summary>
sealed class PolygonExampleView : Node
{
    const float BoardScale = .46f;
    const float HandMoveSeconds = .7f;
    const float PauseAtEnd = 2;

    /// <summary>The part of the stage that the example shows.</summary>
    static readonly SKRect Frame = new(420, 0, 1500, Stage.Height);

    readonly PolyPuzzleLevel level;
    readonly DemoHandPicture hand = new();

    public PolygonExampleView(PolyPuzzleLevel level)
    {
        this.level = level;
        Width = Frame.Width * BoardScale;
        Height = Frame.Height * BoardScale;
        ClipsChildren = true;
        ClipRadius = Corner.Card;
    }

    protected override void OnEnterStage() => Run(Play());

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, 0, Width, Height, Colors.Rgb(0x4a3f78));
        // Runs past the lower edge, where the clipping cuts it off.
        canvas.Box(0, TangramView.TrayBounds.Top * BoardScale, Width, Height, Colors.Rgb(0x8a5a52));
    }

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            Clear();
            // The fixed seed gives the same colours and texture in every round. With the pivot at
            // the corner, the shift of -420 × .46 brings stage column 420 to the left edge.
            var board = AddChild(new TangramView(level, new Random(1))
            {
                IsInteractive = false,
                Pivot = default,
                Scale = BoardScale,
                X = -Frame.Left * BoardScale,
            });
            foreach (var piece in board.Polygons) piece.Touchable = false;
            // Clear has removed the hand too; added after the board, it lies on top.
            Add(hand);
            foreach (var piece in board.Polygons)
            {
                yield return hand.PointTo(FromStage(piece.StageCenter), HandMoveSeconds);
                board.PlaceOnTarget(piece.myId);
                // Reckoned from the target, not from the piece, which may still be flying. Board
                // column 960 becomes (960 - 420) × .46 = 248.4 here.
                var corner = board.CornerOf(piece.myId, level.Pieces[piece.myId].Target);
                var center = new SKPoint(corner.X + piece.Width / 2 - Frame.Left, corner.Y + piece.Height / 2);
                yield return hand.PointTo(new SKPoint(center.X * BoardScale, center.Y * BoardScale), HandMoveSeconds / 3);
            }
            yield return PauseAtEnd;
        }
    }
}
