namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>Creates pictures of rooms, whose windows and clocks show the current hour, season and weather.</summary>
static class RoomPicture
{
    /// <summary>Creates a small picture.</summary>
    /// <param name="room">The name of the picture in art/place.</param>
    public static Picture Create(GameStage game, string room, float width, float height) => new($"place/{room}", width, height)
    {
        Light = Daylight.LightOf(game.PlayerData),
        Season = Daylight.SeasonOf(game.PlayerData),
        Colors = ColorsOf(game),
    };

    /// <summary>Creates a picture that fills the screen behind a game.</summary>
    /// <param name="path">The art path, such as "place/canteen".</param>
    /// <param name="closeUp">The part of the picture to show, or null for all of it.</param>
    public static SceneryPicture CreateBackdrop(GameStage game, string path, SKRect? closeUp = null) => new(
        path, Daylight.LightOf(game.PlayerData), Daylight.SeasonOf(game.PlayerData), ColorsOf(game), closeUp);

    static string ColorsOf(GameStage game) => Daylight.SkyOf(game.DataManager)
        + Daylight.TimeOf(game.PlayerData) + Daylight.ChangesOf(game.PlayerData);
}
