using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

/// <summary>
/// Finds panels that hold on to what they no longer show, for instance in a list of handlers that grows with every row. Such a
/// panel becomes slower the longer it is used.
/// </summary>
public class RetainedNodeTests
{
    [Fact]
    public void No_gallery_page_keeps_the_rows_that_were_scrolled_away_or_replaced()
    {
        var problems = GalleryPage.All.AsParallel().SelectMany(FindGrowth).ToList();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    static IEnumerable<string> FindGrowth(GalleryPage page)
    {
        var game = TestGame.Create();
        page.Show(game, game.Screen);
        game.Advance(.5);
        if (!ScrollableViews(game).Any()) return [];
        var (first, second, third) = (CountAfterUse(game), CountAfterUse(game), CountAfterUse(game));
        return third.Keys
            .Where(type => first.GetValueOrDefault(type) < second.GetValueOrDefault(type) && second.GetValueOrDefault(type) < third[type])
            .Select(type => $"{page.Name}: {first.GetValueOrDefault(type)}, {second[type]}, {third[type]} of {type.Name}");
    }

    /// <summary>Scrolls through the page and refreshes it, then counts the nodes by type that have left the stage and still exist.</summary>
    static Dictionary<Type, int> CountAfterUse(GameStage game)
    {
        foreach (var view in ScrollableViews(game).ToList())
        {
            for (var end = view.Height; view.Offset < view.MaxOffset; end += view.Height) view.ScrollTo(end, atOnce: true);
            view.ScrollTo(0, atOnce: true);
        }
        game.Shell.Refresh();
        game.Advance(.1);
        return ObjectGraph.ReachableFrom(game).OfType<Node>().Where(node => !node.OnStage).CountBy(node => node.GetType()).ToDictionary();
    }

    static IEnumerable<ScrollView> ScrollableViews(GameStage game) => game.Root.AllVisible<ScrollView>().Where(view => view.MaxOffset > 0);
}
