namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Shows one star and takes its clicks. It falls to its cell under gravity, and slides when a column closes.</summary>
public sealed class StarView : Node
{
    const float Gravity = 7500;
    const float SquashSeconds = .2f;
    const float SquashAmount = .22f;
    const float SlideSeconds = .2f;
    const float ScaleWithoutHighlight = .95f;
    const float CacheMargin = 4;

    readonly StarBoardView boardView;
    SKPoint destination;

    public Star Star { get; }

    /// <summary>Whether the star is on its way to its cell. It takes no input meanwhile.</summary>
    public bool IsMoving
    {
        get;
        private set
        {
            field = value;
            SetInputEnabled(boardView.IsInteractive && !value);
        }
    }

    /// <summary>Whether a click at the pointer would affect this star.</summary>
    public bool IsHighlighted { get; set => SetAndRedraw(ref field, value); }

    public StarView(StarBoardView boardView, Star star)
    {
        this.boardView = boardView;
        Star = star;
        Width = StarBoardView.CellSize;
        Height = StarBoardView.CellSize;
        Pivot = new SKPoint(.5f, 1);
        SetInputEnabled(boardView.IsInteractive);
        BitmapCacheMargin = CacheMargin;
        destination = CellPosition;
        X = destination.X;
        Y = destination.Y;
    }

    SKPoint CellPosition => boardView.PositionOf(Star);

    public void SetInputEnabled(bool enabled)
    {
        Focusable = enabled;
        Touchable = enabled;
        AllowsRapidPresses = true;
    }

    /// <summary>Places the star above the board, and lets it fall to its cell after a delay.</summary>
    public void DropIn(float delay)
    {
        Y -= StarBoardView.CellSize * (boardView.Rows + 1);
        destination = new SKPoint(X, Y);
        MoveToCell(delay);
    }

    /// <summary>Moves the view to the star's current cell after a delay.</summary>
    public void MoveToCell(float delay)
    {
        if (destination == CellPosition) return;
        destination = CellPosition;
        StopMotions(nameof(MoveToCell));
        // A star that is already moving skips the delay, so that it does not stop in the air.
        Run(FallAndSlide(IsMoving ? 0 : delay)).Named(nameof(MoveToCell));
        IsMoving = true;
    }

    IEnumerable<Wait> FallAndSlide(float delay)
    {
        if (delay > 0) yield return delay;
        var start = new SKPoint(X, Y);
        if (destination.Y > start.Y)
        {
            var fallSeconds = MathF.Sqrt(2 * (destination.Y - start.Y) / Gravity);
            yield return Animate(fallSeconds, t => Y = float.Lerp(start.Y, destination.Y, t), Ease.InQuad)
                .Named(nameof(MoveToCell));
            Animate(SquashSeconds, t => ScaleY = 1 - SquashAmount * MathF.Sin(t * MathF.PI) * (1 - t), Ease.Linear);
        }
        Y = destination.Y;
        if (destination.X != start.X)
        {
            yield return Animate(SlideSeconds, t => X = float.Lerp(start.X, destination.X, t), Ease.OutBack)
                .Named(nameof(MoveToCell));
        }
        X = destination.X;
        IsMoving = false;
        boardView.OnStarLanded(this);
    }

    // A star reacts when the pointer goes down. The empty OnRelease keeps the release from counting as a second click.
    protected override void OnPress(Touch touch) => boardView.OnStarClicked(this);

    protected override void OnRelease(Touch touch) { }

    protected override void OnClick() => boardView.OnStarClicked(this);

    protected override void OnHover(bool over) => boardView.SetHovered(over ? this : null);

    protected override void OnFocus(bool focused)
    {
        base.OnFocus(focused);
        boardView.SetHovered(focused ? this : null);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (IsHighlighted) canvas.Box(0, 0, Width, Height, SKColors.White.Fade(.2f), 10);
        canvas.DrawStar(Star.Attr, Width / 2, Height / 2, Width * (IsHighlighted ? 1 : ScaleWithoutHighlight), boardView.PieceArt);
        if (Focused) canvas.Frame(3, 3, Width - 6, Height - 6, Colors.Rgb(0xffe08a), 14, 4);
    }
}
