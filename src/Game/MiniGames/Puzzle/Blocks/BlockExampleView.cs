using LanternStreet.Core.MiniGames.Blocks;

namespace LanternStreet.Game.MiniGames.Puzzle.Blocks;

/// <summary>Demonstrates the unpacking: an animated hand opens a few parcels in a loop.</summary>
sealed class BlockExampleView : Node
{
    const int Rows = 4;
    const float StepPause = 1;
    const float MoveSeconds = .45f;

    static readonly BlockType[] Types =
    [
        BlockType.YELLOW, BlockType.GREEN, BlockType.YELLOW, BlockType.BLUE,
        BlockType.GREEN, BlockType.YELLOW, BlockType.GREEN, BlockType.YELLOW,
        BlockType.BLUE, BlockType.GREEN, BlockType.BOMB, BlockType.YELLOW,
        BlockType.YELLOW, BlockType.BLUE, BlockType.YELLOW, BlockType.GREEN,
        BlockType.GREEN, BlockType.YELLOW, BlockType.BLUE, BlockType.RECOVER,
    ];

    /// <summary>The parcels that the hand touches: an ordinary one, the bomb that it shows, and what the bomb shows.</summary>
    static readonly int[] Touches = [5, 10, 19];

    public BlockExampleView()
    {
        Width = Types.Length / Rows * BlockView.Size;
        Height = Rows * BlockView.Size;
        ClipsChildren = true;
    }

    protected override void OnEnterStage() => Run(Play());

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            var game = new BlockGameManager(new Random(1), new WorkGameGrid(Rows, Types, Touches[0]));
            Clear();
            var view = AddChild(new WorkGameGridView(game, health => $"+{health}") { IsInteractive = false });
            var hand = AddChild(new DemoHandPicture { X = Width - DemoHandPicture.Size, Y = Height - DemoHandPicture.Size });
            yield return StepPause;
            foreach (var index in Touches)
            {
                var block = game.gameGrid.blockList[index];
                yield return hand.PointTo(WorkGameGridView.CenterOf(block), MoveSeconds);
                hand.ShowClick();
                view.Touch(block);
                yield return StepPause;
            }
            yield return StepPause;
        }
    }
}
