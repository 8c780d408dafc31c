namespace LanternStreet.Game.Life.Home;

/// <summary>A piece of litter in the home. A click or the end of a drag asks for it to be tidied away.</summary>
sealed class LitterItem : Node
{
    const float FlightSeconds = .55f;
    const float ArcHeight = 220;
    const float HitMargin = 30;

    readonly Artwork artwork;
    readonly Action<LitterItem> tidy;

    /// <param name="art">The path of the artwork.</param>
    /// <param name="origin">The position of the artwork's origin in the room.</param>
    /// <param name="tidy">Called when the item is clicked or dropped.</param>
    public LitterItem(string art, SKPoint origin, Light light, Action<LitterItem> tidy)
    {
        artwork = Art.Get(art, light);
        this.tidy = tidy;
        var box = artwork.ViewBox;
        X = origin.X + box.Left;
        Y = origin.Y + box.Top;
        Width = box.Width;
        Height = box.Height;
        Touchable = true;
        AllowsRapidPresses = true;
        Focusable = true;
        IsDefaultFocus = true;
        Drag = new Drag { StaysWhereDropped = true, Ended = _ => tidy(this) };
    }

    /// <summary>Flies in an arc to a point while it spins and shrinks, then removes itself.</summary>
    public void FlyTo(SKPoint goal)
    {
        Touchable = false;
        Focusable = false;
        Drag = null;
        ResetVisualOffset();
        BringToFront();
        var start = new SKPoint(X, Y);
        var end = new SKPoint(goal.X - Width / 2, goal.Y - Height / 2);
        Animate(FlightSeconds, progress =>
        {
            X = float.Lerp(start.X, end.X, progress);
            Y = float.Lerp(start.Y, end.Y, progress) - MathF.Sin(progress * MathF.PI) * ArcHeight;
            Rotation = 360 * progress;
            Scale = 1 - .5f * progress;
        }, Ease.InOutSine).Then(Remove);
    }

    /// <summary>The hit area is larger than the picture, so that small items are easy to click.</summary>
    public override bool Contains(SKPoint point) => SKRect.Inflate(Bounds, HitMargin, HitMargin).Contains(point);

    protected override void OnHover(bool over)
    {
        if (over && Drag != null) Pop(.16f);
    }

    protected override void OnClick() => tidy(this);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(-artwork.ViewBox.Left, -artwork.ViewBox.Top);
        canvas.DrawPicture(artwork.Picture);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Focused) canvas.DrawFocusRing(Bounds, Corner.Picture);
    }
}
