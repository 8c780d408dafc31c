/*
 * Draws a sagging rope and hangs one Lantern child on it for each step. The constructor fixes the
 * number and the positions, and setting LitCount lights lanterns from the left and darkens the
 * rest. The rope and the lanterns compute the same curve in two ways, so a change to one needs the
 * same change in the other.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>A progress bar drawn as paper lanterns on a string. One lantern is lit for each finished step.</summary>
public sealed class LanternProgressBar : Element
{
    const float Spacing = 42;
    const float Sag = 12;
    const float RopeY = 12;
    const float BarHeight = 64;
    static readonly SKColor RopeColor = Colors.Rgb(0x8d86a8);

    readonly Lantern[] lanterns;

    /// <summary>The number of lit lanterns.</summary>
    public int LitCount
    {
        get;
        set
        {
            // Counts past the last lantern are cut to the number of lanterns, and negative ones to
            // 0.
            field = Math.Clamp(value, 0, lanterns.Length);
            for (var i = 0; i < lanterns.Length; i++) lanterns[i].IsLit = i < field;
        }
    }

    public LanternProgressBar(int count)
    {
        // One spacing more than there are lanterns: five make 252, with lanterns at 42 to 210 and
        // 42 free at both ends.
        FixedWidth = count * Spacing + Spacing;
        FixedHeight = BarHeight;
        CanShrink = false;
        lanterns = new Lantern[count];
        for (var i = 0; i < count; i++) lanterns[i] = AddChild(new Lantern((i + 1) * Spacing, RopeYAt((i + 1f) / (count + 1))));
    }

    /// <summary>
    /// A parabola that is 12 at both ends and 24 in the middle, where 4 * .5 * .5 is 1 and the full
    /// sag is added.
    /// </summary>
    static float RopeYAt(float share) => RopeY + 4 * share * (1 - share) * Sag;

    protected override void Draw(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, RopeY);
        // A quadratic curve reaches only halfway to its control point, so doubling the sag puts
        // its middle at 24, as in RopeYAt.
        builder.QuadTo(Width / 2, RopeY + 2 * Sag, Width, RopeY);
        using var rope = builder.Detach();
        canvas.DrawPath(rope, Ink.Stroke(RopeColor, 2.5f));
    }

    sealed class Lantern : Node
    {
        static readonly SKColor TrimColor = Colors.Rgb(0xf2b84b);
        static readonly SKColor UnlitColor = Colors.Rgb(0xd9d2e6);

        public bool IsLit
        {
            get;
            set
            {
                if (field == value) return;
                SetAndRedraw(ref field, value);
                // Only a lantern that is newly lit on stage pops and sparks; going dark, or being
                // lit beforehand, just redraws.
                if (!value || !OnStage) return;
                Pop(.5f, .45f);
                this.Burst(ParticleStyle.Sparks, 8);
            }
        }

        public Lantern(float x, float y)
        {
            // Moves left by half the width of 36, so that x is the middle of the lantern.
            X = x - 18;
            Y = y;
            Width = 36;
            Height = 40;
        }

        protected override void Draw(SKCanvas canvas)
        {
            var middle = Width / 2;
            var color = IsLit ? Colors.Rgb(0xf4573f) : UnlitColor;
            if (IsLit) canvas.Glow(middle, 16, 18, 16, 6, Colors.Rgb(0xff9a5c, .55f));
            canvas.DrawOval(middle, 16, 15, 12.5f, Ink.Fill(color));
            canvas.DrawOval(middle, 16, 7, 12.5f, Ink.Fill(color.Lighten(IsLit ? .42f : .35f)));
            var trim = IsLit ? TrimColor : UnlitColor.Darken(.18f);
            canvas.Box(middle - 7, 1, 14, 4, trim, 2);
            canvas.Box(middle - 7, 27, 14, 4, trim, 2);
            canvas.Line(middle, 32, middle, 38, trim, 2.5f);
        }
    }
}
