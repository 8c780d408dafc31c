/*
 * Fills two rows behind the ring and a column on each side with spectators, taking people from the
 * list in order. With a helper, the seats around the throwing place stay empty and the helper is
 * added there last. Afterwards the node only passes on the excitement and lets the helper pop at a
 * throw.
 */
using System.Numerics;
using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>The people of the town around the ring.</summary>
sealed class RingAudience : Node
{
    const float FarRowY = 7.6f;
    const float RowSpacing = 1.9f;
    const float SideX = 8f;
    const float SeatWidth = 1.95f;
    const float GoldenRatio = .618f;

    // From the left of the far rows, then along the sides.
    static readonly int[] People =
    [
        ContactId.GrannyPlum, ContactId.Coach, ContactId.Courier, ContactId.Barkeeper, ContactId.Librarian, ContactId.Postman,
        ContactId.Doctor, ContactId.TravelGuide, ContactId.Banker, ContactId.Hopper, ContactId.CafeOwner, ContactId.Bean,
        ContactId.Projectionist, ContactId.AuntieHua, ContactId.Professor, ContactId.GrannyHou, ContactId.Shopkeeper,
        ContactId.Dad, ContactId.NetCafeOwner, ContactId.UncleWhale, ContactId.EstateAgent, ContactId.Angler, ContactId.TeaLady,
        ContactId.RadioHost, ContactId.Gatekeeper,
    ];

    readonly Spectator? thrower;

    /// <summary>From 0 to 1.</summary>
    public float Excitement
    {
        set
        {
            foreach (var spectator in Children.OfType<Spectator>()) spectator.Excitement = value;
        }
    }

    public void ShowThrow() => thrower?.Pop(.3f);

    /// <param name="helper">Somebody who stands in front of the others and throws socks, or null.</param>
    public RingAudience(Person? helper = null)
    {
        var next = 0;
        // The farther row comes first. It has 8 seats, shifted by half a seat to look through the
        // gaps between the 9 in front.
        for (var row = 1; row >= 0; row--)
            for (var seat = -4; seat <= 4 - row; seat++)
                Seat(new Vector2((seat + row * .5f) * SeatWidth, FarRowY + row * RowSpacing), -Vector2.UnitY);
        // Five places on each side, from y 4.6 to -5.8. With the 17 behind the ring that makes 27
        // seats for 25 people, so without a helper the first two appear again.
        for (var y = 4.6f; y > -6; y -= 2.6f)
        {
            Seat(new Vector2(-SideX, y), Vector2.UnitX);
            Seat(new Vector2(SideX, y), -Vector2.UnitX);
        }

        if (helper != null) thrower = AddChild(new Spectator(helper, ThrownSocks.ThrowerPlace, -Vector2.UnitX, rhythm: 1));

        void Seat(Vector2 place, Vector2 forward)
        {
            // A skipped seat doesn't advance the counter, so nobody on the list is passed over.
            if (helper != null && Vector2.Distance(place, ThrownSocks.ThrowerPlace) < SeatWidth) return;
            var person = ContactAppearance.Of(People[next % People.Length]);
            Add(new Spectator(person, place, Vector2.Normalize(forward - place * .03f), next++ * GoldenRatio % 1));
        }
    }
}
