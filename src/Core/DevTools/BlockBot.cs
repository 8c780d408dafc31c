using LanternStreet.Core.MiniGames.Blocks;

namespace LanternStreet.Core.DevTools;

/// <summary>Plays the unpacking game with what a player can see.</summary>
/// <param name="isCareful">Whether it weighs what a parcel earns and shows. Otherwise it touches any.</param>
public sealed class BlockBot(bool isCareful)
{
    const double PointsOfUnknownBlock = 20;
    const double PointsPerHealth = 1.4;
    const double ValueOfView = 2.5;

    /// <summary>Plays a game to its end.</summary>
    public BlockGameManager Play(Random random)
    {
        var game = new BlockGameManager(random);
        while (!game.IsOver) game.BlockFunction(Choose(game, random));
        return game;
    }

    /// <summary>Returns the parcel that it touches next. The game must not be over.</summary>
    public WorkGameBlock Choose(BlockGameManager game, Random random)
    {
        var choices = game.gameGrid.blockList.Where(game.CanTouch).ToList();
        return isCareful ? choices.MaxBy(block => ValueOf(block, game.gameGrid))! : choices[random.Next(choices.Count)];
    }

    /// <summary>A guess of how many points a touch is worth.</summary>
    static double ValueOf(WorkGameBlock block, WorkGameGrid grid)
    {
        var locked = grid.Around(block, reach: 1).Count(other => other.blockStatus == BlockStatus.LOCK);
        return block.blockType switch
        {
            BlockType.RECOVER => 1000,
            BlockType.ALLUNLOCK => grid.blockList.Count(other => other.blockStatus == BlockStatus.LOCK) * ValueOfView - Price(),
            BlockType.BOMB => grid.Around(block, reach: 1).Sum(PointsInBlast) - Price(),

            // Whatever else is worth its health comes before the next level.
            BlockType.NEXT => 5,
            _ => block.Points - Price() + locked * ValueOfView - 20,
        };

        double Price() => block.Cost * PointsPerHealth;
    }

    static double PointsInBlast(WorkGameBlock block) => block.blockStatus switch
    {
        BlockStatus.EMPTY => 0,
        BlockStatus.LOCK => PointsOfUnknownBlock,
        _ => block.Points,
    };
}
