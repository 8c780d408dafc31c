using LanternStreet.Tests.Bench.Core;
using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.Earnings;

switch (args)
{
    case ["--core"]:
        CoreBenchmark.Print();
        return 0;
    case ["--lives"]:
        LifeReport.Print();
        EarningsReport.Print();
        return 0;
    case ["--earnings"]:
        EarningsReport.Print();
        return 0;
    default:
        Console.Error.WriteLine("""
            Bench --core: how fast years pass, tables load and lives are saved
            Bench --lives: how far a careful, an average and a careless player get, and what each way of earning brings
            Bench --earnings: only the second half of that
            """);
        return 1;
}
