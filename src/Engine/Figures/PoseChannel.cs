namespace LanternStreet.Engine.Figures;

/// <summary>
/// What an animation can move. Angles are in degrees. Arms and legs are mirrored, so equal numbers give a symmetrical pose.
/// </summary>
public enum PoseChannel
{
    /// <summary>Moves the whole figure right, moves it down, and rotates it around the hips.</summary>
    X, Y, Spin,

    /// <summary>Leans the upper body forward, turns it (-1 left, 0 front, 1 right), and raises the chest.</summary>
    Lean, Turn, Breath,

    /// <summary>Tilts the head to the right and lowers it.</summary>
    Tilt, Nod,

    /// <summary>Lifts an arm sideways: 0 hangs down, 90 is level.</summary>
    ArmL, ArmR,

    /// <summary>Swings an arm forward.</summary>
    SwingL, SwingR,

    /// <summary>Bends an elbow outwards, in the plane of the chest.</summary>
    ElbowL, ElbowR,

    /// <summary>Bends an elbow forward.</summary>
    BendL, BendR,

    /// <summary>1 draws the arm in front of the head: a hand at the mouth or at the ear.</summary>
    OverL, OverR,

    /// <summary>Spreads a leg, steps forward with it, bends its knee.</summary>
    LegL, LegR, StepL, StepR, KneeL, KneeR,

    /// <summary>1 is sitting on a chair, 0 is standing.</summary>
    Sit,

    /// <summary>How far the eyes are open, how far the brows are raised, and how much their outer ends hang.</summary>
    Lid, Brow, BrowTilt,
}
