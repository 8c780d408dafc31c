namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>Creates small pictures of rooms, whose windows show the current hour, season and weather.</summary>
static class RoomPicture
{
    /// <param name="room">The name of the picture in art/place.</param>
    public static Picture Create(GameStage game, string room, float width, float height) => new($"place/{room}", width, height)
    {
        Light = Daylight.LightOf(game.PlayerData),
        Season = Daylight.SeasonOf(game.PlayerData),
        Colors = Daylight.SkyOf(game.DataManager),
    };
}
