namespace LanternStreet.Engine.Effects;

/// <summary>Shows a row of pictures one after the other: a firework, a face that starts to laugh.</summary>
public sealed class Flipbook : Node
{
    const float SlowestPace = .01f;

    Motion? playing;

    /// <summary>The picture that can be seen, by its path.</summary>
    public string? Shown { get; set => Set(ref field, value); }

    /// <summary>
    /// Plays a row of pictures, so many a second, and stays on the last. The motion can be paused, stopped and waited for.
    /// </summary>
    /// <param name="pictures">Their paths, as <see cref="Art.List"/> gives them.</param>
    /// <param name="rate">Pictures a second.</param>
    /// <param name="times">How often, or <see cref="Tween.Forever"/>.</param>
    /// <param name="pace">Bends the rate: a factor for each place in the row, from 0 to 1.</param>
    /// <param name="turned">Called each time the row is through.</param>
    public Motion Play(
        IReadOnlyList<string> pictures, float rate = 20, int times = 1, Func<float, float>? pace = null, Action? turned = null)
    {
        playing?.Stop();
        return playing = Run(Pages());

        IEnumerable<Wait> Pages()
        {
            for (var run = 0; run < times && pictures.Count > 0; run++)
            {
                for (var page = 0; page < pictures.Count; page++)
                {
                    Shown = pictures[page];
                    var factor = pace?.Invoke((float)page / pictures.Count) ?? 1;
                    yield return 1 / (rate * Math.Max(SlowestPace, factor));
                }
                turned?.Invoke();
            }
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (Shown != null) canvas.Show(Shown, Bounds);
    }
}
