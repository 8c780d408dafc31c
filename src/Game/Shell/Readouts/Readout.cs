using System.Globalization;

namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// Something the role has, as a small pill: its icon, its number, and how full it is if there is a most. When it changes the
/// number runs, the pill lights up, and the difference drops out of it.
/// </summary>
public sealed class Readout : Row
{
    const float Drop = 34;
    const float Reading = 1.1f;
    const float Flash = .5f;

    readonly SKColor color;
    readonly Label number = new("", TextStyle.Lead, SKColors.White);
    readonly AnimatedNumber tally;
    Func<long, string> write = value => value.ToString("#,0", CultureInfo.InvariantCulture);
    bool known;
    long most;
    float level, glow;

    /// <summary>For pressure: less of it is better.</summary>
    public bool IsBurden { get; init; }

    /// <summary>How the number is written.</summary>
    public Func<long, string> Write { init => write = value; }

    public Readout(string icon, SKColor color) : base(Gap.Tight)
    {
        this.color = color;
        Padding = (Gap.Inner, 0);
        MinHeight = 44;
        CanShrink = false;
        Surface = Pill;
        tally = new AnimatedNumber(this, value =>
        {
            number.Text = write(value);
            level = most > 0 ? Math.Clamp((float)value / most, 0, 1) : 0;
            Redraw();
        });
        Add(new Icon(icon, 24, color));
        Add(number);
    }

    /// <summary>Shows a value; what differs from the one before is pointed out.</summary>
    /// <param name="value">How much there is.</param>
    /// <param name="mostOfIt">How much there can be; 0 if that does not matter.</param>
    /// <param name="wait">Seconds until the number begins to run, if something has to arrive first.</param>
    public void Show(long value, long mostOfIt = 0, float wait = 0)
    {
        most = mostOfIt;
        var change = value - tally.Value;
        if (!known || !OnStage)
        {
            known = true;
            tally.Set(value);
            return;
        }
        if (change == 0) return;
        tally.CountTo(value, wait);
        if (!IsSeen) return;
        Animate(Flash, at => Glow(1 - at)).Named(nameof(Flash));
        Tell(change);
    }

    /// <summary>Whether it can be seen, or waits hidden for the role to come back.</summary>
    public bool IsSeen
    {
        get
        {
            for (Node? node = this; node != null; node = node.Parent)
                if (!node.Visible) return false;
            return OnStage;
        }
    }

    void Tell(long change)
    {
        var isGood = change > 0 != IsBurden;
        var text = (change > 0 ? "+" : "−") + Math.Abs(change).ToString("#,0", CultureInfo.InvariantCulture);
        var middle = StageCenter;
        var spot = Stage.Overlay.AddChild(new Node { X = middle.X, Y = middle.Y + Height / 2 + Gap.Block });
        spot.Add(new Row { new Label(text, TextStyle.Body.Strong, SKColors.White) }
            .WithSurface(Surfaces.Pill(isGood ? Theme.Good : Theme.Bad), (Gap.Inner, 2)));
        spot.MoveTo(spot.X, spot.Y + Drop, Reading, Ease.OutCubic).Then(() => spot.FadeTo(0, .3f).Then(spot.Remove));
    }

    void Glow(float value)
    {
        glow = value;
        Redraw();
    }

    void Pill(SKCanvas canvas, Element on)
    {
        var round = Height / 2;
        canvas.Box(0, 0, Width, Height, Theme.Shadow.Fade(.3f), round);
        if (level > 0)
        {
            canvas.Save();
            canvas.ClipRoundRect(new SKRoundRect(Bounds, round), antialias: true);
            canvas.Box(0, Height - 5, Width, 5, SKColors.White.Fade(.14f));
            canvas.Box(0, Height - 5, Width * level, 5, color);
            canvas.Restore();
        }
        if (glow > 0) canvas.Box(0, 0, Width, Height, color.Fade(.6f * glow), round);
    }
}
