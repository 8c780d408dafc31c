using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Game.MiniGames.Puzzle.Tiles;

/// <summary>Demonstrates the tile game: an animated hand clears a small field in a loop.</summary>
sealed class TileExampleView : Node
{
    const float BoardHeight = 540;
    const float FieldCenterY = 190;
    const float BoardScale = .6f;
    const float HandMoveSeconds = .5f;
    const float PauseAfterClick = .35f;
    const float PauseAfterDeal = 1.4f;

    static readonly TileLayout Layout = TileLayout.Parse("-100,-50|0,-50|100,-50|-100,50|0,50|100,50|-50,0|50,0|200,0");

    readonly TileBoardView board;
    readonly DemoHandPicture hand = new();

    public TileExampleView()
    {
        var match = new MatchGame([Layout], new Random(1));
        board = AddChild(new TileBoardView(match, BoardHeight, FieldCenterY)
        {
            IsInteractive = false,
            Pivot = default,
            Scale = BoardScale,
            X = Gap.Block,
        });
        Width = board.Width * BoardScale + 2 * Gap.Block;
        Height = board.Height * BoardScale + Gap.Block;
        ClipsChildren = true;
        hand.X = Width - DemoHandPicture.Size;
        Add(hand);
    }

    protected override void OnEnterStage() => Run(Play());

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Colors.Rgb(0x17494c), Corner.Card);

    // Nine tiles of at most three types never fill the bar, so the hand may take them in any order.
    IEnumerable<Wait> Play()
    {
        while (true)
        {
            yield return PauseAfterDeal;
            foreach (var tile in board.FieldTiles.Reverse().ToArray())
            {
                yield return hand.PointTo(FromStage(tile.StageCenter), HandMoveSeconds);
                hand.ShowClick();
                board.Take(tile);
                yield return PauseAfterClick;
            }
        }
    }
}
