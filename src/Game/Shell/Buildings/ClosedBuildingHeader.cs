using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Shell.Buildings;

/// <summary>The facade of a closed building with dark windows, above a strip with its name and opening hours.</summary>
sealed class ClosedBuildingHeader : Column
{
    const float FacadeScale = .85f;

    readonly GameStage game;

    /// <param name="game">The stage.</param>
    /// <param name="name">The building's name in the current language.</param>
    /// <param name="openingHours">Its opening hours.</param>
    public ClosedBuildingHeader(GameStage game, string name, string openingHours) : base(Gap.Inner)
    {
        this.game = game;
        if (BuildingInfo.All.FirstOrDefault(candidate => NameOf(candidate) == name) is { } building)
            Add(FacadeOf(building.WithSign(game)).AlignSelf(Alignment.Center));
        var strip = new Row(Gap.Inner)
        {
            new Icon("clock", 28, Theme.Price),
            new Label(name, TextStyle.Body.Strong),
            new Label(openingHours, TextStyle.Body.Strong, Theme.Text),
        };
        Add(strip.WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Tight)).AlignSelf(Alignment.Center));
    }

    FacadePicture FacadeOf(BuildingInfo building)
    {
        var season = Daylight.SeasonOf(game.PlayerData);
        return new FacadePicture(building, game.GameData, Light.Night, season, FacadeScale, dark: true) { IsScenery = true };
    }

    string? NameOf(BuildingInfo building) => game.GameData.AllSences.Find(building.Id) is { } place
        ? BuildingInfo.NameOf(game, place)
        : null;
}
