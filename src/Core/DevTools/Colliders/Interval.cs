namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>A range of numbers along one axis.</summary>
public readonly record struct Interval(float Min, float Max)
{
    public float Center => (Min + Max) * .5f;
    public float Size => Max - Min;
    public Interval LowerHalf => new(Min, Center);
    public Interval UpperHalf => new(Center, Max);

    public static Interval From(float a, float b, float c) => new(MathF.Min(a, MathF.Min(b, c)), MathF.Max(a, MathF.Max(b, c)));

    /// <summary>Whether the intervals overlap or touch.</summary>
    public bool Intersects(Interval other) => Min <= other.Max && other.Min <= Max;
}
