namespace LanternStreet.Game.Street.City;

/// <summary>Moves its <see cref="MovingSprite"/> children. One that leaves at one end re-enters at the other.</summary>
public abstract class LoopingLayer(float length, float wrapMargin) : Node
{
    /// <summary>The distance after which a sprite is back where it started.</summary>
    protected float LoopLength => length + 2 * wrapMargin;

    protected override void Update(float seconds)
    {
        foreach (var sprite in Children.Cast<MovingSprite>())
        {
            sprite.X += sprite.Speed * seconds;
            // Wraps by a whole loop, so that sprites of equal speed keep their distance.
            if (sprite.X > length + wrapMargin) sprite.X -= LoopLength;
            if (sprite.X < -wrapMargin) sprite.X += LoopLength;
        }
    }
}
