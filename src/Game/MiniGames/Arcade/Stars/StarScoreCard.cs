namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The card beside the star board: level, stars left, score, target, and the attribute gains of this shift.</summary>
sealed class StarScoreCard : Column
{
    const float IconSize = 48;

    static readonly SKColor TextColor = SKColors.White;
    static readonly SKColor NoteColor = SKColors.White.Fade(.75f);

    readonly GameStage game;
    readonly Label levelLabel = new("", TextStyle.Head, TextColor);
    readonly Label starsLeftLabel = new("", TextStyle.Note, NoteColor);
    readonly Label lastPopLabel = new("", TextStyle.Note, NoteColor);
    readonly Label targetLabel = new("", TextStyle.Note.Strong, Colors.Rgb(0xffd98a));
    readonly Meter progressMeter = new(0, Theme.Gold, 20);
    readonly AnimatedNumber shownScore;
    readonly Dictionary<AttrEnum, (IconTile Icon, Label Total)> gainCounters = [];
    int score;
    int target;

    /// <summary>The label that the score sprites fly to.</summary>
    public Label ScoreLabel { get; } = new("0", TextStyle.Figure, TextColor);

    public StarScoreCard(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        shownScore = new AnimatedNumber(this, value => ScoreLabel.Text = $"{value:N0}");
        Surface = Surfaces.Dark;
        Padding = Gap.Edge;
        Add(new Row(Gap.Inner) { levelLabel.Grow(), starsLeftLabel });
        Add(ScoreLabel.Centered());
        Add(progressMeter);
        Add(new Row(Gap.Inner) { lastPopLabel.ShrinkToFit().Grow(), targetLabel });
        Add(new Label(game.Text(Txt.LearnedThisShift), TextStyle.Note, NoteColor).Centered());
        AddGainCounters();
    }

    /// <summary>Shows the start of a level.</summary>
    public void ShowLevel(int level, int startScore, int targetScore, int starsLeft)
    {
        score = startScore;
        target = targetScore;
        levelLabel.Text = $"{game.Text(MiniGamesTxt.Level)} {level}";
        targetLabel.Text = $"{game.Text(PopStarTxt.Target)} {target:N0}";
        lastPopLabel.Text = "";
        shownScore.Set(score);
        progressMeter.Value = (float)score / target;
        ShowStarsLeft(starsLeft);
    }

    /// <summary>Shows the size and the score of a group. The total changes only with <see cref="CountUpScore"/>.</summary>
    public void ShowPop(PoppedGroup popped, int newScore, int starsLeft)
    {
        score = newScore;
        var countText = $"{game.Text(Txt.Popped)}: {popped.Count}";
        var scoreText = $"{game.Text(SharedTxt.YouGet).Trim()} {popped.Score}{game.Text(SharedTxt.ScoreUnit)}";
        lastPopLabel.Text = $"{countText}, {scoreText}";
        ShowStarsLeft(starsLeft);
    }

    /// <summary>Animates the total and the meter to the latest score. Called when a score sprite lands.</summary>
    public void CountUpScore()
    {
        shownScore.CountTo(score);
        progressMeter.Value = (float)score / target;
    }

    /// <summary>Sends one icon for each point gained from a star to its counter, which then shows the total.</summary>
    public void ShowGain(AttrEnum kind, int gain, int total, Node source)
    {
        var counter = gainCounters[kind];
        var style = kind.StyleOf();
        source.SendSprites(counter.Icon, ParticleShapes.Icon(style.Icons[0]), style.Color.Lighten(.3f), gain, landed: () =>
        {
            counter.Total.Text = $"{total}";
            counter.Icon.Pop(.6f);
        });
    }

    void AddGainCounters()
    {
        var kinds = Enum.GetValues<AttrEnum>();
        var grid = new Grid(kinds.Length, Gap.Tight);
        foreach (var kind in kinds)
        {
            var style = kind.StyleOf();
            var name = game.Text(style.NameTextId).Trim();
            var icon = new IconTile(style.Icons[0], IconSize, style.Color, round: true) { TooltipText = name };
            var total = new Label("0", TextStyle.Lead, TextColor).Centered();
            gainCounters[kind] = (icon, total);
            grid.Add(new Column(Gap.Tiny) { icon.AlignSelf(Alignment.Center), total });
        }
        Add(grid);
    }

    void ShowStarsLeft(int count) => starsLeftLabel.Text = $"{game.Text(SharedTxt.Remaining)} <color=#ffb3a0>{count}</color>";

    static class Txt
    {
        public const int Popped = 14016;
        public const int LearnedThisShift = 69218;
    }
}
