using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Shell.Wiring;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>What the player sees of their own state.</summary>
sealed class HudPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("hud", Street),
        new("hud-changes", stage => Living(stage, Street(stage))),
        new("dark-pressure", stage => Dark(stage, dark => dark.ShowPressDarkPanel())),
        new("dark-home", stage => Dark(stage, dark => dark.showEnergyOverPanel(1))),
        new("dark-street", stage => Dark(stage, dark => dark.showDarkPanelNoTip(stage.Text(25003) + "\n" + stage.Text(25012), 1))),
        new("dark-story", stage => Dark(stage, dark => dark.showDarkPanelWithVideo(stage.Text(25004)))),
        new("dark-library", stage => Dark(stage, dark => dark.showEnergyOverPanel(5))),
        new("state", Grown, stage => new PlayerState(stage)),
        new("pressure", Street, stage => new PressInfoPanel(stage)),
        new("reminders", Grown, stage => new RemindPanel(stage)),
        new("no-reminders", Street, stage => new RemindPanel(stage)),
        new("hud-venue", stage =>
        {
            var street = Living(stage, Street(stage));
            street.After(0, () => new AgentPanel(stage).Open());
            return street;
        }),
    ];

    static Node Street(GameStage stage)
    {
        var life = stage.PlayerData;
        life.gameStatus = 0;
        life.money = 1250;
        life.energy = 72;
        life.healthy = 86;
        life.press = 24;
        life.point = 35;
        life.seasonTip = int.MaxValue;
        return new MapScene(stage);
    }

    /// <summary>Somebody who has lived here for some weeks.</summary>
    static Node Grown(GameStage stage)
    {
        var life = stage.PlayerData;
        var data = stage.GameData;
        var rules = stage.DataManager;
        life.name = "Willow Lan";
        life.isEmployee = true;
        life.job = data.AllJobs[0];
        life.universities = [data.AllUniversities[0]];
        life.professions = [data.AllProfessions[0]];
        life.cers = [.. data.AllCertificates.Where(cer => cer.jobType != 0).Take(5)];
        life.isSick = true;
        life.sick = data.AllSicks[0];
        life.libraryHour = 12;
        life.writingSubmissions = 2;
        life.moneyFluList = [.. new[] { (400, 620), (900, 540), (1320, 410) }.Select((week, number) => new MoneyFlu
        {
            date = rules.SetMoneyFluDate(number + 1), income = week.Item1, outlay = week.Item2,
        })];
        rules.ResetWorkRemind();
        rules.ResetSickRemind();
        rules.ResetUpRemind();
        return Street(stage);
    }

    static Node Dark(GameStage stage, Action<IDarkPanel> fall)
    {
        stage.PlayerData.rentHome = true;
        stage.PlayerData.myHouse.id = 1;
        fall(stage.DarkPanel);
        return Street(stage);
    }

    static Node Living(GameStage stage, Node place)
    {
        place.After(.2f, () => Live(stage));
        return place;
    }

    /// <summary>An hour of which everything has changed.</summary>
    static void Live(GameStage stage)
    {
        stage.DataManager.ChangePlayerPro(360, -2, press: 12, leader: 4, iq: 8, energy: -20);
        stage.DataManager.changeDiamonds(3);
        stage.DataManager.ChangeDate(0, 0, 0, 3, 0);
    }
}
