using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Game.MiniGames.Puzzle.Polygon;

/// <summary>
/// A piece of glass that the player drags from the tray to the lantern. It is smaller in the tray. With the keyboard, Enter takes it
/// and lets it go, and the arrows move it by a cell.
/// </summary>
public sealed class TouchPoly : Node
{
    const float FlightSeconds = .18f;

    readonly PolyPiece piece;
    readonly float cellSize;
    readonly SKPath outline;
    readonly SKPoint picturePosition;
    readonly SKColor color;
    readonly int texture;
    readonly Action<TouchPoly> dragged;
    readonly Action<TouchPoly> dropped;
    SKPoint grip;

    /// <summary>The number of the piece in its level.</summary>
    public int myId { get; }

    /// <summary>The place in the tray, and the scale there.</summary>
    public (SKPoint Corner, float Scale) TrayPose { get; init; }

    /// <summary>The window of the lantern, over which the keys move the piece.</summary>
    public required SKRect Window { get; init; }

    /// <summary>Whether the piece is in the tray, where clicks beside its outline count too.</summary>
    public bool IsInTray { get; private set; } = true;

    public bool IsHeld { get; private set; }

    /// <summary>How brightly a light behind the glass shines, from 0 to 1.</summary>
    public float Brightness { get; set => SetAndRedraw(ref field, value); }

    /// <param name="dragged">Called when the player has taken or moved the piece.</param>
    /// <param name="dropped">Called when the player lets it go.</param>
    public TouchPoly(PolyPuzzleLevel level, int id, float cellSize, SKColor color, int texture,
        Action<TouchPoly> dragged, Action<TouchPoly> dropped)
    {
        myId = id;
        piece = level.Pieces[id];
        this.cellSize = cellSize;
        this.color = color;
        this.texture = texture;
        this.dragged = dragged;
        this.dropped = dropped;
        Width = piece.Size.X * cellSize;
        Height = piece.Size.Y * cellSize;
        Pivot = default;
        Touchable = true;
        BitmapCacheMargin = 8;
        outline = OutlineOf(piece, cellSize);
        var top = level.GridSizeY - piece.Target.Y - piece.Size.Y;
        picturePosition = new SKPoint(piece.Target.X * cellSize, top * cellSize);
    }

    protected override bool CapturesDrag => true;

    /// <summary>The outline on the screen, where y points down.</summary>
    public static SKPath OutlineOf(PolyPiece piece, float cellSize)
    {
        var corners = piece.Outline.Select(corner => new SKPoint(corner.X * cellSize, (piece.Size.Y - corner.Y) * cellSize));
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. corners], close: true);
        return builder.Detach();
    }

    public override bool Contains(SKPoint point) => IsInTray ? base.Contains(point) : outline.Contains(point.X, point.Y);

    public Tween FlyToTray()
    {
        IsInTray = true;
        return FlyTo(TrayPose.Corner, TrayPose.Scale);
    }

    public Tween FlyToBoard(SKPoint corner)
    {
        IsInTray = false;
        return FlyTo(corner, scale: 1);
    }

    protected override void OnPress(Touch touch)
    {
        grip = touch.Position;
        Take();
        Follow(touch);
    }

    protected override void OnDrag(Touch touch) => Follow(touch);

    protected override void OnRelease(Touch touch) => Drop();

    protected override void OnCancel() => Drop();

    protected override bool OnKey(KeyPress key)
    {
        if (!Focused || !Touchable) return base.OnKey(key);
        if (key.Key is Key.Enter or Key.Space)
        {
            if (key.Repeated) return true;
            if (IsHeld) Drop();
            else TakeToWindow();
            return true;
        }
        if (!IsHeld || key.Key is not (Key.Left or Key.Right or Key.Up or Key.Down)) return false;
        var right = key.Key == Key.Right ? 1 : key.Key == Key.Left ? -1 : 0;
        var down = key.Key == Key.Down ? 1 : key.Key == Key.Up ? -1 : 0;
        X = Math.Clamp(X + right * cellSize, Window.Left, Window.Right - Width);
        Y = Math.Clamp(Y + down * cellSize, Window.Top, Window.Bottom - Height);
        dragged(this);
        return true;
    }

    protected override void OnFocus(bool focused)
    {
        base.OnFocus(focused);
        if (!focused) Drop();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (IsHeld)
        {
            canvas.Translate(0, 10);
            canvas.DrawPath(outline, Ink.Fill(Theme.Shadow.Fade(.35f)));
            canvas.Translate(0, -10);
        }
        GlassStyle.Draw(canvas, outline, picturePosition, color, texture, Brightness);
        if (Focused) canvas.DrawPath(outline, Ink.Stroke(Theme.Gold, 7));
    }

    void Take()
    {
        StopMotions(nameof(FlyTo));
        BringToFront();
        IsInTray = false;
        IsHeld = true;
        Scale = 1;
        Stage.Sound.Play(Sfx.Click);
        Redraw();
    }

    /// <summary>Takes the piece where it lies in the window, or to the middle of the window from the tray.</summary>
    void TakeToWindow()
    {
        if (IsInTray)
        {
            X = Window.Left + MathF.Floor((Window.Width - Width) / 2 / cellSize) * cellSize;
            Y = Window.Top + MathF.Floor((Window.Height - Height) / 2 / cellSize) * cellSize;
        }
        Take();
        dragged(this);
    }

    void Follow(Touch touch)
    {
        if (!IsHeld) return;
        var pointer = Parent!.FromStage(touch.StagePosition);
        X = pointer.X - grip.X;
        Y = pointer.Y - grip.Y;
        dragged(this);
    }

    void Drop()
    {
        if (!IsHeld) return;
        IsHeld = false;
        Redraw();
        dropped(this);
    }

    Tween FlyTo(SKPoint corner, float scale)
    {
        StopMotions(nameof(FlyTo));
        var (startX, startY, startScale) = (X, Y, Scale);
        return Animate(FlightSeconds, progress =>
        {
            X = float.Lerp(startX, corner.X, progress);
            Y = float.Lerp(startY, corner.Y, progress);
            Scale = float.Lerp(startScale, scale, progress);
        }).Named(nameof(FlyTo));
    }
}
