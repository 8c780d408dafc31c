namespace LanternStreet.Game.MiniGames.Puzzle.Reflex;

/// <summary>A colour of the ring, with an icon of its own that also names it.</summary>
sealed record ReflexColor(SKColor Color, string Icon, int NameTextId)
{
    /// <summary>By the number of the colour.</summary>
    public static readonly IReadOnlyList<ReflexColor> All =
    [
        new(Colors.Rgb(0xffe45c), "sun", Txt.Sun),
        new(Colors.Rgb(0x9aa3bd), "moon", Txt.Moon),
        new(Colors.Rgb(0x4385ff), "fish", Txt.Fish),
        new(Colors.Rgb(0xff7a3c), "leaf", Txt.Leaf),
    ];

    public SKColor InkColor { get; } = Theme.Dark.Fade(.82f);

    static class Txt
    {
        public const int Sun = 779610;
        public const int Moon = 779611;
        public const int Fish = 779612;
        public const int Leaf = 779613;
    }
}
