using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>The card beside the field: moves or seconds left, the targets, the score and its stars.</summary>
sealed class Match3ScoreCard : Column
{
    const float TargetSize = 104;
    const int FewMoves = 5;

    static readonly TextStyle LimitStyle = new(88, Bold: true, Leading: 1);
    static readonly SKColor NoteColor = SKColors.White.Fade(.85f);

    readonly GameStage game;
    readonly Label limitCaption = new("", TextStyle.Body.Strong, NoteColor);
    readonly Label limitLabel = new("", LimitStyle, SKColors.White);
    readonly Label fieldLabel = new("", TextStyle.Note, NoteColor);
    readonly Row targetRow = new(Gap.Inner);
    readonly Label scoreLabel = new("0", TextStyle.Head, SKColors.White);
    readonly StarMeter starMeter = new();
    readonly AnimatedNumber shownScore;
    readonly Dictionary<TargetCounter, TargetPicture> targets = [];
    int score;

    public Match3ScoreCard(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        shownScore = new AnimatedNumber(this, value => scoreLabel.Text = $"{value:N0}");
        Surface = Surfaces.Dark;
        Padding = Gap.Edge;
        Add(limitCaption.Centered());
        Add(limitLabel.Centered());
        Add(new Label(game.Text(Txt.Targets), TextStyle.Body.Strong, NoteColor));
        Add(targetRow.AlignSelf(Alignment.Center));
        Add(fieldLabel.Centered());
        Add(new Row(Gap.Inner) { new Label(game.Text(Txt.Score), TextStyle.Body.Strong, NoteColor), new Space(), scoreLabel });
        Add(starMeter);
    }

    /// <summary>Where the number of moves stands on the stage.</summary>
    public SKPoint LimitCenter => limitLabel.StageCenter;

    /// <summary>Shows the start of a level or of its next field.</summary>
    public void ShowField(LevelManager level)
    {
        limitCaption.Text = game.Text(level.LevelData.LimitType == LIMIT.MOVES ? Txt.Moves : Txt.Seconds);
        ShowLimit(level.Limit);
        targetRow.Clear();
        targets.Clear();
        foreach (var counter in level.TargetCounters)
            targets[counter] = targetRow.AddChild(new TargetPicture(counter, level.FieldData, TargetSize));
        fieldLabel.Visible = level.SubLevelCount > 1;
        fieldLabel.Text = string.Format(game.Text(Txt.FieldOfFields), level.CurrentSubLevel + 1, level.SubLevelCount);
        score = level.Score;
        shownScore.Set(score);
        starMeter.ShowStart(level.LevelData.Stars, score);
    }

    public void ShowLimit(int limit)
    {
        if (limitLabel.Text == $"{limit}") return;
        limitLabel.Text = $"{limit}";
        limitLabel.Color = limit <= FewMoves ? Colors.Rgb(0xffa08a) : SKColors.White;
        if (OnStage) limitLabel.Pop(limit <= FewMoves ? .2f : .08f);
    }

    public void AddScore(int points)
    {
        score += points;
        shownScore.CountTo(score);
        starMeter.Show(score);
        if (targets.Keys.FirstOrDefault(counter => counter.Type == TargetType.Score) is { } counter)
            targets[counter].Count = counter.Count;
    }

    /// <summary>The picture of a target, to which what was collected flies. Null if it belongs to an earlier field.</summary>
    public TargetPicture? PictureOf(TargetCounter counter) => targets.GetValueOrDefault(counter);

    /// <summary>Shows what is left of a target, when something has arrived there.</summary>
    public void ShowCollected(TargetCollected collected)
    {
        if (!targets.TryGetValue(collected.Counter, out var target)) return;
        // What was collected may arrive in another order than it started.
        target.Count = Math.Min(target.Count, collected.Left);
        target.Pop(.08f);
    }

    static class Txt
    {
        public const int Score = 14017;
        public const int Moves = 101003;
        public const int Seconds = 776002;
        public const int Targets = 776003;

        /// <summary>{0} is the number of the field, {1} how many there are.</summary>
        public const int FieldOfFields = 776004;
    }
}
