using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Guide;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.Street.Map;

/// <summary>The street, where the life takes place.</summary>
public sealed class MapScene : HudScene
{
    public const int SenceId = 17;
    const int Greetings = 68140;
    const int Unlocked = 68132;
    const int RightHere = 68782;
    const int TooLate = 15310;

    /// <summary>The workplaces: from home one goes straight to their door.</summary>
    static readonly int[] Workplaces = [9, 11, 14, 16];

    readonly MapRoot map;
    readonly DoorCard card;
    GameGuidePanel? guide;
    bool wasInside;

    Town Town => map.Town;
    PlayerData PlayerData => Game.PlayerData;

    public MapScene(GameStage game) : base(game, SenceId)
    {
        // All errands of the first day are on the first page.
        if (PlayerData.gameStatus != 0) game.DataManager.mapIndex = 1;
        var friends = Friends();
        var town = new Town(game.GameData, Daylight.LightOf(PlayerData), Daylight.SeasonOf(PlayerData), game.Random, friends);
        map = AddChild(new MapRoot(game, town));
        card = AddChild(new DoorCard(game));
        foreach (var building in town.Buildings)
        {
            building.Pressed = () => Visit(building);
            building.HighlightChanged = looked => card.Introduce(building, looked && !IsPointedAt(building));
        }
        foreach (var passer in town.Pedestrians.Where(passer => friends.Contains(passer.Person))) passer.Pressed = () => Greet(passer);
        FollowTheClock();
    }

    /// <summary>
    /// Goes out into the street. False when it is asleep: then nobody leaves home any more, except on the first day.
    /// </summary>
    public static bool GoOut(GameStage game)
    {
        var rules = game.DataManager;
        var life = game.PlayerData;
        if (life.gameStatus == 0 && rules.Sleep.IsBedtime && rules.IsAtHome)
        {
            game.GlobalTip.showTips(game.Text(TooLate), 2);
            return false;
        }
        game.LoadingPanel.readyLoading(SceneName.Map);
        return true;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.DataManager.changeTimeEvent += FollowTheClock;
        After(0, ComeBack);
    }

    protected override void OnExitStage() => Game.DataManager.changeTimeEvent -= FollowTheClock;

    protected override bool OnKey(KeyPress key) => map.TurnPage(key.Key) || base.OnKey(key);

    protected override void Update(float seconds)
    {
        var isInside = Game.Popups.Top != null;
        if (wasInside && !isInside) ComeBack();
        wasInside = isInside;
        if (!isInside && Game.DataManager.ShowBuildingUI) ShowBuildingUI();
        if (!isInside && PlayerData.gameStatus == FirstDayStep.SeeMap && guide is not { OnStage: true }) OpenGuide();
    }

    void OpenGuide()
    {
        card.Clear();
        MainUI.Visible = false;
        guide = AddChild(new GameGuidePanel(Game, map) { Done = () => MainUI.Visible = true });
    }

    /// <summary>What has happened since the street was last seen.</summary>
    void ComeBack()
    {
        foreach (var building in Town.Buildings) building.IsLocked = Padlock.IsLocked(building.Spot.SenceId, PlayerData);
        foreach (var senceId in Padlock.CheckUnlock(PlayerData)) Unlock(Town.Find(senceId)!);
        FollowTheClock();
    }

    void Unlock(Building building)
    {
        map.Show(building);
        building.PlayUnlock();
        card.Say(building, Game.Text(Unlocked));
    }

    void Visit(Building building, bool waits = false)
    {
        map.StopPointing();
        guide?.SetOff();
        new SenceBtn(Game, building.Spot.SenceId, words => card.Say(building, words)) { Waits = waits }.ShowFunction();
    }

    void Greet(PedestrianSprite passer)
    {
        Game.Sound.Play("pop");
        passer.Greet(Game.Text(Greetings + (int)Town.Light));
    }

    /// <summary>Shows the building that somebody is looking for; to work one goes at once.</summary>
    void ShowBuildingUI()
    {
        Game.DataManager.ShowBuildingUI = false;
        var senceId = Game.DataManager.SenceID;
        if (!Workplaces.Contains(senceId)) map.PointAt(senceId, FirstEvening.ReasonFor(Game, senceId) ?? RightHere);
        else if (Town.Find(senceId) is { } workplace)
        {
            map.Show(workplace);
            Visit(workplace, waits: Game.Doors.IsWorkplace(senceId));
        }
    }

    /// <summary>Somebody is shown the way there already, and told why.</summary>
    bool IsPointedAt(Building building) =>
        Game.Notices.Children.OfType<Pointer>().Any(pointer => pointer.Target == building.PointerTarget);

    /// <summary>Light, lamps, the season and the tower follow the clock of the life.</summary>
    void FollowTheClock()
    {
        foreach (var building in Town.Buildings)
            building.IsOpen = OpeningHours.IsOpen(Game.GameData.AllSences.Find(building.Spot.SenceId)!, PlayerData);
        Town.Clock.ShowTime(PlayerData.hour, PlayerData.minute);
        Town.Rain.Falls = Daylight.Rains(PlayerData);
        var light = Daylight.LightOf(PlayerData);
        var season = Daylight.SeasonOf(PlayerData);
        if ((light, season) != (Town.Light, Town.Season)) Town.SetLight(light, season);
        if (SeasonCard.CheckSeasonTip(Game) is { } card) Add(card);
    }

    Person[] Friends() => [.. PlayerData.npcs.Where(npc => npc.sayHello).Select(npc => Wardrobe.Shared.GetPerson(npc.id.ToString()))];
}
