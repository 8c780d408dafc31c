namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>Demonstrates the jigsaw: an animated hand drags the last piece into a small picture, in a loop.</summary>
sealed class JigsawExampleView : Node
{
    const int LoosePiece = 1;
    const float MoveSeconds = .9f;
    const float PauseSeconds = 1.2f;
    const float Inset = 24;

    static readonly JigsawCut Cut = new(2, 2, new SKSize(176, 120));
    static readonly SKPoint RestCorner = new(404, 150);
    static readonly SKPoint Grip = new(88, 60);

    readonly DemoHandPicture hand = new();
    readonly PiecePicture loosePiece = new(LoosePiece);

    public JigsawExampleView()
    {
        Width = 600;
        Height = 2 * (Cut.PieceSize.Height + Inset);
        for (var piece = 0; piece < Cut.Count; piece++)
            if (piece != LoosePiece) Add(new PiecePicture(piece) { X = CornerOf(piece).X, Y = CornerOf(piece).Y });
        Add(loosePiece);
        Add(hand);
    }

    protected override void OnEnterStage() => Run(Play());

    static SKPoint CornerOf(int piece) => Cut.CornerOf(piece) + new SKPoint(Inset, Inset);

    IEnumerable<Wait> Play()
    {
        var slot = CornerOf(LoosePiece);
        while (true)
        {
            loosePiece.X = RestCorner.X;
            loosePiece.Y = RestCorner.Y - Inset;
            yield return hand.PointTo(new SKPoint(loosePiece.X, loosePiece.Y) + Grip, MoveSeconds);
            hand.ShowClick();
            yield return PauseSeconds / 2;
            hand.PointTo(slot + Grip, MoveSeconds);
            yield return loosePiece.MoveTo(slot.X, slot.Y, MoveSeconds, Ease.InOutQuad);
            loosePiece.Pop(.08f);
            yield return PauseSeconds;
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0xe3b38a), Colors.Rgb(0xd99a66), Corner.Picture);
        canvas.Box(Inset, Inset, 2 * Cut.PieceSize.Width, 2 * Cut.PieceSize.Height, Colors.Rgb(0xf3e6d3));
    }

    sealed class PiecePicture : Node
    {
        readonly int piece;

        public PiecePicture(int piece)
        {
            this.piece = piece;
            Width = Cut.PieceSize.Width;
            Height = Cut.PieceSize.Height;
            BitmapCacheMargin = Cut.MaxTabLength + 4;
        }

        protected override void Draw(SKCanvas canvas)
        {
            using var outline = Cut.OutlineOf(piece);
            var corner = Cut.CornerOf(piece);
            var picture = SKRect.Create(-corner.X, -corner.Y, Cut.Columns * Width, Cut.Rows * Height);
            canvas.ClipPath(outline, antialias: true);
            canvas.DrawArt(KiteOnWireScene.StreetArt, picture, cover: true, season: Season.Spring);
            canvas.DrawPath(outline, Ink.Stroke(Theme.Shadow.Fade(.35f), 4));
        }
    }
}
