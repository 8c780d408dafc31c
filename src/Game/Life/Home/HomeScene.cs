using LanternStreet.Game.Career.Mirror;
using LanternStreet.Game.Finance.CashFlow;
using LanternStreet.Game.Finance.Newspaper;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Life.Home;

/// <summary>The player's home, with hotspots for sleeping, resting, letters, the window, the mirror and the door.</summary>
public sealed partial class HomeScene : HudScene, ISpeechArea
{
    /// <summary>Pages of the desk close over the bed, and a press that was meant for them must not end the day.</summary>
    const double SecondsToNoticeBed = 1;

    readonly HomeRoomView room;
    readonly Node hotspots;
    readonly Node captions;
    readonly HomePlayerView playerView;
    readonly HomeSpouseView? spouse;
    readonly HomePetsView pets;
    readonly HomeEffectTexts effectTexts;
    Node? exit;

    /// <summary>
    /// The wider part of the room beside the door, where notices cover neither its sign nor the morning's receipt, nor what somebody says.
    /// Null without a door.
    /// </summary>
    SKRect? AreaBesideExit => exit switch
    {
        null => null,
        _ when exit.X + exit.Width / 2 < Width / 2 => new SKRect(exit.X + exit.Width, HomeHotspot.MinCaptionY, MorningReceipt.LeftEdge, Height),
        _ => new SKRect(Gap.Edge, HomeHotspot.MinCaptionY, exit.X, Height),
    };

    /// <summary>The room left of the morning's receipt, while that is shown.</summary>
    public SKRect SpeechArea => new(0, 0, receipt is { OnStage: true } ? receipt.X : Width, Height);

    PlayerData Player => Game.PlayerData;

    bool IsBedtime => Life.Sleep.RefusalOfSleep() == null && (Life.IsLate || Life.Work.HasJustFinishedShift);

    /// <summary>Whether the guided task can still be done here before a night's sleep.</summary>
    bool HasTaskHere => Life.TaskRewards.GuidedTask is ({ senceId: PlaceId.Home } task, false) && task.action switch
    {
        TaskId.Guided.Sleep => false,
        TaskId.Guided.ReadAtHome => Life.HomeReading.RefusalOfOpening() == null,
        _ => Life.Newspaper.LiesAtHome && Life.TaskRewards.DestinationOf(task) == PlaceId.Home,
    };

    /// <summary>Whether the guided task needs the bookshelf. All others that can be done here need the newspaper.</summary>
    bool IsTaskToRead => Life.TaskRewards.GuidedTask?.Row.action == TaskId.Guided.ReadAtHome;

    public HomeScene(GameStage game) : base(game, PlaceId.Home)
    {
        effectTexts = new HomeEffectTexts(game);
        room = AddChild(new HomeRoomView(Life));
        Add(new WalkableFloor(WalkTo));
        hotspots = AddChild(new Node { Width = Width, Height = Height });
        spouse = HomeSpouseView.Create(game, room);
        if (spouse != null) Add(spouse);
        var entrance = room.FreeFloorAt(room.Slot("door") ?? default);
        playerView = AddChild(new HomePlayerView(Player, room, entrance));
        pets = AddChild(new HomePetsView(game, room, playerView) { CaredFor = RefreshHotspots });
        captions = AddChild(new Node { Width = Width, Height = Height });
        MainUI.Add(new NewsController(game) { Pressed = ReadNewspaper });
        Life.FirstDay.Complete(FirstDayStep.GoHome);
        if (Player.gameStatus == FirstDayStep.CleanRoom) Add(new RoomCleanupView(game, playerView, room, OnRoomCleaned));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Life.changeTimeEvent += OnTimeChanged;
        // The bed's caption depends on the player's energy and cash.
        Life.changePlayerEvent += RefreshHotspots;
        Game.Events.Ended += ShowGifts;
        RefreshHotspots();
        Game.ToastArea = AreaBesideExit;
        room.HighlightNewFurniture();
        ShowNewspaper.ResumeVisit(Game);
    }

    protected override void OnExitStage()
    {
        Life.changeTimeEvent -= OnTimeChanged;
        Life.changePlayerEvent -= RefreshHotspots;
        Game.Events.Ended -= ShowGifts;
        Game.ToastArea = null;
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        // A small panel would cover a part of the sign.
        exit?.Visible = Game.Popups.Top == null;
        // After a collapse, the morning is shown only when the panel that describes the collapse has closed.
        if (!Game.DarkPanel.isShow && Life.Breakdowns.TakeMorningAfterCollapse()) ShowMorning();
    }

    void OnTimeChanged()
    {
        room.UpdateLight();
        playerView.RefreshLight();
        spouse?.Refresh();
        pets.Refresh();
        RefreshHotspots();
    }

    /// <summary>Shows what a story has just brought into the room.</summary>
    void ShowGifts()
    {
        room.UpdateLight();
        room.HighlightNewFurniture();
        RefreshHotspots();
    }

    void WalkTo(SKPoint goal)
    {
        playerView.GoTo(room.FreeFloorAt(SKRect.Create(goal, default)));
        pets.Follow(goal);
    }

    void OnRoomCleaned()
    {
        Life.FirstDay.Complete(FirstDayStep.CleanRoom);
        RefreshHotspots();
    }

    /// <summary>Rebuilds the hotspots for the actions that are available now.</summary>
    void RefreshHotspots()
    {
        hotspots.Clear();
        captions.Clear();
        AddBookshelf();
        AddHotspot("window", "eye", Game.Text(Txt.LookOutside), () => playerView.Say(WindowRemark()));
        AddExit();
        if (Player.gameStatus == FirstDayStep.CleanRoom) return;

        AddHotspot("mirror", "user", Game.Text(Txt.Mirror), () => new RadarPanel(Game).Open(Game));
        if (Life.FirstDay.IsRunning) AddBedHotspot();
        else AddFurnitureHotspots();
        AddComputerHotspot();
        AddNewspaperHotspot();
        if (Player.sentLetter.Count > 0)
            AddHotspot("letters", "pen", Game.Text(Txt.WriteLetter), WriteLetters, name: "home.letters", art: "paper");
        AddManuscriptHotspot();
        if (Life.Letters.LookForPost()) AddHotspot("post", "mail", Game.Text(Txt.ReadPost), ReadLetter, name: "home.post", art: "post");
    }

    /// <summary>Adds a sign to the door. Only the sign leads out, because coming back costs time and money.</summary>
    void AddExit()
    {
        if (room.Slot("door") is not { } door) return;
        var sign = new Button(Game.Text(SharedTxt.GoOut), small: true)
        {
            Name = "home.exit",
            Kind = ButtonKind.Secondary,
            Icon = "exit",
            IsCostly = true,
            IsDefaultFocus = !IsBedtime && Life.WayToWork.Next.Cost == default,
            Pressed = () => playerView.GoTo(room.FreeFloorAt(door), () => MapScene.GoOut(Game)),
        };
        exit = hotspots.AddChild(new Node(door) { Y = Math.Max(door.Top, HomeHotspot.MinCaptionY) });
        exit.Add(sign.Dock(Alignment.Center, Alignment.Start).Margin(Gap.Block));
    }

    void AddFurnitureHotspots()
    {
        AddDescribedPiece("table", "table", Player.table_id);
        AddDescribedPiece("mural", "moon", Player.mural_id);
        AddDescribedPiece(HomeRoomView.ClockSlot, "clock", Life.checkProp2(GoodsId.AlarmClock) ? GoodsId.AlarmClock : 0);
        AddBedHotspot();
        AddDescribedPiece("flowerpot2", "tree", Player.flowerpot2_id);
        if (Player.chair_id != 0)
            AddHotspot("chair", "chair", Game.Text(Txt.SitDown), Rest, effectTexts.OfRest(), "home.chair");
        if (Player.flowerpot1_id == 0) return;
        var note = effectTexts.OfFurniture(Player.flowerpot1_id);
        AddHotspot("flowerpot1", "gift", Game.Text(Txt.GiveAway), GiveFlowerpotAway, note);
    }

    void AddBedHotspot()
    {
        var canSleep = Life.Sleep.RefusalOfSleep() == null;
        var note = canSleep ? effectTexts.OfSleep() : "";
        var bed = AddHotspot("bed", "bed", effectTexts.SleepAction, ConfirmSleep, note, name: "home.bed", glows: IsBedtime, isNamed: canSleep);
        bed?.IsCostly = true;
        bed?.IsDefaultFocus = IsBedtime && !HasTaskHere;
        bed?.SettleSeconds = SecondsToNoticeBed;
    }

    /// <summary>Adds the hotspot of a piece of furniture that has no action, if the player owns it.</summary>
    void AddDescribedPiece(string slot, string icon, int goodsId)
    {
        if (goodsId == 0) return;
        var note = effectTexts.OfFurniture(goodsId);
        AddHotspot(slot, icon, Life.GetPropName(goodsId), () => playerView.Say(Life.GetPropInfo(goodsId)), note);
    }

    void GiveFlowerpotAway() => Game.GlobalTip.ShowTipsAddEvent(Game.Text(Txt.ConfirmGiveAway), () =>
    {
        Life.Purchases.GiveFlowerpotAway();
        room.FadeToCurrentState();
        RefreshHotspots();
    });

    /// <summary>Makes a slot of the room clickable, if the room has it. The player walks there before the action runs.</summary>
    /// <param name="art">A picture to put in the slot. A hotspot with a picture always glows.</param>
    /// <param name="glows">Whether it glows, and its note shows without the pointer.</param>
    /// <param name="isNamed">Whether the caption shows without the pointer.</param>
    HomeHotspot? AddHotspot(string slot, string icon, string caption, Action use,
        string note = "", string? name = null, string? art = null, bool glows = false, bool isNamed = false)
    {
        if (room.Slot(slot) is not { } bounds) return null;
        if (art != null) hotspots.Add(new FurniturePicture($"place/home/{art}", bounds, room.Light, room.Season));
        var hotspot = hotspots.AddChild(new HomeHotspot(bounds, icon, caption, note)
        {
            Name = name,
            AlwaysGlows = glows || art != null,
            AlwaysNamed = isNamed,
            AlwaysDescribed = glows,
            // A note that stays there must not cover the player's face.
            Pressed = () => playerView.GoTo(room.FreeFloorAt(glows ? bounds with { Right = bounds.Left } : bounds), use),
        });
        captions.Add(hotspot.Caption);
        return hotspot;
    }

    /// <summary>What the player says at the window.</summary>
    string WindowRemark()
    {
        var house = Game.GameData.AllHouses.Find(room.ShownHouseId)!;
        return room.Light == Light.Night
            ? Game.GameData.Pick(house.viewByNight, house.viewByNight_cht, house.viewByNight_eng)
            : Game.GameData.Pick(house.viewByDay, house.viewByDay_cht, house.viewByDay_eng);
    }

    internal static class Txt
    {
        public const int WriteLetter = 11206;
        public const int SitDown = 11207;
        public const int LettersWritten = 15202;
        public const int ReadPost = 68601;
        public const int LookOutside = 68602;
        public const int Mirror = 68603;
        public const int SleptBadly = 68606;
        public const int SleptBadlyAsOwner = 754223;
        public const int SleptBadlyAfterInvesting = 739300;
        public const int StressOfFirstInvestment = 739101;
        public const int GiveAway = 68608;
        public const int ConfirmGiveAway = 68609;
        public const int SleepInDaytime = 735004;
        public const int DayIsLost = 735005;
        public const int SleepsOn = 739769;
    }
}
