/*
 * Runs the wedding as a chain of steps: ShowBlack plays one line over a cover, Show1 fades the
 * cover out and plays the vows, Show2 shows the picture without dialogue, and ShowHome lays a
 * second cover over the street for the last line and then closes. The field for the cover holds
 * the latest one, and the field for the ribbons holds the running confetti, so that ShowHome can
 * stop it.
 */
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Social.Romance;

/// <summary>The wedding: a line in the dark, the vows in the street, the couple's picture, and a last line at home.</summary>
sealed class MarryPanel : RomanceScene
{
    const float FadeSeconds = .9f;
    const float RibbonSeconds = .6f;
    const int RibbonsPerBurst = 22;

    /// <summary>The continue button comes late, so that a player who clicks through the vows does not skip the picture.</summary>
    const float PictureSeconds = 2;

    const string Lamps = "romance/lamps";
    const float HomeScale = 1.2f;

    /// <summary>Where the slippers stand in their picture.</summary>
    static readonly SKPoint SlippersPoint = new(960, 670);

    /// <summary>
    /// Positions in the room, listed in the order in which the single bursts fire, which is why
    /// neighbours in the list lie far apart.
    /// </summary>
    static readonly SKPoint[] RibbonPoints =
        [new(768, 344), new(256, 336), new(1575, 270), new(500, 280), new(1380, 365), new(1115, 300)];

    readonly MeetingLine[] vows;
    readonly WeddingGuestsView guests;
    readonly Element namePlate;
    readonly Button continueButton;
    Node? cover;
    Motion? ribbons;

    public MarryPanel(GameStage game, Npc npc, MeetingLine[] vows)
        : base(game, "wedding", npc, LanternDistance, RomanceClothes.DressForWedding)
    {
        this.vows = vows;
        if (!Daylight.IsRaining(game.DataManager)) Room.Add(RomanceParticles.CreateSkyLanterns());
        // The order sets the depth: the guests come first, the couple is then brought in front of
        // them, and the petals are added last.
        guests = Room.AddChild(new WeddingGuestsView(game, ForegroundLight));
        PlayerView.BringToFront();
        FriendView.BringToFront();
        Room.Add(RomanceParticles.CreatePetals());
        namePlate = AddChild(CreateNamePlate(npc).Dock(Alignment.Center, Alignment.Start).Margin(Gap.Edge));
        continueButton = AddChild(new Button(game.Text(SharedTxt.Continue)) { Name = "wedding.next", Visible = false, Pressed = ShowHome }
            .Dock(Alignment.Center, Alignment.End).Margin(Gap.Wide));
        // Must stay last, because ShowBlack hides the name plate, which has to exist by then.
        ShowBlack();
    }

    protected override void OnExitStage()
    {
        base.OnExitStage();
        Game.PlayStreetMusic();
    }

    void ShowBlack()
    {
        ShowCover(
            new SceneryPicture(Lamps, Light, Season.Summer, Daylight.SkyOf(Game.DataManager)),
            WallClockView.Of(Art.Get(Lamps, Light, Season.Summer)),
            new RainOverlay { IsRaining = Daylight.IsRaining(Game.DataManager) });
        namePlate.Visible = false;
        Play([new(MeetingSpeaker.Narrator, Game.Text(Txt.EveryLamp))], Show1);
    }

    /// <summary>Shows the street and plays the vows.</summary>
    void Show1()
    {
        // ShowBlack has set the cover by now. The local keeps hold of this first cover, as
        // ShowHome later puts another into the field.
        var darkness = cover!;
        darkness.FadeTo(0, FadeSeconds).Then(darkness.Remove);
        namePlate.Visible = true;
        Game.Sound.Play(Sfx.Gong);
        // The waltz that the player's parents had in their kitchen.
        Game.Sound.PlayMusic(MusicId.Parents);
        Play(vows, Show2);
    }

    /// <summary>Shows the couple with the lantern among the cheering guests, without the dialogue box.</summary>
    void Show2()
    {
        Talk.Visible = false;
        ShowLantern().Share();
        PlayerView.Play(CarryAnimation);
        FriendView.Play(CarryAnimation);
        ShowHearts(PlayerView);
        ShowHearts(FriendView);
        guests.Cheer();
        namePlate.Pop();
        Game.Sound.Play(Sfx.Cheering);
        ribbons = Run(showRibbons());
        // Until the two seconds are over the button stays hidden and the dialogue's request is not
        // yet tied to ShowHome.
        After(PictureSeconds, () =>
        {
            continueButton.Visible = true;
            continueButton.Pop();
            Talk.NextRequested = ShowHome;
        });
    }

    IEnumerable<Wait> showRibbons()
    {
        // The array keeps one set of six emitters for both loops; a lazy query would create new
        // ones each time it is read.
        var emitters = RibbonPoints
            .Select(point => new ParticleEmitter(ParticleStyle.Confetti) { X = point.X, Y = point.Y })
            .ToArray();
        foreach (var emitter in emitters) Room.AddChild(emitter).Burst(RibbonsPerBurst);
        // All six fire together at first, then one every 0.6 seconds in turn: i = 6 gives index 0
        // again, so a full round takes 3.6 seconds. The loop has no end of its own and runs until
        // the motion is stopped.
        for (var i = 0; ; i++)
        {
            yield return RibbonSeconds;
            emitters[i % emitters.Length].Burst(RibbonsPerBurst);
        }
    }

    void ShowHome()
    {
        ribbons?.Stop();
        continueButton.Visible = false;
        namePlate.Visible = false;
        // The street is hidden only after the fade, since it must still show through while the
        // home appears.
        ShowCover(CreateHome(), new SceneryPicture("romance/slippers", Light, Season.Summer))
            .FadeInWhenCached(FadeSeconds).Then(() => Room.Visible = false);
        Talk.Visible = true;
        Play([new(MeetingSpeaker.Narrator, Game.Text(Txt.TwoPairsOfSlippers))], Close);
    }

    /// <summary>Hides the street behind full-screen pictures, from the back to the front.</summary>
    Node ShowCover(params Node?[] layers)
    {
        cover = AddChild(new Node { Width = Width, Height = Height });
        foreach (var layer in layers) cover.Add(layer);
        // The new cover is added on top of the dialogue, which has to come forward again to be
        // readable.
        Talk.BringToFront();
        return cover;
    }

    /// <summary>The player's own home, with its rug under the slippers.</summary>
    HomeRoomView CreateHome()
    {
        var room = new HomeRoomView(Game.DataManager) { Pivot = default, Scale = HomeScale };
        room.Add(room.CreateBookshelf());
        room.Add(room.CreateComputer());
        // Moves the room so that the middle of the rug lands on the slippers. The scale applies
        // from the origin, so a rug centred at x = 500 lies at 600, and the room moves to 960 -
        // 600 = 360. A room without a rug slot is not moved.
        if (room.Slot("rug") is { } rug)
        {
            room.X = SlippersPoint.X - rug.MidX * HomeScale;
            room.Y = SlippersPoint.Y - rug.MidY * HomeScale;
        }
        return room;
    }

    FestiveBanner CreateNamePlate(Npc npc) => new(
        string.Format(Game.Text(Txt.Names), Game.DataManager.GetContactNameById(npc.id), Game.PlayerData.name), "hearts");

    static class Txt
    {
        public const int EveryLamp = 170001;
        public const int TwoPairsOfSlippers = 170002;
        public const int Names = 741562;
    }
}
