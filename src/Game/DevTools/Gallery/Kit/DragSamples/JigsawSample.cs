/*
 * Shows a jigsaw of four by three pieces above a pile of loose ones. The constructor makes a slot
 * for each piece, puts the piece in it, then moves nine of the twelve to random places in the
 * pile. A drop on a slot goes through Swap, which trades places with the piece lying there and
 * checks whether the picture is complete; a drop on the pile goes through DropOnPile. A slot's
 * Piece is the fixed answer, while its children are what lies there now, at most one.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>A picture in twelve pieces. A piece that is dropped on another swaps places with it.</summary>
sealed class JigsawSample : Node
{
    const int Columns = 4;
    const int Rows = 3;
    const float PieceWidth = 136;
    const float PieceHeight = 102;

    readonly List<Slot> slots = [];

    public JigsawSample(string picture, Random dice)
    {
        Width = Columns * PieceWidth;
        Height = Rows * PieceHeight * 2 + Gap.Edge;
        var pile = AddChild(new Node { Y = Rows * PieceHeight + Gap.Edge, Width = Width, Height = Rows * PieceHeight });
        pile.DropTarget = new DropTarget(_ => true, dragged => DropOnPile(dragged, pile)) { HasFrame = false };
        for (var i = 0; i < Columns * Rows; i++)
        {
            // Left to right, then down: piece 5 is in column 1 of row 1, so its corner is (136,
            // 102). The same point places the slot and selects the part of the picture.
            var corner = new SKPoint(i % Columns * PieceWidth, i / Columns * PieceHeight);
            var slot = AddChild(new Slot { X = corner.X, Y = corner.Y, Width = PieceWidth, Height = PieceHeight });
            slot.DropTarget = DropTarget.For<JigsawSamplePiece>(_ => true, piece => Swap(piece, slot));
            slots.Add(slot);
            slot.Piece = new JigsawSamplePiece(picture, corner, new SKSize(Width, Rows * PieceHeight));
        }
        // Leaves pieces 0, 4 and 8 where they belong, so the left column is solved from the start.
        foreach (var slot in slots.Where((_, index) => index % 4 != 0))
        {
            var piece = slot.Piece!;
            pile.Add(piece);
            piece.X = dice.Next(0, 400);
            piece.Y = dice.Next(10, 190);
            piece.Rotation = dice.Next(-6, 7);
        }
    }

    void Swap(JigsawSamplePiece piece, Slot slot)
    {
        // Parent and position are read before anything moves, because the steps below overwrite
        // both.
        var oldParent = piece.Parent!;
        var oldPosition = new SKPoint(piece.X, piece.Y);
        var other = slot.Children.SingleOrDefault();
        piece.Rotation = 0;
        Stage.Rearrange(() =>
        {
            slot.Add(piece);
            piece.X = 0;
            piece.Y = 0;
            // The slot was empty, so no piece has to go back.
            if (other == null) return;
            oldParent.Add(other);
            other.X = oldPosition.X;
            other.Y = oldPosition.Y;
        }, other == null ? [] : [other]);
        // Complete only if every slot holds its own piece; an empty slot gives null and fails.
        // SingleOrDefault throws on two children, so a slot must not hold more than one.
        if (slots.All(each => each.Children.SingleOrDefault() == each.Piece)) this.Burst(ParticleStyle.Confetti, 90);
    }

    static void DropOnPile(DragGhost dragged, Node pile)
    {
        var corner = dragged.PositionIn(pile);
        pile.Add(dragged.Source);
        dragged.Source.X = corner.X;
        dragged.Source.Y = corner.Y;
    }

    sealed class Slot : Node
    {
        /// <summary>The piece that belongs here.</summary>
        public JigsawSamplePiece? Piece
        {
            get;
            set
            {
                field = value;
                Add(value);
            }
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Box(2, 2, Width - 4, Height - 4, Theme.Well, 10);
            canvas.Frame(2, 2, Width - 4, Height - 4, Theme.Line, 10, 2);
        }
    }

    sealed class JigsawSamplePiece : Node
    {
        readonly string picture;
        readonly SKRect pictureBounds;

        public JigsawSamplePiece(string picture, SKPoint corner, SKSize size)
        {
            this.picture = picture;
            // The whole picture, shifted so that this piece's part lies at its own origin: for the
            // corner (136, 102) it starts at (-136, -102), and the clip in Draw hides the rest.
            pictureBounds = SKRect.Create(-corner.X, -corner.Y, size.Width, size.Height);
            Width = PieceWidth;
            Height = PieceHeight;
            Touchable = true;
            Drag = new Drag();
            BitmapCacheMargin = 4;
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Save();
            canvas.ClipRoundRect(new SKRoundRect(SKRect.Inflate(Bounds, -1, -1), 10), antialias: true);
            canvas.DrawArt(picture, pictureBounds, cover: true, Light.Dusk);
            canvas.Restore();
            canvas.Frame(1.5f, 1.5f, Width - 3, Height - 3, SKColors.White.Fade(.5f), 9, 2);
        }
    }
}
