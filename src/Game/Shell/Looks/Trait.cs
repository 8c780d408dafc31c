namespace LanternStreet.Game.Shell.Looks;

/// <summary>What can be chosen about a role's look, in the order in which a life keeps it.</summary>
public enum Trait
{
    Hair,
    Face,
    Nose,
    Eyebrow,
    Eye,
    Clothes,
    Glasses,
    Body,
    Skin,
    HairColour,
    ClothesColour,
}
