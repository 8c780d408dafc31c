using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The street as one lives in it: at four hours of the year, and with Wick.</summary>
sealed class StreetPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("city", SampleScenes.City),
        new("street-spring", stage => Street(stage, month: 1, hour: 8)),
        new("street-summer", stage => Street(stage, month: 2, hour: 13, page: 2)),
        new("street-rain", stage => Street(stage, month: 3, hour: 18, day: 5)),
        new("street-winter", stage => Street(stage, month: 4, hour: 22, page: 2)),
        new("street-season", stage => Street(stage, month: 3, hour: 10, newSeason: true)),
        new("street-door", Door),
        new("wick", stage => Street(stage, month: 1, hour: 15, step: FirstDayStep.SeeMap)),
    ];

    static MapScene Street(
        GameStage game, int month, int hour, int day = 1, int page = 1, FirstDayStep step = FirstDayStep.Over, bool newSeason = false)
    {
        var life = game.PlayerData;
        life.year = 2000;
        life.month = month;
        life.day = day;
        life.hour = hour;
        life.minute = 0;
        life.gameStatus = step;
        life.seasonTip = newSeason ? month : int.MaxValue;
        foreach (var npc in life.npcs) npc.sayHello = true;
        game.DataManager.mapIndex = page;
        return new MapScene(game);
    }

    /// <summary>Somebody looks at the bank, which is closed.</summary>
    static Node Door(GameStage game)
    {
        var street = Street(game, month: 1, hour: 20);
        street.After(.1f, () => game.MoveFocus(street.Tree().OfType<Building>().First(building => building.Spot.Art == "bank")));
        return street;
    }
}
