namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Shows a <see cref="StarBoard"/> with animation and sound, and reports clicks. It never changes the board.</summary>
public sealed class StarBoardView : Node
{
    public const float CellSize = 92;

    const float SecondsBetweenPops = .05f;
    const float MaxPopSeconds = .5f;
    const float MaxColumnDropDelay = .3f;
    const float DropDelayPerRow = .02f;
    const int MinGroupForShake = 6;
    const float MaxShakeDistance = 18;
    const float CacheMargin = 90;
    const float PreviewIconSize = 30;

    /// <summary>The pitch of a group's first pops, in semitones. Later pops are silent. The notes fit the music.</summary>
    static readonly int[] PopSemitones = [0, 2, 7, 9, 12, 14];

    readonly Dictionary<Star, StarView> views = [];
    StarView? hoveredView;

    public StarBoard Board { get; }

    public int Rows { get; }

    /// <summary>False for a demonstration, which takes no input, has no frame and plays no sound.</summary>
    public bool IsInteractive { get; }

    /// <summary>Called when the player clicks a star that is not moving.</summary>
    public Action<Star>? StarClicked { get; init; }

    /// <summary>Returns the stars that a click on a star would affect. They are highlighted under the pointer.</summary>
    public Func<Star, IReadOnlyList<Star>> FindAffectedStars { get; set; }

    /// <summary>Whether the score and the attribute points of the highlighted stars are shown above the pointer.</summary>
    public bool ShowsScorePreview { get; set; } = true;

    /// <summary>The picture on which each star lies, or null.</summary>
    public string? PieceArt { get; }

    public StarBoardView(
        StarBoard board, int columns = StarBoard.MaxColumn, int rows = StarBoard.MaxRow, bool isInteractive = true,
        string? pieceArt = null)
    {
        PieceArt = pieceArt;
        Board = board;
        Rows = rows;
        IsInteractive = isInteractive;
        FindAffectedStars = board.FindTheSameStar;
        Width = columns * CellSize;
        Height = rows * CellSize;
        BitmapCacheMargin = CacheMargin;
        if (isInteractive) Add(new StarBoardBackground(Width, Height));
        foreach (var star in board.StarList) views[star] = AddChild(new StarView(this, star));
    }

    /// <summary>The time that a group of this size takes to pop.</summary>
    public static float PopSeconds(int groupSize) => Math.Min(groupSize * SecondsBetweenPops, MaxPopSeconds);

    /// <summary>The top left corner of a star's cell.</summary>
    public SKPoint PositionOf(Star star) => new(star.Column * CellSize, (Rows - 1 - star.Row) * CellSize);

    public SKPoint CenterOf(Star star) => PositionOf(star) + new SKSize(CellSize / 2, CellSize / 2);

    /// <summary>Pops stars that the board has removed, in the given order, then moves the others to their cells.</summary>
    /// <param name="popped">Called for each star at the moment it pops.</param>
    public void ShowPop(IReadOnlyList<Star> stars, Action<StarView>? popped = null)
    {
        SetHovered(null);
        var focusedStar = stars.FirstOrDefault(star => views[star].Focused);
        var popSeconds = PopSeconds(stars.Count);
        var interval = popSeconds / stars.Count;
        foreach (var (index, star) in stars.Index())
        {
            if (!views.Remove(star, out var view)) continue;
            view.SetInputEnabled(false);
            view.BringToFront();
            view.After(index * interval, () => BurstAndRemove(view, popped));
            if (IsInteractive && index < PopSemitones.Length)
                Stage.Sound.Play(Sfx.Pop, pitch: Math.Pow(2, PopSemitones[index] / 12.0), delay: index * SecondsBetweenPops);
        }
        foreach (var view in views.Values) view.MoveToCell(popSeconds);
        if (focusedStar != null) FocusNearestStar(focusedStar.Column, focusedStar.Row);
        if (stars.Count >= MinGroupForShake) After(popSeconds, () => ShakeBoard(stars.Count));
    }

    /// <summary>Drops all stars in again, after the board has been shuffled.</summary>
    public void ShowShuffle()
    {
        foreach (var view in views.Values) view.Remove();
        foreach (var star in views.Keys.ToArray()) views[star] = AddChild(new StarView(this, star));
        DropStarsIn();
    }

    public void ShowKindChange(Star star)
    {
        var view = views[star];
        view.Burst(star.Attr.PopParticles(), 14);
        view.Pop();
        view.Redraw();
    }

    public void ShowExplosion(SKPoint center)
    {
        var origin = AddChild(new Node { X = center.X, Y = center.Y });
        origin.Burst(ParticleStyle.Sparks, 60);
        origin.Burst(ParticleStyle.Confetti, 30);
        origin.Remove();
    }

    /// <summary>Pops the stars that are left at the end of a level, from the top. They score nothing.</summary>
    public IEnumerable<Wait> PopRemainingStars()
    {
        foreach (var star in Board.StarList.OrderByDescending(star => star.Row).ToArray())
        {
            if (!views.Remove(star, out var view)) continue;
            Stage.Sound.Play(Sfx.Pop, volume: .6, pitch: .8);
            BurstAndRemove(view);
            yield return SecondsBetweenPops;
        }
    }

    /// <summary>Highlights the stars that a click on this star would affect.</summary>
    public void PreviewAt(Star star) => SetHovered(views[star]);

    internal void SetHovered(StarView? hovered)
    {
        hoveredView = hovered;
        var affected = hovered != null && IsClickable(hovered) ? FindAffectedStars(hovered.Star) : [];
        foreach (var (star, view) in views) view.IsHighlighted = affected.Contains(star);
        Redraw();
    }

    /// <summary>Updates the highlight if the star has landed under the pointer.</summary>
    internal void OnStarLanded(StarView view)
    {
        if (hoveredView == view) SetHovered(view);
    }

    internal void OnStarClicked(StarView view)
    {
        if (!IsClickable(view)) return;
        if (FindAffectedStars(view.Star).Count == 0) view.Shake(5, .3f);
        StarClicked?.Invoke(view.Star);
    }

    protected override void OnEnterStage()
    {
        if (IsInteractive) DropStarsIn();
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (!ShowsScorePreview || hoveredView is not { IsHighlighted: true } hovered) return;
        var affected = FindAffectedStars(hovered.Star);
        var text = Paragraph.Layout($"+{PopStarRules.ScoreOf(affected.Count)}", TextStyle.Lead, Stage.Language);
        var gain = PopStarRules.AttributeGainOf(affected.Count);
        var gainText = Paragraph.Layout($"+{gain}", TextStyle.Lead, Stage.Language);
        var gainWidth = gain > 0 ? gainText.Width + PreviewIconSize + 16 : 0;
        var width = text.Width + gainWidth + 24;
        var height = 44;
        var x = Math.Clamp(hovered.X + CellSize / 2 - width / 2, 0, Width - width);
        var y = hovered.Y - height + 6;
        canvas.Shadow(x, y, width, height, height / 2, 6, .4f, 3);
        canvas.Box(x, y, width, height, Colors.Rgb(0xfff3d0), height / 2);
        var textY = y + (height - text.Height) / 2;
        text.Draw(canvas, x + 12, textY, Colors.Rgb(0xb5432f));
        if (gain == 0) return;

        // The first star's kind gains, as in the board's rules.
        var style = affected[0].Attr.StyleOf();
        canvas.Icon(style.Icons[0], x + width - 12 - gainText.Width - 4 - PreviewIconSize / 2, y + height / 2, PreviewIconSize, style.Color);
        gainText.Draw(canvas, x + width - 12 - gainText.Width, textY, Colors.Rgb(0xb5432f));
    }

    bool IsClickable(StarView view) => !view.IsMoving && views.ContainsKey(view.Star);

    /// <summary>Drops the stars in from above: each column after a random delay, its lowest star first.</summary>
    void DropStarsIn()
    {
        foreach (var column in views.Values.GroupBy(view => view.Star.Column))
        {
            var delay = Stage.Random.NextSingle() * MaxColumnDropDelay;
            foreach (var view in column) view.DropIn(delay + view.Star.Row * DropDelayPerRow);
        }
    }

    void BurstAndRemove(StarView view, Action<StarView>? popped = null)
    {
        // On the board and not on the whole stage, so that the example keeps them inside its frame.
        var emitter = new ParticleEmitter(view.Star.Attr.PopParticles())
        {
            X = view.X + CellSize / 2,
            Y = view.Y + CellSize / 2,
            RemoveWhenEmpty = true,
        };
        AddChild(emitter).Burst(9);
        popped?.Invoke(view);
        view.Remove();
    }

    /// <summary>Gives the keyboard focus to the star nearest to a cell.</summary>
    void FocusNearestStar(int column, int row)
    {
        if (views.Count == 0) return;
        var nearest = views.Values.MinBy(view => Math.Abs(view.Star.Column - column) + Math.Abs(view.Star.Row - row));
        Stage.MoveFocus(nearest);
    }

    void ShakeBoard(int groupSize)
    {
        if (!IsInteractive) return;
        this.Tremble(Math.Min(MaxShakeDistance, groupSize), .4f);
        Stage.Sound.Play(Sfx.Drop, pitch: .6);
    }
}
