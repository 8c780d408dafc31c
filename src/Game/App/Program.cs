/*
 * Parses the arguments and answers help and version directly; any other command goes to a
 * Launcher, whose result becomes the exit code.
 */
using LanternStreet.Engine.Window;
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
        int exitCode;
        // The using ends before SystemExit.Now, so the folder lock is released first.
        using (var launcher = new Launcher(options)) exitCode = launcher.Run();
        SystemExit.Now(exitCode);
        return exitCode;
}
