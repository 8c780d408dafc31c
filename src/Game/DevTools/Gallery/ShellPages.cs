using LanternStreet.Game.Shell.Loading;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.DevTools;

/// <summary>Menus, clips and the loading screen, which every feature uses.</summary>
sealed class ShellPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("clips", game => new ClipsPage(game)),
        new("settings", SampleScenes.City, game => new Option(game)),
        new("settings-silent", SampleScenes.City, ShowSettingsWithoutSound),
        new("settings-in-game", InMainGame, game => new Option(game)),
        new("street-guide", SampleScenes.City, game => new StreetGuidePanel(game)),
        new("load", SampleScenes.City, game => new LoadPanel(game)),
        new("loading", LoadingRide),
    ];

    static Option ShowSettingsWithoutSound(GameStage game)
    {
        game.Sound.HasOutput = false;
        return new Option(game);
    }

    static Node InMainGame(GameStage game)
    {
        game.DataManager.senceNow = game.GameData.AllSences.Find(PlaceId.Street)!;
        return SampleScenes.City(game);
    }

    static Node LoadingRide(GameStage game)
    {
        var ride = new BikeRideAnimation(game);
        ride.After(0, () => ride.Start());
        return ride;
    }
}
