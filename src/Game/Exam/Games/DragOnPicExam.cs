namespace LanternStreet.Game.Exam.Games;

/// <summary>A piece of the picture. It lies in the lid of the box or in one of the places on the board.</summary>
public sealed class DragOnPicExam : Node
{
    readonly SKImage picture;
    readonly SKPath outline;
    readonly SKRect whole;

    /// <summary>The place where it belongs.</summary>
    public int sign { get; }

    /// <summary>The place where it lies; none in the lid.</summary>
    public int? Slot { get; set; }

    /// <summary>How it lies in the lid.</summary>
    public (SKPoint Corner, float Turn) Home { get; init; }

    /// <summary>The player has touched it and will say where it goes.</summary>
    public bool Chosen { get; set => SetAndRedraw(ref field, value); }

    public Action? Clicked { get; init; }

    public DragOnPicExam(JigsawCut cut, int sign, SKImage picture)
    {
        this.sign = sign;
        this.picture = picture;
        outline = cut.OutlineOf(sign);
        var corner = cut.CornerOf(sign);
        whole = SKRect.Create(-corner.X, -corner.Y, cut.Columns * cut.Piece.Width, cut.Rows * cut.Piece.Height);
        Width = cut.Piece.Width;
        Height = cut.Piece.Height;
        Pivot = default;
        Touchable = true;
        Focusable = true;
        BitmapCacheMargin = cut.Reach + 4;
    }

    public override bool Contains(SKPoint point) => outline.Contains(point.X, point.Y);

    protected override void OnClick() => Clicked?.Invoke();

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        canvas.DrawImage(picture, whole, new SKSamplingOptions(SKCubicResampler.Mitchell));
        // Light from above: cardboard is thick.
        canvas.DrawPath(outline, Ink.Stroke(Theme.Shadow.Fade(.35f), 5));
        canvas.Translate(0, 2);
        canvas.DrawPath(outline, Ink.Stroke(SKColors.White.Fade(.4f), 2.5f));
        canvas.Restore();
        if (Chosen || Focused) canvas.DrawPath(outline, Ink.Stroke(Chosen ? Theme.Gold : Theme.Info, 6));
    }

    protected override void OnExitStage() => outline.Dispose();
}
