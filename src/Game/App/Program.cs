using LanternStreet.Game.App;

if (!CommandLine.TryParse(args, out var options, out var error))
{
    ErrorOutput.WriteLine($"{error} Run with --help to see the options.");
    return ExitCode.WrongUsage;
}

switch (options.Command)
{
    case Command.Help:
        Console.WriteLine(CommandLine.Usage);
        return ExitCode.Success;
    case Command.Version:
        Console.WriteLine(ProgramInfo.NameAndVersion);
        return ExitCode.Success;
    default:
        using (var launcher = new Launcher(options)) return launcher.Run();
}
