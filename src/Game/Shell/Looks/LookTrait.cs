namespace LanternStreet.Game.Shell.Looks;

/// <summary>The parts of the player's look that can be chosen. Saves store them in this order.</summary>
public enum LookTrait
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
