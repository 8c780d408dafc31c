/*
 * Shows steps as lanterns along a hanging rope that this element draws itself. The lanterns are
 * children created once in the constructor, and setting Lit passes a state to each of them, from
 * left to right. A lantern reacts only when its state changes, so setting the same number again
 * has no effect on screen.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>How far the player has come: paper lanterns on a string, one lit for each step. When all burn, it is done.</summary>
public sealed class LanternString : Element
{
    const float Apart = 42;
    const float Sag = 12;
    const float RopeHeight = 12;
    const float Tall = 64;
    static readonly SKColor Rope = Colors.Rgb(0x8d86a8);

    readonly Lantern[] lanterns;

    /// <summary>How many burn.</summary>
    public int Lit
    {
        get;
        set
        {
            // A number outside the range is brought to 0 or to the count of lanterns, so a score
            // beyond the goal leaves all of them burning.
            field = Math.Clamp(value, 0, lanterns.Length);
            for (var i = 0; i < lanterns.Length; i++) lanterns[i].Burns = i < field;
        }
    }

    public LanternString(int count)
    {
        // Leaves one gap before the first lantern and one after the last: three lanterns at 42, 84
        // and 126 need 168.
        FixedWidth = count * Apart + Apart;
        FixedHeight = Tall;
        CanShrink = false;
        lanterns = [.. Enumerable.Range(0, count).Select(i => AddChild(new Lantern((i + 1) * Apart, RopeAt((i + 1f) / (count + 1)))))];
    }

    /// <summary>
    /// Share runs from 0 at the left end to 1 at the right. At .25 the rope hangs 4 * .25 * .75 *
    /// 12 = 9 below its ends, at .5 the full 12.
    /// </summary>
    static float RopeAt(float share) => RopeHeight + 4 * share * (1 - share) * Sag;

    protected override void Draw(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, RopeHeight);
        // The control point lies at twice the sag because the curve passes midway between it and
        // the ends. This keeps the drawn rope on the points from RopeAt.
        builder.QuadTo(Width / 2, RopeHeight + 2 * Sag, Width, RopeHeight);
        using var rope = builder.Detach();
        canvas.DrawPath(rope, Ink.Stroke(Rope, 2.5f));
    }

    sealed class Lantern : Node
    {
        static readonly SKColor Gilt = Colors.Rgb(0xf2b84b);
        static readonly SKColor Dark = Colors.Rgb(0xd9d2e6);

        public bool Burns
        {
            get;
            set
            {
                if (field == value) return;
                SetAndRedraw(ref field, value);
                // No effects when a lantern goes out or is not on stage yet; the redraw above has
                // been asked for already.
                if (!value || !OnStage) return;
                Pop(.5f, .45f);
                this.Burst(ParticleStyle.Sparks, 8);
            }
        }

        public Lantern(float x, float y)
        {
            X = x - 18;
            Y = y;
            Width = 36;
            Height = 40;
        }

        protected override void Draw(SKCanvas canvas)
        {
            var middle = Width / 2;
            var color = Burns ? Colors.Rgb(0xf4573f) : Dark;
            if (Burns) canvas.Glow(middle, 16, 18, 16, 6, Colors.Rgb(0xff9a5c, .55f));
            canvas.DrawOval(middle, 16, 15, 12.5f, Ink.Fill(color));
            canvas.DrawOval(middle, 16, 7, 12.5f, Ink.Fill(color.Lighten(Burns ? .42f : .35f)));
            var trim = Burns ? Gilt : Dark.Darken(.18f);
            canvas.Box(middle - 7, 1, 14, 4, trim, 2);
            canvas.Box(middle - 7, 27, 14, 4, trim, 2);
            canvas.Line(middle, 32, middle, 38, trim, 2.5f);
        }
    }
}
