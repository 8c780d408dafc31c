namespace LanternStreet.Game.Street.City;

/// <summary>The pedestrians on the pavements in front of one row of buildings.</summary>
sealed class PedestrianLayer : LoopingLayer
{
    const int Count = 7;
    const float WrapMargin = 60;
    const float HouseSideOffset = 17;
    const float OppositeSideOffset = 112;

    /// <param name="rowY">Where the buildings stand.</param>
    /// <param name="length">The length of the street.</param>
    /// <param name="crowd">The people from whom the pedestrians are taken.</param>
    /// <param name="isFrontRow">Whether the row is the nearest one. The HUD hides the pavement on the other side of its road.</param>
    /// <param name="random">Places the pedestrians.</param>
    public PedestrianLayer(float rowY, float length, Queue<Person> crowd, bool isFrontRow, Random random) : base(length, WrapMargin)
    {
        for (var i = 0; i < Count; i++)
        {
            var speed = (i % 2 == 0 ? -1 : 1) * random.Next(24, 40);
            Add(new PedestrianSprite(crowd.Dequeue(), speed, random.NextSingle())
            {
                X = (i + random.NextSingle()) * length / Count,
                Y = rowY + (i % 3 == 0 && !isFrontRow ? OppositeSideOffset : HouseSideOffset),
            });
        }
    }

    /// <summary>Picks distinct people for the street. Up to half of those shown are friends of the player.</summary>
    public static Queue<Person> PickCrowd(IEnumerable<Person> friends, Random random)
    {
        var known = friends.ToArray();
        random.Shuffle(known);
        var others = Wardrobe.Shared.People.Values
            .ExceptBy(known.Select(friend => friend.Name), person => person.Name)
            .ToArray();
        random.Shuffle(others);
        var crowd = known.Take(Count).Concat(others).ToArray();
        // Mixes the friends among the others in the two rows of the street.
        random.Shuffle(crowd.AsSpan(0, Math.Min(2 * Count, crowd.Length)));
        return new Queue<Person>(crowd);
    }
}
