using LanternStreet.Engine.Window;
using LanternStreet.Game.App;

namespace LanternStreet.Tests.App;

public class CommandLineTests
{
    [Theory]
    [InlineData("", Command.Play, null, PainterKind.Automatic)]
    [InlineData("--bench", Command.Bench, null, PainterKind.Automatic)]
    [InlineData("--bench all", Command.Bench, "all", PainterKind.Automatic)]
    [InlineData("--gallery --painter cpu", Command.Gallery, null, PainterKind.Cpu)]
    public void Valid_options_are_parsed(string line, Command command, string? argument, PainterKind painter)
    {
        Assert.True(CommandLine.TryParse(line.Split(' ', StringSplitOptions.RemoveEmptyEntries), out var options, out _));
        Assert.Equal(new CommandLine(command, argument, painter), options);
    }

    [Theory]
    [InlineData("gym")]
    [InlineData("--painter")]
    [InlineData("--gallery gym bank")]
    [InlineData("--gallery --bench")]
    public void Invalid_options_are_an_error(string line) => Assert.False(CommandLine.TryParse(line.Split(' '), out _, out _));
}
