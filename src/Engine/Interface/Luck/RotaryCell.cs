namespace LanternStreet.Engine.Interface;

/// <summary>The look of one lantern of a <see cref="LampRing"/>.</summary>
/// <param name="Color">The colour of the paper.</param>
/// <param name="CreateContent">Creates what the lantern shows, for a square of the given size. It lies on a cream label.</param>
/// <param name="IsPrize">Whether a stop on this lantern is celebrated.</param>
public sealed record LampFace(SKColor Color, Func<float, Element>? CreateContent = null, bool IsPrize = true);

/// <summary>One lantern of a <see cref="LampRing"/>. It is dark, lit by the running light, or selected.</summary>
public sealed class RotaryCell : Node
{
    const float AfterglowSeconds = .22f;

    /// <summary>Less than the light, so that the eye can tell the lit lantern from the one before.</summary>
    const float AfterglowOpacity = .4f;
    const float SelectedScale = 1.22f;

    /// <summary>The content's side, as a share of the lantern's width.</summary>
    const float ContentShare = .6f;

    readonly LanternPaper glow;
    readonly LanternRays rays;

    public LampFace Face { get; }

    /// <summary>Whether the light is on this lantern. When it leaves, the glow fades and forms a trail.</summary>
    public bool IsLit
    {
        get;
        internal set
        {
            field = value;
            glow.Opacity = value ? 1 : Math.Min(glow.Opacity, AfterglowOpacity);
        }
    }

    /// <summary>Whether the light has stopped on this lantern.</summary>
    public bool IsSelected { get; private set; }

    internal RotaryCell(LampFace face, float size)
    {
        Face = face;
        Width = size;
        Height = size;
        rays = AddChild(new LanternRays(size) { Visible = false });
        Add(new LanternPaper(face, size, isLit: false));
        glow = AddChild(new LanternPaper(face, size, isLit: true) { Opacity = 0 });
        Add(face.CreateContent?.Invoke(MathF.Round(size * ContentShare)));
    }

    /// <summary>Lights the lantern for a moment.</summary>
    internal void Flash() => glow.Opacity = 1;

    internal void Select()
    {
        IsSelected = true;
        IsLit = true;
        BringToFront();
        ScaleTo(SelectedScale, .35f, Ease.OutBack).Named(nameof(Select));
        if (!Face.IsPrize)
        {
            Shake(Width * .08f);
            return;
        }
        rays.Visible = true;
        rays.Spin(14);
        Swing(4, 1.4f);
    }

    internal void TurnOff()
    {
        IsLit = false;
        if (!IsSelected) return;
        IsSelected = false;
        rays.Visible = false;
        rays.ResetVisualOffset();
        ResetVisualOffset();
        StopMotions(nameof(Select));
        ScaleTo(1, .2f).Named(nameof(Select));
    }

    protected override void Update(float seconds)
    {
        if (!IsLit && glow.Opacity > 0) glow.Opacity = Math.Max(0, glow.Opacity - seconds / AfterglowSeconds);
    }
}

/// <summary>The picture of a lantern, dark or lit. Both are cached, and the lit one is faded over the dark one.</summary>
sealed class LanternPaper : Node
{
    static readonly SKColor Brass = Colors.Rgb(0xe9a93c);
    static readonly SKColor Flame = Colors.Rgb(0xffe9a8);
    static readonly SKColor Cream = Colors.Rgb(0xf3e6d2);

    readonly LampFace face;
    readonly bool isLit;

    public LanternPaper(LampFace face, float size, bool isLit)
    {
        this.face = face;
        this.isLit = isLit;
        Width = size;
        Height = size;
        BitmapCacheMargin = size * (isLit ? .65f : .25f);
    }

    protected override void Draw(SKCanvas canvas)
    {
        // Drawn in a box of 100 by 100 around the origin.
        canvas.Translate(Width / 2, Height / 2);
        if (isLit) canvas.Glow(0, 0, Width * .7f, Width * .66f, Width * .15f, face.Color.Lighten(.55f).Fade(.95f));
        canvas.Scale(Width / 100);
        DrawFittings(canvas);
        DrawBody(canvas);
        if (face.CreateContent != null) DrawLabel(canvas);
    }

    void DrawFittings(SKCanvas canvas)
    {
        var brass = isLit ? Brass.Lighten(.45f) : Brass;
        var tassel = isLit ? face.Color.Lighten(.2f) : face.Color.Darken(.1f);
        canvas.DrawCircle(0, -51, 3.5f, Ink.Stroke(brass, 2));
        for (var thread = -2; thread <= 2; thread++) canvas.Line(thread, 50, thread * 2.6f, 61, tassel, 2.2f);
        canvas.GradientBox(-19, -49, 38, 12, brass.Lighten(.2f), brass.Darken(.25f), 3);
        canvas.GradientBox(-19, 37, 38, 12, brass.Darken(.25f), brass, 3);
        canvas.Dot(0, 50, 3.2f, brass);
    }

    void DrawBody(SKCanvas canvas)
    {
        var middle = isLit ? Flame : face.Color.Lighten(.4f);
        var edge = isLit ? face.Color.Lighten(.25f) : face.Color.Darken(.14f);
        canvas.GradientBox(-50, -42, 100, 84, middle, edge, 41, round: true);
        var rib = isLit ? face.Color.Fade(.4f) : Theme.Shadow.Fade(.2f);
        foreach (var halfWidth in (ReadOnlySpan<float>)[14, 29, 42])
            canvas.DrawOval(0, 0, halfWidth, 41.5f, Ink.Stroke(rib, 1.2f));
        canvas.DrawArc(new SKRect(-45, -38, 45, 38), 195, 32, false, Ink.Stroke(SKColors.White.Fade(.55f), 2.6f));
    }

    void DrawLabel(SKCanvas canvas)
    {
        canvas.DrawOval(0, 0, 34, 33, Ink.Fill(isLit ? SKColors.White : Cream));
        canvas.DrawOval(0, 0, 34, 33, Ink.Stroke(isLit ? Theme.Gold : Brass, 1.6f));
    }
}

/// <summary>The rays that turn behind a winning lantern.</summary>
sealed class LanternRays : Node
{
    const int RayCount = 12;

    public LanternRays(float size)
    {
        Width = size;
        Height = size;
        BitmapCacheMargin = size * .4f;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(Width / 2, Height / 2);
        for (var i = 0; i < RayCount; i++)
        {
            var length = Width * (i % 2 == 0 ? .86f : .72f);
            canvas.Polygon(Colors.Rgb(0xffe08a, .85f), -Width * .1f, -Width * .3f, 0, -length, Width * .1f, -Width * .3f);
            canvas.RotateDegrees(360f / RayCount);
        }
    }
}
