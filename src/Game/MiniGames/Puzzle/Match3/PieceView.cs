using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>
/// Shows one piece. It keeps its look until <see cref="Show"/> changes it, because the rules run ahead of the screen.
/// </summary>
sealed class PieceView : Node
{
    const float VanishSeconds = .2f;
    const float SquashSeconds = .22f;
    const float SquashAmount = .16f;
    const float TimerSize = .46f;

    readonly Match3Sprites sprites;
    ItemsTypes type;
    int color;
    int timer;

    public FieldItem Item { get; }

    public PieceView(Match3Sprites sprites, FieldItem item, float size)
    {
        this.sprites = sprites;
        Item = item;
        Width = size;
        Height = size;
        Show(item.CurrentType, item.Color);
        ShowTimer();
    }

    /// <summary>Shows another type and colour.</summary>
    public void Show(ItemsTypes newType, int newColor)
    {
        if (newType == type && newColor == color) return;
        type = newType;
        color = newColor;
        Redraw();
    }

    /// <summary>Shows what the piece is now. It pops if that is something else.</summary>
    public void Refresh()
    {
        if (Item.CurrentType != type) this.Pop(.35f);
        Show(Item.CurrentType, Item.Color);
        ShowTimer();
    }

    /// <summary>Swells and shrinks to nothing. If the piece merges into a bonus piece, it flies there.</summary>
    public void Vanish(SKPoint? mergeTarget = null)
    {
        if (mergeTarget is { } target)
        {
            MoveTo(target.X, target.Y, VanishSeconds, Ease.InQuad).Then(Remove);
            return;
        }
        Animate(VanishSeconds, t => Scale = t < .3f ? 1 + t * .5f : 1.15f * (1 - (t - .3f) / .7f), Ease.Linear).Then(Remove);
    }

    /// <summary>Gives way for a moment after a fall.</summary>
    public void Squash() => Animate(SquashSeconds, t =>
    {
        var amount = SquashAmount * MathF.Sin(t * MathF.PI * 2) * (1 - t);
        ScaleX = 1 + amount;
        ScaleY = 1 - amount;
    }, Ease.Linear);

    protected override void Draw(SKCanvas canvas)
    {
        sprites.DrawPiece(canvas, type == ItemsTypes.TimeBomb ? ItemsTypes.NONE : type, color, Width);
        if (type != ItemsTypes.TimeBomb) return;
        var size = Width * TimerSize;
        canvas.Translate(Width - size, Height - size);
        sprites.DrawPicture(canvas, "match3/fuse", size);
        var text = Paragraph.Layout($"{timer}", TextStyle.Lead, Stage.Language);
        text.Draw(canvas, size / 2, (size - text.Height) / 2, Theme.Bad, Align.Center);
    }

    void ShowTimer()
    {
        if (timer == Item.Timer) return;
        timer = Item.Timer;
        Redraw();
    }
}
