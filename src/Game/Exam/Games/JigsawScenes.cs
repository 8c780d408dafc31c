/*
 * Supplies the scenes for the jigsaw as a list of factories. Each entry builds a new node only
 * when it is called with the stage, so listing the scenes costs nothing. Street creates the plain
 * town, Group adds a staggered row of people to such a town, and Room puts a host and a guest into
 * a named venue.
 */
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Exam.Games;

/// <summary>The scenes that a jigsaw can show. Each is animated once the jigsaw is solved.</summary>
static class JigsawScenes
{
    const float GroundY = 1060;

    public static IReadOnlyList<Func<GameStage, Node>> All { get; } =
    [
        game => Street(game, Light.Dusk, Season.Autumn),
        game => Street(game, Light.Noon, Season.Spring),
        game => Street(game, Light.Night, Season.Winter),
        game => Group(game, ContactId.Bean, ContactId.Hopper, ContactId.AuntieHua, ContactId.JobMarketHost, ContactId.CafeOwner),
        game => Room(game, "cafe", hostId: ContactId.CafeOwner, guestId: ContactId.TravelGuide),
        game => Room(game, "gym", hostId: ContactId.Coach, guestId: ContactId.GrannyPlum),
    ];

    static TownView Street(GameStage game, Light light, Season season) => new(game.GameData, light, season, game.Random);

    /// <summary>The street with a row of people in front of it.</summary>
    static TownView Group(GameStage game, params IReadOnlyList<int> contactIds)
    {
        var town = Street(game, Light.Noon, Season.Summer);
        for (var i = 0; i < contactIds.Count; i++)
        {
            // Centres the row on the stage: with five people the offsets are -660, -330, 0, 330
            // and 660.
            var x = Stage.Width / 2 + (i - (contactIds.Count - 1) / 2f) * 330;
            // People at odd positions stand 60 lower, at 1120 instead of 1060.
            town.Add(new PersonView(ContactAppearance.Of(contactIds[i]), 1.5f).StandAt(x, GroundY + i % 2 * 60));
        }
        return town;
    }

    static RoomView Room(GameStage game, string roomName, int hostId, int guestId)
    {
        var room = new RoomView(roomName, game, Light.Dusk, Season.Summer);
        room.AddPerson(ContactAppearance.Of(hostId), "host");
        room.AddPerson(ContactAppearance.Of(guestId), "guest");
        return room;
    }
}
