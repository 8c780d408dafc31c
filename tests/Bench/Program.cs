using LanternStreet.Tests.Bench.Core;

switch (args)
{
    case ["--core"]:
        CoreSpeed.Print();
        return 0;
    default:
        Console.Error.WriteLine("Bench --core: how fast years pass, tables load and lives are saved");
        return 1;
}
