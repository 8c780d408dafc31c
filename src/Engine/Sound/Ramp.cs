namespace LanternStreet.Engine.Sound;

/// <summary>A gain that moves to its goal in a straight line, frame by frame, so that nothing clicks.</summary>
struct Ramp(float value)
{
    float goal = value, step;

    public float Value { get; private set; } = value;

    public void To(float newGoal, double seconds)
    {
        if (newGoal == goal) return;
        goal = newGoal;
        step = (float)((goal - Value) / Math.Max(1, seconds * Mixer.Rate));
    }

    public float Next()
    {
        if (Value == goal) return Value;
        Value += step;
        if (step > 0 ? Value >= goal : Value <= goal) Value = goal;
        return Value;
    }
}
