namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The columns beside the pipe board: level number and example on the left; hint, undo and leave on the right.</summary>
sealed class PipeOutSidebars : Node
{
    const float LeftColumnWidth = 380;
    const float ButtonWidth = 300;

    static readonly SKSize MaxExampleSize = new(LeftColumnWidth - 2 * Gap.Block, 260);

    readonly GameStage game;
    readonly PipeLevelCatalog catalog;
    List<Element> buttons = [];
    int exampleNumber = Level.NoExample;

    public required Action Undo { get; init; }
    public required Action Hint { get; init; }
    public required Action Leave { get; init; }

    string LevelText => string.Format(game.Text(MiniGamesTxt.Level), game.PlayerData.PipeOutLevel);

    public PipeOutSidebars(GameStage game, PipeLevelCatalog catalog)
    {
        this.game = game;
        this.catalog = catalog;
        Width = Stage.Width;
        Height = Stage.Height;
    }

    public void ShowLevel(Level level)
    {
        exampleNumber = level.MessagePopupIndex;
        Refresh();
    }

    /// <summary>Rebuilds both columns with the player's current level number and hints.</summary>
    public void Refresh()
    {
        Clear();
        var leftColumn = new Column(Gap.Block) { TitleCard(), exampleNumber == Level.NoExample ? null : ExampleCard() };
        Add(leftColumn.FixedWidth(LeftColumnWidth).Dock(Alignment.Start, Alignment.Start).Margin(Gap.Wide));
        var buttonColumn = ButtonColumn();
        Add(buttonColumn.FixedWidth(ButtonWidth).Dock(Alignment.End, Alignment.End).Margin(Gap.Wide));

        // At the top, away from the button of the screen before that opened the puzzle.
        var leaveButton = new Button(game.Text(PipeOutTxt.Leave)) { Icon = "exit", Kind = ButtonKind.Secondary, Pressed = Leave };
        Add(leaveButton.FixedWidth(ButtonWidth).Dock(Alignment.End, Alignment.Start).Margin(Gap.Wide));
        buttons = [buttonColumn, leaveButton];
    }

    /// <summary>Hides the buttons until the next level, to make room for the result.</summary>
    public void HideButtons() => buttons.ForEach(button => button.Visible = false);

    protected override void OnLanguageChanged() => After(0, Refresh);

    Column TitleCard() => new Column(Gap.Tiny)
    {
        new Label(game.Text(Txt.Title), TextStyle.Note, SKColors.White.Fade(.8f)).Centered(),
        new Label(LevelText, TextStyle.Title, SKColors.White).Centered(),
        new Label(game.Text(Txt.Goal), TextStyle.Note, SKColors.White).Centered(),
    }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner));

    Column ExampleCard() => new Column(Gap.Inner)
    {
        new FittedBox(new PipeExampleView(game, catalog.GetExample(exampleNumber), MaxExampleSize)),
        new Label(game.Text(Txt.ExampleCaptions[exampleNumber]), TextStyle.Body.Strong).Centered(),
    }.WithSurface(Surfaces.CardOf(Theme.Paper), Gap.Block);

    Column ButtonColumn()
    {
        var hintButton = new Button(game.Text(Txt.Hint)) { Icon = "idea", Pressed = Hint }.FixedWidth(ButtonWidth);
        return new Column(Gap.Block)
        {
            new BadgeAnchor(hintButton, new Badge(game.PlayerData.PipeOutTips.ToString(), Theme.Info)),
            new Button(game.Text(Txt.Undo))
            {
                Icon = "again",
                Kind = ButtonKind.Secondary,
                AllowsRapidPresses = true,
                Pressed = Undo,
            },
        };
    }

    static class Txt
    {
        public const int Title = 67104;
        public const int Hint = 67105;
        public const int Undo = 67106;
        public const int Goal = 775019;

        /// <summary>One for each file in content/levels/pipes/examples.</summary>
        public static readonly TextRange ExampleCaptions = new(67107, 3);
    }
}
