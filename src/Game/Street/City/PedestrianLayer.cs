namespace LanternStreet.Game.Street.City;

/// <summary>People on the pavements of a row of houses.</summary>
sealed class PedestrianLayer : LoopingLayer
{
    const int Count = 7;
    const float Outside = 60;
    const float NearPavement = 12;
    const float FarPavement = 112;

    public PedestrianLayer(float doorsteps, float length, Queue<Person> crowd, Random dice) : base(length, Outside)
    {
        for (var i = 0; i < Count; i++)
        {
            var pace = (i % 2 == 0 ? -1 : 1) * dice.Next(24, 40);
            Add(new PedestrianSprite(crowd.Dequeue(), pace, dice.NextSingle())
            {
                X = (i + dice.NextSingle()) * length / Count,
                Y = doorsteps + (i % 3 == 0 ? FarPavement : NearPavement),
            });
        }
    }

    /// <summary>Who is out today, nobody twice: half of them friends, if there are so many.</summary>
    public static Queue<Person> PickCrowd(IEnumerable<Person> friends, Random dice)
    {
        var known = friends.ToArray();
        dice.Shuffle(known);
        var others = Wardrobe.Shared.People.Values.ExceptBy(known.Select(friend => friend.Name), person => person.Name).ToArray();
        dice.Shuffle(others);
        var crowd = known.Take(Count).Concat(others).ToArray();
        // They come mixed, not friends first.
        dice.Shuffle(crowd.AsSpan(0, Math.Min(2 * Count, crowd.Length)));
        return new Queue<Person>(crowd);
    }
}
