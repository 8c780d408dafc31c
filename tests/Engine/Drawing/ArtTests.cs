using LanternStreet.Engine.Storage;

namespace LanternStreet.Tests.Drawing;

public sealed class ArtTests
{
    [Fact]
    public void Every_picture_can_be_drawn_in_every_light_and_season()
    {
        var art = new ArtFolder(ContentFolder.PathOf("art"));
        // The files under "people" have a reader of their own, which WardrobeTests covers.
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

    [Fact]
    public void Every_icon_but_the_hand_is_one_shape_in_a_24_box()
    {
        var art = new ArtFolder(ContentFolder.PathOf("art"));
        var box = SKRect.Create(24, 24);
        var odd = art.List("icon/").Where(path => art.Outline(path) is not { } outline || !box.Contains(outline.TightBounds));

        Assert.Equal(["icon/hand"], odd);
    }

    [Fact]
    public void Every_building_has_a_slot_on_the_map_and_a_slot_for_its_sign()
    {
        var map = Art.Get("city/ground");
        // The map also has slots for the clock tower and the animals. Some of those have no picture of the same name.
        var buildings = map.Slots.Where(slot => IsBuilding($"city/{slot.Key}")).ToArray();

        Assert.Equal(18, buildings.Length);
        Assert.All(buildings, slot =>
        {
            Assert.InRange(slot.Value.Left, 0, map.ViewBox.Width);
            Assert.True(Art.Get($"city/{slot.Key}").Slots.ContainsKey("sign"), slot.Key);
        });

        static bool IsBuilding(string picture) => Art.Has(picture) && Art.Get(picture).ViewBox.Width == 300;
    }

    [Theory]
    [InlineData("bank"), InlineData("bar"), InlineData("cafe"), InlineData("cinema"), InlineData("college"), InlineData("estate")]
    [InlineData("gym"), InlineData("hospital"), InlineData("library"), InlineData("netcafe"), InlineData("shop")]
    [InlineData("talent"), InlineData("tower"), InlineData("travel")]
    public void A_venue_has_slots_for_its_host_a_guest_and_its_sign(string place)
    {
        var room = Art.Get($"place/{place}");

        Assert.All(["host", "guest", "sign"], slot => Assert.True(room.ViewBox.Contains(room.Slots[slot]), slot));
    }

    [Theory]
    [InlineData("studio1", 4), InlineData("studio2", 6), InlineData("studio3", 8)]
    public void An_office_of_the_studio_has_slots_for_its_staff_and_its_boards(string place, int desks) =>
        AssertHasSlots(place, [.. Number("desk", desks), "assistant", "icebox", "shelf", "chart"]);

    [Theory, InlineData("warehouse1"), InlineData("warehouse2"), InlineData("warehouse3")]
    public void A_room_of_the_online_shop_has_slots_for_its_stock_and_its_packers(string place) =>
        AssertHasSlots(place, [.. Number("stock", 8), .. Number("pack", 4), "pile", "servers"]);

    static IEnumerable<string> Number(string name, int count) => Enumerable.Range(0, count).Select(number => $"{name}{number}");

    static void AssertHasSlots(string place, string[] slots)
    {
        var room = Art.Get($"place/{place}");
        string[] shared = ["boss", "whiteboard", "door", "wall-clock", "sign"];
        Assert.All([.. slots, .. shared], slot => Assert.True(room.ViewBox.Contains(room.Slots[slot]), slot));
    }
}
