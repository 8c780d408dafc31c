using LanternStreet.Game.Finance.Mirror;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Life.Home;

/// <summary>The role's own room: it walks about, writes and reads letters, looks out of the window and into the mirror.</summary>
public sealed partial class HomeScene : HudScene
{
    const int WriteLetter = 11206;
    const int SitDown = 11207;
    const int Sleep = 11208;
    const int GoOut = 11214;
    const int ReadPost = 68601;
    const int LookOut = 68602;
    const int LookAtMyself = 68603;
    const int GiveAway = 68608;
    const int GiveItAway = 68609;
    const int Views = 68610;
    const int Evening = 18;
    const int Morning = 7;

    readonly Interior home;
    readonly Node spots, signs;
    readonly Dweller me;

    PlayerData PlayerData => Game.PlayerData;

    public HomeScene(GameStage game) : base(game, senceID: 1)
    {
        home = AddChild(new Interior(PlayerData));
        Add(new Floor(goal => me!.GoTo(goal)));
        spots = AddChild(new Node { Width = Width, Height = Height });
        me = AddChild(new Dweller(PlayerData, home, Floor.Before(home.Slot("door") ?? default)));
        signs = AddChild(new Node { Width = Width, Height = Height });
        if (PlayerData.gameStatus == FirstDayStep.GoHome) PlayerData.gameStatus = FirstDayStep.CleanRoom;
        if (PlayerData.gameStatus == FirstDayStep.CleanRoom) Add(new Untidy(game, me, home, RoomIsClean));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.DataManager.changeTimeEvent += FollowTheClock;
        ShowSpots();
        home.ShowNewThings();
    }

    protected override void OnExitStage() => Game.DataManager.changeTimeEvent -= FollowTheClock;

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        // Whoever was wheeled home has read by now how they got there.
        if (!Game.DataManager.showSleepPanel || Game.DarkPanel.isShow) return;
        Game.DataManager.showSleepPanel = false;
        ShowMorning();
    }

    void FollowTheClock()
    {
        home.FollowTheClock();
        me.SeeTheLight();
        ShowSpots();
    }

    void RoomIsClean()
    {
        PlayerData.gameStatus = FirstDayStep.WriteHome;
        ShowSpots();
    }

    /// <summary>Offers what can be done here now.</summary>
    void ShowSpots()
    {
        spots.Clear();
        signs.Clear();
        Offer("window", "eye", LookOut, () => me.Say(Game.Text(View)));
        Offer("door", "exit", GoOut, () => MapScene.GoOut(Game), name: "home.exit");
        if (PlayerData.gameStatus == FirstDayStep.CleanRoom) return;
        Offer("mirror", "user", LookAtMyself, () => new RadarPanel(Game).Open(Game));
        if (PlayerData.sentLetter.Count > 0)
            Offer("letters", "pen", WriteLetter, WriteLetters, name: "home.letters", art: "paper");
        if (Game.DataManager.Letters.LookForPost()) Offer("post", "mail", ReadPost, Read, art: "post");
        if (PlayerData.gameStatus != 0) return;
        if (PlayerData.chair_id != 0) Offer("chair", "chair", SitDown, SitAWhile);
        if (PlayerData.flowerpot1_id != 0) Offer("flowerpot1", "gift", GiveAway, GiveFlowerpotAway);
        Offer("bed", "bed", Sleep, GoToBed, name: "home.bed", calls: PlayerData.hour is >= Evening or < Morning);
    }

    void GiveFlowerpotAway() => Game.GlobalTip.ShowTipsAddEvent(Game.Text(GiveItAway), () =>
    {
        Game.DataManager.Purchases.GiveFlowerpotAway();
        home.Refurnish();
        ShowSpots();
    });

    /// <summary>Something in the room that one walks up to and uses.</summary>
    void Offer(string slot, string icon, int caption, Action use, string? name = null, string? art = null, bool calls = false)
    {
        if (home.Slot(slot) is not { } place) return;
        if (art != null) spots.Add(new Furniture($"place/home/{art}", place, home.Light, home.Season));
        var spot = spots.AddChild(new HomeSpot(place, icon, Game.Text(caption))
        {
            Name = name,
            Calls = calls || art != null,
            Pressed = () => me.GoTo(Floor.Before(place), use),
        });
        signs.Add(spot.Sign);
    }

    /// <summary>Every home has another view, and another one when the lamps are lit.</summary>
    int View => Views + 2 * (Math.Max(1, PlayerData.myHouse.id) - 1) + (home.Light == Light.Night ? 1 : 0);
}
