namespace LanternStreet.Engine.Effects;

/// <summary>Any value between two, or one alone.</summary>
public readonly record struct Between(float Least, float Most)
{
    public float Any(Random dice) => float.Lerp(Least, Most, dice.NextSingle());

    public static implicit operator Between(float value) => new(value, value);
    public static implicit operator Between((float Least, float Most) values) => new(values.Least, values.Most);
}
