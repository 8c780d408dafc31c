using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

public class GallerySequenceTests
{
    /// <summary>As in the benchmark of all pages, which stays in one process.</summary>
    [Fact]
    public void All_pages_can_be_shown_one_after_another_on_one_stage()
    {
        var game = TestGame.Create();
        foreach (var page in GalleryPage.All)
        {
            game.Popups.CloseAll();
            game.Screen.Clear();
            game.Screen.Add(page.CreateScene(game));
            game.Advance(.5);
            page.Panel?.Invoke(game).Open(game);
            game.Advance(.5);
        }
    }
}
