namespace LanternStreet.Game.Street.City;

/// <summary>A sprite that a <see cref="LoopingLayer"/> moves horizontally.</summary>
public abstract class MovingSprite(float speed) : Node
{
    /// <summary>Pixels per second; negative to the left.</summary>
    public virtual float Speed => speed;
}
