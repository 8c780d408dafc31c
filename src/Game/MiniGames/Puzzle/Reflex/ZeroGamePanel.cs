using System.Diagnostics.CodeAnalysis;
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Reflex;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Reflex;

/// <summary>
/// The colour reflex game. Each run is a visit of its own: it takes time and energy, and is paid before the next one starts.
/// </summary>
public sealed class ZeroGamePanel : LeisureGameScreen
{
    const int StepsPerSecond = 120;
    const float SecondsUntilResult = .8f;
    const float TipSeconds = 1;

    static readonly int[] HitSemitones = [0, 2, 4, 7, 9, 12];

    readonly ZeroGameRules rules;
    readonly ReflexRingView ring;
    readonly Element startPrompt;
    readonly Label firstHitLabel = new("", TextStyle.Lead);
    readonly Label bestLabel = new("", TextStyle.Body.Strong, SKColors.White);
    ZeroGameManager run;
    RunState state = RunState.Ready;
    bool hasPlayed;

    protected override bool HasSeenRules => Game.PlayerData.ZeroGamePlayed;

    /// <summary>Why no run can start now, or null. The first one was checked before the game opened.</summary>
    Refusal? RefusalOfRun => hasPlayed ? rules.RefusalOfRestart() : null;

    /// <summary>A run costs nothing until the ring turns.</summary>
    protected override bool HasBegun => state != RunState.Ready;

    public ZeroGamePanel(GameStage game) : base(game, Txt.Title)
    {
        rules = new ZeroGameRules(game.DataManager, game.CoreSettings);
        Field.Add(new SceneryPicture("reflex/night", Light.Night, Season.Autumn));
        ring = Field.AddChild(new ReflexRingView());
        ring.X = (Width - ring.Width) / 2;
        ring.Y = BoardArea.MidY - ring.Height / 2;
        startPrompt = new Column(Gap.Tight)
        {
            new Row(Gap.Inner)
            {
                new Icon("hand", 40, Theme.Text),
                new Label(game.Text(Txt.ClickToStart), TextStyle.Head),
            }.WithChildren(CostChips(visits: 1)),
            firstHitLabel.AlignSelf(Alignment.Center),
        }.WithSurface(Surfaces.CardOf(Theme.Paper), (Gap.Edge, Gap.Inner));
        Field.Add(startPrompt.Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, Gap.Edge)));
        PrepareRun();
        AllowsRapidPresses = true;
    }

    protected override void MarkRulesSeen() => rules.MarkRulesShown();

    protected override MiniGameHelp CreateHelp() =>
        new(new ReflexExampleView(), string.Join('\n', Txt.Rules.Select(Game.Text)), "again", "hand", "bolt", "warn");

    protected override void OnPress(Touch touch) => Touch();

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        if (key.Key is not (Key.Space or Key.Enter) || Stage.Focus != null) return false;
        if (!key.Repeated) Touch();
        return true;
    }

    /// <summary>The first click starts the run; the others are hits or end it.</summary>
    internal void Touch()
    {
        switch (state)
        {
            case RunState.Ready:
                Play();
                break;
            case RunState.Playing when run.Touch():
                // The notes rise by a scale, so that a long run sounds like one.
                Game.Sound.Play(Sfx.Hit, pitch: Math.Pow(2, HitSemitones[(run.CountDown - 1) % HitSemitones.Length] / 12.0));
                ring.ShowHit();
                ShowGain();
                ShowBest();
                break;
            case RunState.Playing when run.IsOver:
                GameOver(string.Format(Game.Text(Txt.WrongColour), NameOf(run.currentID), NameOf(run.choosenID)));
                break;
        }
    }

    /// <summary>Turns the ring to the wanted colour and clicks, for the gallery.</summary>
    internal void HitColours(int count)
    {
        for (var hits = 0; hits < count; hits++)
        {
            while (run.currentID != run.choosenID) Step();
            Touch();
        }
    }

    /// <summary>Shows a new run, with its first colour and its costs.</summary>
    [MemberNotNull(nameof(run))]
    void PrepareRun()
    {
        run = new ZeroGameManager(Life.Random);
        ring.Show(run);
        ShowBest();
        firstHitLabel.Text = string.Format(Game.Text(Txt.FirstHit), NameOf(run.choosenID));
        startPrompt.Visible = true;
    }

    void Play()
    {
        if (Game.GlobalTip.ShowIfRefused(RefusalOfRun)) return;
        state = RunState.Playing;
        hasPlayed = true;
        startPrompt.Visible = false;
        ShowEarnings();
        Game.Sound.Play(Sfx.Start);
        StartSteps(StepsPerSecond, Step);
    }

    void Step()
    {
        run.Step(1f / StepsPerSecond);
        ring.Turn();
        if (run.IsOver) GameOver(string.Format(Game.Text(Txt.MissedColour), NameOf(run.choosenID)));
    }

    string NameOf(int color) => Game.Text(ReflexColor.All[color].NameTextId);

    void GameOver(string reason)
    {
        StopSteps();
        state = RunState.Over;
        Game.Sound.Play(Sfx.Miss);
        ring.ShowMiss();

        // The run counts at once, so that quitting now loses nothing.
        var isRecord = rules.Best > 0 && run.CountDown > rules.Best;
        rules.FinishRun(run.CountDown);
        var award = ZeroGameRules.AwardFor(run.CountDown);
        Visit.Add(award);
        var restartCaption = string.Format(Game.Text(Txt.PlayAgain), LeisureVisit.Hours, LeisureVisit.EnergyCost);
        var restartButton = new Button(restartCaption) { Name = "reflex.restart", Icon = "again", IsCostly = true, Pressed = Restart };
        var leaveButton = new Button(Game.Text(MiniGameScreenTxt.Leave))
        {
            Name = "reflex.leave",
            Kind = rules.IsLastRun ? ButtonKind.Main : ButtonKind.Secondary,
            Pressed = Close,
        };
        Button[] choices = rules.IsLastRun ? [leaveButton] : [restartButton, leaveButton];
        var title = string.Format(Game.Text(isRecord ? Txt.NewRecord : MiniGamesTxt.Score), run.CountDown);
        After(SecondsUntilResult, () => ShowAward(award, title, reason, choices));
    }

    /// <summary>Pays the last run, then prepares another.</summary>
    void Restart()
    {
        state = RunState.Ready;
        StartNewVisit();
        PrepareRun();
        // Whom nobody takes home collapses here, and gets up with new energy. Nobody is sold a refill then.
        if (Game.PlayerData.energy > 0 || Life.Breakdowns.IsTakenHome) Game.GlobalTip.ShowIfRefused(RefusalOfRun);
    }

    /// <summary>Shows the record, which a run that beats it takes along.</summary>
    void ShowBest()
    {
        if (rules.Best == 0) return;
        var isBeaten = run.CountDown > rules.Best;
        bestLabel.Text = string.Format(Game.Text(isBeaten ? Txt.NewRecord : Txt.Best), Math.Max(run.CountDown, rules.Best));
        bestLabel.Color = isBeaten ? Theme.Gold : SKColors.White;
        if (bestLabel.Parent == null) LeftColumn.Add(new Row { bestLabel }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight)));
    }

    /// <summary>Lets the gain of a hit rise from the ring.</summary>
    void ShowGain()
    {
        var gain = new Row { new Label($"{Game.Text(SharedTxt.TalentPoints).Trim()} +1", TextStyle.Lead.Strong, SKColors.White) }
            .WithSurface(Surfaces.Dark, (Gap.Block, Gap.Tight))
            .Dock(Alignment.Center, Alignment.Start)
            .Margin(new Padding(0, Gap.Edge, 0, 0));
        Field.Add(gain);
        gain.FadeTo(0, TipSeconds, Ease.InQuad).Then(gain.Remove);
    }

    enum RunState
    {
        Ready,
        Playing,
        Over,
    }

    internal static class Txt
    {
        public const int ClickToStart = 14041;
        public const int Best = 775017;
        public const int Title = 777530;
        public const int PlayAgain = 777534;

        /// <summary>{0} is the picture of the wanted colour.</summary>
        public const int FirstHit = 777535;
        public const int NewRecord = 777536;
        public const int MissedColour = 779203;
        public const int WrongColour = 779204;
        public static readonly int[] Rules = [220015, 220016, 220017, 220018];
    }
}
