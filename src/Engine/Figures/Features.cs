namespace LanternStreet.Engine.Figures;

/// <summary>
/// What makes one face differ from all others with the same parts. Sizes are factors, the rest are units of a head
/// that is 140 high.
/// </summary>
public sealed record Features
{
    /// <summary>Width and height of the whole head.</summary>
    public float HeadWidth { get; init; } = 1;
    public float HeadHeight { get; init; } = 1;

    /// <summary>How much further apart the eyes are, how much lower, how large, and how much their outer corners hang.</summary>
    public float EyeGap { get; init; }
    public float EyeDrop { get; init; }
    public float EyeSize { get; init; } = 1;
    public float EyeTilt { get; init; }

    public float BrowDrop { get; init; }

    public float NoseSize { get; init; } = 1;
    public float NoseDrop { get; init; }

    public float MouthWidth { get; init; } = 1;
    public float MouthDrop { get; init; }

    public float EarSize { get; init; } = 1;
}
