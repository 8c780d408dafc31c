using System.Diagnostics.CodeAnalysis;
using LanternStreet.Engine.Window;

namespace LanternStreet.Game.App;

/// <summary>What the program was started to do.</summary>
public enum Command
{
    Play,
    Gallery,
    Bench,
    FirstPicture,
    Help,
    Version,
}

/// <summary>The parsed command line.</summary>
/// <param name="Argument">The word after --gallery or --bench, or null.</param>
public sealed record CommandLine(
    Command Command = Command.Play, string? Argument = null, PainterKind Painter = PainterKind.Automatic,
    bool IsTestBuild = false)
{
    public const string Usage = """
        Usage: LanternStreet [OPTION]...
        Without an option, the game starts.

          --painter gpu|cpu    paint with OpenGL or without it, instead of choosing automatically
          --help               print this text
          --version            print the version
          --dev                play a test build, with saves of its own: the cash on the map opens the developer panel

        For developers. These do not read or write saves and settings:
          --gallery [PAGE]     show every screen, interface block, room, person, effect and sound
          --bench [all|PAGE]   measure the frame times of typical gallery pages, of all, or of one
          --bench memory       measure the memory that an hour of random play takes
          --first-picture      measure the start-up time
        """;

    static readonly Dictionary<string, Command> Commands = new()
    {
        ["--gallery"] = Command.Gallery,
        ["--bench"] = Command.Bench,
        ["--first-picture"] = Command.FirstPicture,
        ["--help"] = Command.Help,
        ["-h"] = Command.Help,
        ["--version"] = Command.Version,
    };

    static readonly Dictionary<string, PainterKind> Painters = new() { ["gpu"] = PainterKind.Gpu, ["cpu"] = PainterKind.Cpu };

    /// <summary>Parses the program's arguments. If they are invalid, returns false and a sentence that says why.</summary>
    public static bool TryParse(IEnumerable<string> arguments, out CommandLine options, [NotNullWhen(false)] out string? error)
    {
        var words = new Queue<string>(arguments);
        options = new CommandLine();
        error = null;
        while (error == null && words.TryDequeue(out var word))
        {
            if (word == "--painter")
            {
                var name = TakeArgument(words) ?? "";
                if (Painters.TryGetValue(name, out var painter)) options = options with { Painter = painter };
                else error = "--painter must be followed by gpu or cpu.";
            }
            else if (word == "--dev")
            {
                options = options with { IsTestBuild = true };
            }
            else if (!Commands.TryGetValue(word, out var command))
            {
                error = $"Unknown option '{word}'.";
            }
            else if (options.Command != Command.Play)
            {
                error = $"{word} cannot be combined with the option before it.";
            }
            else
            {
                var argument = command is Command.Gallery or Command.Bench ? TakeArgument(words) : null;
                options = options with { Command = command, Argument = argument };
            }
        }
        return error == null;
    }

    /// <summary>Removes and returns the next word, unless it is an option.</summary>
    static string? TakeArgument(Queue<string> words) =>
        words.TryPeek(out var word) && !word.StartsWith('-') ? words.Dequeue() : null;
}
