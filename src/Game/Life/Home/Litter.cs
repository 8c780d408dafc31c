namespace LanternStreet.Game.Life.Home;

/// <summary>Something that lies about. A touch sends it where it belongs, and so does picking it up and letting go.</summary>
sealed class Litter : Node
{
    const float Flight = .55f;
    const float Bow = 220;
    const float Around = 30;

    readonly Artwork artwork;
    readonly Action<Litter> tidy;

    /// <param name="art">The drawing; its 0, 0 lies where it is put.</param>
    /// <param name="at">Where that is in the room.</param>
    /// <param name="light">The light of the hour.</param>
    /// <param name="tidy">Called when the player wants it gone.</param>
    public Litter(string art, SKPoint at, Light light, Action<Litter> tidy)
    {
        artwork = Art.Get(art, light);
        this.tidy = tidy;
        var box = artwork.ViewBox;
        X = at.X + box.Left;
        Y = at.Y + box.Top;
        Width = box.Width;
        Height = box.Height;
        Touchable = Focusable = true;
        Drag = new Drag { StaysWhereDropped = true, Ended = _ => tidy(this) };
    }

    /// <summary>Flies in a bow to a place, growing smaller, and is gone.</summary>
    public void FlyTo(SKPoint goal)
    {
        Touchable = false;
        Focusable = false;
        Drag = null;
        ResetVisualOffset();
        BringToFront();
        var start = new SKPoint(X, Y);
        var end = new SKPoint(goal.X - Width / 2, goal.Y - Height / 2);
        Animate(Flight, at =>
        {
            X = float.Lerp(start.X, end.X, at);
            Y = float.Lerp(start.Y, end.Y, at) - MathF.Sin(at * MathF.PI) * Bow;
            Rotation = 360 * at;
            Scale = 1 - .5f * at;
        }, Ease.InOutSine).Then(Remove);
    }

    /// <summary>A little larger than it looks: nobody should have to aim at a sock.</summary>
    public override bool Contains(SKPoint point) => SKRect.Inflate(Bounds, Around, Around).Contains(point);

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
}
