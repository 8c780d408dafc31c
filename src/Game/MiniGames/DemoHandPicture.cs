namespace LanternStreet.Game.MiniGames;

/// <summary>The pointing hand that plays a demonstration of a game's rules.</summary>
sealed class DemoHandPicture : Node
{
    public const float Size = 66;

    // The fingertip's offset from the top left corner.
    const float TipX = 12;
    const float TipY = 4;

    public DemoHandPicture()
    {
        Width = Size;
        Height = Size * 1.2f;
    }

    /// <summary>Moves the fingertip to a point of the parent.</summary>
    public Tween PointTo(SKPoint target, float seconds) => MoveTo(target.X - TipX, target.Y - TipY, seconds, Ease.InOutQuad);

    /// <summary>Shrinks for a moment, to show a click.</summary>
    public void ShowClick() => this.Pop(-.2f, .25f);

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("icon/hand", Bounds);
}
