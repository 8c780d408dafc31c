namespace LanternStreet.Engine.Figures;

/// <summary>How a carried item poses the arm: a bag hangs from a straight arm, a cup is carried on a bent one.</summary>
enum ArmLoad
{
    None,
    Hanging,
    OnBentArm,
}
