namespace LanternStreet.Engine.Figures;

/// <summary>What a thing in the hand does to the arm: a bag pulls it down, a cup is carried on a bent one.</summary>
enum Load
{
    None,
    Hanging,
    Carried,
}
