/*
 * Builds a page of room pictures, a row for each place: noon on day 1, then 21:00 on days 1 to 5.
 * Room hands day and hour over through the game's PlayerData, so both are set just before each
 * picture is created.
 */
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.DevTools;

/// <summary>Places that a player visits after work, one a row, at noon and on five evenings.</summary>
static class EveningsPage
{
    const int Evenings = 5;
    const float PictureWidth = 292;
    const float PictureHeight = 164;

    /// <summary>The places of each page.</summary>
    public static IReadOnlyList<string[]> Places { get; } =
        [["bar", "cafe", "cinema", "gym"], ["library", "netcafe", "stall", "home1"], ["home2", "home3", "home4", "home5"]];

    public static Node Make(GameStage game, string[] places)
    {
        // A lazy query: the pictures are made as the grid takes them. The place is the outer loop,
        // so six pictures in a row belong to one place.
        var pictures =
            from place in places
            from day in Enumerable.Range(0, Evenings + 1)
            select day == 0 ? Room(place, day: 1, hour: 12) : Room(place, day, hour: 21);
        return KitSamples.Board(game.Say("中午和五个晚上", "中午和五個晚上", "Noon, and five evenings"),
            new Grid(Evenings + 1, Gap.Tight).WithChildren(pictures));

        Picture Room(string place, int day, int hour)
        {
            game.PlayerData.day = day;
            game.PlayerData.hour = hour;
            return RoomPicture.Create(game, place, PictureWidth, PictureHeight);
        }
    }
}
