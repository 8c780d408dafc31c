using LanternStreet.Game.Events;

namespace LanternStreet.Game.DevTools;

/// <summary>The pictures of the stories' big scenes.</summary>
sealed class StoryPicturePages : IGalleryPageSet
{
    static readonly string[] Pictures =
    [
        "dad-arrives", "long-car", "father-bus", "roof-marrows", "roof-storm", "roof-supper", "aunt-map", "umbrellas",
        "duck-general", "plum-tea", "reunion", "fairweather-hospital", "endless-noodle", "kite-day", "midnight-noodles",
        "lantern-fair", "first-soup", "lamp",
    ];

    public IEnumerable<GalleryPage> Pages =>
        Pictures.Select(name => new GalleryPage($"scene-{name}", game => new StoryPictureView(game, $"story/{name}")));
}
