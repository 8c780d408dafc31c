namespace LanternStreet.Core.Ids;

/// <summary>The graphic styles of games. Each is also the GameCommon text with its name.</summary>
public static class GraphicStyle
{
    public const int HandDrawn = 43110;
    public const int PaperCut = 43111;
    public const int Pixels = 43112;
    public const int Clay = 43113;
    public const int InkWash = 43114;
    public const int Knitted = 43115;
    public const int Neon = 43116;
    public const int OldFilm = 43117;

    public static IReadOnlyList<int> All { get; } = [HandDrawn, PaperCut, Pixels, Clay, InkWash, Knitted, Neon, OldFilm];
}
