using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Street.Guide;

/// <summary>
/// The last step of the tutorial: the guide points out buildings of the street, then shows how to scroll it. It does not
/// block input, and starts again if the player leaves the map before the end.
/// </summary>
public sealed class GameGuidePanel : Node
{
    /// <summary>Below the screen: only the guide's upper body is shown, so that it covers no building.</summary>
    const float FloorY = 1250;

    const float GuideX = 1760;
    const float SpeechBoxWidth = 1300;

    static readonly GuideStep[] TutorialSteps =
    [
        new([Txt.Introduction]),
        new([Txt.Illness, Txt.Sleep], PlaceId.Hospital, PlaceId.Home),
        new([Txt.Leisure], PlaceId.Cinema, PlaceId.Bar),
        new([Txt.Friends, Txt.Locks], PlaceId.Shop, PlaceId.NightStall),
        new([Txt.SwipeLesson]) { Begin = panel => panel.StartSwipeLesson() },
        new([Txt.Farewell]) { Begin = panel => panel.ShowWorkplace() },
    ];

    /// <summary>The steps shown when the panel is opened outside the tutorial.</summary>
    static readonly GuideStep[] HelpSteps = [new([Txt.HelpBuildings]), new([Txt.HelpTasks])];

    readonly GameStage game;
    readonly MapRoot map;
    readonly GuideStep[] steps;
    readonly PersonView guide = new(ContactAppearance.Of(ContactId.Guide), .9f);
    readonly BuildingSpotlight spotlight = new();
    readonly HandIcon finger = new() { X = 1800, Y = 560 }; // below the button that scrolls the street
    readonly Label speechLabel = new("", TextStyle.Head with { Bold = false });
    readonly Button skipButton;
    int stepIndex = -1;

    /// <summary>Called after the panel has been removed.</summary>
    public Action? Closed { get; init; }

    PlayerData Player => game.PlayerData;

    public GameGuidePanel(GameStage game, MapRoot map)
    {
        this.game = game;
        this.map = map;
        Width = Stage.Width;
        Height = Stage.Height;
        steps = Player.gameStatus == FirstDayStep.SeeMap ? TutorialSteps : HelpSteps;
        skipButton = new Button(game.Text(SharedTxt.Skip)) { Name = "guide.skip", Kind = ButtonKind.Secondary, Pressed = Leave };
        Add(spotlight);
        Add(finger);
        Add(guide.StandAt(GuideX, FloorY));
        AddChild(CreateSpeechBox()).BitmapCacheMargin = 80;
    }

    Column CreateSpeechBox() => new Column(Gap.Inner)
    {
        new Badge(game.DataManager.GetContactNameById(ContactId.Guide), Theme.Main).AlignSelf(Alignment.Start),
        // The buttons stay where they are when the text has another number of lines.
        new Row(Gap.Block)
        {
            speechLabel.Grow(),
            skipButton.AlignSelf(Alignment.End),
            new Button(game.Text(Txt.GoOn)) { Pressed = NextLogic }.AlignSelf(Alignment.End),
        },
    }.WithSurface(Surfaces.Sheet, Gap.Edge).FixedWidth(SpeechBoxWidth)
        .Dock(Alignment.Center, Alignment.End).Margin(Gap.Wide);

    protected override void OnEnterStage()
    {
        if (steps == TutorialSteps) game.DataManager.Shell.TrackEvent("#AssistantB");
        guide.Figure.Turn = -.4f;
        // The guide slides in from the right.
        guide.X = Width;
        guide.MoveTo(GuideX - guide.Pivot.X * guide.Width, guide.Y, .8f, Ease.OutCubic);
        // The keys go on with the talk, and not at the building that the player has left.
        Stage.MoveFocus(null);
        NextLogic();
    }

    /// <summary>Ends the swipe lesson once the player has scrolled to the right page.</summary>
    protected override void Update(float seconds)
    {
        if (finger.Visible && map.Page == MapRoot.RightPage) NextLogic();
    }

    /// <summary>Closes the panel if its last step is shown. Called when the player visits a building.</summary>
    public void CloseIfAtLastStep()
    {
        if (OnStage && stepIndex == steps.Length - 1) NextLogic();
    }

    /// <summary>Shows the next step, or closes the panel after the last one.</summary>
    void NextLogic()
    {
        stepIndex++;
        if (stepIndex == steps.Length)
        {
            Finish();
            return;
        }
        var step = steps[stepIndex];
        speechLabel.Text = string.Join('\n', step.TextIds.Select(game.Text));
        skipButton.Visible = stepIndex < steps.Length - 1;
        guide.Play(stepIndex % 2 == 0 ? "point" : "speak", 2);
        BuildingView[] buildings = [.. step.PlaceIds.Select(placeId => map.Town.Find(placeId)!)];
        spotlight.Show(buildings);
        foreach (var building in buildings) map.Show(building);
        step.Begin?.Invoke(this);
    }

    /// <summary>Shows a hand that points at the button to the other half of the street.</summary>
    void StartSwipeLesson()
    {
        map.ChangeBg(MapRoot.LeftPage);
        finger.Visible = true;
        finger.PointTowards(0, -18);
    }

    void ShowWorkplace()
    {
        finger.Visible = false;
        guide.Play("cheer", 2);
        map.ChangeBg(MapRoot.RightPage);
        map.PointAt(Player.job?.sceneId ?? 0, game.Text(SharedTxt.YouWorkHere));
    }

    /// <summary>Leaves out the other steps, except for where the player works.</summary>
    void Leave()
    {
        if (steps == TutorialSteps) ShowWorkplace();
        Finish();
    }

    /// <summary>Ends the tutorial, if it is running, and removes the panel.</summary>
    void Finish()
    {
        if (game.DataManager.FirstDay.Finish()) game.Sound.Play(Sfx.Success);
        Remove();
        Closed?.Invoke();
    }

    /// <summary>What the guide says at once, and the buildings that are highlighted. They must be on one page of the map.</summary>
    sealed record GuideStep(int[] TextIds, params int[] PlaceIds)
    {
        /// <summary>Called when the line is shown.</summary>
        public Action<GameGuidePanel>? Begin { get; init; }
    }

    sealed class HandIcon : Node
    {
        public HandIcon()
        {
            Width = 110;
            Height = 132;
            Visible = false;
        }

        protected override void Draw(SKCanvas canvas) => canvas.DrawArt("icon/hand", Bounds);
    }

    public static class Txt
    {
        public const int GoOn = 14031;
        public const int Introduction = 140001;
        public const int Illness = 140002;
        public const int Sleep = 140003;
        public const int Leisure = 140004;
        public const int Friends = 140005;
        public const int Locks = 140006;
        public const int SwipeLesson = 140007;
        public const int Farewell = 140008;
        public const int HelpBuildings = 140011;
        public const int HelpTasks = 140012;
    }
}
