using LanternStreet.Engine.Storage;

namespace LanternStreet.Tests.Drawing;

public sealed class ArtTests
{
    [Fact]
    public void Every_picture_can_be_drawn_in_every_light_and_season()
    {
        var art = new ArtFolder(ContentFolder.PathOf("art"));
        // The files under "people" have a reader of their own. The content checks load them all.
        var files = art.List("").Where(path => !path.StartsWith("people/")).ToArray();

        // A "parts" file only holds shapes for other pictures. It is parsed, but cannot be drawn by itself.
        foreach (var path in files) art.Outline(path);
        var pictures = files.Where(path => !path.EndsWith("/parts")).ToArray();

        Parallel.ForEach(pictures, path =>
        {
            foreach (var light in Enum.GetValues<Light>())
                foreach (var season in Enum.GetValues<Season>())
                    art.Get(path, light, season);
        });

        Assert.NotEmpty(pictures);
        Assert.True(art.Errors.Count == 0, string.Join('\n', art.Errors));
    }
}
