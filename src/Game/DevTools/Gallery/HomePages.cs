using LanternStreet.Game.Finance.CashFlow;
using LanternStreet.Game.Life.Home;

namespace LanternStreet.Game.DevTools;

/// <summary>The five homes, and what happens in them.</summary>
sealed class HomePages : IGalleryPageSet
{
    const int DayHour = 11;
    const int NightHour = 22;

    static readonly int[] DayAndNightHours = [DayHour, NightHour];

    public IEnumerable<GalleryPage> Pages =>
    [
        new("home-untidy", stage => At(stage, home: 1, hour: 9, FirstDayStep.CleanRoom)),
        new("home-letters", stage => At(stage, home: 1, hour: 9, FirstDayStep.WriteHome), stage =>
            new WritingPage(stage, stage.PlayerData.sentLetter[0])),
        new("home-post", stage => At(stage, home: 2, hour: 9), stage =>
            new LetterPage(stage, stage.GameData.AllLetters.Find(3)!, Wardrobe.Shared.Who("17"))),
        new("home-morning", Morning),
        new("home-rest", stage => At(stage, home: 4, hour: 16), stage => new RestPanel(stage)),
        .. from home in Enumerable.Range(1, 5)
           from hour in DayAndNightHours
           select new GalleryPage($"home-{home}-{(hour == DayHour ? "day" : "night")}", stage => At(stage, home, hour)),
        new("home-furnished", stage =>
        {
            var life = stage.PlayerData;
            life.table_id = 91;
            life.chair_id = 93;
            life.sheet_id = 97;
            life.rug_id = 99;
            life.mural_id = 95;
            life.flowerpot1_id = 77;
            life.flowerpot2_id = 78;
            return At(stage, home: 3, hour: 17);
        }),
    ];

    static HomeScene Morning(GameStage stage)
    {
        stage.PlayerData.previousDayCashFlow = new MoneyFlu
        {
            income = 258,
            pay = 240,
            bankRest = 12,
            outlay = 111,
            lifeCost = 4,
            coffeeCost = 24,
            shopCost = 38,
        };
        var home = At(stage, home: 2, hour: 7);
        home.After(.1f, () => home.Add(new DayCashFlowPanel(stage)));
        return home;
    }

    static HomeScene At(GameStage stage, int home, int hour, FirstDayStep step = FirstDayStep.Over)
    {
        var life = stage.PlayerData;
        life.gameStatus = step;
        life.hour = hour;
        life.myHouse.id = home;
        life.hasHome = true;
        return new HomeScene(stage);
    }
}
