using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Arcade.Bugs;

/// <summary>
/// A search for the bugs of a game or an engine. The duck follows the pointer, or the arrow keys, A and D. The screen closes by
/// itself soon after the end; a click hurries it.
/// </summary>
public sealed class FixBugGame : MiniGameScreen
{
    const float SecondsBeforeClosing = 2;
    const float BugIconSize = 40;

    readonly int bugs;
    readonly Action<int> ended;
    readonly BugPageView page;
    readonly Label countLabel = new("", TextStyle.Title, SKColors.White);
    readonly Meter meter = new(0, Theme.BrightGood, 20);
    SKPoint? lastPointer;
    bool followsPointer;

    public BugDodge Search { get; }

    /// <param name="game">The stage.</param>
    /// <param name="bugs">The bugs that are left.</param>
    /// <param name="ended">Called once with the number of bugs that were caught.</param>
    public FixBugGame(GameStage game, int bugs, Action<int> ended) : base(game, Txt.Title)
    {
        this.bugs = bugs;
        this.ended = ended;
        Search = new BugDodge(bugs, Life.Random);
        Field.Add(new SceneryPicture("bugs/desk", Light.Noon, Season.Summer));
        var slot = Art.Get("bugs/desk").Slot("page");
        page = Field.AddChild(new BugPageView(Search, slot.Height) { X = slot.Left, Y = slot.Top });
        LeftColumn.Add(new Column(Gap.Tight)
        {
            new Row(Gap.Inner)
            {
                new Icon("bug", BugIconSize, Theme.BrightMain),
                new Label(game.Text(Txt.Caught), TextStyle.Body, SKColors.White).Grow(),
                countLabel,
            },
            meter,
        }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner)));
        ShowCount();
        StartSteps(BugDodge.StepsPerSecond, Step);
    }

    protected override string LeaveWarning => string.Format(Game.Text(Txt.LeaveWarning), Math.Min(Search.CaughtBugs, bugs));

    protected override MiniGameHelp CreateHelp() =>
        new(new BugExampleView(Game.Random), Game.Text(Txt.Rules), "hand", "bug", "duck");

    protected override void Settle() => ended(Math.Min(Search.CaughtBugs, bugs));

    protected override void OnPress(Touch touch)
    {
        if (Search.IsOver) Close();
    }

    void Step()
    {
        var passed = Search.Step(Steer());
        if (passed.Count > 0)
        {
            ShowCount();
            page.ShowPassed(passed);
            Stage.Sound.Play(Sfx.Pop);
        }
        if (Search.IsOver) ShowEnd();
    }

    /// <summary>Follows the keys that are held, else the pointer once it has moved.</summary>
    float Steer()
    {
        var keys = Axis(Key.Right, Key.D) - Axis(Key.Left, Key.A);
        var pointer = Stage.Pointer;
        if (lastPointer is { } last && last != pointer) followsPointer = true;
        lastPointer = pointer;
        if (keys != 0) followsPointer = false;
        return followsPointer ? page.DirectionTo(page.FromStage(pointer)) : keys;

        int Axis(Key arrow, Key letter) => Stage.IsHeld(arrow) || Stage.IsHeld(letter) ? 1 : 0;
    }

    void ShowCount()
    {
        var caught = Math.Min(Search.CaughtBugs, bugs);
        countLabel.Text = $"{caught} / {bugs}";
        meter.Value = (float)caught / bugs;
        if (OnStage) countLabel.Pop();
    }

    void ShowEnd()
    {
        StopSteps();
        ShowCount();
        if (Search.IsHit)
        {
            Stage.Sound.Play(Sfx.DuckSqueak);
            page.ShowHit();
        }
        else
        {
            Stage.Sound.Play(Sfx.Success);
            Stage.Shower(ParticleStyle.Confetti, SecondsBeforeClosing);
        }
        After(SecondsBeforeClosing, Close);
    }

    static class Txt
    {
        public const int Title = 765600;
        public const int Caught = 765601;
        public const int Rules = 765602;
        public const int LeaveWarning = 765603;
    }
}
