namespace LanternStreet.Engine.Scene;

/// <summary>A window onto a world that is larger than itself. What is added to it lives in that world.</summary>
public sealed class Camera : Node
{
    const float Nearest = .01f;

    Motion? sliding;
    SKPoint center;
    (SKPoint Center, SKPoint At) grabbed;

    /// <summary>The whole world: ask it for places with <c>World.FromStage</c>, shake it with <c>World.Tremble</c>.</summary>
    public Node World { get; } = new() { Pivot = default };

    /// <summary>The point of the world in the middle of the window.</summary>
    public SKPoint Center
    {
        get => Limits is { } limits ? Inside(limits) : center;
        set => Look(ref center, value);
    }

    /// <summary>How large the world is drawn.</summary>
    public float Zoom { get; set => Look(ref field, Math.Max(Nearest, value)); } = 1;

    /// <summary>The part of the world that may be seen.</summary>
    public SKRect? Limits { get; set => Look(ref field, value); }

    /// <summary>Who stays in the picture, and how closely the camera keeps up: 1 is slow, 10 is quick.</summary>
    public Node? Followed { get; set; }
    public float Keenness { get; set; } = 4;

    /// <summary>The player can pull the world along with the pointer.</summary>
    public bool Pulled { get; set => Touchable = field = value; }

    public Camera()
    {
        Clips = true;
        base.Add(World);
    }

    public override void Add(Node? child) => World.Add(child);
    public override void Clear() => World.Clear();

    public Tween SlideTo(SKPoint center, float seconds, float? zoom = null)
    {
        sliding?.Stop();
        (SKPoint Center, float Zoom)? start = null;
        var tween = Animate(seconds, at =>
        {
            var from = start ??= (Center, Zoom);
            Zoom = float.Lerp(from.Zoom, zoom ?? from.Zoom, at);
            Center = Between(from.Center, center, at);
        }, Ease.InOutSine);
        sliding = tween;
        return tween;
    }

    /// <summary>Shows a part of the world as large as it fits.</summary>
    public void Fit(SKRect part)
    {
        Zoom = Math.Min(Width / part.Width, Height / part.Height);
        Center = new SKPoint(part.MidX, part.MidY);
    }

    protected override void Entered() => Look();

    protected override void Update(float seconds)
    {
        if (Followed is not { OnStage: true } hero) return;
        var middle = World.FromStage(hero.StageMiddle);
        Center = Between(Center, middle, 1 - MathF.Exp(-Keenness * seconds));
    }

    protected internal override bool KeepsDrag => Pulled;

    protected internal override void OnPress(Touch touch)
    {
        sliding?.Stop();
        grabbed = (Center, touch.At);
    }

    protected internal override void OnDrag(Touch touch)
    {
        var way = touch.At - grabbed.At;
        Center = new SKPoint(grabbed.Center.X - way.X / Zoom, grabbed.Center.Y - way.Y / Zoom);
    }

    void Look<T>(ref T field, T value)
    {
        field = value;
        Look();
    }

    void Look()
    {
        var middle = Center;
        World.Scale = Zoom;
        World.X = Width / 2 - middle.X * Zoom;
        World.Y = Height / 2 - middle.Y * Zoom;
    }

    SKPoint Inside(SKRect limits) => new(
        Inside(center.X, limits.Left, limits.Right, Width / 2 / Zoom),
        Inside(center.Y, limits.Top, limits.Bottom, Height / 2 / Zoom));

    /// <summary>Where the world is smaller than the window it stands in the middle.</summary>
    static float Inside(float at, float from, float to, float half) =>
        from + half > to - half ? (from + to) / 2 : Math.Clamp(at, from + half, to - half);

    static SKPoint Between(SKPoint from, SKPoint to, float at) => new(float.Lerp(from.X, to.X, at), float.Lerp(from.Y, to.Y, at));
}
