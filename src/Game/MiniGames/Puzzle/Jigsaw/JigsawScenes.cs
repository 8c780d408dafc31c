using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>The scenes that a jigsaw can show. Each is animated once the jigsaw is solved.</summary>
public static class JigsawScenes
{
    /// <summary>An exam draws only from the first scenes.</summary>
    public const int CountInExam = 6;

    const float GroundY = 1060;
    const float OutingGroundY = 1000;
    const float OutingScale = 1.35f;

    public static IReadOnlyList<Func<GameStage, Node>> All { get; } =
    [
        game => Street(game, Light.Dusk, Season.Autumn),
        game => Street(game, Light.Noon, Season.Spring),
        game => Street(game, Light.Night, Season.Winter),
        game => Group(game, ContactId.Bean, ContactId.Hopper, ContactId.AuntieHua, ContactId.JobMarketHost, ContactId.CafeOwner),
        game => Room(game, "cafe", hostId: ContactId.CafeOwner, guestId: ContactId.TravelGuide),
        game => Room(game, "gym", hostId: ContactId.Coach, guestId: ContactId.GrannyPlum),
        game => new KiteOnWireScene(game),
        game => Outing(game, "outing-lake", "boat", Light.Noon, Season.Summer, ContactId.UncleWhale, ContactId.TravelGuide),
        game => Outing(game, "outing-market", "lanterns", Light.Night, Season.Autumn, ContactId.AuntieHua, ContactId.Postman),
        game => Outing(game, "outing-hill", "big-wheel", Light.Dusk, Season.Spring, ContactId.GrannyPlum, ContactId.Projectionist),
    ];

    static TownView Street(GameStage game, Light light, Season season) => new(game.GameData, light, season, game.Random);

    /// <summary>The street with a row of people in front of it.</summary>
    static TownView Group(GameStage game, params IReadOnlyList<int> contactIds)
    {
        var town = Street(game, Light.Noon, Season.Summer);
        for (var i = 0; i < contactIds.Count; i++)
        {
            var x = Stage.Width / 2 + (i - (contactIds.Count - 1) / 2f) * 330;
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

    /// <summary>Two people outside the town, with what they have come for between them.</summary>
    static RoomView Outing(GameStage game, string place, string sight, Light light, Season season, int leftId, int rightId)
    {
        var room = new RoomView(place, game, light, season, isRaining: false);
        room.Add(new SceneryPicture($"outing/{sight}", light, season).StandAt(Stage.Width / 2, 800, 3.2f));
        room.Add(new PersonView(ContactAppearance.Of(leftId), OutingScale).StandAt(480, OutingGroundY));
        room.Add(new PersonView(ContactAppearance.Of(rightId), OutingScale).StandAt(Stage.Width - 480, OutingGroundY));
        return room;
    }
}
