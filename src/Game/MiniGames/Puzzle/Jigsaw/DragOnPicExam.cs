namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>A jigsaw piece. It lies in the lid of the box or in a slot of the board.</summary>
public sealed class DragOnPicExam : Node
{
    readonly SKImage picture;
    readonly SKPath outline;
    readonly SKRect pictureBounds;

    /// <summary>The slot where the piece belongs.</summary>
    public int sign { get; }

    /// <summary>The slot where the piece lies, or null while it is in the lid.</summary>
    public int? Slot { get; set; }

    /// <summary>The keys begin at a loose piece, because an empty slot has nothing to press.</summary>
    public override bool IsDefaultFocus => Slot == null;

    /// <summary>The piece's position and rotation in the lid.</summary>
    public (SKPoint Corner, float Rotation) LidPose { get; init; }

    /// <summary>Whether the piece is selected. The next click on a slot moves it there.</summary>
    public bool Selected { get; set => SetAndRedraw(ref field, value); }

    public Action? Clicked { get; init; }

    public DragOnPicExam(JigsawCut cut, int sign, SKImage picture)
    {
        this.sign = sign;
        this.picture = picture;
        outline = cut.OutlineOf(sign);
        var corner = cut.CornerOf(sign);
        pictureBounds = SKRect.Create(-corner.X, -corner.Y, cut.Columns * cut.PieceSize.Width, cut.Rows * cut.PieceSize.Height);
        Width = cut.PieceSize.Width;
        Height = cut.PieceSize.Height;
        Pivot = default;
        Touchable = true;
        AllowsRapidPresses = true;
        Focusable = true;
        BitmapCacheMargin = cut.MaxTabLength + 8;
    }

    public override bool Contains(SKPoint point) => outline.Contains(point.X, point.Y);

    protected override void OnClick() => Clicked?.Invoke();

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        canvas.DrawImage(picture, pictureBounds, new SKSamplingOptions(SKCubicResampler.Mitchell));
        // A dark and a light edge make the piece look thick.
        canvas.DrawPath(outline, Ink.Stroke(Theme.Shadow.Fade(.35f), 5));
        canvas.Translate(0, 2);
        canvas.DrawPath(outline, Ink.Stroke(SKColors.White.Fade(.4f), 2.5f));
        canvas.Restore();
        if (Selected) canvas.DrawPath(outline, Ink.Stroke(Theme.Gold, 6));
        else if (Focused) canvas.DrawFocusRing(outline);
    }

    protected override void OnExitStage() => outline.Dispose();
}
