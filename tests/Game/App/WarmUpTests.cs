using LanternStreet.Game.App;

namespace LanternStreet.Tests.App;

public class WarmUpTests
{
    /// <summary>The warm-up runs in the background at every start, in a life that has not begun.</summary>
    [Fact]
    public void Every_panel_of_the_warm_up_opens() => WarmUp.Run(TestGame.Create());
}
