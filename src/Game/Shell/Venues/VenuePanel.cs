using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Venues;

/// <summary>
/// The inside of a building: its room in the light of the hour, whoever works there, and a sheet with what can be done.
/// It opens above the street, which goes on when it closes.
/// </summary>
public abstract class VenuePanel : Node
{
    const float SheetWidth = 1060;
    const float Rise = 40;
    const float AboveCard = 156;
    const float Arrival = .6f;
    const float TimeToClear = .3f;
    const int LongestWait = 4;

    readonly Node desk;
    readonly Column body = new(Gap.Block) { Padding = Gap.Edge };
    readonly Column sheet;
    readonly HostOverlay? npcActive;
    ActivityAnimationView? moment;

    protected GameStage Game { get; }
    protected DataManager Life => Game.DataManager;

    /// <summary>The building.</summary>
    public Sence Sence { get; }

    protected RoomView Room { get; }

    /// <summary>The sheet has made room for something that is seen.</summary>
    protected bool IsWatching => moment != null;

    /// <summary>Whoever works here, or nobody.</summary>
    protected PersonView? Host { get; }

    /// <param name="game">Where it opens.</param>
    /// <param name="senceID">The building.</param>
    /// <param name="host">The contact who works there, 0 for nobody.</param>
    /// <param name="floor">For a firm that has only a floor of the building: its own picture, sign and colour …</param>
    /// <param name="name">… and its name.</param>
    protected VenuePanel(GameStage game, int senceID, int host, Spot? floor = null, string? name = null)
    {
        Game = game;
        Sence = game.GameData.AllSences.Find(senceID)!;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        var spot = floor ?? Spot.Of(senceID);
        name ??= game.GameData.Pick(Sence.name, Sence.name_cht, Sence.name_eng);
        Room = AddChild(new RoomView(spot.Art, game.GameData, Daylight.LightOf(game.PlayerData), Daylight.SeasonOf(game.PlayerData), spot));
        if (host != 0)
        {
            Host = Room.Put(Wardrobe.Shared.GetPerson(host.ToString()), "host");
            Room.LookAt("host");
        }

        body.Grow = 1;
        desk = AddChild(new Node { Width = Width, Height = Height });
        sheet = desk.AddChild(new Column { Head(spot, name), body }.WithSurface(Surfaces.Sheet).FixedWidth(SheetWidth)
            .Dock(Alignment.Start, Alignment.Stretch).Margin(new Padding(Rise, Rise, 0, Rise)));
        sheet.BitmapCacheMargin = 80;
        if (Host != null && game.DataManager.NpcActions.CanBefriend(host))
        {
            npcActive = game.Views.CreateHostOverlay(Host, game.DataManager.GetNpcById(host)!, senceID);
            npcActive.X = Rise + SheetWidth;
            npcActive.Width = Width - Rise - SheetWidth;
            npcActive.Height = Height;
            Add(npcActive);
        }
        Add(new TalentPanel(game, npcActive == null ? Rise : AboveCard, spends: false).Dock(Alignment.End, Alignment.End));
    }

    /// <summary>What the host says to whoever comes in, unless both meet for the first time.</summary>
    protected virtual string Welcome => "";

    /// <summary>What stands on the sheet. It is made anew after each change.</summary>
    protected abstract IEnumerable<Element?> Fill();

    public void Open()
    {
        Game.Popups.Open(this);
        Refresh();
    }

    /// <summary>Leaves the building, unless something there is not finished.</summary>
    public virtual void Close() => Game.Popups.Close(this);

    /// <summary>Shows the life as it is now.</summary>
    public void Refresh()
    {
        Room.FollowTheClock(Daylight.LightOf(Game.PlayerData));
        body.Clear();
        foreach (var part in Fill()) body.Add(part);
    }

    /// <summary>The host says something.</summary>
    protected void Say(string words) => Host?.Say(words);

    /// <summary>
    /// Something that was done here brings the host closer. It is shown on their card; who takes no interest in anybody stays as
    /// they are.
    /// </summary>
    protected void ComeCloser(int value, CloseSource source) => npcActive?.checkLock(value, source);

    /// <summary>Shows on the host's card that something has brought them closer already.</summary>
    protected void ComeCloser(CloseChange? change) => npcActive?.Show(change);

    /// <summary>
    /// The sheet and the host's card leave the room free for a moment in which the role does what was chosen. When they are
    /// back, they show the life as it is now.
    /// </summary>
    protected void Watch(ActivityAnimation what, Action? then = null)
    {
        if (moment != null) return;
        Stage.MoveFocus(null);
        Room.Add(what.Backdrop);
        Host?.BringToFront();
        var role = Room.Put(what.Role ?? PlayerAppearance.Of(Game.PlayerData), what.Place);
        role.Figure.Turn = 0;
        var cover = what.Cover == "" ? null : Room.Cover(what.Cover, "cover");
        ClearRoom(true);
        moment = AddChild(new ActivityAnimationView(what, role, Host)
        {
            Ended = () =>
            {
                moment = null;
                role.Remove();
                cover?.Remove();
                what.Backdrop?.Remove();
                Refresh();
                ClearRoom(false);
                if (then != null) After(TimeToClear, then);
            },
        });
    }

    void ClearRoom(bool clear)
    {
        StopMotions(nameof(ClearRoom));
        Room.StepBack(clear, TimeToClear);
        Slide(desk, clear ? -SheetWidth - 2 * Rise : 0, 0);
        if (npcActive != null) Slide(npcActive, npcActive.X, clear ? Height : 0);

        void Slide(Node part, float x, float y)
        {
            part.Visible = true;
            part.MoveTo(x, y, TimeToClear, clear ? Ease.InQuad : Ease.OutCubic).Named(nameof(ClearRoom))
                .Then(() => part.Visible = !clear);
        }
    }

    protected override void OnEnterStage()
    {
        // A whole room is painted beside the game, and seen when it is there.
        Opacity = sheet.Opacity = 0;
        PrepareCaches(LongestWait).Then(() =>
        {
            Opacity = 1;
            sheet.FadeTo(1, .2f);
        });
        Host?.Play("wave", 1);
        After(Arrival, () =>
        {
            if (npcActive?.Meet() != true && Welcome != "" && moment == null) Say(Welcome);
        });
    }

    protected override bool OnKey(KeyPress key)
    {
        if (moment != null)
        {
            if (key is { Repeated: false, Key: Key.Escape or Key.Enter or Key.Space }) moment.End();
            return true;
        }
        if (key.Key != Key.Escape) return false;
        Close();
        return true;
    }

    Row Head(Spot spot, string name) => new Row(Gap.Block)
    {
        new IconTile(spot.Icon, 56, SKColors.White.Fade(.24f), round: true),
        new Column
        {
            new Label(name, TextStyle.Title, SKColors.White).ShrinkToFit(),
            new Label(OpeningHours.Written(Game, Sence), TextStyle.Note, SKColors.White.Fade(.85f)),
        }.Grow(),
        new Hour(Game),
        new Vitals(Game, all: false),
        new Wallet(Game),
        new RoundButton("close", Close) { Name = "leave" },
    }.WithSurface(Surfaces.Header(spot.Color), (Gap.Edge, 0)).FixedHeight(96);
}
