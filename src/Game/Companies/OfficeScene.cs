using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Companies;

/// <summary>
/// The office of the player's company: the room with the people in it, and the HUD. A subclass adds its readouts to the
/// <see cref="Plate"/> and its buttons to the <see cref="Dock"/>.
/// </summary>
public abstract class OfficeScene : Scene, ISpeechArea
{
    /// <summary>The distance of the HUD from the edges of the screen.</summary>
    protected const float ScreenMargin = 18;

    protected const double RefusalSeconds = 2;

    const double NoticeSeconds = 4;

    /// <summary>The top of the week strip, which fits between the clock and the notices.</summary>
    const float StripTop = 112;

    static readonly SKColor SettingsColor = Colors.Rgb(0x7a72a8);
    static readonly SKColor ExitColor = Colors.Rgb(0xd9622b);

    /// <summary>The tables beside an open panel, where toasts do not hide the whiteboard.</summary>
    static readonly SKRect ToastTables = SKRect.Create(1122, 760, 780, 300);

    readonly Node hud;
    readonly DateTimeCard clock;
    readonly WeekStrip weekStrip;
    readonly Column homeFare = new();
    readonly DockButton exit;
    bool isWeekRunning;

    public override Node Hud => hud;

    public SKRect SpeechArea => new(0, 0, Width, Height);

    public RoomView Room { get; }

    /// <summary>The player's figure in the room.</summary>
    public PersonView Boss { get; }

    internal CompanyPlate Plate { get; }

    /// <summary>The row of buttons at the bottom right.</summary>
    protected Row Dock { get; } = new Row(Gap.Inner).WithSurface(Surfaces.Dark, new Padding(Gap.Block, Gap.Inner, Gap.Block, Gap.Tight));

    /// <summary>The button that leads to the company's next step. A subclass adds it with <see cref="AddMainButton"/>.</summary>
    protected Button MainButton { get; } = new("") { Large = true };

    /// <summary>Whether nothing is left to do in the office. The main button then leads home.</summary>
    protected abstract bool IsDone { get; }

    /// <summary>Says what will be different in the office on the next visit, or null.</summary>
    protected virtual string? ChangeUntilReturn => null;

    private protected WeekDriver Driver { get; }

    /// <summary>The schedule of the current week.</summary>
    protected abstract WorkSchedule Schedule { get; }

    /// <summary>
    /// The wall where toasts hide neither the company's sign nor the whiteboard. By default it is below the plate, and below the
    /// amounts that drop out of it.
    /// </summary>
    protected virtual SKRect ToastWall => SKRect.Create(ScreenMargin, 226, 560, 300);

    /// <summary>Whether the next working day can begin.</summary>
    protected abstract bool CanWork { get; }

    protected OfficeScene(GameStage game, int placeId) : base(game, placeId)
    {
        Room = AddChild(game.Views.CreateOffice(placeId, Daylight.LightOf(game.PlayerData)));
        Boss = Room.AddPerson(PlayerAppearance.Of(game.PlayerData), "boss");
        Driver = AddChild(new WeekDriver(game, () => CanWork, WorkDay));

        hud = AddChild(new Node { Width = Width, Height = Height });
        Plate = hud.AddChild(new CompanyPlate(game).Dock(Alignment.Start, Alignment.Start).Margin(ScreenMargin));
        clock = hud.AddChild(new DateTimeCard(game).Dock(Alignment.Center, Alignment.Start));
        weekStrip = new WeekStrip(game, () => Schedule, () => Driver.DayProgress) { Visible = false };
        hud.Add(weekStrip.Dock(Alignment.Center, Alignment.Start));
        exit = new DockButton(game, "exit", ExitColor, SharedTxt.GoOut, small: true) { Name = "office.exit", Pressed = GoToStreet };
        hud.Add(CreateTopRight().Dock(Alignment.End, Alignment.Start).Margin(ScreenMargin));
        Dock.BitmapCacheMargin = Gap.Edge;
        hud.Add(Dock.Dock(Alignment.End, Alignment.End).Margin(ScreenMargin));
    }

    /// <summary>Whether the scene is about to end, and opens nothing more.</summary>
    protected bool IsClosing { get; set; }

    /// <summary>Whether something else has the player's attention.</summary>
    protected bool IsBusy => Game.Popups.Top != null || Game.Interruptions.IsBusy || Game.Curtain.IsDown || IsClosing;

    /// <summary>Works one day by the rules, and shows what it has brought.</summary>
    protected abstract void WorkDay();

    /// <summary>Updates the office and the main button after a change that no event of the life announces.</summary>
    public abstract void Refresh();

    /// <summary>Shows on the main button what comes next, and whether a press can lead there.</summary>
    protected void ShowNextStep((string Text, bool IsEnabled) step)
    {
        MainButton.Text = step.Text;
        MainButton.Disabled = !step.IsEnabled;
        MainButton.IsCostly = IsDone;
        MainButton.Opacity = step.IsEnabled ? 1 : .6f;
        homeFare.Clear();
        exit.TooltipText = NoteBeforeLeaving;
        MainButton.TooltipText = IsDone ? ChangeUntilReturn : null;
        if (IsDone) homeFare.Add(new FareView(Game, PlaceId.Home, isOnDark: true));
    }

    /// <summary>What the player should know before leaving, or an empty text.</summary>
    protected string NoteBeforeLeaving => string.Join('\n', new[] { WhyNoReturn(), ChangeUntilReturn }.OfType<string>());

    /// <summary>Says why a player who leaves unfinished work could not come back at once, or returns null.</summary>
    string? WhyNoReturn()
    {
        if (IsDone || CanWork || Game.PlayerData.myCompanyType == CompanyType.None) return null;
        var office = CompanyType.PlaceOf(Game.PlayerData.myCompanyType);
        if (!Life.Trips.WouldGetIn(office)) return Game.Text(OfficeTxt.ClosedOnReturn);
        return Life.Entry.IsTooTiredFor(office)
            ? string.Format(Game.Text(OfficeTxt.TooTiredToReturn), Life.Entry.EnergyForDayAt(office))
            : null;
    }

    /// <summary>Puts the main button at the end of the dock, with the fare below it while it leads home.</summary>
    protected void AddMainButton(string name, Action pressed)
    {
        MainButton.Name = name;
        MainButton.Pressed = pressed;
        Dock.Add(new Column(2) { MainButton, homeFare });
    }

    /// <summary>Opens a panel that can change what the office shows.</summary>
    protected void OpenPanel(Sheet panel)
    {
        panel.Closed += Refresh;
        panel.Open(Game);
    }

    /// <summary>Says what has happened. Each notice stays until it can be read.</summary>
    protected void Notify(string text, double seconds = NoticeSeconds) => Game.GlobalTip.ShowNews(text, seconds);

    /// <summary>Adds a button to the dock.</summary>
    /// <param name="name">The node's name, for tests and guides.</param>
    private protected DockButton AddDockButton(
        string name, string icon, SKColor color, string caption, Action pressed, Func<int>? getCount = null) =>
        Dock.AddChild(new DockButton(Game, icon, color, caption) { Name = name, Pressed = pressed, GetCount = getCount });

    /// <summary>Leaves the office for home. The main button does so when there is nothing left to do.</summary>
    protected void GoHome() => Leave(() => MapNavigation.GoTo(Game, PlaceId.Home));

    /// <summary>Leaves the office for the market where people are hired.</summary>
    public void GoToMarket() => GoOut(() => MapNavigation.GoTo(Game, PlaceId.JobMarket, toWork: true));

    void GoToStreet() => Leave(() => Game.LoadingPanel.readyLoading(SceneName.Map));

    /// <summary>Leaves the office, unless a day is being worked. A company event that is due comes first.</summary>
    void Leave(Action goOut)
    {
        if (StartEventIfDue(resume: () => Leave(goOut))) return;
        if (CanWork) Game.GlobalTip.showTips(Game.Text(OfficeTxt.WeekIsRunning), RefusalSeconds);
        else GoOut(goOut);
    }

    /// <summary>Starts an event that comes before an action of the player. Returns false if none is due.</summary>
    /// <param name="resume">The action. It is taken up after the event, unless that has closed the company.</param>
    protected bool StartEventIfDue(Action resume) => Game.Events.StartIfDue(() =>
    {
        if (OnStage && !IsClosing && Game.PlayerData.myCompanyType != CompanyType.None) resume();
    });

    /// <summary>Called when the player may leave. A subclass can show something first.</summary>
    /// <param name="goOut">Goes to the street, or home.</param>
    protected virtual void GoOut(Action goOut) => goOut();

    /// <summary>Shows the office that the company has moved to during the visit, which goes on there.</summary>
    protected void MoveOffice(string sceneName)
    {
        IsClosing = true;
        Game.Curtain.Transition(() => Game.LoadScene(sceneName));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Life.changeTimeEvent += RefreshLight;
        Game.Events.Ended += Refresh; // somebody may have joined the company
        Game.ToastArea = ToastWall;
        Game.ToastAreaBesideSheet = ToastTables;
        Game.PurseIcon = CompanyStyle.FundsIcon;
        QuitSettlementNotice.EnqueueIfAny(Game);
        Game.Events.OnArrival();
    }

    protected override void OnExitStage()
    {
        Life.changeTimeEvent -= RefreshLight;
        Game.Events.Ended -= Refresh;
        Game.ToastArea = null;
        Game.ToastAreaBesideSheet = null;
        Game.PurseIcon = Stage.OwnPurseIcon;
    }

    protected override void Update(float seconds)
    {
        ShowWorkingTime();
        PlaceBesidePlate(clock, ScreenMargin);
        PlaceBesidePlate(weekStrip, StripTop);

        // A panel would cover half of the dock, and the other half cannot be pressed then.
        Dock.Visible = Game.Popups.Top == null;

        // It would cut through the plate and the clock, too. A question above the panel changes nothing.
        if (Game.Popups.Top is null or OfficeSheet) clock.Visible = Plate.Visible = Game.Popups.Top == null;
    }

    /// <summary>Keeps an element in the middle of the screen, or further to the right if the plate needs its place.</summary>
    void PlaceBesidePlate(Element element, float top)
    {
        var overlap = Math.Max(Plate.X + Plate.Width + Gap.Inner - (Width - element.Width) / 2, 0);

        // A centred element moves by half of its margin.
        element.Margin = new Padding(2 * overlap, top, 0, 0);
    }

    /// <summary>Shows the day that is being worked, while the life's clock still stands at the evening before.</summary>
    void ShowWorkingTime()
    {
        var time = CanWork ? Life.WorkWeek.TimeDuringDay(Schedule, Driver.DayProgress) : (CalendarTime?)null;
        clock.FixedTime = time;
        Room.Clock?.FixedMinutes = time?.MinuteOfDay;
        weekStrip.Visible = CanWork && Plate.Visible;
        if (isWeekRunning == CanWork) return;
        isWeekRunning = CanWork;
        RefreshLight();
    }

    void RefreshLight()
    {
        // The light of each hour would flicker, because a day takes only seconds.
        if (isWeekRunning) Room.ApplyDaylight(Light.Noon, Daylight.SeasonOf(Game.PlayerData));
        else Room.FollowDaylight();
    }

    Row CreateTopRight() => new Row(Gap.Tight)
    {
        new DarkPlate(new WalletView(Game, hasCaptions: true, hasControlsBelow: true)
        {
            // Dividends come in the night and not at the end of the day, because they count for the day before.
            GetAdvance = () => Life.WorkWeek.GoesOnTomorrow ? Life.Investments.PayoutAtMidnight : 0,
        }),
        new DarkPlate(new Row(Gap.Inner).Padding((Gap.Tiny, 0)).WithChildren(
            new DockButton(Game, "gear", SettingsColor, MenuTxt.Settings, small: true)
            {
                Name = "office.settings",
                Pressed = () => new Option(Game).Open(Game),
            },
            exit)),
    }.AlignChildren(Alignment.Stretch);

    protected static class OfficeTxt
    {
        public const int WeekIsRunning = 770020;
        public const int TooTiredToReturn = 760590;
        public const int ClosedOnReturn = 760591;
    }
}
