using LanternStreet.Engine.Audit;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests.DevTools;

/// <summary>
/// A gallery page shows one state. This finds layouts that break one click away from it, such as another tab, and clips that would
/// start if the player clicked once more.
/// </summary>
public class PressEverythingTests
{
    /// <summary>Of many controls of one type, such as the goods on a shelf, only this many are pressed.</summary>
    const int MaxControlsPerType = 8;

    [Fact]
    public void One_click_away_from_a_gallery_page_no_text_is_cut_off_and_no_clip_lies_under_the_pointer()
    {
        var problems = GalleryPage.All.AsParallel().SelectMany(FindProblems).Distinct().ToList();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    static IEnumerable<string> FindProblems(GalleryPage page)
    {
        var count = ControlsOf(Open(page)).Count;
        for (var index = 0; index < count; index++)
        {
            var game = Open(page);
            if (ControlsOf(game).ElementAtOrDefault(index) is not { } control) continue;
            var clickedArea = control.StageBounds;
            game.Click(control);
            game.Advance(.5);
            foreach (var problem in StageAudit.FindTruncatedTexts(game)) yield return $"{page.Name}: {problem}";
            if (control is Button && ClipButtonIn(game, clickedArea) is { } clip)
                yield return $"{page.Name}: '{clip.Text}' appears where {control} was clicked";
        }
    }

    /// <summary>A button that starts a sponsor's clip and can be clicked somewhere in this area, or null.</summary>
    static Button? ClipButtonIn(GameStage game, SKRect area) => game.Front().AllVisible<Button>().FirstOrDefault(button =>
        button is { Name: ClipButton.NodeName, Disabled: false } && button.StageBounds.IntersectsWith(area));

    static GameStage Open(GalleryPage page)
    {
        var game = TestGame.Create();
        // English texts are the longest.
        game.SetLanguage(Language.English);
        page.Show(game, game.Screen);
        game.Advance(.5);
        return game;
    }

    static List<Pressable> ControlsOf(GameStage game) =>
    [
        .. game.Front().AllVisible<Pressable>()
            .Where(control => control is { Touchable: true, Disabled: false })
            .GroupBy(control => control.GetType())
            .SelectMany(controls => controls.Take(MaxControlsPerType)),
    ];
}
