using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Guide;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.Street.Map;

/// <summary>The map of the street, from which the player enters the buildings.</summary>
public sealed class MapScene : HudScene
{
    const double TipSeconds = 2;

    readonly MapRoot map;
    readonly DoorCard doorCard;
    readonly WaitingContactLayer waitingContacts;
    GameGuidePanel? guide;
    SeasonCard? seasonCard;
    bool wasPopupOpen;

    TownView Town => map.Town;
    PlayerData Player => Game.PlayerData;

    public MapScene(GameStage game) : base(game, PlaceId.Street)
    {
        // All buildings of the tutorial are on the first page.
        if (Life.FirstDay.IsRunning) Life.mapIndex = MapRoot.LeftPage;
        var friends = GetFriends();
        var town = new TownView(game.GameData, Daylight.LightOf(Player), Daylight.SeasonOf(Player), game.Random, friends);
        map = AddChild(new MapRoot(game, town));
        waitingContacts = town.AddInFront(new WaitingContactLayer(game));
        doorCard = AddChild(new DoorCard(game));
        foreach (var building in town.Buildings)
        {
            building.Pressed = () => Press(building);
            building.HighlightChanged = highlighted =>
                doorCard.SetHighlighted(building, highlighted && !IsPointedAt(building));

            // Before the scene is shown, so that the sign does not fade from one name to the other.
            building.Look = building.Spot.WithSign(Game);
        }
        foreach (var pedestrian in town.Pedestrians.Where(pedestrian => friends.Contains(pedestrian.Person)))
            pedestrian.Pressed = () => Greet(pedestrian);
        ApplyTimeOfDay();
    }

    /// <summary>Loads the map. Returns false if a story comes first or, with a tip, if it is too late to leave home.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="resume">Called after that story. By default, the player goes out then.</param>
    public static bool GoOut(GameStage game, Action? resume = null)
    {
        if (game.Events.StartIfDue(resume ?? (() => GoOut(game)))) return false;
        if (game.DataManager.Sleep.IsTooLateToGoOut)
        {
            game.GlobalTip.showTips(game.Text(Txt.TooLate), TipSeconds);
            return false;
        }
        game.DataManager.FirstDay.GoOut();
        game.LoadingPanel.readyLoading(SceneName.Map);
        return true;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Life.changeTimeEvent += ApplyTimeOfDay;
        After(0, Refresh);
    }

    protected override void OnExitStage() => Life.changeTimeEvent -= ApplyTimeOfDay;

    protected override void Update(float seconds)
    {
        var isPopupOpen = Game.Popups.Top != null;
        if (wasPopupOpen && !isPopupOpen)
        {
            Refresh();
            // Time passes in the buildings. The festival was announced for its hour, and not for the next way.
            if (Life.StoryEvents.IsFestivalDue) Game.Events.OnArrival();
        }
        wasPopupOpen = isPopupOpen;
        var isFree = !isPopupOpen && !Game.Interruptions.IsBusy;
        UpdateSeasonCard(isStreetFree: isFree && !Game.Curtain.IsDown && !Life.ShowBuildingUI);
        if (isFree && Life.ShowBuildingUI) ShowBuildingUI();
        if (!isPopupOpen && Player.gameStatus == FirstDayStep.SeeMap && guide is not { OnStage: true }) OpenGuide();
    }

    /// <summary>Announces a new season while nothing covers the street, and no ride leads through it. Otherwise the card waits, or comes again.</summary>
    void UpdateSeasonCard(bool isStreetFree)
    {
        if (!isStreetFree) seasonCard?.Remove();
        else if (Life.SeasonTips.IsDue && seasonCard is not { OnStage: true })
            seasonCard = AddChild(new SeasonCard(Game, Daylight.SeasonOf(Player)));
    }

    public void OpenGuide()
    {
        doorCard.Clear();
        map.StopPointing();
        MainUI.Visible = false;
        guide = AddChild(new GameGuidePanel(Game, map) { Closed = () => MainUI.Visible = true });
    }

    /// <summary>Updates the locks, the waiting people and the time of day when the map is shown or a popup has closed.</summary>
    void Refresh()
    {
        foreach (var building in Town.Buildings)
        {
            // An empty stall needs no key. Its door says what is missing.
            building.IsLocked = Life.BuildingLocks.IsLocked(building.Spot.Id)
                && !(building.Spot.Id == PlaceId.NightStall && Life.BuildingLocks.IsStallEmpty);
            building.Look = building.Spot.WithSign(Game);
        }
        foreach (var placeId in Life.BuildingLocks.CheckUnlock()) AnnounceUnlock(Town.Find(placeId)!);
        waitingContacts.Refresh();
        ApplyTimeOfDay();
    }

    void AnnounceUnlock(BuildingView building)
    {
        map.ScrollToHint(building);
        building.PlayUnlock();
        doorCard.ShowMessage(building, Game.Text(Txt.Unlocked));
    }

    /// <summary>
    /// Visits a building, unless the press was meant for something else: the card of a new season under the pointer, or a building that
    /// has just scrolled away by itself.
    /// </summary>
    void Press(BuildingView building)
    {
        if (seasonCard is { OnStage: true } && seasonCard.StageBounds.Contains(Game.Pointer)) seasonCard.Dismiss();
        else if (!map.HasJustScrolledToHint) Visit(building);
    }

    void Visit(BuildingView building, bool hasAgreedToWait = false, bool? asCustomer = null)
    {
        map.StopPointing();
        guide?.CloseIfAtLastStep();
        var trip = new SenceBtn(Game, building.Spot.Id, text => doorCard.ShowMessage(building, text))
        {
            HasAgreedToWait = hasAgreedToWait,
            EntersAsCustomer = asCustomer,
        };
        trip.ShowFunction();
    }

    void Greet(PedestrianSprite pedestrian)
    {
        Game.Sound.Play(Sfx.Pop);
        pedestrian.Greet(Town.Weekday switch
        {
            WeekdayId.Saturday => Game.TextInTurn(Txt.SaturdayGreetings),
            WeekdayId.Sunday => Game.TextInTurn(Txt.SundayGreetings),
            _ => Game.TextInTurn([Txt.Greetings[(int)Town.Light], .. Txt.MoreGreetings.Ids.Chunk(6).ElementAt((int)Town.Light)]),
        });
    }

    /// <summary>Visits the requested destination, or points at it.</summary>
    void ShowBuildingUI()
    {
        var placeId = Life.Trips.TakeDestination();
        if (Life.Trips.IsOnlyPointedAt && Life.FirstEvening.LeadsToShop && MainUI.Find("follow.claim") is { } claimButton)
        {
            // Now, and not under the pointer of somebody who has claimed the reward.
            map.ScrollToHint(Town.Find(placeId)!);
            map.PointAt(claimButton, Game.Text(Txt.ClaimFirst));
        }
        else if (Life.Trips.IsOnlyPointedAt)
        {
            map.PointAt(placeId, HintFor(placeId));
        }
        else if (Town.Find(placeId) is { } building)
        {
            map.Show(building);
            Visit(building, hasAgreedToWait: true, Life.Trips.VisitsAsCustomer);
        }
    }

    /// <summary>What the hint at a destination says. It warns a player who would not get in.</summary>
    string HintFor(int placeId)
    {
        if (Life.Entry.RefusalOf(placeId) is { } refusal) return refusal.TextFrom(Life);
        return Game.Text(Life.FirstEvening.HintFor(placeId) ?? Txt.ThisIsTheOne);
    }

    /// <summary>Whether a hint pointer is on the building. The door card would then cover its text.</summary>
    bool IsPointedAt(BuildingView building) =>
        Game.Notices.Children.OfType<Pointer>().Any(pointer => pointer.Target == building.PointerTarget);

    /// <summary>Updates the open buildings, the rain, the light and the season.</summary>
    void ApplyTimeOfDay()
    {
        foreach (var building in Town.Buildings)
            building.IsOpen = Life.Entry.IsOpen(Game.GameData.AllSences.Find(building.Spot.Id)!);
        var light = Daylight.LightOf(Player);
        var season = Daylight.SeasonOf(Player);
        Town.Weekday = Player.week;
        Town.IsRaining = Daylight.IsRaining(Life);
        Town.IsGrey = Daylight.IsGrey(Life);
        if ((light, season) != (Town.Light, Town.Season)) Town.SetLight(light, season);
    }

    Person[] GetFriends() =>
        [.. Player.npcs.Where(npc => npc.sayHello).Select(npc => ContactAppearance.Of(npc.id))];

    static class Txt
    {
        public const int TooLate = 15310;
        public const int Unlocked = 68132;
        public const int ThisIsTheOne = 68782;
        public const int ClaimFirst = 729508;

        /// <summary>One greeting for each <see cref="Light"/>.</summary>
        public static readonly TextRange Greetings = new(68140, 4);

        /// <summary>Six more for each.</summary>
        public static readonly TextRange MoreGreetings = new(726000, 24);
        public static readonly int[] SaturdayGreetings = [.. new TextRange(729502, 3).Ids, .. new TextRange(726030, 7).Ids];
        public static readonly int[] SundayGreetings = [.. new TextRange(729505, 3).Ids, .. new TextRange(726040, 7).Ids];
    }
}
