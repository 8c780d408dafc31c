using LanternStreet.Tests.Bench.Core;
using LanternStreet.Tests.Bench.Lives;

switch (args)
{
    case ["--core"]:
        CoreBenchmark.Print();
        return 0;
    case ["--lives"]:
        LifeReport.Print();
        WritingReport.Print();
        StallReport.Print();
        return 0;
    case ["--writing"]:
        WritingReport.Print();
        return 0;
    case ["--stall"]:
        StallReport.Print();
        return 0;
    default:
        Console.Error.WriteLine("""
            Bench --core: how fast years pass, tables load and lives are saved
            Bench --lives: where a careful, an average and a careless player stand after a week, a month and some years
            Bench --writing: how hard the tile game is, and what an hour of writing earns
            Bench --stall: what the night stall earns at every price
            """);
        return 1;
}
