namespace LanternStreet.Game.Street.City;

/// <summary>Something that goes along the street, so far in a second; to the left below zero.</summary>
abstract class Mover(float pace) : Node
{
    public virtual float Pace => pace;
}

/// <summary>Movers that leave at one end of the street and come back at the other.</summary>
abstract class Parade(float length, float outside) : Node
{
    protected override void Update(float seconds)
    {
        foreach (var mover in Children.Cast<Mover>())
        {
            mover.X += mover.Pace * seconds;
            if (mover.X > length + outside) mover.X = -outside;
            if (mover.X < -outside) mover.X = length + outside;
        }
    }
}
