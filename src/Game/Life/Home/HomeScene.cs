using LanternStreet.Core.State;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Finance.Mirror;
using LanternStreet.Game.Shell;
using SkiaSharp;

namespace LanternStreet.Game.Life.Home;

/// <summary>The role's own room: it walks about, writes and reads letters, looks out of the window and into the mirror.</summary>
public sealed class HomeScene : HudScene
{
    const int GoHome = 2, CleanRoom = 3, WriteHome = 4, SeeAttributes = 5; // PlayerData.gameStatus
    const int TooTired = 15297, LettersWritten = 15202, WriteLetter = 11206, GoOut = 11214;
    const int ReadPost = 68601, LookOut = 68602, LookAtMyself = 68603, Views = 68610;

    readonly Interior home;
    readonly Node spots;
    readonly Dweller me;

    PlayerData PlayerData => Game.PlayerData;

    public HomeScene(GameStage game) : base(game, senceID: 1)
    {
        home = Put(new Interior(PlayerData));
        Add(new Floor(goal => me!.GoTo(goal)));
        spots = Put(new Node { Width = Width, Height = Height });
        me = Put(new Dweller(PlayerData, home, Floor.Before(home.Slot("door") ?? default)));
        if (PlayerData.gameStatus == GoHome) PlayerData.gameStatus = CleanRoom;
        if (PlayerData.gameStatus == CleanRoom) Add(new Untidy(game, me, home, RoomIsClean));
    }

    protected override void Entered()
    {
        base.Entered();
        Game.DataManager.changeTimeEvent += FollowTheClock;
        ShowSpots();
    }

    protected override void Gone() => Game.DataManager.changeTimeEvent -= FollowTheClock;

    void FollowTheClock()
    {
        home.FollowTheClock();
        me.SeeTheLight();
        ShowSpots();
    }

    void RoomIsClean()
    {
        PlayerData.gameStatus = WriteHome;
        ShowSpots();
    }

    /// <summary>Offers what can be done here now.</summary>
    void ShowSpots()
    {
        spots.Clear();
        Offer("window", "eye", LookOut, () => me.Say(Game.Text(View)));
        Offer("door", "exit", GoOut, () => Game.LoadingPanel.readyLoading("Map"), name: "home.exit");
        if (PlayerData.gameStatus == CleanRoom) return;
        Offer("mirror", "user", LookAtMyself, () => new RadarPanel(Game).Open(Game));
        if (PlayerData.sentLetter.Count > 0) Offer("letters", "pen", WriteLetter, WriteLetters, name: "home.letters", art: "paper");
        if (Game.DataManager.HasPost()) Offer("post", "mail", ReadPost, Read, art: "post");
    }

    /// <summary>Something in the room that one walks up to and uses.</summary>
    void Offer(string slot, string icon, int caption, Action use, string? name = null, string? art = null)
    {
        if (home.Slot(slot) is not { } place) return;
        if (art != null) spots.Add(new Furniture($"place/home/{art}", place, home.Light, home.Season));
        spots.Add(new HomeSpot(place, icon, Game.Text(caption))
        {
            Name = name,
            Calls = art != null,
            Pressed = () => me.GoTo(Floor.Before(place), use),
        });
    }

    /// <summary>Every home has another view, and another one when the lamps are lit.</summary>
    int View => Views + 2 * (Math.Max(1, PlayerData.myHouse.id) - 1) + (home.Light == Light.Night ? 1 : 0);

    void WriteLetters()
    {
        if (PlayerData.energy <= 0)
        {
            Game.DataManager.EnergyLogic(Game.Text(TooTired));
            return;
        }
        var letters = Game.DataManager.WriteLetters().ToArray();
        if (PlayerData.gameStatus == WriteHome) PlayerData.gameStatus = SeeAttributes;
        if (home.Slot("chair") is { } chair) me.Sit(new SKPoint(chair.MidX, chair.Bottom), "write", side: 1);
        ShowSpots();
        Write(0);

        void Write(int number)
        {
            if (number < letters.Length)
            {
                new WritingPage(Game, letters[number]) { Closed = () => Write(number + 1) }.Open(Game);
                return;
            }
            me.GetUp();
            Game.GlobalTip.showTips(Game.Text(LettersWritten), 3);
        }
    }

    void Read()
    {
        if (Game.DataManager.TakeLetter() is not { } letter) return;
        me.Do("read");
        ShowSpots();
        new LetterPage(Game, letter, Wardrobe.Shared.Who(letter.formNpcId.ToString())) { Closed = () => me.Do("stand") }.Open(Game);
    }
}
