using LanternStreet.Core.Data;
using LanternStreet.Core.State;
using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Scene;

namespace LanternStreet.Game.Shell;

/// <summary>The street, where the life takes place.</summary>
public sealed class MapScene : HudScene
{
    /// <summary>The workplaces: from home one goes straight to their door.</summary>
    static readonly int[] Workplaces = [9, 11, 14, 16];

    readonly MapRoot map;

    public MapScene(GameStage game) : base(game, senceID: 17)
    {
        var life = game.PlayerData;
        var town = new Town(game.GameData, Daylight.LightOf(life), Daylight.SeasonOf(life), game.Dice, Friends(life));
        map = Put(new MapRoot(game, town));
        foreach (var building in town.Buildings) building.Pressed = () => Visit(building);
    }

    protected override void Entered()
    {
        base.Entered();
        FollowTheClock();
        Game.DataManager.changeTimeEvent += FollowTheClock;
        if (Game.DataManager.ShowBuildingUI) After(0, ShowBuildingUI);
    }

    protected override void Gone() => Game.DataManager.changeTimeEvent -= FollowTheClock;

    protected override bool OnKey(KeyPress key) => map.TurnPage(key.Key) || base.OnKey(key);

    void Visit(Building building) =>
        new SenceBtn(Game, building.Spot.SenceId, words => Game.GlobalTip.showTips(words, 3)).ShowFunction();

    /// <summary>Goes to the building that somebody left another place for.</summary>
    void ShowBuildingUI()
    {
        Game.DataManager.ShowBuildingUI = false;
        var building = map.Town.Buildings.FirstOrDefault(building => building.Spot.SenceId == Game.DataManager.SenceID);
        if (building == null || !Workplaces.Contains(building.Spot.SenceId)) return;
        map.Show(building);
        Visit(building);
    }

    void FollowTheClock()
    {
        var life = Game.PlayerData;
        var (light, season) = (Daylight.LightOf(life), Daylight.SeasonOf(life));
        foreach (var building in map.Town.Buildings)
            building.Open = OpeningHours.IsOpen(Game.GameData.AllSences.Find(building.Spot.SenceId)!, life);
        if ((light, season) != (map.Town.Light, map.Town.Season)) map.Town.Dress(light, season);
    }

    static IReadOnlyList<Person> Friends(PlayerData life) =>
        [.. life.npcs.Where(npc => npc.sayHello).Select(npc => Wardrobe.Shared.Who(npc.id.ToString()))];
}
