namespace LanternStreet.Engine.Figures;

/// <summary>The measures of one body type, from rig.json. An adult is about 510 units high.</summary>
/// <param name="LegLength">Length from hip to ankle.</param>
/// <param name="TorsoLength">Length from the base of the neck to the hips.</param>
/// <param name="ArmLength">Length from shoulder to wrist.</param>
/// <param name="NeckLength">Length of the neck.</param>
/// <param name="NeckHalfWidth">Distance from the middle of the neck to its edge.</param>
/// <param name="ShoulderOffset">Distance from the middle of the body to a shoulder joint.</param>
/// <param name="HipOffset">Distance from the middle of the body to a hip joint.</param>
/// <param name="LimbScale">Factor for the thickness of arms and legs and the size of hands and shoes.</param>
/// <param name="HeadScale">Factor for the size of the head.</param>
/// <param name="Scale">Factor for the whole figure.</param>
/// <param name="Profile">Factors for the width of the torso at five heights, from the neck to the hips.</param>
sealed record BodyMeasures(
    float LegLength,
    float TorsoLength,
    float ArmLength,
    float NeckLength,
    float NeckHalfWidth,
    float ShoulderOffset,
    float HipOffset,
    float LimbScale,
    float HeadScale,
    float Scale,
    float[] Profile)
{
    public const int ProfileLength = 5;
}
