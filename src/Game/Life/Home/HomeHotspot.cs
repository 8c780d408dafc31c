namespace LanternStreet.Game.Life.Home;

/// <summary>A clickable area of the home. It glows when the pointer is near, and shows a caption under the pointer.</summary>
sealed class HomeHotspot : Node
{
    const float GlowDistance = 220;
    const float IdleGlow = .55f;
    const float FadeRate = 7;
    const float GlowMargin = 50;
    const float MaxCaptionWidth = 640;
    const float CaptionHeight = 96;
    const float NameHeight = 56;
    public const float MinCaptionY = 190;
    const float MaxCaptionBottom = 930;

    /// <summary>Where the bar with the attributes begins, which slides in above the dock.</summary>
    const float MaxRestingBottom = 856;

    const float SmallObjectHeight = 120;

    /// <summary>A caption that fades out is gone before it is this faint.</summary>
    const float FaintOpacity = .05f;

    const float GlowSteps = 16;
    const float GradientSize = 200;
    const float MaxGlowOpacity = .62f;

    static readonly SKColor GlowColor = Colors.Rgb(0xfff0b4);
    static readonly SKColor NoteColor = Colors.Rgb(0xffd98a);

    readonly Row captionRow;
    readonly Label? noteLabel;
    readonly float preferredCaptionY;
    bool isHovered;
    float glow;

    /// <summary>Where the pointer was when the hotspot appeared or was last clicked.</summary>
    SKPoint lastUsedPointer;

    /// <summary>Whether it glows even when the pointer is far away, to draw attention.</summary>
    public bool AlwaysGlows { get; init; }

    /// <summary>Whether the caption always stands there. The note joins it under the pointer.</summary>
    public bool AlwaysNamed { get; init; }

    /// <summary>Whether the note always stands there with it.</summary>
    public bool AlwaysDescribed { get; init; }

    public Action? Pressed { get; init; }

    /// <summary>The caption. It is a separate node, so that the scene can draw it in front of the player.</summary>
    public Node Caption { get; }

    /// <param name="note">What the object costs and gives, or empty.</param>
    public HomeHotspot(SKRect bounds, string icon, string caption, string note) : base(bounds)
    {
        Touchable = true;
        Focusable = true;
        // The caption is inside the upper edge, or above the object if that is small. It stays on the screen, below the HUD.
        preferredCaptionY = bounds.Top + (Height < SmallObjectHeight ? -CaptionHeight : Gap.Block);
        Caption = new Node
        {
            Y = MinCaptionY,
            Width = MaxCaptionWidth,
            Height = MaxCaptionBottom - MinCaptionY,
        };
        if (note != "") noteLabel = new Label(note, TextStyle.Note, NoteColor);
        captionRow = Caption.AddChild(new Row(Gap.Inner)
        {
            new Icon(icon, 30, SKColors.White),
            new Column
            {
                new Label(caption, TextStyle.Body.Strong, SKColors.White),
                noteLabel,
            },
        }.WithSurface(Surfaces.Dark, (Gap.Edge, 10)).Dock(Alignment.Center, Alignment.Start));
    }

    protected override void OnEnterStage()
    {
        lastUsedPointer = Stage.Pointer;
        captionRow.Opacity = 0;
    }

    protected override void OnHover(bool over) => isHovered = over;

    protected override void OnClick()
    {
        Stage.Sound.Play(Sfx.Click);
        lastUsedPointer = Stage.Pointer;
        Pressed?.Invoke();
    }

    protected override void Update(float seconds)
    {
        // The caption is hidden until the pointer moves again, because it would cover the player's figure.
        var isSelected = (isHovered && Stage.Pointer != lastUsedPointer) || Focused;
        var targetGlow = TargetGlow(isSelected);
        var step = Math.Min(1, FadeRate * seconds);
        if (MathF.Abs(targetGlow - glow) > .01f)
        {
            glow += (targetGlow - glow) * step;
            Redraw();
        }
        var isAtRest = AlwaysNamed && !isSelected;
        var showsNameOnly = isAtRest && !AlwaysDescribed;
        noteLabel?.Visible = !showsNameOnly;
        PlaceCaption();
        var showsCaption = isAtRest ? Stage.Popups.Top == null : isSelected && targetGlow > 0;
        captionRow.Opacity += ((showsCaption ? 1 : 0) - captionRow.Opacity) * step;
        captionRow.Visible = showsCaption || captionRow.Opacity > FaintOpacity;
    }

    /// <summary>
    /// Places the caption on the screen. One that always stands there is at the lower edge of the object, clear of the morning's receipt and
    /// of the player's face. A caption with many lines moves up, so that it ends above the dock.
    /// </summary>
    void PlaceCaption()
    {
        var sideMargin = Gap.Inner - (MaxCaptionWidth - captionRow.Width) / 2;
        Caption.X = Math.Clamp(X + (Width - MaxCaptionWidth) / 2, sideMargin, Stage.Width - MaxCaptionWidth - sideMargin);
        var y = AlwaysNamed ? Math.Min(Y + Height, MaxRestingBottom) - Math.Max(captionRow.Height, NameHeight) : preferredCaptionY;
        Caption.Y = Math.Max(MinCaptionY, Math.Min(y, MaxCaptionBottom - captionRow.Height));
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Focused) canvas.DrawFocusRing(Bounds, Corner.Picture);
    }

    protected override void Draw(SKCanvas canvas)
    {
        // Rounded to steps, so that all hotspots share a few cached gradients.
        var brightness = MathF.Round(glow * GlowSteps) / GlowSteps;
        if (brightness == 0) return;
        canvas.Translate(-GlowMargin, -GlowMargin);
        canvas.Scale((Width + 2 * GlowMargin) / GradientSize, (Height + 2 * GlowMargin) / GradientSize);
        var center = GlowColor.Fade(MaxGlowOpacity * brightness);
        canvas.GradientBox(0, 0, GradientSize, GradientSize, center, GlowColor.Fade(0), round: true);
    }

    float TargetGlow(bool isSelected)
    {
        if (Stage.Popups.Top != null) return 0;
        if (isSelected) return 1;
        return AlwaysGlows ? IdleGlow : IdleGlow * Nearness();
    }

    /// <summary>1 when the pointer is inside the bounds, falling to 0 at <see cref="GlowDistance"/>.</summary>
    float Nearness()
    {
        var pointer = Stage.Pointer;
        var bounds = StageBounds;
        var distanceX = Math.Max(0, Math.Max(bounds.Left - pointer.X, pointer.X - bounds.Right));
        var distanceY = Math.Max(0, Math.Max(bounds.Top - pointer.Y, pointer.Y - bounds.Bottom));
        return Math.Max(0, 1 - MathF.Sqrt(distanceX * distanceX + distanceY * distanceY) / GlowDistance);
    }
}
