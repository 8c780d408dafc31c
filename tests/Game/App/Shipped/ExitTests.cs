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
    public void A_signal_saves_the_life(string signal)
    {
        var screen = new VirtualScreen(machine);
        var life = new SavedLife(machine, BirthStation.Born);
        var street = VirtualScreen.ViewOf(life.Game);
        var game = machine.StartGame();
        screen.ClickUntil(() => screen.Shows(street), "the street", life.LoadClicks);
        Assert.Equal(SavedLife.Caption, life.Read().dataLabel);

        Assert.Equal(ExitCode.Success, game.EndWith(signal));

        Assert.NotEqual(SavedLife.Caption, life.Read().dataLabel);
    }
}
