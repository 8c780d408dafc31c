/*
 * Builds a heavily loaded life for the benchmarks, which then move its calendar forward or save
 * and load it. Create starts a new life with a fixed random seed and a stopped clock, and passes
 * it through the Add methods, which fill it in place. No day passes here; the caller advances the
 * date.
 */
using LanternStreet.Core.Save;

namespace LanternStreet.Tests.Bench.Core;

/// <summary>A life with so many belongings, loans and friends that every calendar rule has work to do.</summary>
static class WorstCaseLife
{
    const int Dog = 70;
    const int Cat = 72;

    public static DataManager Create(GameData tables, SaveSlots? slots)
    {
        var life = DataManager.NewLife(tables, new SilentShell(), new StoppedClock(), new Random(1), slots);
        life.senceNow = tables.AllSences.Find(PlaceId.Home)!;
        life.PlayerData.mode = Mode.平民;
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.PlayerData.startMainEvent = true;
        AddJob(life);
        AddBelongings(life);
        AddFriends(life);
        AddCompany(life);
        return life;
    }

    static void AddJob(DataManager life)
    {
        life.PlayerData.isEmployee = true;
        // The empty with expression copies the row, so that assigning to the player's job leaves
        // the shared table row as it was for the next life.
        life.PlayerData.job = life.GameData.AllJobs[0] with { };
        life.InitUpJobTask();
    }

    static void AddBelongings(DataManager life)
    {
        var player = life.PlayerData;
        player.money = player.bankAccount = 10_000_000;
        player.hasHome = true;
        player.myHouse = new MyHouse { id = life.GameData.AllHouses[^1].id };
        foreach (var good in (int[])[GoodsId.BeigeComputer, GoodsId.BrickPhone, Dog, Cat]) life.AddProp2(good, 1);
        // The hp is the largest int, which leaves the most room for losses; adding to it would
        // overflow.
        player.pet_dog = new MyPet { id = Dog, status = 1, hp = int.MaxValue };
        player.pet_cat = new MyPet { id = Cat, status = 1, hp = int.MaxValue };
        player.hasGymCard = player.hasGameCard = player.stockAccount = true;
        foreach (var row in life.GameData.AllInvests) life.AddInvest(row.id, 0);
        foreach (var row in life.GameData.AllStocks)
        {
            // Each stock is both listed and held, 100 shares at the initial price, so the holding
            // starts without gain or loss.
            player.ListedStocks.Add(new ListedStock { id = row.id, PriceRealTime = row.PriceInit, PriceCap = row.PriceCap });
            player.myStocks.Add(new MyStock { id = row.id, holdings = 100, PriceBuy = row.PriceInit });
        }
    }

    static void AddFriends(DataManager life)
    {
        foreach (var npc in life.PlayerData.npcs)
        {
            npc.sayHello = true;
            npc.loanStatus = 1;
        }
        // One buff for each table row, so the load grows with the table.
        foreach (var row in life.GameData.AllNpcRelationBuffs)
            life.PlayerData.MyNpcRelationBuffs.Add(new MyNpcRelationBuff { Id = row.Id, status = 2 });
    }

    // Ten years of games make the largest save file.
    static void AddCompany(DataManager life)
    {
        life.PlayerData.myCompanyType = 2;
        var company = life.PlayerData.gameCompanyBase;
        company.funds = 10_000_000;
        // Ids run from 10001 to 10008, on desks 0 to 7.
        for (var desk = 0; desk < 8; desk++) company.staffs.Add(new GameCompanyStaff { Id = 10_001 + desk, stationId = desk });
        for (var game = 0; game < 40; game++) company.developedGames.Add(new DevelopedGame { gameId = game, succeed = true });
        for (var game = 0; game < 15; game++) company.soldProjects.Add(new SoldProject { name = $"鸭子与海盗 {game}" });
        // Each game on sale carries 60 sales entries, 0 to 59, so the three add 180 numbers to a
        // save.
        for (var game = 0; game < 3; game++)
            company.onSaleProjects.Add(new OnSaleProject { name = $"汤 {game}", salesList = [.. Enumerable.Range(0, 60)] });
    }
}
