namespace LanternStreet.Core.Ids;

/// <summary>One of the five attributes. The values are the ids that <c>DataManager.ChangePro</c> takes.</summary>
public enum AttributeKind
{
    Leader = 1,
    Social = 2,
    Foresight = 3,
    Passion = 4,
    Iq = 5,
}

/// <summary>
/// A value for each of the five attributes: what the role has, gains, or is asked for. Tables list them in different orders;
/// each row type converts its own order once.
/// </summary>
public readonly record struct Attributes(int Leader = 0, int Social = 0, int Foresight = 0, int Passion = 0, int Iq = 0)
{
    /// <summary>The five kinds, in the order in which screens list them.</summary>
    public static IReadOnlyList<AttributeKind> Kinds { get; } = Enum.GetValues<AttributeKind>();

    public int this[AttributeKind kind] => kind switch
    {
        AttributeKind.Leader => Leader,
        AttributeKind.Social => Social,
        AttributeKind.Foresight => Foresight,
        AttributeKind.Passion => Passion,
        AttributeKind.Iq => Iq,
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, null),
    };

    /// <summary>Builds the record from a function that gives the value of each kind.</summary>
    public static Attributes From(Func<AttributeKind, int> valueOf) => new(
        Leader: valueOf(AttributeKind.Leader),
        Social: valueOf(AttributeKind.Social),
        Foresight: valueOf(AttributeKind.Foresight),
        Passion: valueOf(AttributeKind.Passion),
        Iq: valueOf(AttributeKind.Iq));

    public static Attributes operator +(Attributes left, Attributes right) => From(kind => left[kind] + right[kind]);

    public static Attributes operator *(Attributes values, int factor) => From(kind => values[kind] * factor);

    /// <summary>How many points are missing to the required values, all kinds together.</summary>
    public int MissingTo(Attributes required)
    {
        var current = this;
        return Kinds.Sum(kind => Math.Max(0, required[kind] - current[kind]));
    }

    /// <summary>Whether every value is at least as high as the required one.</summary>
    public bool Meets(Attributes required) =>
        Leader >= required.Leader
        && Social >= required.Social
        && Foresight >= required.Foresight
        && Passion >= required.Passion
        && Iq >= required.Iq;
}
