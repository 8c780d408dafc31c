using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Venues;

/// <summary>
/// The base of the panels inside buildings: a full-screen popup with the room, the host (the contact who works there) and a
/// sheet. A subclass provides the sheet's contents in <see cref="Fill"/>, and calls <see cref="Refresh"/> after each action.
/// </summary>
public abstract class VenuePanel : Node, ISpeechArea, IToastArea
{
    const float SheetWidth = 1080;
    const float SheetMargin = Gap.Edge;

    /// <summary>The left edge of buttons that stand in the room, beside the sheet. The host's offers stand on the right.</summary>
    protected const float RoomButtonX = SheetMargin + SheetWidth + Gap.Edge;

    /// <summary>Below the sign and the buttons in the room, above the host's head.</summary>
    const float BarTop = 234;

    /// <summary>Over the sign, below the buttons in the room.</summary>
    const float ToastTop = 156;

    const float WelcomeDelay = .6f;
    const float SlideSeconds = .3f;
    const int MaxPaintFrames = 4;
    const int TestCloseness = 1000;

    readonly Node sheetLayer;
    readonly Column body = new(Gap.Block) { Padding = Gap.Edge };
    readonly Column sheet;
    readonly HeaderNote hoursNote = new("");
    readonly HostOverlay? npcActive;
    readonly Npc? hostNpc;
    readonly AttributeBar attributeBar;
    ActivityAnimationView? activityView;

    /// <summary>The building's row in the table Sences.</summary>
    public Sence Sence { get; }

    protected GameStage Game { get; }
    protected DataManager Life => Game.DataManager;
    protected RoomView Room { get; }

    /// <summary>The host's figure, or null if the venue has no host.</summary>
    protected PersonView? Host { get; }

    /// <summary>Whether the host has married the player today, and is at home. Who works there meets them all the same.</summary>
    bool IsHostAway => !IsForStaff && hostNpc != null && Life.Romance.IsOnWeddingDay(hostNpc);

    /// <summary>Whether an animation started by <see cref="PlayActivity"/> is running.</summary>
    protected bool IsPlayingActivity => activityView != null;

    public SKRect SpeechArea => new(Math.Max(0, sheet.StageBounds.Right), 0, Width, Height);

    public SKRect? ToastArea => new(RoomButtonX, ToastTop, Width - SheetMargin, Height);

    /// <summary>What the host says when the player enters, or empty. A first meeting has its own lines instead.</summary>
    protected virtual string WelcomeLine() => "";

    /// <summary>The host's own greeting, once a day, or else one of the greetings of the place.</summary>
    protected string Greet(IEnumerable<int> lineIds) => npcActive?.Welcome() ?? Game.TextInTurn(lineIds);

    /// <summary>Opens the panel of this building from which the player came. Null if the player came from the street.</summary>
    public Action? Left { get; set; }

    /// <summary>Whether this is the part of the building where the player works, and not the customers'.</summary>
    public virtual bool IsForStaff => false;

    /// <summary>Whether the header shows the pressure beside the energy, for a venue that sells relief.</summary>
    protected virtual bool ShowsPressure => false;

    /// <param name="placeId">The building's <see cref="PlaceId"/>.</param>
    /// <param name="hostId">The host's <see cref="ContactId"/>, or 0 for none.</param>
    /// <param name="floor">The room, icon and colour of a firm that has only one floor. By default the building's.</param>
    /// <param name="name">The title of the sheet. By default the building's name.</param>
    /// <param name="roomColors">Overrides for the named colours of the room's picture.</param>
    protected VenuePanel(GameStage game, int placeId, int hostId, BuildingInfo? floor = null, string? name = null, string roomColors = "")
    {
        Game = game;
        Sence = game.GameData.AllSences.Find(placeId)!;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        var building = floor ?? BuildingInfo.Of(placeId);
        name ??= game.GameData.Pick(Sence.name, Sence.name_cht, Sence.name_eng);

        var light = Daylight.LightOf(game.PlayerData);
        var season = Daylight.SeasonOf(game.PlayerData);
        Room = AddChild(new RoomView(building.ArtName, game, light, season, building, roomColors));
        if (hostId != 0)
        {
            Host = Room.AddPerson(ContactAppearance.Of(hostId), "host");
            Room.ZoomToSlot("host");
        }

        body.Grow = 1;
        sheetLayer = AddChild(new Node { Width = Width, Height = Height });
        sheet = sheetLayer.AddChild(new Column { SheetHeader(building, name), body }
            .WithSurface(Surfaces.Sheet)
            .FixedWidth(SheetWidth)
            .Dock(Alignment.Start, Alignment.Stretch)
            .Margin(new Padding(SheetMargin, SheetMargin, 0, SheetMargin)));
        sheet.BitmapCacheMargin = 80;

        if (Host != null && Life.NpcActions.CanBefriend(hostId))
        {
            hostNpc = Life.GetNpcById(hostId)!;
            npcActive = game.Views.CreateHostOverlay(Host, hostNpc, placeId);
            npcActive.X = SheetMargin + SheetWidth;
            npcActive.Width = Width - SheetMargin - SheetWidth;
            npcActive.Height = Height;
            Add(npcActive);
            if (Life.testVersion) Add(CreateClosenessButton().Dock(Alignment.End, Alignment.Start).Margin(SheetMargin));
        }

        attributeBar = AddChild(new AttributeBar(game, SheetMargin));
        PlaceAttributeBar();
    }

    /// <summary>The host's offers take the lower half of the room. Without them, buttons or speech bubbles are at its top.</summary>
    void PlaceAttributeBar()
    {
        if (npcActive == null || IsPlayingActivity) attributeBar.MoveTo(SheetMargin);
        else attributeBar.MoveTo(BarTop, isAtTop: true);
    }

    public void Open()
    {
        Game.Sound.Play(Sfx.Door);
        Game.Popups.Open(this);
        Refresh();
    }

    /// <summary>Closes the panel. Override it to keep the player inside while something is unfinished.</summary>
    public virtual void Close()
    {
        Game.Popups.Close(this);
        Life.FirstEvening.LeaveVenue();
    }

    /// <summary>Handles Escape and the close button: closes the panel, and opens the one from which the player came.</summary>
    void Leave()
    {
        Close();
        Left?.Invoke();
    }

    /// <summary>Rebuilds the sheet's contents, and updates the room's light and the host's offers.</summary>
    public void Refresh()
    {
        RefreshRoom();
        body.Clear();
        foreach (var element in Fill()) body.Add(element);
    }

    /// <summary>Updates the room's light and the host's offers. Call it after an action that leaves the sheet's contents in place.</summary>
    protected void RefreshRoom()
    {
        Room.FollowDaylight();
        npcActive?.FollowLife();
        hoursNote.Text = OpeningHoursText.FormatInside(Game, Sence);
    }

    /// <summary>Creates the sheet's contents from top to bottom, on every refresh. Null elements are skipped.</summary>
    protected abstract IEnumerable<Element?> Fill();

    /// <summary>Shows a speech bubble above the host.</summary>
    protected void ShowHostLine(string text)
    {
        if (!IsHostAway) Host?.Say(text);
    }

    /// <summary>Shows on the host's card a change of closeness that a rule has made.</summary>
    protected void ShowClosenessChange(CloseChange? change) => npcActive?.ShowClosenessChange(change);

    /// <summary>Raises the host's closeness and shows the change. Does nothing if the host cannot become a friend.</summary>
    protected void RaiseCloseness(int value, CloseSource source) => npcActive?.checkLock(value, source);

    /// <summary>
    /// Slides the sheet and the host's card away, plays an animation in the room, and brings them back refreshed. Does nothing
    /// while another animation is running.
    /// </summary>
    /// <param name="then">Called when the sheet is back.</param>
    protected void PlayActivity(ActivityAnimation activity, Action? then = null)
    {
        if (IsPlayingActivity) return;
        Stage.MoveFocus(null);
        // The rule has already moved the clock on the wall.
        Room.FollowDaylight();
        Room.Add(activity.Backdrop);
        Host?.BringToFront();
        var playerView = Room.AddPerson(activity.PlayerFigure ?? PlayerAppearance.Of(Game.PlayerData), activity.Slot);
        playerView.Figure.Turn = 0;
        var cover = activity.CoverArt == "" ? null : Room.AddCover(activity.CoverArt, "cover");
        SlideControls(hide: true);
        activityView = AddChild(new ActivityAnimationView(activity, playerView, Host) { Ended = RestoreRoom });
        PlaceAttributeBar();

        void RestoreRoom()
        {
            activityView = null;
            PlaceAttributeBar();
            playerView.Remove();
            cover?.Remove();
            activity.Backdrop?.Remove();
            Refresh();
            SlideControls(hide: false);
            if (then != null) After(SlideSeconds, then);
        }
    }

    protected override void OnEnterStage()
    {
        // The panel stays invisible until the room has been painted on a background thread.
        sheet.Opacity = 0;
        Opacity = 0;
        PrepareCaches(MaxPaintFrames).Then(() =>
        {
            Opacity = 1;
            sheet.FadeTo(1, .2f);
        });
        if (IsHostAway)
        {
            Host!.Visible = false;
            npcActive!.Visible = false;
            return;
        }
        Host?.Play("wave", 1);
        After(WelcomeDelay, GreetPlayer);
    }

    protected override bool OnKey(KeyPress key)
    {
        if (activityView != null)
        {
            if (key is { Repeated: false, Key: Key.Escape or Key.Enter or Key.Space }) activityView.End();
            return true;
        }
        if (key.Key != Key.Escape) return false;
        if (npcActive?.TryGoBack() != true) Leave();
        return true;
    }

    /// <summary>Creates the button with which a tester makes friends at once.</summary>
    Button CreateClosenessButton() => new($"+{TestCloseness}", small: true)
    {
        Name = "venue.addClose",
        Icon = "heart",
        Kind = ButtonKind.Secondary,
        AllowsRapidPresses = true,
        Pressed = () => RaiseCloseness(TestCloseness, CloseSource.Meeting),
    };

    void GreetPlayer()
    {
        if (npcActive?.TryGreetPlayer() == true) return;
        if (!IsPlayingActivity && WelcomeLine() is not "" and var line) ShowHostLine(line);
    }

    /// <summary>Slides the sheet and the host's card off the screen and zooms the room out, or does the reverse.</summary>
    protected void SlideControls(bool hide)
    {
        StopMotions(nameof(SlideControls));
        Room.SetZoomedOut(hide, SlideSeconds);
        Slide(sheetLayer, hide ? -SheetWidth - 2 * SheetMargin : 0, 0);
        if (npcActive != null && !IsHostAway) Slide(npcActive, npcActive.X, hide ? Height : 0);

        void Slide(Node node, float x, float y)
        {
            node.Visible = true;
            node.MoveTo(x, y, SlideSeconds, hide ? Ease.InQuad : Ease.OutCubic)
                .Named(nameof(SlideControls))
                .Then(() => node.Visible = !hide);
        }
    }

    Row SheetHeader(BuildingInfo building, string name) => new Row(Gap.Block)
    {
        new IconTile(building.Icon, 56, SKColors.White.Fade(.24f), round: true),
        new Column
        {
            // The name stands in full on the sign in the room.
            new Label(name, TextStyle.Title, SKColors.White) { StaysOnOneLine = true }.ShrinkToFit(),
            new Row(Gap.Tiny) { new ClockPill(Game, small: true), hoursNote },
        }.Grow(),
        new VitalsView(Game, energyOnly: true, addsPressure: ShowsPressure),
        new WalletView(Game),
        new RoundButton("close", Leave) { Name = "leave", Focusable = false },
    }.WithSurface(Surfaces.Header(building.Color), (Gap.Edge, 0)).FixedHeight(104);
}
