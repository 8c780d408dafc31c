namespace LanternStreet.Engine.Figures;

/// <summary>The slots that content files may name. A slot is a place on a figure that shows one part.</summary>
static class SlotNames
{
    /// <summary>The folder of the hats, beards and carried items, which need no slot.</summary>
    public const string Extra = "extra";

    /// <summary>The slots of a person's look.</summary>
    public static readonly string[] Worn = ["face", "hair", "eyes", "brows", "nose", "mouth", "glasses", "clothes", "shoes"];

    /// <summary>The slots that an animation can fill.</summary>
    public static readonly string[] Animated =
    [
        "face", "hair", "eyes", "brows", "nose", "mouth", "glasses", "clothes",
        "handL", "handR", "holdL", "holdR", "holdBoth", "sign",
    ];

    /// <summary>The folder in "parts" that holds what a slot can show.</summary>
    public static string FolderOf(string slot) => slot switch
    {
        "handL" or "handR" => "hand",
        "holdL" or "holdR" or "holdBoth" or "sign" => Extra,
        _ => slot,
    };
}
