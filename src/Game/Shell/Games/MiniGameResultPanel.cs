namespace LanternStreet.Game.Shell.Games;

/// <summary>
/// The result of a level or a round: an icon, a title, whatever the game adds, and the choices. It only shows a result; settle
/// it before. Open it with <see cref="MiniGameScreen.ShowResult"/>.
/// </summary>
public sealed class MiniGameResultPanel : Sheet
{
    const float CenteredWidth = 720;
    const float IconSize = 84;
    const float ConfettiSeconds = 1.5f;

    readonly bool isWon;
    readonly LayoutGroup choices;
    int closingChoices;

    /// <summary>Whether the panel takes the place of the right column, so that the board stays in view.</summary>
    public bool IsBesideBoard { get; }

    /// <summary>Whether opening plays a sound, and confetti for a win. Turn it off if the board has celebrated already.</summary>
    public bool PlaysEffects { get; init; } = true;

    public MiniGameResultPanel(bool isWon, string icon, string title, bool isBesideBoard = false)
    {
        this.isWon = isWon;
        IsBesideBoard = isBesideBoard;
        Closable = false;
        FixedWidth = isBesideBoard ? MiniGameScreen.ColumnWidth : CenteredWidth;
        if (isBesideBoard)
        {
            Dock = (Alignment.End, Alignment.Center);
            Margin = Gap.Edge;
            BackdropDimming = 0;
        }
        var padding = isBesideBoard ? Gap.Edge : Gap.Wide;
        choices = isBesideBoard ? new Column(Gap.Block) : new Row(Gap.Block);
        AddSection(Body.Padding(new Padding(padding, padding, padding, Gap.Block)));
        AddSection(choices.Padding(new Padding(padding, 0, padding, padding)));
        Add(new IconTile(icon, IconSize, isWon ? Theme.Gold : Theme.Info, round: true).AlignSelf(Alignment.Center));
        Add(new Label(title, TextStyle.Title).Centered());
    }

    /// <summary>Adds a centred line of secondary text.</summary>
    public void AddNote(string text) => Add(new Label(text, TextStyle.Body, Theme.Soft).Centered());

    /// <summary>Adds a button at the bottom. It first closes the panel, unless <paramref name="closes"/> is off.</summary>
    public void AddChoice(Button button, bool closes = true)
    {
        var action = button.Pressed;
        button.Pressed = () =>
        {
            if (closes) Close();
            action?.Invoke();
        };
        choices.Add(IsBesideBoard ? button : button.Grow());
        if (!closes) return;

        // A secondary button gives something up, such as a level that the player could still pay to go on with.
        EscapeButton = ++closingChoices == 1 && button.Kind != ButtonKind.Secondary ? button : null;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (!PlaysEffects) return;
        Stage.Sound.Play(isWon ? Sfx.Success : Sfx.Wrong);
        if (isWon) Stage.Shower(ParticleStyle.Confetti, ConfettiSeconds);
    }
}
