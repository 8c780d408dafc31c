using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Guide;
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
        new("street-rain", RainyStreet),
        new("street-winter", game => Street(game, month: 4, hour: 22, page: 2)),
        new("street-saturday", game => Weekend(game, weekday: 6, hour: 19)),
        new("street-sunday", game => Weekend(game, weekday: 7, hour: 12)),
        new("street-lighthouse", game => StreetOfOwner(game, HouseId.Lighthouse)),
        new("street-season", game => Street(game, month: 3, hour: 10, newSeason: true)),
        new("street-door", game => Door(game, PlaceId.Bank)),
        new("street-door-shift", DoorDuringShift),
        new("street-door-late", game => Door(game, PlaceId.NetCafe, hour: 22)),
        new("street-door-home", game => Door(game, PlaceId.Home)),
        new("street-door-locked", game => Door(game, PlaceId.NightStall)),
        new("street-door-company", CompanyAtWeekend),
        new("street-waiting", PeopleWaiting),
        new("street-office-2", game => StreetWithOffice(game, level: 2, month: 1, hour: 13)),
        new("street-office-3", game => StreetWithOffice(game, level: 3, month: 4, hour: 18)),
        new("street-door-company-tired", CompanyForTiredOwner),
        new("street-door-company-meeting", game =>
        {
            HudPages.BeforeAnnualMeeting(game);
            game.PlayerData.gameCompanyBase.funds = 1_000_000;
            return Door(game, PlaceId.GameCompany, page: 2, hour: 9);
        }),
        new("street-door-to-let", BuildingToLetAtWeekend),
        new("street-wait", game => WayTo(game, PlaceId.Bank, hour: 7)),
        new("street-no-bed", game => WayTo(WithOverspending(game), PlaceId.Home, hour: 22)),
        new("wick", game => Street(game, month: 1, hour: 15, step: FirstDayStep.SeeMap)),
        new("wick-leisure", game => Tour(game, steps: 2)),
        new("wick-locks", game => Tour(game, steps: 3)),
        new("street-first-day", game => Street(game, month: 1, hour: 9, step: FirstDayStep.FindRoom)),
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
        player.triggerEventList.Clear(); // no story covers the street
        foreach (var npc in player.npcs) npc.sayHello = true;
        game.DataManager.mapIndex = page;
        return new MapScene(game);
    }

    static MapScene Weekend(GameStage game, int weekday, int hour)
    {
        game.PlayerData.week = weekday;
        return Street(game, month: 2, hour, day: weekday);
    }

    static MapScene StreetOfOwner(GameStage game, int houseId)
    {
        game.PlayerData.hasHome = true;
        game.PlayerData.myHouse.id = houseId;
        return Street(game, month: 1, hour: 18);
    }

    static MapScene RainyStreet(GameStage game)
    {
        SampleScenes.AnnounceRain(game);
        return Street(game, month: 3, hour: 18);
    }

    /// <summary>The street in the evening, with the keyboard focus on a building.</summary>
    static Node Door(GameStage game, int placeId, int hour = 20, int page = 1)
    {
        var street = Street(game, month: 1, hour, page: page);
        street.After(.1f, () =>
            game.MoveFocus(street.Subtree().OfType<BuildingView>().First(building => building.Spot.Id == placeId)));
        return street;
    }

    static Node DoorDuringShift(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        return Door(game, PlaceId.Library, hour: 10);
    }

    static Node BuildingToLetAtWeekend(GameStage game)
    {
        game.PlayerData.week = WeekdayId.Saturday;
        return Door(game, PlaceId.OnlineShop, hour: 10);
    }

    static Node CompanyAtWeekend(GameStage game)
    {
        SampleStudio.New(game);
        game.PlayerData.week = WeekdayId.Saturday;
        return Door(game, PlaceId.GameCompany, page: 2, hour: 17);
    }

    /// <summary>The people who wait for the player, on the page on which they stand nearest to the buttons.</summary>
    static MapScene PeopleWaiting(GameStage game)
    {
        foreach (var id in new[] { TaskId.Week.FindWindmill, TaskId.Week.MeetAngler, TaskId.Week.MeetTeaLady }) game.PlayerData.myWeekTasks.Add(new MyWeekTask { id = id, maxValue = 1 });
        game.DataManager.StartMyTaskFollow();
        return Street(game, month: 1, hour: 13, page: 2);
    }

    static MapScene StreetWithOffice(GameStage game, int level, int month, int hour)
    {
        SampleStudio.New(game).officeLevel = level;
        return Street(game, month, hour, page: 2);
    }

    static Node CompanyForTiredOwner(GameStage game)
    {
        SampleStudio.New(game);
        (game.PlayerData.week, game.PlayerData.energy) = (1, 60);
        return Door(game, PlaceId.GameCompany, page: 2, hour: 10);
    }

    static Node WayTo(GameStage game, int placeId, int hour)
    {
        var street = Street(game, month: 1, hour);
        street.After(.1f, new SenceBtn(game, placeId, _ => { }).ShowFunction);
        return street;
    }

    static GameStage WithOverspending(GameStage game)
    {
        game.PlayerData.dayCashFlow.outlay = game.PlayerData.dayCashFlow.income + 1;
        return game;
    }

    /// <summary>The guide's tour, after some of its steps.</summary>
    static Node Tour(GameStage game, int steps)
    {
        var street = Street(game, month: 1, hour: 15, step: FirstDayStep.SeeMap);
        street.After(.1f, () =>
        {
            var goOn = street.Subtree().OfType<GameGuidePanel>().Single().Subtree().OfType<Button>().Last();
            for (var step = 0; step < steps; step++) goOn.Pressed!();
        });
        return street;
    }
}
