/*
 * Checks the parcel game: what touching a block does to points, health and level, how a new grid
 * starts, and how a finished game is paid. Most tests build a small grid with known blocks and
 * touch them through BlockFunction, which works on the same block objects that the tests read
 * afterwards. The last test goes through life.Blocks, which allows one paid game a week.
 */
using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Blocks;
using LanternStreet.Tests.Core.Ecommerce;

namespace LanternStreet.Tests.Core.MiniGames;

public class BlockGameTests
{
    const int Rows = 5;
    const int Columns = 5;

    /// <summary>A grid of yellow parcels with one special parcel, which is face up, and some others.</summary>
    static BlockGameManager Create(int faceUp, params (int Index, BlockType Type)[] specials)
    {
        // A new array holds the default block type, which is yellow, so only the special blocks
        // need to be set. Blocks are numbered row by row: index 12 is row 2, column 2.
        var types = new BlockType[Rows * Columns];
        foreach (var (index, type) in specials) types[index] = type;
        return new BlockGameManager(new Random(1), new WorkGameGrid(Rows, types, faceUp));
    }

    [Theory]
    [InlineData(0, 3, 5)] // in a corner
    [InlineData(12, 8, 16)] // in the middle
    public void A_bomb_collects_its_neighbours_and_shows_the_ring_around_them(int index, int collected, int shown)
    {
        var game = Create(index, (index, BlockType.BOMB));

        game.BlockFunction(game.gameGrid.blockList[index]);

        // A bomb in a corner has 3 neighbours, and the ring around them has 5 blocks. In the
        // middle there are 8 and 16.
        Assert.Equal(collected * 10, game.Points);
        Assert.Equal(125, game.health);
        Assert.Equal(shown, game.gameGrid.blockList.Count(block => block.blockStatus == BlockStatus.UNLOCK));
    }

    [Fact]
    public void A_bomb_only_turns_over_other_bombs_and_the_next_level_and_pays_nothing_twice()
    {
        var game = Create(12, (12, BlockType.YELLOW), (6, BlockType.BOMB), (7, BlockType.NEXT), (11, BlockType.RECOVER), (8, BlockType.BOMB));
        var blocks = game.gameGrid.blockList;
        game.BlockFunction(blocks[12]);
        game.BlockFunction(blocks[6]);

        // The bomb has six ordinary neighbours left, less one that was collected before, and a recovery.
        Assert.Equal((1, BlockStatus.UNLOCK, BlockStatus.EMPTY), (game.levels, blocks[7].blockStatus, blocks[11].blockStatus));
        // The first parcel pays 10. The bomb then collects 0, 1, 2, 5 and 10 for another 50, but
        // not 12 again. The health starts at 150, loses 10 for the parcel and 25 for the bomb, and
        // gains 30 from the recovery at 11.
        Assert.Equal((10 + 50, 150 - 10 - 25 + 30), (game.Points, game.health));
    }

    [Theory]
    [InlineData(150, 150)]
    [InlineData(-143, 3)]
    [InlineData(0, 75)]
    [InlineData(-999, 0)]
    public void Half_of_the_health_left_is_paid_up_to_a_limit(int change, int reward)
    {
        var game = Create(0);

        game.changeHealth(change);

        // A game starts with 150 health, so no change gives 75. With 7 left, the half is rounded
        // down to 3, and a loss greater than the health gives 0 rather than a negative reward.
        Assert.Equal(reward, game.Reward);
    }

    [Fact]
    public void Without_health_only_recovery_and_the_next_level_can_be_touched()
    {
        var types = new[] { BlockType.YELLOW, BlockType.BOMB, BlockType.ALLUNLOCK, BlockType.RECOVER, BlockType.NEXT };
        var game = new BlockGameManager(new Random(1), new WorkGameGrid(1, types, [0, 1, 2, 3, 4]));
        game.changeHealth(-141);

        // A yellow parcel costs 10 health and only 9 are left, so the touch returns no blocks and
        // takes nothing.
        Assert.Empty(game.BlockFunction(game.gameGrid.blockList[0]));
        Assert.Equal(9, game.health);
        game.BlockFunction(game.gameGrid.blockList[3]);
        game.BlockFunction(game.gameGrid.blockList[4]);
        // The recovery adds 30 and the next level another 60, which makes 99.
        Assert.Equal((9 + 30 + 60, 2), (game.health, game.levels));
    }

    [Fact]
    public void The_corners_and_the_middle_start_face_up_whatever_lies_there()
    {
        var openTypes = new HashSet<BlockType>();
        foreach (var seed in Enumerable.Range(0, 200))
        {
            var blocks = new BlockGameManager(new Random(seed)).gameGrid.blockList;
            // The indexes fit 13 rows of 8 blocks: 0, 7, 96 and 103 are the corners, and 52 is row
            // 6, column 4.
            Assert.Equal([0, 7, 52, 96, 103], blocks.Index().Where(block => block.Item.blockStatus == BlockStatus.UNLOCK).Select(block => block.Index));
            openTypes.UnionWith(blocks.Where(block => block.blockStatus == BlockStatus.UNLOCK).Select(block => block.blockType));
        }

        // Over 200 seeds each block type must turn up in an open place at least once, so the
        // starting places are not kept free of any type.
        Assert.Equal(Enum.GetValues<BlockType>().Length, openTypes.Count);
    }

    [Fact]
    public void A_game_is_paid_once_a_week_and_only_if_it_was_played()
    {
        var life = TestShop.Create();
        var untouched = life.Blocks.InitGame();
        // Leaving an untouched game pays nothing and does not use up the game of the week. The
        // tuple is evaluated from left to right, so the refusal is asked for after the exit.
        Assert.Equal((0, null), (life.Blocks.exitGame(untouched), life.Blocks.RefusalOfGame()));

        var money = life.PlayerData.money;
        var game = new BlockBot(isCareful: true).Play(new Random(1));
        var pay = life.Blocks.exitGame(game);

        Assert.Equal(money + pay, life.PlayerData.money);
        Assert.Equal((game.Points + game.Reward, game.Points), (pay, life.PlayerData.businessCompanyBase.fans));
        Assert.NotNull(life.Blocks.RefusalOfGame());
        // The same game object is handed in again and must not be paid twice.
        Assert.Equal(0, life.Blocks.exitGame(game));
        life.PlayerData.weeks++;
        Assert.Null(life.Blocks.RefusalOfGame());
    }
}
