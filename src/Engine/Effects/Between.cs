namespace LanternStreet.Engine.Effects;

/// <summary>A range to pick random values from. A single number converts to a range that contains only that number.</summary>
public readonly record struct Between(float Least, float Most)
{
    public float Any(Random random) => float.Lerp(Least, Most, random.NextSingle());

    public static implicit operator Between(float value) => new(value, value);
    public static implicit operator Between((float Min, float Max) range) => new(range.Min, range.Max);
}
