/*
 * Checks that a life is saved when the game is ended by a signal or by the loss of its X server.
 * Each test hands its way of ending to EndAndCheckSave, which loads a prepared save, ends the game
 * and reads the save again.
 */
using LanternStreet.Game.App;

namespace LanternStreet.Tests.App.Shipped;

public sealed class ExitTests : IDisposable
{
    readonly TestMachine machine = new();

    public void Dispose() => machine.Dispose();

    [Theory]
    [InlineData("TERM")]
    [InlineData("INT")]
    [InlineData("HUP")]
    public void A_signal_saves_the_life(string signal) => EndAndCheckSave((game, _) => game.EndWith(signal));

    [Fact]
    public void The_end_of_the_screen_saves_the_life() => EndAndCheckSave((game, screen) =>
    {
        screen.Break();
        return game.WaitForExit();
    });

    void EndAndCheckSave(Func<ChildProcess, VirtualScreen, int> end)
    {
        var screen = new VirtualScreen(machine);
        var life = new SavedLife(machine, BirthStation.Born);
        var street = VirtualScreen.ViewOf(life.Game);
        var game = machine.StartGame();
        screen.ClickUntil(() => screen.Shows(street), "the street", life.LoadClicks);
        // The test's caption is still in the file, so nothing has been saved since loading and the
        // change below comes from the ending.
        Assert.Equal(SavedLife.Caption, life.Read().dataLabel);

        Assert.Equal(ExitCode.Success, end(game, screen));

        Assert.NotEqual(SavedLife.Caption, life.Read().dataLabel);
    }
}
