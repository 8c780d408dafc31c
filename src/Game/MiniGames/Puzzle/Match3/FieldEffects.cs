namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>Two bright streaks that run from a square to both ends of its row or column.</summary>
sealed class LineEffect : Node
{
    const float Seconds = .38f;
    const float StreakLength = 3.2f;

    readonly SKPoint center;
    readonly bool isHorizontal;
    readonly SKColor color;
    readonly float cellSize;
    float progress;

    public LineEffect(SKPoint center, bool isHorizontal, SKColor color, float cellSize, SKSize area)
    {
        this.center = center;
        this.isHorizontal = isHorizontal;
        this.color = color;
        this.cellSize = cellSize;
        Width = area.Width;
        Height = area.Height;
        ClipsChildren = true;
    }

    protected override void OnEnterStage() => Animate(Seconds, value =>
    {
        progress = value;
        Redraw();
    }, Ease.Linear).Then(Remove);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(center);
        if (!isHorizontal) canvas.RotateDegrees(90);
        var head = progress * (isHorizontal ? Width : Height) * 1.15f;
        var tail = Math.Max(0, head - StreakLength * cellSize);
        var fade = 1 - progress * progress;
        for (var side = -1; side <= 1; side += 2)
        {
            canvas.Line(side * tail, 0, side * head, 0, color.Fade(.4f * fade), cellSize * .5f);
            canvas.Line(side * tail, 0, side * head, 0, SKColors.White.Fade(.9f * fade), cellSize * .16f);
        }
    }
}

/// <summary>A ring that grows from a square.</summary>
sealed class RingEffect : Node
{
    const float Seconds = .42f;

    readonly float radius;
    float progress;

    public RingEffect(SKPoint center, float radius)
    {
        this.radius = radius;
        X = center.X - radius;
        Y = center.Y - radius;
        Width = 2 * radius;
        Height = 2 * radius;
    }

    protected override void OnEnterStage() => Animate(Seconds, value =>
    {
        progress = value;
        Redraw();
    }, Ease.OutQuad).Then(Remove);

    protected override void Draw(SKCanvas canvas)
    {
        var fade = 1 - progress;
        canvas.Dot(radius, radius, radius * progress, Colors.Rgb(0xffc94d).Fade(.35f * fade));
        canvas.DrawCircle(radius, radius, radius * progress, Ink.Stroke(SKColors.White.Fade(fade), 4 + 18 * fade));
    }
}

/// <summary>A spark that jumps from one square to another.</summary>
sealed class BoltEffect : Node
{
    const float Seconds = .3f;

    readonly SKPoint from;
    readonly SKPoint to;
    float fade = 1;

    public BoltEffect(SKPoint from, SKPoint to)
    {
        this.from = from;
        this.to = to;
        X = Math.Min(from.X, to.X);
        Y = Math.Min(from.Y, to.Y);
        Width = Math.Abs(to.X - from.X);
        Height = Math.Abs(to.Y - from.Y);
    }

    protected override void OnEnterStage() => Animate(Seconds, value =>
    {
        fade = 1 - value;
        Redraw();
    }, Ease.Linear).Then(Remove);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(-X, -Y);
        canvas.Line(from.X, from.Y, to.X, to.Y, Colors.Rgb(0xffe08a).Fade(.5f * fade), 14);
        canvas.Line(from.X, from.Y, to.X, to.Y, SKColors.White.Fade(fade), 5);
        canvas.Dot(to.X, to.Y, 10 + 22 * fade, SKColors.White.Fade(.5f * fade));
    }
}

/// <summary>The points of a match. They rise and fade.</summary>
sealed class ScorePopup(string text, SKColor color, bool isLarge) : Node
{
    const float Seconds = .8f;
    const float Rise = 46;

    protected override void OnEnterStage()
    {
        IsScenery = true;
        MoveTo(X, Y - Rise, Seconds, Ease.OutCubic);
        this.Pop(.3f);
        After(Seconds * .6f, () => FadeTo(0, Seconds * .4f).Then(Remove));
    }

    protected override void Draw(SKCanvas canvas)
    {
        var paragraph = Paragraph.Layout(text, isLarge ? TextStyle.Figure : TextStyle.Head, Stage.Language);
        var top = -paragraph.Height / 2;
        paragraph.Draw(canvas, 0, top + 3, Theme.Shadow.Fade(.8f), Align.Center);
        paragraph.Draw(canvas, 0, top, color, Align.Center);
    }
}
