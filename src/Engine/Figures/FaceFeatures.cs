namespace LanternStreet.Engine.Figures;

/// <summary>
/// The positions and sizes that make a face differ from others with the same parts. Sizes are factors. Offsets are in units,
/// and a head is 140 units high.
/// </summary>
public sealed record FaceFeatures
{
    public float HeadWidth { get; set; } = 1;
    public float HeadHeight { get; set; } = 1;

    /// <summary>Moves each eye outwards. The "Drop" offsets move a feature down.</summary>
    public float EyeGap { get; set; }
    public float EyeDrop { get; set; }
    public float EyeSize { get; set; } = 1;

    /// <summary>Degrees by which the outer corners of the eyes are lowered.</summary>
    public float EyeTilt { get; set; }

    public float BrowDrop { get; set; }

    public float NoseSize { get; set; } = 1;
    public float NoseDrop { get; set; }

    public float MouthWidth { get; set; } = 1;
    public float MouthDrop { get; set; }

    public float EarSize { get; set; } = 1;
}
