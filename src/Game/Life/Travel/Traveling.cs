using LanternStreet.Game.Shell.Readouts;
using TravelRow = LanternStreet.Core.Data.Travel;

namespace LanternStreet.Game.Life.Travel;

/// <summary>The running trip: the landscape, the day's text and its card. It fills the screen until the trip is over.</summary>
public sealed class Traveling : Node
{
    const float DiaryWidth = 1500;
    const float DiaryHeight = 140;
    const float MarkerSize = 48;
    const float CardCenterX = 1290;
    const float CardCenterY = 510;
    const float DayFadeSeconds = .35f;

    readonly GameStage game;
    readonly TravelRow travel;
    readonly Node landscapeLayer = new();
    readonly Label title = new("", TextStyle.Head, SKColors.White);
    readonly Row daySteps = new(Gap.Tight);
    readonly Label description = new("", TextStyle.Lead);
    readonly Flow effectChips = new(Gap.Tight);
    readonly Button nextBtn = new("") { Name = "travel.next", Large = true };
    LandscapeView landscape = null!;
    investCardBtn? card;

    /// <summary>Called when the trip is over and the view has closed.</summary>
    public Action? Ended { get; init; }

    TravelRules Club => game.DataManager.TravelClub;

    /// <param name="change">What the current day has changed. It is not known for a trip that was loaded.</param>
    public Traveling(GameStage game, StatChange change = default)
    {
        this.game = game;
        travel = Club.Destination ?? throw new InvalidOperationException("The player is not travelling.");
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        nextBtn.Pressed = GoOn;

        Add(landscapeLayer);
        Add(new Row(Gap.Edge) { title, daySteps }
            .WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Inner))
            .Dock(Alignment.Start, Alignment.Start)
            .Margin(Gap.Edge));
        Add(new Row(Gap.Tight) { new VitalsView(game), new WalletView(game, hasCaptions: true) }
            .WithSurface(Surfaces.Dark, (Gap.Block, Gap.Tight))
            .Dock(Alignment.End, Alignment.Start)
            .Margin(Gap.Edge));
        var diary = new Row(Gap.Edge) { new Column(Gap.Tight) { description, effectChips }.Grow(), nextBtn };
        diary.MinHeight = DiaryHeight;
        Add(diary
            .WithSurface(Surfaces.Menu, (Gap.Wide, Gap.Block))
            .FixedWidth(DiaryWidth)
            .Dock(Alignment.Center, Alignment.End)
            .Margin(Gap.Edge));
        ShowDay(change);
    }

    /// <summary>Opens the view again if the life is in the middle of a trip, as after loading or a change of language.</summary>
    public static void Resume(GameStage game)
    {
        if (game.DataManager.TravelClub.Destination == null) return;
        game.Interruptions.EnqueueUrgent(typeof(Traveling), () =>
        {
            var isOpen = game.Popups.Subtree().OfType<Traveling>().Any();
            return isOpen || game.DataManager.TravelClub.Destination == null ? null : new Traveling(game).Open();
        });
    }

    public Traveling Open() => game.Popups.Open(this);

    /// <summary>Turns the day's card if there is one. Otherwise starts the next day, or ends the trip.</summary>
    public void GoOn()
    {
        if (card != null) card.BackToFront();
        else if (Club.NextDay() is { } change) game.Curtain.Transition(() => ShowDay(change), DayFadeSeconds);
        else game.Curtain.Transition(End);
    }

    // A trip cannot be left before its last day, so Escape must not reach the scene below.
    protected override bool OnKey(KeyPress key) => key.Key == Key.Escape;

    void End()
    {
        game.Popups.Close(this);
        Ended?.Invoke();
    }

    void ShowDay(StatChange change)
    {
        var day = Club.Day;
        var style = DestinationStyle.Of(travel.id);
        landscapeLayer.Clear();
        landscape = landscapeLayer.AddChild(new LandscapeView(game, style, day));
        title.Text = string.Format(game.Text(Txt.Title), Club.GetTravelName(travel), day, travel.costDays);
        description.Text = game.Text(travel.contentID[day - 1]);
        daySteps.Clear();
        daySteps.WithChildren(Enumerable.Range(1, travel.costDays).Select(step => DayMarker(step, day)));
        var effects = EffectCaption.OfResult(game, change).ToArray();
        effectChips.Clear();
        effectChips.WithChildren(effects.Select(effect => effect.ToChip()));
        var hospital = game.DataManager.Hospital;
        if (hospital.Illness is { } illness) effectChips.Add(new Chip(hospital.GetSickName(illness), Theme.Bad, "bandage"));
        effectChips.Visible = effects.Length > 0 || hospital.Illness != null;
        if (game.DataManager.TravelCards.HasCard) Show1Card(style);
        UpdateNextButton();
    }

    static IconTile DayMarker(int step, int today) => (step - today) switch
    {
        < 0 => new IconTile("check", MarkerSize, Theme.BrightGood, round: true),
        0 => new IconTile("pin", MarkerSize, Theme.BrightMain, round: true),
        _ => new IconTile("sun", MarkerSize, Theme.Soft, round: true),
    };

    void Show1Card(DestinationStyle style)
    {
        card = new investCardBtn(game, style) { Turned = () => nextBtn.Visible = false, Closed = closePanel };
        card.X = CardCenterX - card.Width / 2;
        card.Y = CardCenterY - card.Height / 2;
        Add(card);
    }

    void closePanel()
    {
        card = null;
        landscape.Celebrate();
        UpdateNextButton();
        Stage.MoveFocus(null);
    }

    void UpdateNextButton()
    {
        var (textId, icon) = Club.IsLastDay ? (Txt.BackToClub, "plane") : (Txt.NextDay, "sun");
        nextBtn.Text = game.Text(card == null ? textId : Txt.TurnCard);
        nextBtn.Icon = card == null ? icon : "cards";
        nextBtn.Visible = true;
    }

    static class Txt
    {
        public const int Title = 736010;
        public const int NextDay = 736011;
        public const int BackToClub = 736012;
        public const int TurnCard = 736013;
    }
}
