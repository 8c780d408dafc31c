/*
 * Builds picture names from a fixed prefix and the id of each row in five company tables, then
 * asserts that Art knows them all.
 */
namespace LanternStreet.Tests;

public class CompanyPictureTests
{
    [Fact]
    public void Every_row_that_a_company_shows_has_a_picture()
    {
        var tables = TestGame.Tables;
        // A technology with id 5 and kind 1 is looked up as studio/tech-5; one of kind 3 is left
        // out.
        string[] pictures =
        [
            // The other kinds of technology are abilities without a picture.
            .. tables.AllGCTechTrees.Where(tech => tech.kind is 1 or 2).Select(tech => $"studio/tech-{tech.id}"),
            .. tables.AllGameProjectPres.Select(choice => $"studio/style-{choice.id}"),
            .. tables.AllGamingPlatforms.Select(platform => $"studio/platform-{platform.id}"),
            .. tables.AllGCAD.Select(advert => $"studio/ad-{advert.id}"),
            .. tables.AllBusinessSupplys.Select(goods => $"supply/{goods.id}"),
        ];

        Assert.DoesNotContain(pictures, picture => !Art.Has(picture));
    }
}
