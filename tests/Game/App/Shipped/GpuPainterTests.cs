using LanternStreet.Game.App;
using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.App.Shipped;

public sealed class GpuPainterTests : IDisposable
{
    /// <summary>The share of the picture that may differ: edges are smoothed differently, and people move.</summary>
    const double Tolerance = .008;

    readonly TestMachine machine = new();

    public void Dispose() => machine.Dispose();

    [Theory]
    [InlineData("charts")]       // text, lines and shadows
    [InlineData("home-3-night")] // blurs, lights and cached pictures
    [InlineData("gym")]          // a person, and a panel above a room
    public void Software_OpenGL_paints_what_the_CPU_paints(string page)
    {
        Assert.Contains(GalleryPage.All, candidate => candidate.Name == page);
        var screen = new VirtualScreen(machine);
        var stage = TestGame.Create();
        stage.SetLanguage(Language.English);
        GalleryScene.Open(stage, page);
        stage.Advance(10);
        var expected = VirtualScreen.ViewOf(stage);
        machine.Variables["LIBGL_ALWAYS_SOFTWARE"] = "1";
        var game = machine.StartGame("--painter", "gpu", "--gallery", page);

        machine.WaitUntil(() => game.HasExited || screen.DifferenceFrom(expected) < Tolerance, "the same picture");

        Assert.False(game.HasExited, game.Errors);
        Assert.Equal(ExitCode.Success, game.EndWith("TERM"));
    }
}
