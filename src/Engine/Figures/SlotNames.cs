namespace LanternStreet.Engine.Figures;

/// <summary>The slots that content files may name. A slot is a place on a figure that shows one part.</summary>
static class SlotNames
{
    /// <summary>The slots of a person's look.</summary>
    public static readonly string[] Worn = ["face", "hair", "eyes", "brows", "nose", "mouth", "glasses", "clothes", "shoes"];

    /// <summary>The slots that an animation can fill.</summary>
    public static readonly string[] Animated =
    [
        "face", "hair", "eyes", "brows", "nose", "mouth", "glasses", "clothes",
        "handL", "handR", "holdL", "holdR", "holdBoth", "sign",
    ];
}
