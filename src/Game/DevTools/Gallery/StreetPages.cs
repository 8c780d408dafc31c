using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The street in each season, at different hours, and with the guide of the first day.</summary>
sealed class StreetPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("city", SampleScenes.City),
        new("street-spring", game => Street(game, month: 1, hour: 8)),
        new("street-summer", game => Street(game, month: 2, hour: 13, page: 2)),
        new("street-rain", game => Street(game, month: 3, hour: 18, day: 5)),
        new("street-winter", game => Street(game, month: 4, hour: 22, page: 2)),
        new("street-season", game => Street(game, month: 3, hour: 10, newSeason: true)),
        new("street-door", ClosedDoor),
        new("wick", game => Street(game, month: 1, hour: 15, step: FirstDayStep.SeeMap)),
    ];

    static MapScene Street(GameStage game, int month, int hour, int day = 1, int page = 1,
        FirstDayStep step = FirstDayStep.Over, bool newSeason = false)
    {
        var player = game.PlayerData;
        player.year = 2000;
        player.month = month;
        player.day = day;
        player.hour = hour;
        player.minute = 0;
        player.gameStatus = step;
        player.seasonTip = newSeason ? month : int.MaxValue;
        foreach (var npc in player.npcs) npc.sayHello = true;
        game.DataManager.mapIndex = page;
        return new MapScene(game);
    }

    /// <summary>The street with the keyboard focus on the closed bank.</summary>
    static Node ClosedDoor(GameStage game)
    {
        var street = Street(game, month: 1, hour: 20);
        street.After(.1f, () =>
            game.MoveFocus(street.Subtree().OfType<BuildingView>().First(building => building.Spot.ArtName == "bank")));
        return street;
    }
}
