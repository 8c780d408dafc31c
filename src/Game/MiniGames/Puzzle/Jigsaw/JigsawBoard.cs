namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>The slots of the jigsaw with their outlines. It can also show a faint copy of the picture.</summary>
sealed class JigsawBoard : Node
{
    const float PictureOpacity = .16f;

    readonly JigsawCut cut;
    readonly List<Node> slots = [];

    /// <summary>The finished picture, or null if it is not shown.</summary>
    public SKImage? Picture { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The slot where the dragged piece would land.</summary>
    public int? HighlightedSlot { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Called with the index of the clicked slot.</summary>
    public Action<int>? SlotClicked { get; init; }

    public JigsawBoard(JigsawCut cut)
    {
        this.cut = cut;
        Width = cut.Columns * cut.PieceSize.Width;
        Height = cut.Rows * cut.PieceSize.Height;
        ClipsChildren = true;
        for (var i = 0; i < cut.Count; i++)
        {
            var slot = i;
            var corner = cut.CornerOf(i);
            slots.Add(AddChild(new SlotButton(() => SlotClicked?.Invoke(slot))
            {
                X = corner.X,
                Y = corner.Y,
                Width = cut.PieceSize.Width,
                Height = cut.PieceSize.Height,
            }));
        }
    }

    /// <summary>Says whether the keys find a slot. Otherwise they find the piece that covers it.</summary>
    public void SetFree(int slot, bool isFree) => slots[slot].Focusable = isFree;

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawRect(Bounds, Ink.Fill(Colors.Rgb(0xf3e6d3)));
        if (Picture != null)
        {
            using var paint = new SKPaint { Color = SKColors.White.Fade(PictureOpacity) };
            canvas.DrawImage(Picture, Bounds, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
        for (var slot = 0; slot < cut.Count; slot++) DrawOutline(canvas, slot, Ink.Stroke(Theme.Shadow.Fade(.16f), 2));
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (HighlightedSlot is { } slot) DrawOutline(canvas, slot, Ink.Stroke(Theme.Gold, 7));
    }

    void DrawOutline(SKCanvas canvas, int slot, SKPaint paint)
    {
        var corner = cut.CornerOf(slot);
        using var outline = cut.OutlineOf(slot);
        canvas.Save();
        canvas.Translate(corner);
        canvas.DrawPath(outline, paint);
        canvas.Restore();
    }

    sealed class SlotButton : Node
    {
        readonly Action clicked;

        public SlotButton(Action clicked)
        {
            this.clicked = clicked;
            Touchable = true;
            AllowsRapidPresses = true;
            Focusable = true;
        }

        protected override void OnClick() => clicked();

        protected override void DrawOver(SKCanvas canvas)
        {
            if (Focused) canvas.DrawFocusRing(SKRect.Inflate(Bounds, -8, -8), 10);
        }
    }
}
