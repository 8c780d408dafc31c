using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

public class EscapeTests
{
    /// <summary>
    /// An exam question, a paid tool, a wheel that turns by chance, and the days of a trip wait for a press that is meant. The card after a
    /// shift stays until it can have been read. Where a name is typed, the first press only leaves the field.
    /// </summary>
    static readonly string[] Exceptions = ["exam-game-solved", "payslip-card", "plan-too-dear", "stars-brush", "turntable", "travel-"];

    [Fact]
    public void Escape_leads_on_from_every_panel_with_only_one_button()
    {
        var pages = GalleryPage.All.Where(page => !Exceptions.Any(page.Name.StartsWith));
        var stuck = pages.AsParallel().Where(IgnoresEscape).Select(page => page.Name).ToList();
        Assert.True(stuck.Count == 0, string.Join('\n', stuck));
    }

    static bool IgnoresEscape(GalleryPage page)
    {
        var game = TestGame.Create();
        page.Show(game, game.Screen);
        game.Advance(1);
        if (game.Popups.Top is not { } panel || panel.AllVisible<Button>().Count(button => !button.Disabled) != 1) return false;
        var textsBefore = panel.Texts().ToList();

        game.PressKey(Key.Escape);
        return game.Popups.Top == panel && panel.Texts().SequenceEqual(textsBefore);
    }
}
