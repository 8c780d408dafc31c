using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Street.Guide;

/// <summary>
/// The last station of the first day: Wick explains the map, upside down, and how the street slides. Nobody is held up by it;
/// who leaves in the middle finds her there again.
/// </summary>
public sealed class GameGuidePanel : Node
{
    const int SwipeLesson = 140007;
    const int Farewell = 140008;
    const int GoOn = 14031;
    const int WorkHere = 68133;
    const string Wick = "59";
    const float Floor = 1064;
    const float WickX = 230;

    /// <summary>What is said at each step, and the buildings in which the map gets a pin.</summary>
    static readonly (int Text, int[] Pins)[] Day =
        [
            (140001, []), (140002, [2]), (140003, [1]), (140004, [9, 11, 10]), (140005, [18, 6]), (140006, [7]),
            (SwipeLesson, []), (Farewell, []),
        ];
    static readonly (int Text, int[] Pins)[] Lost = [(140011, []), (140012, [])];

    readonly GameStage game;
    readonly MapRoot map;
    readonly (int Text, int[] Pins)[] steps;
    readonly PersonView wick = new(Wardrobe.Shared.GetPerson(Wick), .9f);
    readonly PaperMapView paper;
    readonly Hand finger = new() { X = 1240, Y = 500 };
    readonly Label words = new("", TextStyle.Head with { Bold = false });
    int step = -1;

    /// <summary>Called when she has gone.</summary>
    public Action? Done { get; init; }

    PlayerData PlayerData => game.PlayerData;

    public GameGuidePanel(GameStage game, MapRoot map)
    {
        this.game = game;
        this.map = map;
        Width = Stage.Width;
        Height = Stage.Height;
        steps = PlayerData.gameStatus == FirstDayStep.SeeMap ? Day : Lost;
        paper = new PaperMapView(game.GameData);
        paper.X = (Width - paper.Width) / 2 + 60;
        paper.Y = 250;
        Add(paper);
        Add(finger);
        Add(wick.StandAt(WickX, Floor));
        Add(Speech());
    }

    Column Speech() => new Column(Gap.Inner)
    {
        new Badge(game.DataManager.GetContactNameById(59), Theme.Main).AlignSelf(Alignment.Start),
        new Row(Gap.Edge) { words.Grow(), new Button(game.Text(GoOn)) { Pressed = NextLogic } },
    }.WithSurface(Surfaces.Sheet, Gap.Edge).FixedWidth(1240).Dock(Alignment.Start, Alignment.End).Margin(new Padding(WickX + 170, 0, 0, 44));

    protected override void OnEnterStage()
    {
        if (steps == Day) game.DataManager.Shell.TrackEvent("#AssistantB");
        wick.Figure.Turn = .4f;
        // She comes on her skates.
        wick.X = -wick.Width;
        wick.MoveTo(WickX - wick.Pivot.X * wick.Width, wick.Y, .8f, Ease.OutCubic);
        NextLogic();
    }

    /// <summary>Whoever has understood how the street slides needs no finger any more.</summary>
    protected override void Update(float seconds)
    {
        if (finger.Visible && map.Page == 2) NextLogic();
    }

    /// <summary>Whoever sets off after her last words needs no goodbye.</summary>
    public void SetOff()
    {
        if (OnStage && step == steps.Length - 1) NextLogic();
    }

    void NextLogic()
    {
        step++;
        if (step == steps.Length)
        {
            Finish();
            return;
        }
        var (text, pins) = steps[step];
        words.Text = game.Text(text);
        wick.Play(step % 2 == 0 ? "point" : "speak", 2);
        paper.Mark(pins);
        // This way! No, this way!
        if (step > 0) paper.RotateTo(step % 2 == 0 ? 180 : 176, .5f, Ease.OutBack);
        if (text is SwipeLesson) Unfold();
        if (text is Farewell) ShowWorkplace();
    }

    /// <summary>The paper goes away, and the real street can be turned over.</summary>
    void Unfold()
    {
        paper.RotateTo(0, .6f, Ease.OutBack);
        paper.ScaleTo(0, .4f, Ease.InBack).Delay(.9f).Then(() => paper.Visible = false);
        map.ChangeBg(1);
        finger.Visible = true;
        finger.PointTowards(-420, seconds: 2);
    }

    void ShowWorkplace()
    {
        finger.Visible = false;
        wick.Play("cheer", 2);
        map.ChangeBg(2);
        map.PointAt(PlayerData.job?.sceneId ?? 0, WorkHere);
    }

    /// <summary>The first day is over, and the life is the player's own.</summary>
    void Finish()
    {
        if (PlayerData.gameStatus == FirstDayStep.SeeMap)
        {
            game.DataManager.StartMyTaskFollow();
            PlayerData.gameStatus = 0;
            game.DataManager.SaveByJson(0);
            game.Sound.Play("success");
        }
        Remove();
        Done?.Invoke();
    }

    sealed class Hand : Node
    {
        public Hand()
        {
            Width = 110;
            Height = 132;
            Visible = false;
        }

        protected override void Draw(SKCanvas canvas) => canvas.DrawArt("icon/hand", Bounds);
    }
}
