using LanternStreet.Core.MiniGames.Ball;

namespace LanternStreet.Game.MiniGames.Arcade.Ball;

/// <summary>The parcel ball. It rolls as far as it moves.</summary>
sealed class BallPicture : Node
{
    const float DegreesPerRadian = 180 / MathF.PI;
    const float Radius = BallPlayer.Radius * BallTileDrawing.TileSize;

    readonly ShiftTask? task;

    /// <param name="task">The shift in which the parcel is carried, or null.</param>
    public BallPicture(ShiftTask? task)
    {
        this.task = task;
        Width = 2 * Radius;
        Height = 2 * Radius;
    }

    /// <summary>Moves the middle of the ball to a point of the parent.</summary>
    public void RollTo(SKPoint center)
    {
        Rotation += (center.X - Radius - X) / Radius * DegreesPerRadian;
        X = center.X - Radius;
        Y = center.Y - Radius;
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawParcelBall(Bounds, task);
}
