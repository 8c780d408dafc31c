namespace LanternStreet.Engine.Figures;

/// <summary>
/// What makes one face differ from all others with the same parts. Sizes are factors, the rest are units of a head
/// that is 140 high.
/// </summary>
public sealed record Features
{
    /// <summary>Width and height of the whole head.</summary>
    public float HeadWidth { get; set; } = 1;
    public float HeadHeight { get; set; } = 1;

    /// <summary>How much further apart the eyes are, how much lower, how large, and how much their outer corners hang.</summary>
    public float EyeGap { get; set; }
    public float EyeDrop { get; set; }
    public float EyeSize { get; set; } = 1;
    public float EyeTilt { get; set; }

    public float BrowDrop { get; set; }

    public float NoseSize { get; set; } = 1;
    public float NoseDrop { get; set; }

    public float MouthWidth { get; set; } = 1;
    public float MouthDrop { get; set; }

    public float EarSize { get; set; } = 1;
}
