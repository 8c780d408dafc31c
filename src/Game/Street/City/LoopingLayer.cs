namespace LanternStreet.Game.Street.City;

/// <summary>Something that goes along the street, so far in a second; to the left below zero.</summary>
abstract class MovingSprite(float pace) : Node
{
    public virtual float Speed => pace;
}

/// <summary>Movers that leave at one end of the street and come back at the other.</summary>
abstract class LoopingLayer(float length, float outside) : Node
{
    protected override void Update(float seconds)
    {
        foreach (var mover in Children.Cast<MovingSprite>())
        {
            mover.X += mover.Speed * seconds;
            if (mover.X > length + outside) mover.X = -outside;
            if (mover.X < -outside) mover.X = length + outside;
        }
    }
}
