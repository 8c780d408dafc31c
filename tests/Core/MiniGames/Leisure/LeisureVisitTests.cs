/*
 * Checks what a visit to the leisure puzzles pays and which level follows a completed one. A visit
 * collects awards from CompleteLevel and Multiply, and only Settle moves them to the player,
 * together with the cost in time and energy.
 */
using LanternStreet.Core.MiniGames.Leisure;
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.MiniGames.Leisure;

public class LeisureVisitTests
{
    [Theory]
    [InlineData(0, false, 0, 0)]
    [InlineData(3, true, 100, 50)]
    public void A_visit_pays_its_levels_once_and_always_takes_time_and_energy(int levels, bool hasClip, int money, int points)
    {
        var life = CreateLifeWith(null);
        var player = life.PlayerData;
        life.OpenCashFlow();
        player.myWeekTasks.Add(new MyWeekTask { id = TaskId.Week.SolveSudoku, maxValue = 9 });
        var before = (player.money, player.point, player.energy, player.hour);

        var visit = new LeisureVisit(life);
        for (var level = 0; level < levels; level++)
        {
            // The clip multiplies the award of the first level only, so Multiply needs the object
            // that CompleteLevel returned for it.
            var award = visit.CompleteLevel(LeisurePuzzle.Sudoku);
            if (hasClip && level == 0) visit.Multiply(award);
        }
        // Completing levels must not touch the player's money, points, energy or hour before the
        // visit is settled.
        Assert.Equal(before, (player.money, player.point, player.energy, player.hour));
        visit.Settle();
        // A second call must add nothing: energy falls by 10 and not by 20, even for a visit
        // without a completed level.
        visit.Settle();

        Assert.Equal((before.money + money, before.point + points, before.energy - 10, before.hour + 2),
            (player.money, player.point, player.energy, player.hour));
        Assert.Equal((money, money), (player.dayCashFlow.game, player.moneyFluList[^1].game));
        Assert.Equal((1 + levels, levels), (player.SudokuLevel, player.myWeekTasks[0].currValue));
    }

    public static TheoryData<LeisurePuzzle, int, int> Levels => new()
    {
        { LeisurePuzzle.Sudoku, 99, 100 },
        { LeisurePuzzle.Sudoku, 100, 1 },
        { LeisurePuzzle.BoxPushing, 0, 2 }, // an old life may hold 0, which is played as level 1
        { LeisurePuzzle.BoxPushing, 150, 100 },
        { LeisurePuzzle.Polygons, 0, 1 },
        { LeisurePuzzle.Polygons, 398, 199 },
        { LeisurePuzzle.ColourPattern, 72, 35 },
        { LeisurePuzzle.OneLine, 300, 300 },
    };

    [Theory]
    [MemberData(nameof(Levels))]
    public void The_last_levels_are_played_again(LeisurePuzzle puzzle, int level, int nextLevel)
    {
        var life = CreateLifeWith(null);
        // Field returns a reference into the player's data, so this assignment stores the level
        // there.
        puzzle.Field(life.PlayerData) = level;

        new LeisureVisit(life).CompleteLevel(puzzle);

        // LevelOf gives the level to be played, which can differ from the stored number. Polygons
        // goes from 0 to 1 where BoxPushing goes from 0 to 2.
        Assert.Equal(nextLevel, puzzle.LevelOf(life.PlayerData));
    }
}
