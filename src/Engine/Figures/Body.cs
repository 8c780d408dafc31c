namespace LanternStreet.Engine.Figures;

/// <summary>
/// The measures of one kind of body. An adult is about 510 units high. `Profile` is the width of the chest from the neck
/// to the hips, 1 being the width of the drawings.
/// </summary>
public sealed record Body(
    float Leg,
    float Torso,
    float Arm,
    float Neck,
    float NeckWidth,
    float Shoulder,
    float Hip,
    float Limb,
    float Head,
    float Scale,
    float[] Profile);
