using LanternStreet.Engine.Storage;

namespace LanternStreet.Tests.Drawing;

public sealed class ArtTests
{
    [Fact]
    public void Every_picture_can_be_drawn_in_every_light_and_season()
    {
        var art = new ArtFolder(ContentFolder.PathOf("art"));
        // "parts" files hold pieces for other pictures.
        var pictures = new[] { "city/", "place/", "icon/" }
            .SelectMany(art.List)
            .Where(path => !path.EndsWith("/parts"))
            .ToArray();

        Parallel.ForEach(pictures, path =>
        {
            foreach (var light in Enum.GetValues<Light>())
                foreach (var season in Enum.GetValues<Season>())
                    art.Get(path, light, season);
        });

        Assert.NotEmpty(pictures);
        Assert.Empty(art.Troubles);
    }

    [Fact]
    public void Every_icon_but_the_hand_is_one_shape_in_a_24_box()
    {
        var art = new ArtFolder(ContentFolder.PathOf("art"));
        var box = SKRect.Create(24, 24);
        var odd = art.List("icon/").Where(path => art.Outline(path) is not { } outline || !box.Contains(outline.TightBounds));

        Assert.Equal(["icon/hand"], odd);
    }

    [Fact]
    public void A_building_stands_on_its_slot_of_the_map_and_has_a_place_for_its_name()
    {
        var map = Art.Get("city/ground");
        // The clock tower and the animals have their places there, too, and a second duck has no picture of its own.
        var buildings = map.Slots.Where(slot => IsBuilding($"city/{slot.Key}")).ToArray();

        Assert.Equal(18, buildings.Length);
        Assert.All(buildings, slot =>
        {
            Assert.InRange(slot.Value.Left, 0, map.Box.Width);
            Assert.True(Art.Get($"city/{slot.Key}").Slots.ContainsKey("sign"), slot.Key);
        });

        static bool IsBuilding(string picture) => Art.Has(picture) && Art.Get(picture).Box.Width == 300;
    }

    [Theory]
    [InlineData("bank"), InlineData("bar"), InlineData("cafe"), InlineData("cinema"), InlineData("college"), InlineData("estate")]
    [InlineData("gym"), InlineData("hospital"), InlineData("library"), InlineData("netcafe"), InlineData("shop")]
    [InlineData("talent"), InlineData("tower"), InlineData("travel")]
    public void A_venue_has_room_for_its_host_a_guest_and_its_name(string place)
    {
        var room = Art.Get($"place/{place}");

        Assert.All(["host", "guest", "sign"], slot => Assert.True(room.Box.Contains(room.Slots[slot]), slot));
    }
}
