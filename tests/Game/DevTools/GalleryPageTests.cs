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

    [Theory]
    [InlineData("cinema-flim", "cinema-film-flying-kettle")]
    [InlineData("cafe-serve[^d]", "cafe-served")]
    [InlineData("shopbooks", "shop-books")]
    public void A_wrong_name_suggests_the_nearest(string wrongName, string suggestion)
    {
        var error = Assert.Throws<ArgumentException>(() => GalleryPageNames.Matching(wrongName));

        Assert.Contains(suggestion, error.Message);
    }
}
