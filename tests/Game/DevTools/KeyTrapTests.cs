using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

/// <summary>Finds scenes that go on with Enter until Tab has led to a button beside them, from which no key leads back.</summary>
public class KeyTrapTests
{
    const int MaxButtons = 8;

    [Fact]
    public void What_goes_on_with_Enter_can_do_so_again_after_Tab()
    {
        var traps = GalleryPage.All.AsParallel().Where(IsTrap).Select(page => page.Name).ToList();
        Assert.True(traps.Count == 0, string.Join('\n', traps));
    }

    static bool IsTrap(GalleryPage page)
    {
        var game = Open(page);
        if (game.Focus != null) return false;
        var before = StateOf(game);
        var after = StateAfter(Key.Enter, game);
        var goesOn = game.Focus == null && after != before && after != StateAfter(Key.Other, Open(page));

        // Tab leads back either to no button or to one that does the same.
        return goesOn && Enumerable.Range(1, MaxButtons).Select(tabs => Open(page, tabs))
            .All(other => other.Focus != null && StateAfter(Key.Enter, other) != after);
    }

    static GameStage Open(GalleryPage page, int tabs = 0)
    {
        var game = TestGame.Create();
        page.Show(game, game.Screen);
        game.Advance(4);
        for (var tab = 0; tab < tabs; tab++) game.PressKey(Key.Tab, thenWait: 0);
        return game;
    }

    static string StateAfter(Key key, GameStage game)
    {
        game.PressKey(key, thenWait: .5);
        return StateOf(game);
    }

    static string StateOf(GameStage game) => $"{game.Popups.Top} {string.Join('|', game.Front().Texts())}";
}
