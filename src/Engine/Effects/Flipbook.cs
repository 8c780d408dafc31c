namespace LanternStreet.Engine.Effects;

/// <summary>A frame-by-frame sprite animation.</summary>
public sealed class Flipbook : Node
{
    const float MinRateFactor = .01f;

    Motion? playing;

    /// <summary>The path of the picture being shown.</summary>
    public string? CurrentPicture { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Plays a sequence of pictures and stays on the last one.</summary>
    /// <param name="pictures">The picture paths, as returned by <see cref="Art.List"/>.</param>
    /// <param name="rate">Pictures per second.</param>
    /// <param name="times">The number of loops, or <see cref="Tween.Forever"/>.</param>
    /// <param name="rateCurve">Maps the position in the sequence, from 0 to 1, to a factor for the rate.</param>
    /// <param name="looped">Called at the end of each loop.</param>
    public Motion Play(
        IReadOnlyList<string> pictures, float rate = 20, int times = 1,
        Func<float, float>? rateCurve = null, Action? looped = null)
    {
        playing?.Stop();
        playing = Run(ShowFrames());
        return playing;

        IEnumerable<Wait> ShowFrames()
        {
            for (var loop = 0; loop < times && pictures.Count > 0; loop++)
            {
                for (var frame = 0; frame < pictures.Count; frame++)
                {
                    CurrentPicture = pictures[frame];
                    var factor = rateCurve?.Invoke((float)frame / pictures.Count) ?? 1;
                    yield return 1 / (rate * Math.Max(MinRateFactor, factor));
                }
                looped?.Invoke();
            }
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (CurrentPicture != null) canvas.DrawArt(CurrentPicture, Bounds);
    }
}
