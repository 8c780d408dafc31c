using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

public class GalleryPageTests
{
    /// <summary>A second page of the same name would never be audited or photographed.</summary>
    [Fact]
    public void No_two_pages_share_a_name()
    {
        var repeatedNames = GalleryPage.All.CountBy(page => page.Name).Where(name => name.Value > 1).Select(name => name.Key);
        Assert.Empty(repeatedNames);
    }
}
