namespace LanternStreet.Engine.Effects;

/// <summary>A range to pick random values from. A single number converts to a range that contains only that number.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public float Sample(Random random) => float.Lerp(Min, Max, random.NextSingle());

    public static implicit operator FloatRange(float value) => new(value, value);
    public static implicit operator FloatRange((float Min, float Max) range) => new(range.Min, range.Max);
}
