namespace LanternStreet.Game.Start.Opening;

/// <summary>A hook without a lantern, with a dashed outline where the lantern would be.</summary>
sealed class EmptyHookView : Node
{
    const float Size = 230;
    const float OutlineTop = 34;
    static readonly SKColor Brass = Colors.Rgb(0xffd98a);

    readonly DashedOutline outline = new() { Opacity = 0 };

    public EmptyHookView(SKPoint at)
    {
        X = at.X - Size / 2;
        Y = at.Y;
        Width = Size;
        Height = Size;
        Add(outline);
    }

    /// <summary>Fades the outline in and lets it pulse.</summary>
    public void Highlight()
    {
        outline.FadeTo(1, .8f);
        outline.Pulse(.05f, 1.8f);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Line(Size / 2, 0, Size / 2, 16, Brass, 5);
        canvas.DrawArc(new SKRect(Size / 2 - 9, 14, Size / 2 + 9, 32), -90, 250, false, Ink.Stroke(Brass, 5));
    }

    sealed class DashedOutline : Node
    {
        static readonly SKPathEffect Dashes = SKPathEffect.CreateDash([16, 14], 0);

        public DashedOutline()
        {
            Width = Size;
            Height = Size;
            BitmapCacheMargin = 60;
        }

        protected override void Draw(SKCanvas canvas)
        {
            var paper = new SKRect(Size / 2 - 88, OutlineTop, Size / 2 + 88, OutlineTop + 150);
            canvas.Glow(paper.MidX, paper.MidY, 90, 76, 30, Brass.Fade(.45f));
            using var line = new SKPaint
            {
                Color = Brass,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 5,
                StrokeCap = SKStrokeCap.Round,
                PathEffect = Dashes,
                IsAntialias = true,
            };
            canvas.DrawOval(paper, line);
        }
    }
}
