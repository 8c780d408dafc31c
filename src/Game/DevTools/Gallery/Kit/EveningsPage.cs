using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.DevTools;

/// <summary>Places that a player visits after work, one a row, on five evenings in a row.</summary>
static class EveningsPage
{
    const int Evenings = 5;
    const int Hour = 21;
    const float PictureWidth = 350;
    const float PictureHeight = 197;

    /// <summary>The places of each page.</summary>
    public static IReadOnlyList<string[]> Places { get; } =
        [["bar", "cafe", "cinema", "gym"], ["library", "netcafe", "stall", "home1"], ["home2", "home3", "home4", "home5"]];

    public static Node Make(GameStage game, string[] places)
    {
        var grid = new Grid(Evenings, Gap.Tight).WithChildren(places.SelectMany(place => Enumerable.Range(1, Evenings).Select(day => Room(place, day))));
        return KitSamples.Board(game.Say("五个晚上", "五個晚上", "Five evenings"), grid);

        Picture Room(string place, int day)
        {
            game.PlayerData.day = day;
            game.PlayerData.hour = Hour;
            return RoomPicture.Create(game, place, PictureWidth, PictureHeight);
        }
    }
}
