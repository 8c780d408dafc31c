namespace LanternStreet.Game.Street.City;

/// <summary>Moves its <see cref="MovingSprite"/> children. One that leaves at one end re-enters at the other.</summary>
abstract class LoopingLayer(float length, float wrapMargin) : Node
{
    protected override void Update(float seconds)
    {
        foreach (var sprite in Children.Cast<MovingSprite>())
        {
            sprite.X += sprite.Speed * seconds;
            if (sprite.X > length + wrapMargin) sprite.X = -wrapMargin;
            if (sprite.X < -wrapMargin) sprite.X = length + wrapMargin;
        }
    }
}
