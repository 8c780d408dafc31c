using System.Globalization;

namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// A small pill with an icon, a number and, if the number has a maximum, a fill bar. On a change the number counts to its new
/// value, the pill flashes, and a label with the difference drops out of it.
/// </summary>
public sealed class StatPill : Row
{
    /// <summary>Short, so that the label does not leave the header of a sheet and cover the tabs below it.</summary>
    const float DifferenceDropDistance = 8;

    const float DifferenceSeconds = 1.1f;
    const float DifferenceFadeSeconds = .3f;
    const float DifferenceRowHeight = 38;
    const float FlashSeconds = .5f;
    const float BarHeight = 5;
    const string FlashMotion = "Flash";

    static readonly SKColor CaptionColor = Colors.Rgb(0xd9d0f5);

    readonly SKColor color;
    readonly Label label = new("", TextStyle.Lead, SKColors.White);
    readonly Label maxLabel = new("", TextStyle.Tiny, CaptionColor) { Visible = false };
    readonly Row values = new(Gap.Tiny);
    readonly AnimatedNumber number;
    bool hasValue;
    long max;
    float fillFraction;
    int differencesShown;
    Row? insideDifference;
    long insideDifferenceAmount;

    /// <summary>Whether a decrease is shown as good, as it is for pressure.</summary>
    public bool LowerIsBetter { get; init; }

    /// <summary>A note that marks the lowest value that is possible. It takes the place of the maximum, which only the bar then shows.</summary>
    public string? LowestNote { get; init; }

    /// <summary>The value with the <see cref="LowestNote"/>.</summary>
    public long Lowest { get; set; }

    /// <summary>Whether the label with the difference stands beside the number. If not, it drops out of the pill.</summary>
    public bool ShowsDifferenceInside { get; init; }

    /// <summary>Formats the number. The default adds thousands separators.</summary>
    public Func<long, string> Format { get; init; } = WithSeparators;

    /// <summary>The pill keeps its width up to this value.</summary>
    public long RoomFor { init => label.MinWidth = WidthOf(WithSeparators(value), label.Style); }

    /// <summary>Whether the pill is on the stage and neither it nor any of its parents is hidden.</summary>
    public bool IsOnScreen
    {
        get
        {
            for (Node? node = this; node != null; node = node.Parent)
                if (!node.Visible) return false;
            return OnStage;
        }
    }

    float FlashStrength { get; set => SetAndRedraw(ref field, value); }

    /// <param name="caption">A name above the number, or null. A pill with a caption also shows its maximum.</param>
    public StatPill(string icon, SKColor color, string? caption = null) : base(Gap.Tight)
    {
        this.color = color;
        Padding = (Gap.Inner, 0);
        MinHeight = 44;
        CanShrink = false;
        Surface = DrawPill;
        number = new AnimatedNumber(this, value =>
        {
            label.Text = Format(value);
            UpdateFill(value);
        });
        Add(new Icon(icon, caption == null ? 24 : 30, color));
        if (caption == null)
        {
            Add(label);
            return;
        }
        Padding = new Padding(Gap.Inner, Gap.Tiny, Gap.Block, Gap.Tiny);
        Add(new Column { new Label(caption, TextStyle.Tiny, CaptionColor), values.WithChildren([label, maxLabel]) });
    }

    /// <summary>Shows a value. Every change after the first value is animated.</summary>
    /// <param name="max">The value at which the bar is full, or 0 for no bar.</param>
    /// <param name="delay">Seconds before the number starts counting.</param>
    public void Show(long value, long max = 0, float delay = 0)
    {
        this.max = max;
        maxLabel.Visible = max > 0 && (LowestNote == null || value <= Lowest);
        maxLabel.Text = LowestNote ?? $"/ {max}";
        // Room for the largest value, so that the pills beside this one keep their places.
        var widest = LowestNote == null ? max : Lowest;
        values.MinWidth = max > 0 ? WidthOf($"{widest}", label.Style) + Gap.Tiny + WidthOf(maxLabel.Text, maxLabel.Style) : 0;
        var change = value - number.Value;
        if (!hasValue || !OnStage)
        {
            hasValue = true;
            number.Set(value);
            return;
        }
        if (change == 0)
        {
            UpdateFill(value);
            return;
        }
        number.CountTo(value, delay);
        if (!IsOnScreen) return;
        StopMotions(FlashMotion);
        Animate(FlashSeconds, progress => FlashStrength = 1 - progress).Named(FlashMotion);
        ShowDifference(change);
    }

    static float WidthOf(string text, TextStyle style) => Paragraph.Layout(text, style, Language.Simplified).Width;

    /// <summary>Like <see cref="Show"/> without a bar, for callers that ask on every frame.</summary>
    public void ShowIfChanged(long value)
    {
        if (number.Value != value) Show(value);
    }

    // The number stopped counting if the pill left the stage meanwhile, as it does when a panel arranges its header again.
    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        number.Set(number.Value);
    }

    static string WithSeparators(long value) => value.ToString("#,0", CultureInfo.InvariantCulture);

    void UpdateFill(long value)
    {
        fillFraction = max > 0 ? Math.Clamp((float)value / max, 0, 1) : 0;
        Redraw();
    }

    void ShowDifference(long change)
    {
        // Inside, quick changes are added up, so that the pill does not grow further.
        if (insideDifference is { OnStage: true })
        {
            change += insideDifferenceAmount;
            insideDifference.Remove();
            if (change == 0) return;
        }
        var isGood = LowerIsBetter ? change < 0 : change > 0;
        var text = (change > 0 ? "+" : "−") + WithSeparators(Math.Abs(change));
        var difference = new Row { new Label(text, TextStyle.Body.Strong, SKColors.White) }
            .WithSurface(Surfaces.Pill(isGood ? Theme.Good : Theme.Bad), (Gap.Inner, 2));
        if (!ShowsDifferenceInside)
        {
            Drop(difference);
            return;
        }
        (insideDifference, insideDifferenceAmount) = (difference, change);
        this.AddChild(difference).Pop();
        difference.After(DifferenceSeconds, () => difference.FadeTo(0, DifferenceFadeSeconds).Then(difference.Remove));
    }

    void Drop(Row difference)
    {
        var anchor = Stage.Popups.AddEffect(new Node(), this);
        anchor.Add(difference);
        var ordinal = ++differencesShown;
        Follow(0);
        anchor.Animate(DifferenceSeconds + DifferenceFadeSeconds, Follow, Ease.OutCubic).Then(anchor.Remove);
        anchor.After(DifferenceSeconds, () => anchor.FadeTo(0, DifferenceFadeSeconds));

        // The label follows the pill, so that it leaves with a sheet that slides away.
        void Follow(float progress)
        {
            anchor.Visible = IsOnScreen;
            anchor.X = StageCenter.X;
            // Each newer label pushes this one down by a row, so that quick changes do not cover each other.
            var drop = DifferenceDropDistance * progress + DifferenceRowHeight * (differencesShown - ordinal);
            var distance = Height / 2 + Gap.Block + drop;
            // At the lower edge of the stage, it rises instead.
            anchor.Y = StageCenter.Y + (StageBounds.Bottom + DifferenceRowHeight > Stage.Height ? -distance : distance);
        }
    }

    void DrawPill(SKCanvas canvas, Element pill)
    {
        var radius = Math.Min(Height / 2, Corner.Card);
        canvas.Box(0, 0, Width, Height, Theme.Shadow.Fade(.3f), radius);
        if (fillFraction > 0)
        {
            canvas.Save();
            canvas.ClipRoundRect(new SKRoundRect(Bounds, radius), antialias: true);
            canvas.Box(0, Height - BarHeight, Width, BarHeight, SKColors.White.Fade(.14f));
            canvas.Box(0, Height - BarHeight, Width * fillFraction, BarHeight, color);
            canvas.Restore();
        }
        if (FlashStrength > 0) canvas.Box(0, 0, Width, Height, color.Fade(.6f * FlashStrength), radius);
    }
}
