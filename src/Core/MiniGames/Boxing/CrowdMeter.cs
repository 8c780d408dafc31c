namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>How excited the audience is. Every hit raises it, and it falls by itself. It has no effect on the bout.</summary>
public sealed class CrowdMeter
{
    const float Max = 25;
    const float GainPerHit = 1.5f;
    const float LossPerSecond = .25f;

    float measure;

    /// <summary>From 0 to 1.</summary>
    public float RelativeMeasure => measure / Max;

    internal void AddHit() => measure = Math.Min(measure + GainPerHit, Max);

    internal void Step() => measure = Math.Max(measure - LossPerSecond * BoxingMatch.StepSeconds, 0);
}
