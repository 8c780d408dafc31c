using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The gym and the hospital, and the animations of their services.</summary>
sealed class VenuePages : IGalleryPageSet
{
    const int Cold = 1;
    const int Flu = 6;
    const float ActionDelay = .1f;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("gym", game => Gym(game)),
        new("gym-certificate", game => Gym(game, lessons: 5, money: 40, hour: 21)),
        new("gym-closing", game => Gym(game, hour: 23)),
        new("gym-tired", game => Gym(game, energy: 15)),
        new("gym-shift", GymDuringShift),
        new("gym-dance", game => Gym(game, ServiceId.DanceLesson)),
        new("gym-weights", game => Gym(game, ServiceId.Weights)),
        new("gym-burpees", game => Gym(game, ServiceId.Burpees)),
        new("gym-kung-fu", game => Gym(game, ServiceId.KungFuLesson)),
        new("hospital", game =>
        {
            // Enough for the registration, but not for the treatment.
            game.PlayerData.dayCashFlow.income = game.DataManager.LivingCosts.CostsAtMidnight().Min + 30;
            return Hospital(game, Cold);
        }),
        new("hospital-shift", game =>
        {
            game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
            return Hospital(game, Cold, hour: 8);
        }),
        new("hospital-broke", game => Hospital(game, Cold, money: 30)),
        new("hospital-cures-broke", game => Hospital(game, Cold, money: 30, isRegistered: true)),
        new("hospital-night", game => Hospital(game, Flu, isRegistered: true, hour: 20)),
        new("hospital-queue", game => Hospital(game, Flu, panel => panel.Register(HospitalRules.Queue))),
        new("hospital-cures", game => Hospital(game, Flu, panel =>
        {
            panel.Register(HospitalRules.SkipQueue);
            game.KeyPressed(new KeyPress(Key.Space));
        })),
        new("hospital-bed", game => Hospital(game, Cold, panel =>
        {
            game.PlayerData.isRegisteredAtHospital = true;
            panel.showTreatGame(0);
        })),
        new("hospital-well", game => Hospital(game)),
    ];

    static MapScene Gym(GameStage game, int service = 0, int lessons = 1, int money = 2000, int hour = 17, int energy = 90)
    {
        var street = Street(game, ContactId.Coach, money, hour);
        game.PlayerData.energy = energy;
        game.PlayerData.learndance = lessons;
        game.PlayerData.learnkongfu = lessons;
        game.PlayerData.myWeekTasks = [new MyWeekTask { id = TaskId.Week.DanceLessons, maxValue = 1 }];
        var gym = new GymPanel(game);
        gym.Open();
        if (service != 0) gym.After(ActionDelay, () => gym.ClickService(game.GameData.AllServices.Find(service)!));
        return street;
    }

    static MapScene GymDuringShift(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        return Gym(game, hour: 10);
    }

    static MapScene Hospital(
        GameStage game, int sick = 0, Action<HospitalPanel>? action = null, int money = 500, bool isRegistered = false, int hour = 10)
    {
        var street = Street(game, ContactId.Doctor, money, hour);
        var player = game.PlayerData;
        player.healthy = 84;
        player.press = 30;
        player.isSick = sick != 0;
        player.isRegisteredAtHospital = isRegistered;
        player.sick = game.GameData.AllSicks.Find(sick);
        player.myInsurance = new Insurance { days = 9, amount = 300, pay = 3000 };
        var hospital = new HospitalPanel(game);
        hospital.Open();
        if (action != null) hospital.After(ActionDelay, () => action(hospital));
        return street;
    }

    static MapScene Street(GameStage game, int host, int money, int hour)
    {
        var player = game.PlayerData;
        player.money = money;
        player.hour = hour;
        player.energy = 90;
        game.DataManager.changNpcSayHello(host);
        return new MapScene(game);
    }
}
