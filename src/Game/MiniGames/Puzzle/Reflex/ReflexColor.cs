namespace LanternStreet.Game.MiniGames.Puzzle.Reflex;

/// <summary>A colour of the ring, with an icon of its own.</summary>
sealed record ReflexColor(SKColor Color, string Icon)
{
    /// <summary>By the number of the colour.</summary>
    public static readonly IReadOnlyList<ReflexColor> All =
    [
        new(Colors.Rgb(0xffe45c), "sun"),
        new(Colors.Rgb(0x9aa3bd), "moon"),
        new(Colors.Rgb(0x4385ff), "fish"),
        new(Colors.Rgb(0xff7a3c), "leaf"),
    ];

    public SKColor InkColor { get; } = Theme.Dark.Fade(.82f);
}
