namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>What stands beside the board: on the left the level and how it works, on the right hint, undo and the way out.</summary>
sealed class PipeOutTools : Node
{
    const int Title = 67104;
    const int LevelNumber = 101002;
    const int HintText = 67105;
    const int UndoText = 67106;
    const int LeaveText = 14193;
    const int FirstExample = 67107;
    const float Breadth = 330;
    const float ButtonWidth = 230;
    static readonly SKSize ExampleRoom = new(Breadth - 2 * Gap.Block, 260);

    readonly GameStage game;
    readonly PipeLevelCatalog book;
    int example = -1;

    public required Action Undo { get; init; }
    public required Action Hint { get; init; }
    public required Action Leave { get; init; }

    public PipeOutTools(GameStage game, PipeLevelCatalog book)
    {
        this.game = game;
        this.book = book;
        Width = Stage.Width;
        Height = Stage.Height;
    }

    /// <summary>Shows the level that the player has reached, and an example if the level has one.</summary>
    public void Show(int example)
    {
        this.example = example;
        Refresh();
    }

    public void Refresh()
    {
        Clear();
        Add(new Column(Gap.Block)
        {
            new Column(Gap.Tiny)
            {
                new Label(game.Text(Title), TextStyle.Note, SKColors.White.Fade(.8f)).Centered(),
                new Label($"{game.Text(LevelNumber)} {game.PlayerData.PipeOutLevel}", TextStyle.Title, SKColors.White).Centered(),
            }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner)),
            example < 0 ? null : new Column(Gap.Inner)
            {
                new FittedBox(new PipeExampleView(game, book.GetExample(example), ExampleRoom)),
                new Label(game.Text(FirstExample + example), TextStyle.Body.Strong).Centered(),
            }.WithSurface(Surfaces.CardOf(Theme.Paper), Gap.Block),
        }.FixedWidth(Breadth).Dock(Alignment.Start, Alignment.Start).Margin(Gap.Wide));
        Add(new Column(Gap.Block)
        {
            new BadgeAnchor(new Button(game.Text(HintText)) { Icon = "idea", Pressed = Hint }.FixedWidth(ButtonWidth),
                new Badge(game.PlayerData.PipeOutTips.ToString(), Theme.Info)),
            new Button(game.Text(UndoText)) { Icon = "again", Kind = ButtonKind.Secondary, Pressed = Undo },
            new Button(game.Text(LeaveText)) { Icon = "exit", Kind = ButtonKind.Secondary, Pressed = Leave },
        }.FixedWidth(ButtonWidth).Dock(Alignment.End, Alignment.End).Margin(Gap.Wide));
    }

    protected override void OnLanguageChanged() => After(0, Refresh);
}
