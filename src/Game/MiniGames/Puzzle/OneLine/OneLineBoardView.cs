using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Game.MiniGames.Puzzle.OneLine;

/// <summary>
/// A figure of lights that are off. The player drags from hook to hook, or clicks one after another, and the lights between them
/// go on.
/// </summary>
public sealed class OneLineBoardView : Node
{
    const float MaxPitch = 116;
    const float Margin = 70;
    const float TouchRadius = 44;
    const float HookRadius = 15;
    const float HintSeconds = .73f;
    const int StepsPerHint = 3;
    const float FlickerSeconds = .5f;

    readonly ThemeO theme;
    readonly PathReader path;
    readonly Dictionary<int, SKPoint> dots;
    readonly WaysUI[] ways;
    readonly Dictionary<int, Hook> hooks;
    readonly DotAnimation touchDot;
    readonly Polyline linePath;
    readonly Dictionary<int, TextM> stepLabels = [];
    int showHint;

    /// <summary>The dot from which the next connection starts: the end of the line, or the first dot that was pressed.</summary>
    int? start
    {
        get;
        set
        {
            if (field is { } last) hooks[last].IsStart = false;
            field = value;
            if (value is { } next) hooks[next].IsStart = true;
        }
    }

    public bool IsSolved => path.CheckForWins();

    /// <summary>Whether there are steps of the solution that no hint has shown.</summary>
    public bool CanGiveHint => !IsSolved && showHint * StepsPerHint < path.Level.Solution.Count;

    /// <summary>Whether it can be played. An example that plays itself is silent too.</summary>
    public bool IsInteractive { get; init; } = true;

    /// <summary>Called when lights go on.</summary>
    public Action? Connected { get; init; }

    /// <summary>Called when the last light goes on.</summary>
    public Action? Solved { get; init; }

    /// <summary>Called when the line cannot go on, but the figure is not complete.</summary>
    public Action? Stuck { get; init; }

    /// <summary>Called when the player clicks a dot to which the line cannot go.</summary>
    public Action? Refused { get; init; }

    public OneLineBoardView(OneLineLevel level, ThemeO theme, SKSize size)
    {
        this.theme = theme;
        Width = size.Width;
        Height = size.Height;
        Touchable = true;
        AllowsRapidPresses = true;
        path = new PathReader(level);
        dots = PlaceDots(level, size);
        ways = [.. level.Ways.Select(way => new WaysUI(way, dots[way.startingGridPosition], dots[way.endGridPositon], theme))];
        touchDot = new DotAnimation(theme.dotColor) { Visible = false };
        linePath = new Polyline(default, default) { Color = theme.drawingLineColor.Fade(.7f), Thickness = 8, Visible = false };
        foreach (var way in ways) Add(way);
        Add(linePath);
        Add(touchDot);
        hooks = dots.ToDictionary(dot => dot.Key, dot => AddChild(new Hook(dot.Value, theme) { Pressed = () => Press(dot.Key) }));
    }

    protected override bool CapturesDrag => true;

    /// <summary>The position of a dot.</summary>
    public SKPoint PositionOf(int dot) => dots[dot];

    /// <summary>Draws the connection to a dot if there is one. Returns whether it did.</summary>
    public bool TryDrawTo(int dot)
    {
        if (IsSolved || start is not { } from || path.Draw(from, dot) is not { } way) return false;
        start = dot;
        ways[way].connectTime++;
        touchDot.setEnableAtPosition(dots[dot]);
        if (IsInteractive) Stage.Sound.Play(Sfx.Pop);
        Connected?.Invoke();
        if (path.CheckForWins()) ShowAnimationOnAllNodes();
        else if (!path.TargetsFrom(dot).Any()) ShowStuck();
        return true;
    }

    /// <summary>Chooses the dot where the line starts. Returns false if it cannot go on from there.</summary>
    public bool StartAt(int dot)
    {
        if (!path.iSStatingFromRightPosition(dot)) return false;
        start = dot;
        touchDot.setEnableAtPosition(dots[dot]);
        return true;
    }

    /// <summary>Takes the last connection back.</summary>
    public void revertConnection()
    {
        if (IsSolved) return;
        EndLine();
        if (path.revertConnection() is not { } last)
        {
            ClearStart();
            return;
        }
        ways[last.Way].connectTime--;
        Stage.Sound.Play(Sfx.Click);
        if (path.End is { } end) StartAt(end);
        else ClearStart();
    }

    /// <summary>Takes the whole line back. The numbers of the hints stay.</summary>
    public void Restart()
    {
        if (IsSolved) return;
        while (path.revertConnection() is { } pass) ways[pass.Way].connectTime--;
        EndLine();
        ClearStart();
        Stage.Sound.Play(Sfx.Click);
    }

    /// <summary>Writes the numbers of the next three steps beside their dots, one after another.</summary>
    public void GiveHint()
    {
        var steps = path.Level.Solution.Skip(showHint * StepsPerHint).Take(StepsPerHint).ToArray();
        showHint++;
        Run(ShowSteps(steps));
    }

    protected override void OnEnterStage()
    {
        foreach (var hook in hooks.Values) hook.Focusable = IsInteractive;
    }

    protected override void OnPress(Touch touch)
    {
        if (DotAt(touch.Position) is not { } dot) return;
        Press(dot);
        if (start == dot) ShowLineTo(touch.Position);
    }

    protected override void OnDrag(Touch touch)
    {
        if (!linePath.Visible) return;
        if (DotAt(touch.Position) is { } dot && dot != start) TryDrawTo(dot);
        ShowLineTo(touch.Position);
    }

    protected override void OnRelease(Touch touch) => EndLine();

    /// <summary>Draws the line to a dot, or starts it there.</summary>
    void Press(int dot)
    {
        if (!IsSolved && !TryDrawTo(dot) && !StartAt(dot)) Refuse(dot);
    }

    static Dictionary<int, SKPoint> PlaceDots(OneLineLevel level, SKSize size)
    {
        var cells = level.Dots.ToDictionary(dot => dot, GridManager.GetPosForGrid);
        var (left, right) = (cells.Values.Min(cell => cell.Column), cells.Values.Max(cell => cell.Column));
        var (top, bottom) = (cells.Values.Min(cell => cell.Row), cells.Values.Max(cell => cell.Row));
        var pitchX = (size.Width - 2 * Margin) / Math.Max(1, right - left);
        var pitchY = (size.Height - 2 * Margin) / Math.Max(1, bottom - top);
        var pitch = Math.Min(MaxPitch, Math.Min(pitchX, pitchY));
        return cells.ToDictionary(cell => cell.Key, cell => new SKPoint(
            size.Width / 2 + (cell.Value.Column - (left + right) / 2f) * pitch,
            size.Height / 2 + (cell.Value.Row - (top + bottom) / 2f) * pitch));
    }

    int? DotAt(SKPoint point)
    {
        var (dot, position) = dots.MinBy(entry => SKPoint.Distance(entry.Value, point));
        return SKPoint.Distance(position, point) <= TouchRadius ? dot : null;
    }

    void ShowLineTo(SKPoint pointer)
    {
        if (start is not { } from || IsSolved)
        {
            EndLine();
            return;
        }
        linePath.SetPoint(0, dots[from]);
        linePath.SetPoint(1, pointer);
        linePath.Visible = true;
    }

    void EndLine() => linePath.Visible = false;

    void ClearStart()
    {
        start = null;
        touchDot.Visible = false;
    }

    void Refuse(int dot)
    {
        Stage.Sound.Play(Sfx.Miss);
        hooks[dot].Shake(10);
        touchDot.setEnableAtPosition(dots[start!.Value]);
        Refused?.Invoke();
    }

    void ShowStuck()
    {
        if (!IsInteractive) return;
        Stage.Sound.Play(Sfx.Miss);
        touchDot.Shake(8);
        Stuck?.Invoke();
    }

    /// <summary>Pulses every hook, and lets the lights flicker once.</summary>
    void ShowAnimationOnAllNodes()
    {
        EndLine();
        ClearStart();
        foreach (var point in dots.Values)
            AddChild(new DotAnimation(theme.lineColor) { TargetScale = 2.5f, GrowthPerSecond = 2.5f }).PlayOnceAt(point);
        Animate(FlickerSeconds, progress =>
        {
            foreach (var way in ways) way.Brightness = 1 + MathF.Sin(progress * MathF.PI) * 1.6f;
        }, Ease.Linear);
        Solved?.Invoke();
    }

    IEnumerable<Wait> ShowSteps(SolutionStep[] steps)
    {
        foreach (var step in steps)
        {
            if (step == steps[0]) yield return LabelStep(step.From, step.Number);
            yield return LabelStep(step.To, step.Number + 1);
        }
    }

    float LabelStep(int dot, int number)
    {
        if (!stepLabels.TryGetValue(dot, out var label)) stepLabels[dot] = label = AddChild(new TextM(dots[dot]));
        label.addString(number);
        label.Pop();
        AddChild(new DotAnimation(Theme.BrightInfo)).PlayOnceAt(dots[dot]);
        return HintSeconds;
    }

    /// <summary>A brass hook at a dot. The one where the line goes on is a large lamp.</summary>
    sealed class Hook : Node
    {
        const float StartRadius = 25;
        const float FocusRadius = 38;

        readonly ThemeO theme;

        /// <summary>Called when the player chooses the hook with the keyboard. The board handles clicks.</summary>
        public required Action Pressed { get; init; }

        public bool IsStart { get; set => SetAndRedraw(ref field, value); }

        public Hook(SKPoint center, ThemeO theme)
        {
            this.theme = theme;
            Width = 2 * HookRadius;
            Height = 2 * HookRadius;
            X = center.X - HookRadius;
            Y = center.Y - HookRadius;
        }

        /// <summary>The keyboard begins where the line goes on.</summary>
        public override bool IsDefaultFocus => IsStart;

        protected override void OnClick() => Pressed();

        protected override void Draw(SKCanvas canvas)
        {
            if (Focused) canvas.DrawCircle(HookRadius, HookRadius, FocusRadius, Ink.Stroke(Theme.Gold, 5));
            if (IsStart)
            {
                canvas.Dot(HookRadius, HookRadius, StartRadius + 5, Colors.Rgb(0x2a2357));
                canvas.Dot(HookRadius, HookRadius, StartRadius, SKColors.White);
                canvas.Dot(HookRadius, HookRadius, StartRadius - 7, theme.lineColor);
                return;
            }
            var color = theme.dotColor;
            canvas.Dot(HookRadius, HookRadius + 3, HookRadius + 3, Theme.Shadow.Fade(.5f));
            canvas.Dot(HookRadius, HookRadius, HookRadius + 2, Colors.Rgb(0x2a2357));
            canvas.Dot(HookRadius, HookRadius, HookRadius, color.Darken(.12f));
            canvas.Dot(HookRadius, HookRadius - 1.5f, HookRadius - 4, color.Lighten(.35f));
        }
    }
}
