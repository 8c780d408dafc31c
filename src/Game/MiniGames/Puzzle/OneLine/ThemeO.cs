namespace LanternStreet.Game.MiniGames.Puzzle.OneLine;

/// <summary>The colours of a string of lights. One theme is chosen for each level.</summary>
/// <param name="dotColor">The hooks between which the string hangs.</param>
/// <param name="drawingLineColor">The line that follows the pointer.</param>
/// <param name="lineColor">The lights that are on.</param>
public sealed record ThemeO(SKColor dotColor, SKColor drawingLineColor, SKColor lineColor)
{
    public static readonly IReadOnlyList<ThemeO> Themes =
    [
        new(Colors.Rgb(0xffe3a6), Colors.Rgb(0xffd98a), Colors.Rgb(0xffc24d)),
        new(Colors.Rgb(0xffd3c4), Colors.Rgb(0xffb59d), Colors.Rgb(0xff8f6b)),
        new(Colors.Rgb(0xcdf5e4), Colors.Rgb(0x9ceccb), Colors.Rgb(0x5fe0ac)),
        new(Colors.Rgb(0xd3e8ff), Colors.Rgb(0xa8d4ff), Colors.Rgb(0x74bbff)),
    ];
}
