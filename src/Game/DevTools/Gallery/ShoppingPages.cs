using LanternStreet.Game.Shopping;
using LanternStreet.Game.Shopping.Backpack;
using LanternStreet.Game.Shopping.Tasks;
using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The shop and what there is to do.</summary>
sealed class ShoppingPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("shop-letters", stage => Visit(stage, firstDay: true, letters: true)),
        new("shop-news", stage => Visit(stage, firstDay: true, letters: false)),
        new("tasks", stage => new Town(stage.GameData, Light.Dusk, Season.Autumn, stage.Dice), Week),
        new("follow", stage => Follow(stage, isDone: false)),
        new("follow-done", stage => Follow(stage, isDone: true)),
        new("shop", stage => Visit(stage, firstDay: false, letters: false)),
        new("shop-books", stage => Visit(stage, firstDay: false, letters: false, tab: 2)),
        new("shop-furniture", stage => Visit(stage, firstDay: false, letters: false, tab: 4)),
        new("backpack", stage => Carrying(stage, (10, 3), (11, 1), (44, 2), (14, 1), (76, 1), (84, 1)), stage => new InventoryPanel(stage)),
        new("backpack-empty", stage => Carrying(stage), stage => new InventoryPanel(stage)),
        new("shop-stall", stage => Visit(stage, firstDay: false, letters: false, tab: 6)),
    ];

    static MapScene Carrying(GameStage stage, params (int Good, int Held)[] things)
    {
        var life = stage.PlayerData;
        life.gameStatus = 0;
        life.money = 1860;
        life.energy = 46;
        life.press = 30;
        life.seasonTip = int.MaxValue;
        life.propList = [.. things.Select(thing => new Prop { propId = thing.Good, propHeld = thing.Held })];
        return new MapScene(stage);
    }

    static MapScene Visit(GameStage stage, bool firstDay, bool letters, int tab = 0)
    {
        var life = stage.PlayerData;
        life.gameStatus = firstDay ? FirstDayStep.PostAndPaper : 0;
        life.money = 1860;
        life.Diamonds = 45;
        life.letters = letters ? [.. life.sentLetter] : [];
        life.seasonTip = int.MaxValue;
        life.UnlockStall = 1;
        var shop = new ShopPanel(stage);
        shop.Open();
        if (!firstDay) shop.ChangeList(tab);
        return new MapScene(stage);
    }

    static WeekTaskPanel Week(GameStage stage)
    {
        var life = stage.PlayerData;
        life.gameStatus = 0;
        life.myWeekTasks = [];
        stage.DataManager.InitMyWeekTask();
        stage.DataManager.SyncMyWeekTaskById(5, 2);
        stage.DataManager.SyncMyWeekTaskById(1, 1);
        return new WeekTaskPanel(stage);
    }

    static MapScene Follow(GameStage stage, bool isDone)
    {
        stage.PlayerData.gameStatus = 0;
        stage.PlayerData.seasonTip = int.MaxValue;
        stage.DataManager.StartMyTaskFollow();
        if (isDone) stage.DataManager.DoneMyTaskFollow();
        return new MapScene(stage);
    }
}
