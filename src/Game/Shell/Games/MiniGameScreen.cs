using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Games;

/// <summary>
/// The frame of every mini-game: title and level, purse, rules, leaving, pausing and the result. The game stands still while a
/// dialog is open above it.
/// </summary>
public abstract class MiniGameScreen : Node, ISettlesOnQuit
{
    public const float ColumnWidth = 430;

    /// <summary>The part of the stage between the two columns.</summary>
    public static readonly SKRect BoardArea =
        new(ColumnWidth + Gap.Wide, Gap.Edge, Stage.Width - ColumnWidth - Gap.Wide, Stage.Height - Gap.Edge);

    readonly string title;
    readonly Label levelLabel = new("", TextStyle.Lead, Colors.Rgb(0xffd98a)) { Visible = false, CanShrink = false };
    readonly Button leaveButton;
    readonly Row buttonRow;
    Toast[] earlierToasts = [];
    Motion? steps;
    bool isSettled;

    /// <summary>Whether the rules open by themselves the first time. Gallery pages and tests turn it off.</summary>
    public bool ShowsRulesAtFirstPlay { get; set; } = true;

    public virtual int QuitNoticeTextId => 0;

    public virtual string? QuitWarning => isSettled ? null : LeaveWarning;

    protected GameStage Game { get; }
    protected DataManager Life => Game.DataManager;

    /// <summary>Fills the stage behind the columns. Add the backdrop and the board to it.</summary>
    protected Node Field { get; } = new() { Width = Stage.Width, Height = Stage.Height };

    /// <summary>The space below the title, for the score and the goal.</summary>
    protected Column LeftColumn { get; } = new(Gap.Inner);

    /// <summary>The space below the purse, for tools. It is hidden while a result stands beside the board.</summary>
    protected Column RightColumn { get; } = new(Gap.Inner);

    /// <summary>What leaving now costs and pays. Null leaves without asking, for when nothing can be lost.</summary>
    protected abstract string? LeaveWarning { get; }

    /// <summary>The caption of the leave button, and the title of the question that it asks.</summary>
    protected virtual (int Button, int Question) LeaveTextIds => (MiniGameScreenTxt.Leave, Txt.LeaveNow);

    /// <summary>Whether the game goes on without input. It then pauses when the window loses the focus.</summary>
    protected virtual bool IsRunning => steps is { Ended: false };

    /// <summary>Whether the rules were shown before. By default this is kept in the settings, for all lives.</summary>
    protected virtual bool HasSeenRules => Game.Settings.Has(RulesSettingKey);

    protected override Node KeyboardField => Field;

    string RulesSettingKey => $"RulesSeen.{GetType().Name}";

    protected MiniGameScreen(GameStage game, int titleTextId)
    {
        Game = game;
        title = game.Text(titleTextId);
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        PausesWhenDimmed = true;

        var titleCard = new Row(Gap.Inner) { new Label(title, TextStyle.Head, SKColors.White).ShrinkToFit().Grow(), levelLabel };
        var left = new Column(Gap.Inner) { titleCard.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner)), LeftColumn };

        var rulesButton = new Button(game.Text(Txt.Rules)) { Icon = "help", Kind = ButtonKind.Secondary, Pressed = ShowRules };
        leaveButton = new Button("") { Name = "game.leave", Icon = "exit", Kind = ButtonKind.Secondary, Pressed = AskToLeave };
        buttonRow = new Row(Gap.Inner) { rulesButton, leaveButton.Grow() };
        var controls = new Column(Gap.Inner) { buttonRow, RightColumn }.FixedWidth(ColumnWidth);
        var wallet = new Row { new WalletView(game, hasControlsBelow: true) }.WithSurface(Surfaces.Dark, Gap.Tiny);
        var right = new Column(Gap.Inner) { wallet, controls }.AlignChildren(Alignment.End);

        Add(Field);
        Add(new BoardFocusFrame(game));
        Add(left.FixedWidth(ColumnWidth).Dock(Alignment.Start, Alignment.Start).Margin(Gap.Edge));
        Add(right.Dock(Alignment.End, Alignment.Start).Margin(Gap.Edge));
    }

    public void Open() => Game.Popups.Open(this);

    /// <summary>Closes the game without asking, and settles it once.</summary>
    public void Close()
    {
        if (isSettled) return;
        isSettled = true;
        Remove();
        Settle();
    }

    public virtual void SettleOnQuit() => Close();

    public void ShowRules()
    {
        MarkRulesSeen();
        new RulesCard(Game, title, CreateHelp()).Open(Game);
    }

    /// <summary>Handles the leave button and Escape: shows the <see cref="LeaveWarning"/> and asks.</summary>
    public virtual void AskToLeave()
    {
        if (LeaveWarning is not { } warning)
        {
            Close();
            return;
        }
        var stayButton = new Button(Game.Text(Txt.KeepPlaying)) { Kind = ButtonKind.Secondary };
        var confirmButton = new Button(Game.Text(LeaveTextIds.Button)) { Name = "game.leave.confirm", Pressed = Close };
        new ConfirmDialog("exit", Theme.Main, Game.Text(LeaveTextIds.Question), warning, stayButton, confirmButton).Open(Game);
    }

    /// <summary>Creates the contents of the rules card.</summary>
    protected abstract MiniGameHelp CreateHelp();

    /// <summary>Pays and charges what is still open, and reports to the caller. Called once, after the game has closed.</summary>
    protected abstract void Settle();

    protected virtual void MarkRulesSeen() => Game.Settings.Set(RulesSettingKey, 1);

    /// <summary>Shows the number of the level beside the title.</summary>
    protected void ShowLevel(int level)
    {
        levelLabel.Text = string.Format(Game.Text(MiniGameScreenTxt.Level), level);
        levelLabel.Visible = true;
    }

    /// <summary>Calls <paramref name="step"/> at a fixed rate, whatever the frame rate. Replaces earlier steps.</summary>
    protected void StartSteps(int stepsPerSecond, Action step)
    {
        StopSteps();
        steps = Tick(stepsPerSecond, step);
    }

    protected void StopSteps() => steps?.Stop();

    /// <summary>Stops the steps and opens a result. The scene behind it keeps moving.</summary>
    protected void ShowResult(MiniGameResultPanel result)
    {
        StopSteps();
        SetResultOpen(true);
        result.Closed += () =>
        {
            SetResultOpen(false);

            // The keys play the game again. Without this, the nearest button would take them.
            Game.MoveFocus(null);
        };
        result.Open(Game);

        void SetResultOpen(bool isOpen)
        {
            PausesWhenDimmed = !isOpen;
            buttonRow.Visible = !(isOpen && result.IsBesideBoard);
            RightColumn.Visible = buttonRow.Visible;
        }
    }

    protected override void OnEnterStage()
    {
        leaveButton.Text = Game.Text(LeaveTextIds.Button);
        Game.WindowFocusLost += Pause;
        KeepFieldClear();
        // The screen before stays until the pictures are painted, because the first frames would stall on them.
        Opacity = 0;
        PrepareCaches().Then(() =>
        {
            Opacity = 1;
            if (ShowsRulesAtFirstPlay && !HasSeenRules) ShowRules();
        });
    }

    protected override void OnExitStage()
    {
        Game.WindowFocusLost -= Pause;
        foreach (var toast in earlierToasts) toast.IsHeldBack = false;
    }

    /// <summary>Lets the messages of what happened before the game wait until it is over, and removes sprites that still fly.</summary>
    void KeepFieldClear()
    {
        earlierToasts = [.. Game.Popups.Children.Concat(Game.Notices.Children).OfType<Toast>().Where(toast => !toast.IsHeldBack)];
        foreach (var toast in earlierToasts) toast.IsHeldBack = true;
        Game.Overlay.Clear();
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return base.OnKey(key);
        AskToLeave();
        return true;
    }

    void Pause()
    {
        var isUnderDialog = Game.Popups.Top is { } top && !IsInSubtreeOf(top);
        if (!IsRunning || isUnderDialog) return;
        var resumeButton = new Button(Game.Text(Txt.KeepPlaying)) { Icon = "play" };
        new ConfirmDialog("pause", Theme.Info, Game.Text(MiniGameScreenTxt.Paused), "", resumeButton).Open(Game);
    }

    static class Txt
    {
        public const int Rules = 11022;
        public const int KeepPlaying = 775007;
        public const int LeaveNow = 775500;
    }
}
