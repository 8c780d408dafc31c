using LanternStreet.Game.Shell.Loading;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.DevTools;

/// <summary>Menus, clips and the loading screen, which every feature uses.</summary>
sealed class ShellPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("clips", stage => new ClipsPage(stage)),
        new("settings", SampleScenes.City, stage => new Option(stage)),
        new("street-guide", SampleScenes.City, stage => new StreetGuide(stage)),
        new("load", SampleScenes.City, stage => new LoadPanel(stage)),
        new("loading", Riding),
    ];

    static Node Riding(GameStage stage)
    {
        var ride = new BikeRide(stage);
        ride.After(0, () => ride.Go());
        return ride;
    }
}
