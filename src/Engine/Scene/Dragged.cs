namespace LanternStreet.Engine.Scene;

/// <summary>A node in the player's hand.</summary>
public sealed class Dragged : Ghost
{
    const float Lifted = 1.05f;
    const float TimeToLift = .12f;
    const float Reach = 60;
    static readonly SKPaint shadow = new()
    {
        ImageFilter = SKImageFilter.CreateDropShadow(0, 12, 9, 9, Colors.Rgb(0x140e32, .4f)),
    };

    readonly Drag drag;
    readonly SKMatrix start;
    readonly SKPoint grabbed;
    readonly List<Node> welcoming = [];
    Node? over;
    float growth = 1;

    /// <summary>The pointer, on the stage.</summary>
    public SKPoint Pointer { get; private set; }

    internal Dragged(Node body, Drag drag, SKPoint grabbed) : base(body, drag.Copies)
    {
        this.drag = drag;
        start = Pose;
        this.grabbed = grabbed;
        Pointer = grabbed;
    }

    /// <summary>Where its upper left corner would be among the children of a node.</summary>
    public SKPoint In(Node place) => place.FromStage(Pose.MapPoint(default(SKPoint)));

    internal void MoveTo(SKPoint pointer)
    {
        Pointer = pointer;
        Follow();
        var place = Stage.Root.Pick(pointer, Welcomes);
        if (place != over) Mark(place);
        place?.DropPlace!.Above?.Invoke(this);
    }

    internal void Drop()
    {
        var place = over;
        ClearMarks();
        place?.DropPlace!.Dropped(this);
        if (place == null && drag.Stays && Body.Parent is { } table) Body.PutDown(In(table));
        drag.Ended?.Invoke(place != null);
        // Whoever took it may have closed the panel, or sent it on its way already.
        if (!OnStage) return;
        Stage.Settle();
        // A copy that was taken has become something else.
        if (drag.Copies && place != null) Remove();
        else Land();
    }

    protected override void Entered()
    {
        foreach (var place in Stage.Root.Tree())
        {
            if (place.DropPlace is not { Above: null } || !Welcomes(place)) continue;
            welcoming.Add(place);
            place.Welcome = Welcome.Open;
        }
        var wanted = drag.Scale / Body.Scale ?? Lifted;
        Animate(TimeToLift, at =>
        {
            growth = float.Lerp(1, wanted, at);
            Follow();
        }).Named(nameof(Lifted)).Unscaled();
        drag.Taken?.Invoke();
    }

    protected override void Draw(SKCanvas canvas)
    {
        // Without a limit the shadow would be looked for on the whole canvas.
        canvas.SaveLayer(SKRect.Inflate(Pose.MapRect(Body.Bounds), Reach, Reach), shadow);
        base.Draw(canvas);
        canvas.Restore();
    }

    protected override void Gone()
    {
        ClearMarks();
        base.Gone();
    }

    bool Welcomes(Node place) =>
        place.DropPlace is { } drop && !place.IsBelow(Body) && place.IsBelow(Stage.Foreground) && drop.Takes(this);

    void Mark(Node? place)
    {
        over?.DropPlace?.Above?.Invoke(null);
        if (over is { Welcome: Welcome.Here }) over.Welcome = Welcome.Open;
        over = place;
        if (over?.DropPlace is { Above: null }) over.Welcome = Welcome.Here;
    }

    void ClearMarks()
    {
        StopMotions(nameof(Lifted));
        Mark(null);
        foreach (var place in welcoming) place.Welcome = Welcome.None;
        welcoming.Clear();
    }

    /// <summary>The point that was grabbed stays under the pointer.</summary>
    void Follow() => Pose = SKMatrix.CreateTranslation(Pointer.X - grabbed.X, Pointer.Y - grabbed.Y)
        .PreConcat(SKMatrix.CreateScale(growth, growth, grabbed.X, grabbed.Y))
        .PreConcat(start);
}
