using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

/// <summary>
/// Finds panels that hold on to what they no longer show, for instance in a list of handlers that grows with every row. Such a
/// panel becomes slower the longer it is used.
/// </summary>
public class RetainedNodeTests
{
    /// <summary>What a page keeps on purpose can still grow at the second and the third count. A leak never ends.</summary>
    const int MaxCounts = 6;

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

        List<Dictionary<Type, int>> counts = [CountAfterUse(game), CountAfterUse(game)];
        var growing = counts[1].Keys.Where(HasGrown).ToList();
        while (growing.Count > 0 && counts.Count < MaxCounts)
        {
            counts.Add(CountAfterUse(game));
            growing.RemoveAll(type => !HasGrown(type));
        }
        return growing.Select(type => $"{page.Name}: {string.Join(", ", counts.Select(count => count.GetValueOrDefault(type)))} of {type.Name}");

        bool HasGrown(Type type) => counts[^2].GetValueOrDefault(type) < counts[^1].GetValueOrDefault(type);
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
