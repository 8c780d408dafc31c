/*
 * Shows a level's number, the score against its target, the last pop and the points learned per
 * kind. ShowLevel sets both numbers that the meter divides, so it has to run before Catch. A pop
 * then comes in two steps: ShowPop stores the new total and writes the details at once, and Catch
 * later brings the score and the meter up to that total. ShowGain is independent of these steps
 * and changes only the row of gains.
 */
namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The level, how far its target is, and what has been learned so far.</summary>
sealed class ScoreCard : Column
{
    const int Level = 101002;
    const int Target = 14018;
    const int Left = 11204;
    const int Vanished = 14016;
    const int YouGet = 15013;
    const int Points = 11066;
    const int Learned = 69218;
    const float SignSize = 48;

    static readonly SKColor Ink = SKColors.White;
    static readonly SKColor Pale = SKColors.White.Fade(.75f);

    readonly GameStage game;
    readonly Label level = new("", TextStyle.Head, Ink), left = new("", TextStyle.Note, Pale);
    readonly Label last = new("", TextStyle.Note, Pale), target = new("", TextStyle.Note.Strong, Colors.Rgb(0xffd98a));
    readonly Meter way = new(0, Theme.Gold, 20);
    readonly AnimatedNumber score;
    readonly Dictionary<AttrEnum, (IconTile Sign, Label Value)> gains;
    /// <summary>
    /// The score after the latest pop, which is ahead of the one on screen until Catch runs, and
    /// the target it is measured against.
    /// </summary>
    int reached, goal;

    /// <summary>Where points fly to.</summary>
    public Label Score { get; } = new("0", TextStyle.Figure, Ink);

    /// <summary>
    /// The list is indexed by the numeric value of AttrEnum, so it needs an entry for each kind.
    /// </summary>
    public ScoreCard(GameStage game, IReadOnlyList<int> gained) : base(Gap.Inner)
    {
        this.game = game;
        score = new AnimatedNumber(this, points => Score.Text = $"{points:N0}");
        gains = Enum.GetValues<AttrEnum>().ToDictionary(kind => kind, kind => (
            new IconTile(kind.Talent().Icons[0], SignSize, kind.Talent().Color, round: true) { TooltipText = game.Text(kind.Talent().Name).Trim() },
            new Label($"{gained[(int)kind]}", TextStyle.Lead, Ink).Centered()));
        Surface = Surfaces.Dark;
        Padding = Gap.Edge;
        Add(new Row(Gap.Inner) { level.Grow(), left });
        Add(Score.Centered());
        Add(way);
        Add(new Row(Gap.Inner) { last.ShrinkToFit().Grow(), target });
        Add(new Label(game.Text(Learned), TextStyle.Note, Pale).Centered());
        var row = new Grid(gains.Count, Gap.Tight);
        foreach (var (sign, value) in gains.Values) row.Add(new Column(Gap.Tiny) { sign.AlignSelf(Alignment.Center), value });
        Add(row);
    }

    /// <summary>A level begins.</summary>
    public void ShowLevel(int number, int points, int aim, int stars)
    {
        reached = points;
        goal = aim;
        level.Text = $"{game.Text(Level)} {number}";
        target.Text = $"{game.Text(Target)} {aim:N0}";
        last.Text = "";
        score.Set(points);
        // The cast keeps the fraction: 350 of 1,000 gives .35, where integer division would give
        // 0. The aim must not be 0.
        way.Value = (float)points / aim;
        ShowLeft(stars);
    }

    /// <summary>Stars have popped. Their points are still on their way.</summary>
    public void ShowPop(Popped popped, int points, int stars)
    {
        reached = points;
        last.Text = $"{game.Text(Vanished)}: {popped.Count}, {game.Text(YouGet).Trim()} {popped.Score}{game.Text(Points)}";
        ShowLeft(stars);
    }

    /// <summary>Points have arrived.</summary>
    public void Catch()
    {
        // Counts to the newest total instead of adding one pop's points, so if two pops overlap,
        // the first arrival already shows both.
        score.CountTo(reached);
        way.Value = (float)reached / goal;
    }

    /// <summary>Something was learned: its sign flies here from where the stars were.</summary>
    public void ShowGain(AttrEnum kind, int gain, int total, Node from)
    {
        var (sign, value) = gains[kind];
        // The total comes in finished, so the callback only sets the text and adds nothing up.
        from.SendSprites(sign, ParticleShapes.Icon(kind.Talent().Icons[0]), kind.Talent().Color.Lighten(.3f), gain, landed: () =>
        {
            value.Text = $"{total}";
            sign.Pop(.6f);
        });
    }

    void ShowLeft(int stars) => left.Text = $"{game.Text(Left)} <color=#ffb3a0>{stars}</color>";
}
