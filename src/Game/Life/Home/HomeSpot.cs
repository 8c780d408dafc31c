namespace LanternStreet.Game.Life.Home;

/// <summary>Something that can be used. It begins to glow when the pointer comes near, and then says what it is for.</summary>
sealed class HomeSpot : Node
{
    const float Near = 220;
    const float Glimmer = .55f;
    const float Quickness = 7;
    const float Halo = 50;
    const float SignRoom = 140;
    const float SignHeight = 54;
    const float SmallThing = 120;
    const float Steps = 16;
    const float Disc = 200;
    const float Brightest = .62f;

    static readonly SKColor Warm = Colors.Rgb(0xfff0b4);

    readonly Row sign;
    SKPoint seenAt;
    bool over;
    float glow;

    /// <summary>Glows all the time, because somebody waits for it to be noticed.</summary>
    public bool Calls { get; init; }

    public Action? Pressed { get; init; }

    /// <summary>What it is for. It hangs in front of whoever stands before the thing.</summary>
    public Node Sign { get; }

    /// <param name="place">Where it is in the room.</param>
    /// <param name="icon">What it is for, as a picture …</param>
    /// <param name="caption">… and in one or two words.</param>
    public HomeSpot(SKRect place, string icon, string caption)
    {
        X = place.Left;
        Y = place.Top;
        Width = place.Width;
        Height = place.Height;
        Sign = new Node { X = X, Y = Y, Width = Width, Height = Height };
        Touchable = Focusable = true;
        sign = Sign.AddChild(new Row(Gap.Tight)
        {
            new Icon(icon, 24, SKColors.White),
            new Label(caption, TextStyle.Body.Strong, SKColors.White),
        }.WithSurface(Surfaces.Dark, (Gap.Block, 10)).Dock(Alignment.Center, Alignment.Start));
        // At the upper edge; above things that are small.
        sign.Margin = new Padding(-SignRoom, Height < SmallThing ? -SignHeight : Gap.Block, -SignRoom, 0);
        sign.Opacity = 0;
    }

    protected override void OnEnterStage() => seenAt = Stage.Pointer;

    protected override void OnHover(bool over) => this.over = over;

    protected override void OnClick()
    {
        Stage.Sound.Play("click");
        seenAt = Stage.Pointer;
        Pressed?.Invoke();
    }

    protected override void Update(float seconds)
    {
        // Whoever leaves the pointer there knows what it is for, and the role may stand before it by now.
        var chosen = over && Stage.Pointer != seenAt || Focused;
        var wanted = Stage.Popups.Top != null ? 0 : chosen ? 1 : Math.Max(Calls ? Glimmer : 0, Glimmer * Nearness());
        var step = Math.Min(1, Quickness * seconds);
        if (MathF.Abs(wanted - glow) > .01f)
        {
            glow += (wanted - glow) * step;
            Redraw();
        }
        sign.Opacity += ((chosen && wanted > 0 ? 1 : 0) - sign.Opacity) * step;
    }

    protected override void Draw(SKCanvas canvas)
    {
        // In steps, so that the same few gradients serve all spots.
        var light = MathF.Round(glow * Steps) / Steps;
        if (light == 0) return;
        canvas.Translate(-Halo, -Halo);
        canvas.Scale((Width + 2 * Halo) / Disc, (Height + 2 * Halo) / Disc);
        canvas.GradientBox(0, 0, Disc, Disc, Warm.Fade(Brightest * light), Warm.Fade(0), round: true);
    }

    /// <summary>1 where the pointer is on it, 0 where it is far away.</summary>
    float Nearness()
    {
        var pointer = Stage.Pointer;
        var place = StageBounds;
        var across = Math.Max(0, Math.Max(place.Left - pointer.X, pointer.X - place.Right));
        var down = Math.Max(0, Math.Max(place.Top - pointer.Y, pointer.Y - place.Bottom));
        return Math.Max(0, 1 - MathF.Sqrt(across * across + down * down) / Near);
    }
}
