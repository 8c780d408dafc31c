using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Effects;

/// <summary>What the audience calls out: short texts that cross a picture, each in a lane of its own.</summary>
public sealed class Remarks : Element
{
    const float LaneHeight = 46;
    const float Gap = 40;
    const float GoldenShare = .618f;
    static readonly TextStyle Style = TextStyle.Head;

    /// <summary>Units a second. Each lane has its own pace, so that nobody runs into the one before.</summary>
    public Between Pace { get; init; } = (170, 260);

    public Remarks() => Clips = true;

    /// <summary>Lets somebody call something.</summary>
    public void Say(string text, SKColor? color = null)
    {
        var words = Paragraph.Lay(text, Style, Language);
        var ends = LaneEnds();
        var lane = Array.IndexOf(ends, ends.Min());
        var start = Math.Max(Width, ends[lane] + Gap);
        var remark = Put(new Remark(words, color ?? SKColors.White, lane) { X = start, Y = lane * LaneHeight });
        var pace = float.Lerp(Pace.Least, Pace.Most, lane * GoldenShare % 1);
        remark.MoveTo(-words.Width, remark.Y, (start + words.Width) / pace, Ease.Linear).Then(remark.Remove);
    }

    /// <summary>Has them called one after the other, in any order that the list gives.</summary>
    public Motion Say(IEnumerable<string> texts, float secondsBetween = .8f)
    {
        return Run(All());

        IEnumerable<Wait> All()
        {
            yield return Wait.Frame;
            foreach (var text in texts)
            {
                Say(text);
                yield return secondsBetween;
            }
        }
    }

    /// <summary>How far the last remark of each lane still reaches.</summary>
    float[] LaneEnds()
    {
        var ends = new float[Math.Max(1, (int)(Height / LaneHeight))];
        // Empty lanes are taken in no particular order, or the texts would come down like a staircase.
        for (var lane = 0; lane < ends.Length; lane++) ends[lane] = -Gap - Stage.Dice.NextSingle();
        foreach (var remark in Children.OfType<Remark>())
            ends[remark.Lane] = Math.Max(ends[remark.Lane], remark.X + remark.Width);
        return ends;
    }

    sealed class Remark : Node
    {
        readonly Paragraph words;
        readonly SKColor color;

        public int Lane { get; }

        public Remark(Paragraph words, SKColor color, int lane)
        {
            this.words = words;
            this.color = color;
            Lane = lane;
            Width = words.Width;
            Height = words.Height;
        }

        protected override void Draw(SKCanvas canvas)
        {
            words.Draw(canvas, 2, 3, Role.Shade);
            words.Draw(canvas, 0, 0, color);
        }
    }
}
