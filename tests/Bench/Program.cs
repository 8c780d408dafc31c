/*
 * Chooses one bench tool from the command line and runs it. The switch matches the whole argument
 * list, so a missing or surplus argument falls through to the help text unless a case accepts a
 * variable number. Reports and level writers return 0 once they finish, the mini-game report
 * supplies its own exit code, and unknown input returns 1.
 */
using LanternStreet.Tests.Bench.Companies;
using LanternStreet.Tests.Bench.Core;
using LanternStreet.Tests.Bench.Games;
using LanternStreet.Tests.Bench.Levels;
using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.Earnings;
using LanternStreet.Tests.Bench.Scenes;

switch (args)
{
    case ["--core"]:
        CoreBenchmark.Print();
        return 0;
    case ["--map"]:
        MapReport.Print();
        return 0;
    // This covers the output of --friends and --earnings as well, which exist to run those parts
    // alone.
    case ["--lives"]:
        LifeReport.Print();
        LifeReport.PrintFriendships();
        EarningsReport.Print();
        return 0;
    case ["--friends"]:
        LifeReport.PrintFriendships();
        return 0;
    case ["--companies"]:
        CompaniesReport.Print();
        ShopReport.Print();
        return 0;
    case ["--shops"]:
        ShopReport.Print();
        return 0;
    case ["--earnings"]:
        EarningsReport.Print();
        return 0;
    case ["--stories"]:
        StoryReport.Print();
        return 0;
    // Any number of step ids may follow, including none, which passes an empty list. An id that is
    // not a whole number makes int.Parse throw.
    case ["--scenes", .. var steps]:
        SceneSheets.Write([.. steps.Select(int.Parse)]);
        return 0;
    case ["--games"]:
        return GamesReport.Print();
    case ["--games", var game]:
        return GamesReport.Print(game);
    case ["--write-levels", "ball"]:
        BallLevelWriter.WriteAll();
        return 0;
    case ["--write-levels", "boxes"]:
        SokobanLevelWriter.WriteAll();
        return 0;
    // This case must stand before the next one, whose slice also matches an empty rest and would
    // take over the call without level numbers.
    case ["--write-levels", "match3"]:
        Match3LevelWriter.WriteAll();
        return 0;
    // The numbers after the name select levels, so "match3 4 9" writes only levels 4 and 9.
    case ["--write-levels", "match3", .. var levels]:
        Match3LevelWriter.Write(levels.Select(int.Parse));
        return 0;
    case ["--write-levels", "oneline"]:
        OneLineLevelWriter.WriteAll();
        return 0;
    case ["--write-levels", "pattern"]:
        PatternLevelWriter.WriteAll();
        return 0;
    case ["--write-levels", "polygon"]:
        PolygonLevelWriter.WriteAll();
        return 0;
    case ["--write-levels", "sudoku"]:
        SudokuLevelWriter.WriteAll();
        return 0;
    default:
        // The help goes to the error stream, which keeps it out of redirected reports.
        Console.Error.WriteLine("""
            Bench --core: how fast years pass, tables load and lives are saved
            Bench --map: which rules of Core use which others
            Bench --lives: how far a careful, an average and a careless player get, and what each way of earning brings
            Bench --friends: only how many days friendships take
            Bench --earnings: only what each way of earning brings
            Bench --companies: how careful, average and careless owners do with a company in ten years
            Bench --shops: the same, only with an online shop
            Bench --stories: how many stories each week brings to players, and to owners of companies
            Bench --games [GAME]: solves the levels of all mini-games or of one, and shows how difficulty rises
            Bench --write-levels GAME: writes the generated levels of ball, boxes, match3, oneline, pattern, polygon or sudoku
            """);
        return 1;
}
