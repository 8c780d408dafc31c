/*
 * Registers the kit's gallery pages, each as a key and a function that builds its node from the
 * game stage. The list passes these functions without calling them, so a page's content is not
 * built here. Only the guide page has its builder in this class.
 */
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.DevTools;

/// <summary>The engine's controls, effects and physics, and the catalogues of art and sound.</summary>
sealed class KitPages : IGalleryPageSet
{
    /// <summary>
    /// Each read makes a new list. Every group in EveningsPage.Places becomes a page of its own,
    /// keyed by the group's first place, so groups must be non-empty and start differently.
    /// </summary>
    public IEnumerable<GalleryPage> Pages =>
    [
        new("blocks", BlocksPage.Make),
        new("cards", CardsPage.Make),
        new("fields", FieldsPage.Make),
        new("charts", ChartsPage.Make),
        new("lamp-rings", LampRingPage.Make),
        new("effects", EffectsPage.Make),
        new("drag", DragPage.Make),
        new("physics", PhysicsPage.Make),
        new("guide", GuidePointer),
        new("rooms", game => new RoomsPage(game)),
        .. EveningsPage.Places.Select(places => new GalleryPage($"evenings-{places[0]}", game => EveningsPage.Make(game, places))),
        new("people", game => new PeoplePage(game)),
        new("icons", IconsPage.Make),
        new("item-pictures", ItemPicturesPage.Make),
        new("sounds", SoundsPage.Make),
    ];

    static Node GuidePointer(GameStage game)
    {
        var town = new TownView(game.GameData, Light.Noon, Season.Spring, game.Random);
        // First throws if the town has no building with this art name.
        var gym = town.Buildings.First(building => building.Spot.ArtName == "gym");
        var pointer = new Pointer(gym, game.Say("先去动一动。长椅上已经有人了。", "先去動一動。長椅上已經有人了。",
            "Get some exercise first. The bench is taken."));
        // This replaces any handler the building had: a press now just removes the pointer.
        gym.Pressed = pointer.Remove;
        town.Add(pointer);
        return town;
    }
}
