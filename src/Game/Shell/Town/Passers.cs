using LanternStreet.Engine.Figures;

namespace LanternStreet.Game.Shell;

/// <summary>People on the pavements of a row of houses. Every second one is somebody the role knows, if there is anybody.</summary>
sealed class Passers : Parade
{
    const int Count = 7;
    const float Outside = 60, NearPavement = 12, FarPavement = 112;

    public Passers(float doorsteps, float length, IReadOnlyList<Person> friends, Random dice) : base(length, Outside)
    {
        var cast = Wardrobe.Shared.People.Values.ToArray();
        for (var i = 0; i < Count; i++)
        {
            var pace = (i % 2 == 0 ? -1 : 1) * dice.Next(24, 40);
            var who = i % 2 == 0 && friends.Count > 0 ? friends[dice.Next(friends.Count)] : cast[dice.Next(cast.Length)];
            Add(new Passer(who, pace, dice.NextSingle())
            {
                X = (i + dice.NextSingle()) * length / Count,
                Y = doorsteps + (i % 3 == 0 ? FarPavement : NearPavement),
            });
        }
    }
}
