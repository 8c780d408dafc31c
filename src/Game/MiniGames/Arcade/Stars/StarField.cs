namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The stars of a board as they are seen and heard: they come down like rain, pop one after the other, and fall.</summary>
public sealed class StarField : Node
{
    public const float Cell = 92;

    const int PopSound = 86;
    const int Thud = 32;
    const int MostNotes = 6;
    const int Heavy = 6;
    const float TimeBetweenPops = .05f;
    const float LongestChain = .5f;
    const float TimeToRain = .3f;
    const float TimeBetweenRows = .02f;
    const float StrongestShake = 18;
    const float Bleed = 90;

    /// <summary>How many half notes each pop is above the first. None of them rubs against the music.</summary>
    static readonly int[] scale = [0, 2, 7, 9, 12, 14];

    readonly Dictionary<Star, StarView> views = [];
    StarView? pointedAt;

    public StarBoard Board { get; }

    public int Rows { get; }

    /// <summary>Can be touched. Otherwise it only shows something, and keeps quiet.</summary>
    public bool IsPlayed { get; }

    /// <summary>Called when the player has touched a star that lies still.</summary>
    public Action<Star>? Touched { get; init; }

    /// <summary>What goes if a star is touched.</summary>
    public Func<Star, IReadOnlyList<Star>> Aim { get; set; }

    /// <summary>What it is worth, if it is to be written beside it.</summary>
    public bool ShowsWorth { get; set; } = true;

    public StarField(StarBoard board, int columns = StarBoard.MaxColumn, int rows = StarBoard.MaxRow, bool isPlayed = true)
    {
        Board = board;
        Rows = rows;
        IsPlayed = isPlayed;
        Aim = board.FindTheSameStar;
        Width = columns * Cell;
        Height = rows * Cell;
        BitmapCacheMargin = Bleed;
        if (isPlayed) Add(new StarPane(this));
        foreach (var star in board.StarList) views[star] = AddChild(new StarView(this, star));
    }

    protected override void OnEnterStage()
    {
        if (IsPlayed) Rain();
    }

    public static (float X, float Y) PlaceOf(Star star, int rows) => (star.Column * Cell, (rows - 1 - star.Row) * Cell);

    /// <summary>The stars come down, the lowest first.</summary>
    void Rain()
    {
        foreach (var column in views.Values.GroupBy(view => view.Star.Column))
        {
            var wait = Stage.Random.NextSingle() * TimeToRain;
            foreach (var view in column) view.DropIn(wait + view.Star.Row * TimeBetweenRows);
        }
    }

    /// <summary>How long it takes until so many have popped.</summary>
    public static float TimeFor(int count) => Math.Min(count * TimeBetweenPops, LongestChain);

    /// <summary>Shows what the rules have done, star by star in this order.</summary>
    public void ShowPop(IReadOnlyList<Star> gone, Action<StarView>? popped = null)
    {
        PointAt(null);
        var focused = gone.FirstOrDefault(star => views[star].Focused);
        var time = TimeFor(gone.Count);
        var pace = time / gone.Count;
        foreach (var (place, star) in gone.Index())
        {
            if (!views.Remove(star, out var view)) continue;
            view.Touchable = view.Focusable = false;
            view.BringToFront();
            view.After(place * pace, () => Burst(view, popped));
            if (IsPlayed && place < MostNotes)
                Stage.Sound.Play(PopSound, pitch: Math.Pow(2, scale[place] / 12.0), delay: place * TimeBetweenPops);
        }
        foreach (var view in views.Values) view.Travel(time);
        if (focused != null) TakeFocus(focused.Column, focused.Row);
        if (gone.Count >= Heavy) After(time, () => Quake(gone.Count));
    }

    /// <summary>Stars have changed places or their kind.</summary>
    public void ShowDeal()
    {
        foreach (var view in views.Values) view.Remove();
        foreach (var star in views.Keys.ToArray()) views[star] = AddChild(new StarView(this, star));
        Rain();
    }

    public void ShowChange(Star star)
    {
        views[star].Burst(star.Attr.Dust(), 14);
        views[star].Pop();
        views[star].Redraw();
    }

    /// <summary>A firecracker has gone off here.</summary>
    public void Flash(SKPoint at)
    {
        var spark = AddChild(new Node { X = at.X, Y = at.Y });
        spark.Burst(ParticleStyle.Sparks, 60);
        spark.Burst(ParticleStyle.Confetti, 30);
        spark.Remove();
    }

    /// <summary>What was left at the end goes too, and is worth nothing.</summary>
    public IEnumerable<Wait> ClearRest()
    {
        foreach (var star in Board.StarList.OrderByDescending(star => star.Row).ToArray())
        {
            if (!views.Remove(star, out var view)) continue;
            Stage.Sound.Play(PopSound, volume: .6, pitch: .8);
            Burst(view);
            yield return TimeBetweenPops;
        }
    }

    /// <summary>The keyboard goes on at the star that is nearest to a place. It begins at the lower left.</summary>
    public void TakeFocus(int column = 0, int row = 0)
    {
        if (views.Count == 0) return;
        Stage.MoveFocus(views.MinBy(pair => Math.Abs(pair.Key.Column - column) + Math.Abs(pair.Key.Row - row)).Value);
    }

    public SKPoint MiddleOf(Star star)
    {
        var (x, y) = PlaceOf(star, Rows);
        return new SKPoint(x + Cell / 2, y + Cell / 2);
    }

    /// <summary>Shows what would go if the player touched this one.</summary>
    public void AimAt(Star star) => PointAt(views[star]);

    internal void PointAt(StarView? view)
    {
        pointedAt = view;
        var lit = view is { IsMoving: false } && views.ContainsKey(view.Star) ? Aim(view.Star) : [];
        foreach (var (star, each) in views) each.Lit = lit.Contains(star);
        Redraw();
    }

    /// <summary>The pointer may have waited for it.</summary>
    internal void Land(StarView view)
    {
        if (pointedAt == view) PointAt(view);
    }

    internal void Touch(StarView view)
    {
        if (view.IsMoving || !views.ContainsKey(view.Star)) return;
        if (Aim(view.Star).Count == 0) view.Shake(5, .3f);
        Touched?.Invoke(view.Star);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (!ShowsWorth || pointedAt is not { Lit: true } view) return;
        var worth = Paragraph.Layout($"+{Popped.ScoreOf(views.Values.Count(each => each.Lit))}", TextStyle.Lead, Stage.Language);
        var width = worth.Width + 24;
        var height = 36;
        var x = Math.Clamp(view.X + Cell / 2 - width / 2, 0, Width - width);
        var y = view.Y - height + 6;
        canvas.Shadow(x, y, width, height, height / 2, 6, .4f, 3);
        canvas.Box(x, y, width, height, Colors.Rgb(0xfff3d0), height / 2);
        worth.Draw(canvas, x + width / 2, y + (height - worth.Height) / 2, Colors.Rgb(0xb5432f), Align.Center);
    }

    static void Burst(StarView view, Action<StarView>? popped = null)
    {
        view.Burst(view.Star.Attr.Dust(), 9);
        popped?.Invoke(view);
        view.Remove();
    }

    void Quake(int count)
    {
        if (!IsPlayed) return;
        this.Tremble(Math.Min(StrongestShake, count), .4f);
        Stage.Sound.Play(Thud, pitch: .6);
    }
}
