using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Effects;

/// <summary>Audience comments that scroll across the element from right to left, in horizontal lanes.</summary>
public sealed class Remarks : Element
{
    const float LaneHeight = 46;
    const float Gap = 40;
    const float GoldenRatio = .618f;
    static readonly TextStyle Style = TextStyle.Head;

    /// <summary>
    /// The range of scroll speeds in units per second. Each lane has one speed, so that its comments never overlap.
    /// </summary>
    public FloatRange ScrollSpeed { get; init; } = (170, 260);

    public Remarks() => ClipsChildren = true;

    /// <summary>Adds a comment to the lane that has the most room.</summary>
    public void Say(string text, SKColor? color = null)
    {
        var paragraph = Paragraph.Layout(text, Style, Language);
        var ends = LaneEnds();
        var lane = Array.IndexOf(ends, ends.Min());
        var start = Math.Max(Width, ends[lane] + Gap);
        var remark = AddChild(new Remark(paragraph, color ?? SKColors.White, lane) { X = start, Y = lane * LaneHeight });
        // Multiples of the golden ratio spread the lanes' speeds evenly over the range.
        var speed = float.Lerp(ScrollSpeed.Min, ScrollSpeed.Max, lane * GoldenRatio % 1);
        var seconds = (start + paragraph.Width) / speed;
        remark.MoveTo(-paragraph.Width, remark.Y, seconds, Ease.Linear).Then(remark.Remove);
    }

    /// <summary>Adds comments one after the other, at a fixed interval.</summary>
    public Motion Say(IEnumerable<string> texts, float secondsBetween = .8f)
    {
        return Run(AddAll());

        IEnumerable<Wait> AddAll()
        {
            yield return Wait.Frame;
            foreach (var text in texts)
            {
                Say(text);
                yield return secondsBetween;
            }
        }
    }

    /// <summary>The right edge of the last comment in each lane.</summary>
    float[] LaneEnds()
    {
        var ends = new float[Math.Max(1, (int)(Height / LaneHeight))];
        // Empty lanes are used in random order; otherwise the comments would form a staircase.
        for (var lane = 0; lane < ends.Length; lane++) ends[lane] = -Gap - Stage.Random.NextSingle();
        foreach (var remark in Children.OfType<Remark>())
            ends[remark.Lane] = Math.Max(ends[remark.Lane], remark.X + remark.Width);
        return ends;
    }

    sealed class Remark : Node
    {
        readonly Paragraph paragraph;
        readonly SKColor color;

        public int Lane { get; }

        public Remark(Paragraph paragraph, SKColor color, int lane)
        {
            this.paragraph = paragraph;
            this.color = color;
            Lane = lane;
            Width = paragraph.Width;
            Height = paragraph.Height;
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Box(-Height / 2, 0, Width + Height, Height, Theme.Shadow.Fade(.6f), Height / 2);
            paragraph.Draw(canvas, 0, 0, color);
        }
    }
}
