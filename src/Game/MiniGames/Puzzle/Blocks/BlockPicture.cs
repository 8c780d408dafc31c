using LanternStreet.Core.MiniGames.Blocks;

namespace LanternStreet.Game.MiniGames.Puzzle.Blocks;

/// <summary>The pictures of the parcels.</summary>
static class BlockPicture
{
    public static string PathOf(BlockType type) => type switch
    {
        BlockType.YELLOW => "blocks/yellow",
        BlockType.GREEN => "blocks/green",
        BlockType.BLUE => "blocks/blue",
        BlockType.BOMB => "blocks/bomb",
        BlockType.RECOVER => "blocks/recover",
        BlockType.ALLUNLOCK => "blocks/allunlock",
        _ => "blocks/next",
    };

    public static string PathOf(WorkGameBlock block, BlockStatus status) => status switch
    {
        BlockStatus.EMPTY => "blocks/empty",
        BlockStatus.LOCK => "blocks/closed",
        _ => PathOf(block.blockType),
    };
}
