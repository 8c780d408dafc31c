namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A solved level: what it brought, and how it goes on.</summary>
sealed class PipeOutEnd : Sheet
{
    const int Done = 100006;
    const int Diamonds = 14091;
    const int Points = 81014;
    const int Next = 14036;
    const int Leaving = 14193;
    const int Claim = 14122;
    const int Times = 11377;
    const int Reward = 14134;
    const int OrAnother = 11181;
    const int Learnt = 14035;
    const int Certificate = 69407;
    const float LampSize = 84;

    readonly GameStage game;
    readonly int diamonds, points;
    readonly Row chips = new(Gap.Tight);
    readonly Button? clip;

    /// <summary>Plays the next level.</summary>
    public Action? Again { get; init; }

    public Action? Leave { get; init; }

    /// <summary>Watches a sponsor's clip for more of the same.</summary>
    public Action? Clip { get; set; }

    /// <param name="game">Where it opens.</param>
    /// <param name="type">From where the puzzle was opened.</param>
    /// <param name="diamonds">Diamonds that the level has brought.</param>
    /// <param name="points">Free points that it has brought.</param>
    /// <param name="isLast">It was the last lesson of a course: there is no other.</param>
    public PipeOutEnd(GameStage game, PipeOutType type, int diamonds, int points, bool isLast = false)
    {
        this.game = game;
        this.diamonds = diamonds;
        this.points = points;
        FixedWidth = 600;
        Body.Padding = Gap.Wide;
        Closable = false;
        AddSection(Body);
        Add(new IconTile("lantern", LampSize, Theme.Main, round: true).AlignSelf(Alignment.Center));
        Add(new Label(game.Text(type == PipeOutType.Certificate ? Learnt : Done), TextStyle.Title).Centered());
        if (type == PipeOutType.Work) Add(new Label(game.Text(OrAnother), TextStyle.Body, Theme.Soft).Centered());
        else Add(chips.AlignSelf(Alignment.Center));
        Multiply(1);
        if (isLast)
        {
            Add(new Button(game.Text(Certificate))
            {
                Name = "lesson.end",
                Icon = "diploma",
                Pressed = () => Answer(Leave),
            }.AlignSelf(Alignment.Center));
            return;
        }
        var goesOn = type is PipeOutType.Certificate or PipeOutType.Work;
        var leave = new Button(game.Text(goesOn ? Leaving : Claim)) { Kind = ButtonKind.Secondary, Pressed = () => Answer(Leave) };
        var other = goesOn
            ? new Button(game.Text(Next)) { Pressed = () => Answer(Again) }
            : clip = new Button($"3{game.Text(Times)}{game.Text(Reward)}") { Icon = "film", Pressed = () => Clip?.Invoke() };
        Add(new Row(Gap.Block) { leave.Grow(), other.Grow() });
    }

    /// <summary>Shows that the reward was paid so many times over. That happens once.</summary>
    public void Multiply(int times)
    {
        chips.Clear();
        chips.Add(new Chip($"{game.Text(Diamonds)} +{diamonds * times}", Theme.Gem, "gem"));
        chips.Add(new Chip($"{game.Text(Points)} +{points * times}", Theme.Good, "star"));
        if (times > 1 && clip != null) clip.Visible = false;
    }

    void Answer(Action? answer)
    {
        Close();
        answer?.Invoke();
    }
}
