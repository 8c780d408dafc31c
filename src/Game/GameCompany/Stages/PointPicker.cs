namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>Sets a station's points with one press on a dot, or with a digit. Dots that the other stations have used are hollow.</summary>
sealed class PointPicker : Element
{
    const int Max = StageSetup.TotalPoints - StageSetup.Stations + 1;
    const float DotShare = .36f;
    const float NumberWidth = 48;
    const float EndWidth = 10;
    const float PickerHeight = 56;

    static readonly SKColor EmptyColor = Colors.Rgb(0xcbbfdc);

    readonly SKColor color;

    public int Value { get; private set; } = 1;

    /// <summary>The highest value that is possible now.</summary>
    int limit = Max;

    /// <summary>Called with the points that the player wants.</summary>
    public Action<int>? Changed { get; init; }

    /// <summary>Called when the player wants more points than are left.</summary>
    public Action? Exhausted { get; set; }

    public PointPicker(SKColor color)
    {
        this.color = color;
        Touchable = true;
        Focusable = true;
        AllowsRapidPresses = true;
        FixedHeight = PickerHeight;
    }

    public void Show(int value, int highest)
    {
        if (value == Value && highest == limit) return;
        (Value, limit) = (value, highest);
        Redraw();
    }

    float CellWidth => (Width - NumberWidth - EndWidth) / Max;

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 300 : width, 0);

    protected override bool CapturesDrag => true;

    protected override void OnPress(Touch touch) => OnDrag(touch);

    protected override void OnDrag(Touch touch) => Pick((int)MathF.Ceiling((touch.X - NumberWidth) / CellWidth));

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key is >= Key.One and <= Key.Eight) Pick(key.Key - Key.One + 1);
        else if (key.Key is Key.Left or Key.Right) Pick(Value + (key.Key == Key.Left ? -1 : 1));
        else return false;
        return true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        Surfaces.Well(canvas, this);
        var number = Paragraph.Layout($"{Value}", TextStyle.Head, Language);
        number.Draw(canvas, NumberWidth / 2 + Gap.Tiny, (Height - number.Height) / 2, color.ForText(), Align.Center);
        for (var point = 1; point <= Max; point++)
        {
            var x = NumberWidth + CellWidth * (point - .5f);
            var radius = CellWidth * DotShare;
            if (point <= Value) canvas.Dot(x, Height / 2, radius, color);
            else if (point <= limit) canvas.Dot(x, Height / 2, radius, EmptyColor);
            else canvas.Frame(x - radius / 2, Height / 2 - radius / 2, radius, radius, EmptyColor, radius / 2, 2);
        }
        if (Focused) canvas.DrawFocusRing(Bounds, 18);
    }

    void Pick(int value)
    {
        if (value > limit) Exhausted?.Invoke();
        value = Math.Clamp(value, 1, limit);
        if (value == Value) return;
        Stage.Sound.Play(Sfx.Click);
        Changed?.Invoke(value);
    }
}
