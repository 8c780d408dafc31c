namespace LanternStreet.Engine.Sound;

/// <summary>A gain that moves linearly to its target, one step per frame. A sudden change of gain would click.</summary>
struct GainRamp(float value)
{
    float target = value;
    float step;

    public float Value { get; private set; } = value;

    public void MoveTo(float newTarget, double seconds)
    {
        if (newTarget == target) return;
        target = newTarget;
        step = (float)((target - Value) / Math.Max(1, seconds * Mixer.SampleRate));
    }

    public float Next()
    {
        if (Value == target) return Value;
        Value += step;
        if (step > 0 ? Value >= target : Value <= target) Value = target;
        return Value;
    }
}
