namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// The card beside the star board: stars left, score, target, and the attribute gains of this shift. Once the target is reached,
/// it shows what the points are worth in the next level.
/// </summary>
sealed class StarScoreCard : Column
{
    const float IconSize = 36;

    static readonly SKColor TextColor = SKColors.White;
    static readonly SKColor NoteColor = SKColors.White.Fade(.85f);

    readonly GameStage game;
    readonly Label starsLeftLabel = new("", TextStyle.Note, NoteColor);
    readonly Label lastPopLabel = new("", TextStyle.Note, NoteColor);
    readonly Label targetLabel = new("", TextStyle.Note.Strong, Colors.Rgb(0xffd98a));
    readonly Meter progressMeter = new(0, Theme.Gold, 20);
    readonly IconTile reachedMark = new("check", IconSize, Theme.Good, round: true) { Visible = false };
    readonly Label nextLevelLabel = new("", TextStyle.Note, NoteColor) { Visible = false };
    readonly AnimatedNumber shownScore;
    readonly Dictionary<AttrEnum, (IconTile Icon, Label Total)> gainCounters = [];
    int score;
    int target;
    int? nextTarget;
    bool isTargetCarriedOver;

    /// <summary>The label that the score sprites fly to.</summary>
    public Label ScoreLabel { get; } = new("0", TextStyle.Figure, TextColor);

    public StarScoreCard(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        shownScore = new AnimatedNumber(this, value => ScoreLabel.Text = $"{value:N0}");
        Surface = Surfaces.Dark;
        Padding = Gap.Edge;
        Add(new Row(Gap.Inner) { ScoreLabel, reachedMark, new Space(), starsLeftLabel });
        Add(progressMeter);
        Add(new Row(Gap.Inner) { lastPopLabel.ShrinkToFit().Grow(), targetLabel });
        Add(nextLevelLabel);
        Add(new Label(game.Text(Txt.LearnedThisShift), TextStyle.Note.Strong, NoteColor));
        AddGainCounters();
    }

    /// <summary>Shows the start of a level.</summary>
    public void ShowStart(int startScore, int targetScore, int? nextLevelTarget, int starsLeft)
    {
        score = startScore;
        target = targetScore;
        nextTarget = nextLevelTarget;
        isTargetCarriedOver = startScore >= targetScore;
        targetLabel.Text = string.Format(game.Text(PopStarTxt.Target), target);
        lastPopLabel.Text = startScore > 0 ? string.Format(game.Text(Txt.CarriedOver), startScore) : "";
        shownScore.Set(score);
        ShowProgress();
        ShowStarsLeft(starsLeft);
    }

    /// <summary>Shows the size and the score of a group. The total changes only with <see cref="CountUpScore"/>.</summary>
    public void ShowPop(PoppedGroup popped, int newScore, int starsLeft)
    {
        score = newScore;
        lastPopLabel.Text = string.Format(game.Text(Txt.Popped), popped.Count, popped.Score);
        ShowStarsLeft(starsLeft);
    }

    /// <summary>Animates the total and the meter to the latest score. Called when a score sprite lands.</summary>
    public void CountUpScore()
    {
        shownScore.CountTo(score);
        ShowProgress();
    }

    /// <summary>Sends one icon for each point gained from a star to its counter, which then shows the total.</summary>
    public void ShowGain(AttrEnum kind, int gain, int total, Node source)
    {
        var counter = gainCounters[kind];
        var style = kind.StyleOf();
        source.SendSprites(counter.Icon, ParticleShapes.Icon(style.Icons[0]), style.Color.Lighten(.3f), gain, landed: () =>
        {
            counter.Total.Text = $"+{total}";
            counter.Icon.Pop(.6f);
        });
    }

    void AddGainCounters()
    {
        var counters = new Column(Gap.Tiny);
        foreach (var kind in Enum.GetValues<AttrEnum>())
        {
            var style = kind.StyleOf();
            var icon = new IconTile(style.Icons[0], IconSize, style.Color, round: true);
            var name = new Label(game.Text(style.NameTextId).Trim(), TextStyle.Body, TextColor);
            var total = new Label("0", TextStyle.Lead, TextColor);
            gainCounters[kind] = (icon, total);
            counters.Add(new Row(Gap.Inner) { icon, name.Grow(), total });
        }
        Add(counters);
    }

    void ShowProgress()
    {
        progressMeter.Value = (float)score / target;
        var isReached = score >= target;
        // With enough points from earlier levels, the mark would look as if the level were won before the first move.
        var isReachedNow = isReached && !isTargetCarriedOver;
        if (isReachedNow && !reachedMark.Visible) reachedMark.Pop(.6f);
        reachedMark.Visible = isReachedNow;
        nextLevelLabel.Visible = isReached && nextTarget != null;
        nextLevelLabel.Text = string.Format(game.Text(Txt.NextLevel), nextTarget);
    }

    void ShowStarsLeft(int count) => starsLeftLabel.Text = string.Format(game.Text(Txt.StarsLeft), count);

    static class Txt
    {
        public const int Popped = 14016;
        public const int LearnedThisShift = 69218;
        public const int StarsLeft = 775012;
        public const int CarriedOver = 775026;

        /// <summary>{0} is the next level's target.</summary>
        public const int NextLevel = 775027;
    }
}
