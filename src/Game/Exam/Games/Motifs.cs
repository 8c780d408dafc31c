using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Exam.Games;

/// <summary>What can be seen on a jigsaw of the street. Each is a scene that could go on at any moment.</summary>
static class Motifs
{
    const float Ground = 1060;

    public static IReadOnlyList<Func<GameStage, Node>> All { get; } =
    [
        game => Street(game, Light.Dusk, Season.Autumn),
        game => Street(game, Light.Noon, Season.Spring),
        game => Street(game, Light.Night, Season.Winter),
        game => Group(game, "2", "1", "45", "41", "39"),
        game => In(game, "cafe", host: "39", guest: "32"),
        game => In(game, "gym", host: "26", guest: "8"),
    ];

    static Town Street(GameStage game, Light light, Season season) => new(game.GameData, light, season, game.Random);

    /// <summary>Neighbours who were told to stand together for a picture.</summary>
    static Town Group(GameStage game, params IReadOnlyList<string> who)
    {
        var town = Street(game, Light.Noon, Season.Summer);
        for (var i = 0; i < who.Count; i++)
        {
            var x = Stage.Width / 2 + (i - (who.Count - 1) / 2f) * 330;
            town.Add(new PersonView(Wardrobe.Shared.GetPerson(who[i]), 1.5f).StandAt(x, Ground + i % 2 * 60));
        }
        return town;
    }

    static RoomView In(GameStage game, string place, string host, string guest)
    {
        var room = new RoomView(place, game.GameData, Light.Dusk, Season.Summer);
        room.Put(Wardrobe.Shared.GetPerson(host), "host");
        room.Put(Wardrobe.Shared.GetPerson(guest), "guest");
        return room;
    }
}
