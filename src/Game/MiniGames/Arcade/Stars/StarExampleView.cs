namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Demonstrates the rules: an animated hand pops the groups of a small board in a loop.</summary>
sealed class StarExampleView : Node
{
    const int Columns = 5;
    const int MinGroupSize = 4;
    const float IconSize = 40;
    const float HandMoveSeconds = .6f;
    const float PauseBeforePop = 1.1f;
    const float PauseBeforeRestart = 1.6f;

    static readonly string[] BoardRows = ["SPIIF", "LLPIF", "PLLIS", "FSLPS"];

    readonly Random random;
    readonly string? pieceArt;
    readonly DemoHandPicture hand = new();

    public StarExampleView(Random random, string? pieceArt)
    {
        this.random = random;
        this.pieceArt = pieceArt;
        Width = Columns * StarBoardView.CellSize;
        Height = BoardRows.Length * StarBoardView.CellSize;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
        Add(hand);
    }

    protected override void OnEnterStage() => Run(Play());

    IEnumerable<Wait> Play()
    {
        while (true)
        {
            var board = StarBoard.Parse(random, BoardRows);
            var boardView = AddChild(new StarBoardView(board, Columns, BoardRows.Length, isInteractive: false, pieceArt));
            hand.BringToFront();
            hand.X = Width - DemoHandPicture.Size;
            hand.Y = Height - DemoHandPicture.Size;
            while (LargestGroup(board) is { Count: >= MinGroupSize } group)
            {
                yield return PauseBeforePop;
                yield return hand.PointTo(boardView.CenterOf(group[0]), HandMoveSeconds);
                hand.ShowClick();
                var popped = board.ClearClickedList(group);
                boardView.ShowPop(group, view =>
                {
                    if (view.Star == group[0]) TossGain(popped.Gain, popped.Attr.StyleOf().Icons[0]);
                });
            }
            yield return PauseBeforeRestart;
            boardView.Remove();
        }
    }

    /// <summary>Throws the icon of the attribute that was gained out of the hand, once for each point.</summary>
    void TossGain(int gain, string icon)
    {
        var style = ParticleStyle.Tossed with { Shape = ParticleShapes.Icon(icon), Size = (IconSize, IconSize) };
        var emitter = new ParticleEmitter(style)
        {
            X = hand.X + DemoHandPicture.Size / 2,
            Y = hand.Y + DemoHandPicture.Size / 2,
            RemoveWhenEmpty = true,
        };
        AddChild(emitter).Burst(gain);
    }

    static IReadOnlyList<Star>? LargestGroup(StarBoard board) =>
        board.StarList.Select(board.FindTheSameStar).MaxBy(group => group.Count);

    protected override void Draw(SKCanvas canvas) =>
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x1f2358), Colors.Rgb(0x3b3475));
}
