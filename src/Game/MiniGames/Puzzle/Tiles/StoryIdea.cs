using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Game.MiniGames.Puzzle.Tiles;

/// <summary>The look of one type of tile: a drawing on a slip of coloured paper.</summary>
sealed record StoryIdea(string PicturePath, SKColor PaperColor)
{
    /// <summary>One for each <see cref="GameItem.ItemType"/>.</summary>
    public static IReadOnlyList<StoryIdea> All { get; } =
    [
        new("ideas/rocket", Colors.Rgb(0xbfe0ff)),
        new("ideas/ghost", Colors.Rgb(0xb9a5f2)),
        new("ideas/key", Colors.Rgb(0xfffdf6)),
        new("ideas/cat", Colors.Rgb(0xffe08a)),
        new("ideas/castle", Colors.Rgb(0xf0f6d2)),
        new("ideas/ship", Colors.Rgb(0xa8e8ea)),
        new("ideas/letter", Colors.Rgb(0xffe9f0)),
        new("ideas/magnifier", Colors.Rgb(0xffd9b8)),
        new("ideas/moon", Colors.Rgb(0x6f8be6)),
        new("ideas/volcano", Colors.Rgb(0xffece0)),
        new("ideas/dragon", Colors.Rgb(0xfffbe0)),
        new("ideas/robot", Colors.Rgb(0xc8f0c4)),
        new("ideas/potion", Colors.Rgb(0xf0dcff)),
        new("ideas/lantern", Colors.Rgb(0xfff1c9)),
    ];
}
