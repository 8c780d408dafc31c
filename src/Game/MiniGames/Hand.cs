namespace LanternStreet.Game.MiniGames;

/// <summary>The hand that plays an example.</summary>
sealed class Hand : Node
{
    public const float Size = 66;

    public Hand()
    {
        Width = Size;
        Height = Size * 1.2f;
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt("icon/hand", Bounds);
}
