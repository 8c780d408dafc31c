using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Places where money and hours become something else, and what is seen there meanwhile.</summary>
sealed class VenuePages : IGalleryPageSet
{
    const int Coach = 26;
    const int Doctor = 25;
    const int Cold = 1;
    const int Flu = 6;
    const float FirstTouch = .1f;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("gym", stage => Gym(stage)),
        new("gym-certificate", stage => Gym(stage, lessons: 5, money: 40, hour: 21)),
        new("gym-dance", stage => Gym(stage, trains: 2001)),
        new("gym-weights", stage => Gym(stage, trains: 2002)),
        new("gym-burpees", stage => Gym(stage, trains: 2003)),
        new("gym-kung-fu", stage => Gym(stage, trains: 2004)),
        new("hospital", stage => Hospital(stage, Cold)),
        new("hospital-queue", stage => Hospital(stage, Flu, panel => panel.Register(HospitalRules.Queue))),
        new("hospital-cures", stage => Hospital(stage, Flu, panel =>
        {
            panel.Register(HospitalRules.SkipQueue);
            stage.KeyPressed(new KeyPress(Key.Space));
        })),
        new("hospital-bed", stage => Hospital(stage, Cold, panel => panel.showTreatGame(0))),
        new("hospital-well", stage => Hospital(stage)),
    ];

    static MapScene Gym(GameStage stage, int trains = 0, int lessons = 1, int money = 2000, int hour = 17)
    {
        var street = Street(stage, Coach, money, hour);
        stage.PlayerData.learndance = lessons;
        stage.PlayerData.learnkongfu = lessons;
        var gym = new GymPanel(stage);
        gym.Open();
        if (trains != 0) gym.After(FirstTouch, () => gym.ClickService(stage.GameData.AllServices.Find(trains)!));
        return street;
    }

    static MapScene Hospital(GameStage stage, int sick = 0, Action<HospitalPanel>? touch = null)
    {
        var street = Street(stage, Doctor, money: 500, hour: 10);
        var life = stage.PlayerData;
        life.healthy = 84;
        life.press = 30;
        life.isSick = sick != 0;
        life.sick = stage.GameData.AllSicks.Find(sick);
        life.myInsurance = new Insurance { days = 9, amount = 300, pay = 3000 };
        var hospital = new HospitalPanel(stage);
        hospital.Open();
        if (touch != null) hospital.After(FirstTouch, () => touch(hospital));
        return street;
    }

    static MapScene Street(GameStage stage, int host, int money, int hour)
    {
        var life = stage.PlayerData;
        life.gameStatus = FirstDayStep.Over;
        life.seasonTip = int.MaxValue;
        life.money = money;
        life.hour = hour;
        life.energy = 90;
        stage.DataManager.changNpcSayHello(host);
        return new MapScene(stage);
    }
}
