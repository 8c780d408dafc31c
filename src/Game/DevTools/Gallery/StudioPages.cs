using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany;

namespace LanternStreet.Game.DevTools;

/// <summary>The player's game company: its three offices and the panels of its week.</summary>
sealed class StudioPages : IGalleryPageSet
{
    const int LargestOffice = 3;

    /// <summary>A row of the table GameProject.</summary>
    const int ProjectWithLongKind = 10100;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("studio-new", game => Office(game, SampleStudio.New(game), level: 1)),
        new("studio-working", Working),
        .. Enumerable.Range(1, LargestOffice).Select(level =>
            new GalleryPage($"studio-office-{level}", game => Office(game, SampleStudio.Mature(game), level))),
        new("studio-day-off", OfficeOnSaturday),
        new("studio-schedule", game => Office(game, SampleStudio.Mature(game), LargestOffice), game => new SchedulePanel(game, _ => { })),
        new("studio-schedule-friday", OfficeOnFridayEvening, game => new SchedulePanel(game, _ => { })),
        new("studio-schedule-finished-game", OfficeWithFinishedGame, game => new SchedulePanel(game, _ => { })),
        new("studio-schedule-rent-due", TenantsOffice, game => new SchedulePanel(game, _ => { })),
        new("studio-schedule-hungry-pet", OfficeOfDogOwner, game => new SchedulePanel(game, _ => { })),
        new("studio-schedule-salaries", OfficeWithoutFunds, game => new SchedulePanel(game, _ => { })),
        new("studio-next-week", OfficeOfDogOwner, game =>
            NextWeekDialog.Create(game, game.DataManager.Studio.Visit)),
        new("studio-next-week-salaries", OfficeWithoutFunds, game =>
            NextWeekDialog.Create(game, game.DataManager.Studio.Visit)),
        new("studio-next-week-finished-game", OfficeWithFinishedGame, game =>
            NextWeekDialog.Create(game, game.DataManager.Studio.Visit)),
    ];

    /// <summary>The first office of an owner who has not paid for her own room.</summary>
    static StudioScene TenantsOffice(GameStage game)
    {
        var player = game.PlayerData;
        (player.rentHome, player.hasHome, player.payRent, player.delayDay, player.myHouse.id) = (true, false, false, 2, 1);
        return Office(game, SampleStudio.New(game), level: 1);
    }

    static StudioScene OfficeOfDogOwner(GameStage game)
    {
        game.PlayerData.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = PetRules.MaxHearts, status = PetStatus.Hungry };
        return Office(game, SampleStudio.Mature(game), LargestOffice);
    }

    /// <summary>An office that could close on the first day of the next season, although rewards of tasks were not claimed.</summary>
    static StudioScene OfficeWithoutFunds(GameStage game)
    {
        var office = OfficeOfDogOwner(game);
        (game.PlayerData.day, game.PlayerData.gameCompanyBase.funds) = (DataManager.DaysPerMonth, 5000);
        game.DataManager.InitCompanyTask();
        return office;
    }

    static StudioScene Office(GameStage game, GameCompanyBase company, int level)
    {
        company.officeLevel = level;
        if (level == LargestOffice) SampleStudio.FillOffice(game);
        company.staffs.RemoveAll(staff => staff.stationId >= 2 + 2 * level);
        return new StudioScene(game);
    }

    static StudioScene OfficeOnFridayEvening(GameStage game)
    {
        var company = SampleStudio.Mature(game);
        game.PlayerData.week = 5;
        game.PlayerData.hour = 21;
        return Office(game, company, LargestOffice);
    }

    static StudioScene OfficeWithFinishedGame(GameStage game)
    {
        var company = SampleStudio.Mature(game);
        company.myGameProject.steps = StudioRules.LastStage + 1;
        company.myGameProject.stepValue = [StudioRules.Complete, StudioRules.Complete, StudioRules.Complete];
        return Office(game, company, LargestOffice);
    }

    static StudioScene OfficeOnSaturday(GameStage game)
    {
        var company = SampleStudio.Mature(game);
        game.PlayerData.week = WeekdayId.Saturday;
        return Office(game, company, LargestOffice);
    }

    static StudioScene Working(GameStage game)
    {
        var company = SampleStudio.Mature(game);
        company.Listing = true;
        (company.myGameProject.id, company.myGameProject.name) = (ProjectWithLongKind, SampleStudio.LongName(game));
        SampleStudio.FillOffice(game);
        game.PlayerData.ListedStocks.Add(new ListedStock { id = StockId.OwnCompany, PriceFluxs = [12, 15, 13, 18], PriceRealTime = 21 });
        var scene = new StudioScene(game);
        game.DataManager.Studio.Visit.ChooseSchedule(WorkSchedule.FiveDays);
        return scene;
    }
}
